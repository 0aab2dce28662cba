using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Quillmoor.Tests.Road;

/// <summary>Takes the draws that the shop gives for nothing each day, and spends earned gems on ten heroes at a time.</summary>
internal sealed class Summon : IHabit
{
    private const int TenHeroes = 2;

    public bool TryAct(Innkeeper player)
    {
        if (ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.CashShop, notify: false)) return false;
        List<CashShopSpec> draws = GameInstance.Instance.CashShopSpecManager.GetProductList(CashShopType.GachaShop);
        CashShopSpec? wanted = draws.Find(CashShopHelper.CheckCanFreePurchase)
            ?? draws.Find(draw => draw.UniqueIndex == TenHeroes && draw.Price <= PlayedGame.Account.GemCount);
        if (wanted is null) return false;
        player.Step(() => SummonHero.Draw(wanted.UniqueIndex));
        return true;
    }
}
