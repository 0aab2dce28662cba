using Kestrom.Engine;
using Orvane.Network.API.Definitions.Spec.Arcade;

namespace Orvane.Base.Common.Spec;

[Awaits("Game room")]
public sealed class ArcadeShopDataSpecManager(ITableSource tables) : SpecTable<ArcadeShopDataSpec>(tables, "ArcadeShopSpec_Data");
