using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Orvane.Base.Common.Spec;

[Awaits("Game room")]
public sealed class ArcadeShopRewardGachaSpecManager(ITableSource tables)
    : SpecTable<ArcadeShopRewardGachaSpec>(tables, "ArcadeShopSpec_RewardGacha");
