using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Orvane.Base.Common.Spec;

[Awaits("Game room")]
public sealed class ArcadeShopEquipGachaSpecManager(ITableSource tables) : SpecTable<ArcadeShopEquipGachaSpec>(tables, "ArcadeShopSpec_EquipGacha");
