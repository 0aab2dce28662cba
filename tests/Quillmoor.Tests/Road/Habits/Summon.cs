namespace Quillmoor.Tests.Road;

/// <summary>Takes the draws that the shop gives for nothing each day, and spends earned gems on ten heroes at a time. Makes room for them.</summary>
internal sealed class Summon : IHabit
{
    private const int TenHeroes = 2;

    /// <summary>Then nobody was left whom the broker wanted.</summary>
    private int fullOnDay;

    public bool TryAct(Innkeeper player)
    {
        if (ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.CashShop, notify: false)) return false;
        List<CashShopSpec> draws = Game.CashShopSpecManager.GetProductList(CashShopType.GachaShop);
        CashShopSpec? wanted = draws.Find(CashShopHelper.CheckCanFreePurchase)
            ?? draws.Find(draw => draw.UniqueIndex == TenHeroes && draw.Price <= PlayedGame.Account.GemCount);
        if (wanted is null) return false;
        if (HasRoomFor(wanted))
        {
            player.Step(() => SummonHero.Draw(wanted.UniqueIndex));
            return true;
        }

        if (fullOnDay == player.DayNumber) return false;
        if (new SendHeroHome().TryRun(player)) return true;
        fullOnDay = player.DayNumber;
        return false;
    }

    private static bool HasRoomFor(CashShopSpec draw) =>
        draw.ProductType != CashShopProductType.HeroGacha
        || Game.PlayerData.HeroManager.AllHiredHeroes.Count + draw.AmountPerSupply + draw.BonusPerSupply <= PlayedGame.Account.HeroInventorySize;
}
