/*
 * Buys a draw through CashShopHelper.Buy and handles the reply in a fixed order: log a free draw,
 * turn the reply into heroes or items, announce them in chat, then start the book. The result
 * window is made in the handler that the book calls at its end.
 */
namespace Quillmoor;

/// <summary>Has the server draw. The account is up to date before the book opens; only the result waits for it.</summary>
public static class RequestGachaProcedure
{
    public static void RequestHeroGacha(CostType type, int cost, int index) => CashShopHelper.Buy(index, type, cost, reply =>
    {
        // Goes by what the server says was used, not by the type that was asked for.
        if (reply.UsedType == CostType.FreePurchase) FirebasePurchaseEventLogger.FreePurchaseHero();
        HeroData[] heroes = CashShopHelper.GetHeroGachaResult(reply);
        foreach (HeroInfo hero in reply.NewHeroes) SendChatMessageOverGrade5.TrySendChatMessageOver5GradeHero(hero, isHonorShop: false);
        // The handler keeps the heroes and the index, and looks up the product only when the book
        // has ended.
        Game.GlobalObjects.GachaPresentationManager.StartOpenBook(
            () => UiWinPopUpCashShopHeroGachaResult.Create(heroes, Game.CashShopSpecManager.GetCashShopSpecByIndex(index), honorSpec: null));
        DeedProcedure.Report(new Deed(PubRareRequestMissionType.CashShop, WorkNames.Hero));
    });

    public static void RequestEquipGacha(CostType type, int cost, int index) => CashShopHelper.Buy(index, type, cost, reply =>
    {
        if (reply.UsedType == CostType.FreePurchase) FirebasePurchaseEventLogger.FreePurchaseEquip();
        ItemInstance[] items = CashShopHelper.GetEquipGachaResult(reply);
        // Goes over the converted items, while the hero draw announces the reply's own entries.
        foreach (ItemInstance item in items) SendChatMessageOverGrade5.TrySendChatMessageOver5GradeEquip(item, isHonorShop: false);
        Game.GlobalObjects.GachaPresentationManager.StartOpenBook(
            () => UiWinPopUpCashShopEquipGachaResult.Create(items, Game.CashShopSpecManager.GetCashShopSpecByIndex(index)));
    });
}
