using Hearth;
using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Quillmoor.Tests.Road;

/// <summary>Each day the shop gives a hero and a piece of equipment for nothing.</summary>
internal sealed class TakeFreeDraws : IHabit
{
    public bool TryAct(Innkeeper player)
    {
        CashShopSpec? free = GameInstance.Instance.CashShopSpecManager.GetProductList(CashShopType.GachaShop)
            .Find(CashShopHelper.CheckCanFreePurchase);
        if (free is null) return false;
        player.Step(() => SummonHero.Draw(free.UniqueIndex));
        return true;
    }
}
