using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Orvane.Base.Common.Spec;

[Awaits("Game room")]
public sealed class ArcadeShopMaterialGachaSpecManager(ITableSource tables)
    : SpecTable<ArcadeShopMaterialGachaSpec>(tables, "ArcadeShopSpec_MaterialGacha");
