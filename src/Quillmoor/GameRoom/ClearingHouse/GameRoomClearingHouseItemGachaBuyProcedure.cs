/*
 * Carries a purchase in the medal shop from question to result. ConfirmBuying asks the player, Buy
 * checks that the product is still on offer and picks a draw by its gacha type, and the draw sends
 * the request. Each reply is handled in the same order: Pay books the medals and the purchase
 * count, then the winnings are added to the player's data, and last the result is shown. Heroes,
 * equipment and materials are shown by way of the opening book, plain rewards in a popup at once.
 */
namespace Quillmoor;

/// <summary>Asks, has the server draw, and shows what came of it. The account is up to date before the book opens.</summary>
public static class GameRoomClearingHouseItemGachaBuyProcedure
{
    public static void ConfirmBuying(ArcadeShopDataSpec product)
    {
        string question = $"{Game.ArcadeShopLang.FindByName(product.UiNameID)} {ConstString.UI_GameRoom_ShopConfirmFormatMsg}";
        // Nothing is sent or paid until the player agrees; declining needs no handler.
        UiWinSimpleConfirmUseMedal.Create(product.Price, question, () => Buy(product), cancelHandler: null);
    }

    /// <summary>Puts them into the inventory, marked as new.</summary>
    public static ItemInstance[] GetEquipGachaResult(List<ItemInfo>? drawn) =>
        [.. (drawn ?? throw new InvalidOperationException("invalid GameRoomClearingHouse Equip product reward.")).Select(CashShopHelper.AddItem)];

    private static void Buy(ArcadeShopDataSpec product)
    {
        // The question may have stood open over midnight, when the product of the day changes.
        if (!Game.ArcadeShopDataSpec.OnOffer(Game.PlayerData.AccountData.GameRoomClearingHouseDailyItemIndex).Contains(product))
        {
            // Ends here before any request goes out, so nothing is paid.
            UiWinSimpleNotification.CreateA1(ConstString.UI_CashProductDiscount_NotValid);
            return;
        }

        // The type decides which request is sent. A type not listed sends none.
        switch (product.GachaType)
        {
            case ArcadeShopGachaType.RewardGacha: DrawReward(product); break;
            case ArcadeShopGachaType.HeroGacha: DrawHero(product); break;
            case ArcadeShopGachaType.EquipGacha: DrawEquipment(product); break;
            case ArcadeShopGachaType.MaterialGacha: DrawMaterial(product); break;
        }
    }

    private static void DrawReward(ArcadeShopDataSpec product) => Game.Network.GameRoom.ClearingHouseRewardGacha(
        new() { UniqueIndex = product.UniqueIndex, RewardGachaTableIndex = product.RewardGachaTableIndex }, reply =>
        {
            // Books the price before the winnings; a medal reward is then added on top of what is
            // left.
            Pay(product, reply.UseMedal);
            // All three amounts are added without asking which was won, as those not won are zero.
            AccountProcedure.IncreaseMedal(reply.RewardMedal);
            AccountProcedure.IncreaseGold(reply.RewardGold, needSoundExplicitly: true);
            AccountProcedure.IncreaseStamina(reply.RewardStamina);
            (CostType type, int amount) = reply switch
            {
                { RewardMedal: not 0 } => (CostType.Medal, reply.RewardMedal),
                { RewardGold: not 0 } => (CostType.Gold, reply.RewardGold),
                { RewardStamina: not 0 } => (CostType.Stamina, reply.RewardStamina),
                _ => (CostType.None, 0),
            };
            // Shows one reward, the first that is not zero in the order medals, gold, stamina. A
            // reply with 0 medals and 500 gold gives Gold and 500; one with nothing gives None and
            // 0.
            UiWinAmountOfGameRoomClearingHouseRewardGachaPopup.Create(type, amount);
        });

    private static void DrawHero(ArcadeShopDataSpec product) =>
        Game.Network.GameRoom.ClearingHouseHeroGacha(new() { UniqueIndex = product.UniqueIndex }, reply =>
        {
            Pay(product, reply.UseMedal);
            // The hero joins the player's data before the book opens, so the result window gets
            // the hired hero and not the raw reply.
            HeroData hero = Game.PlayerData.HeroManager.Hire(reply.Hero);
            Present(() => UiWinPopUpCashShopHeroGachaResult.Create([hero], productSpec: null, honorSpec: null));
        });

    private static void DrawEquipment(ArcadeShopDataSpec product) =>
        Game.Network.GameRoom.ClearingHouseEquipGacha(new() { UniqueIndex = product.UniqueIndex }, reply =>
        {
            Pay(product, reply.UseMedal);
            // Adds the items now, outside the callback, so they are in the inventory whatever
            // becomes of the presentation. A reply without a list throws.
            ItemInstance[] items = GetEquipGachaResult(reply.NewEquips);
            Present(() => UiWinPopUpCashShopEquipGachaResult.Create(items, productSpec: null));
        });

    private static void DrawMaterial(ArcadeShopDataSpec product) =>
        Game.Network.GameRoom.ClearingHouseMaterialGacha(new() { UniqueIndex = product.UniqueIndex }, reply =>
        {
            Pay(product, reply.UseMedal);
            // Materials come as the same item records as equipment and enter the inventory the
            // same way.
            ItemInstance[] items = GetEquipGachaResult(reply.ResultItems);
            Present(() => UiWinPopupGameRoomClearingHouseMaterialGachaPopupResult.Create(items, items.Length));
        });

    private static void Pay(ArcadeShopDataSpec product, int medals)
    {
        // Takes the amount the server says it used, not the price in the product's table.
        AccountProcedure.Pay(CostType.Medal, medals);
        // Counts towards the daily limit, under the counter that the shop tile reads for the same
        // product.
        AccountProcedure.IncreaseGameRoomClearingHouseItemPurchaseCnt(ArcadeShopDataSpecManager.CounterOf(product));
        // Redraws an open game room, so that its tiles show the new count.
        UiWinGameRoom.RefreshIfOpen();
    }

    private static void Present(GachaPresentationManager.OnCompleted showResult) =>
        Game.GlobalObjects.GachaPresentationManager.StartOpenBook(showResult);
}
