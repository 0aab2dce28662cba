using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Orvane.Base.Common.Spec;

[Awaits("Game room")]
public sealed class ArcadeSlotSpecManager(ITableSource tables) : SpecTable<ArcadeSlotSpec>(tables, "ArcadeSpec_Slot");
