using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Orvane.Base.Common.Spec;

[Awaits("Game room")]
public sealed class ArcadeGuestSpecManager(ITableSource tables) : SpecTable<ArcadeGuestSpec>(tables, "ArcadeSpec_Guest");
