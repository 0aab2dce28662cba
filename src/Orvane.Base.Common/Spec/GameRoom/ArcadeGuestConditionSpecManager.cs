using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Orvane.Base.Common.Spec;

[Awaits("Game room")]
public sealed class ArcadeGuestConditionSpecManager(ITableSource tables) : SpecTable<ArcadeGuestConditionSpec>(tables, "ArcadeSpec_GuestCondition");
