using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Orvane.Base.Common.Spec;

[Awaits("Game room")]
public sealed class ArcadeShopHeroGachaSpecManager(ITableSource tables) : SpecTable<ArcadeShopHeroGachaSpec>(tables, "ArcadeShopSpec_HeroGacha");
