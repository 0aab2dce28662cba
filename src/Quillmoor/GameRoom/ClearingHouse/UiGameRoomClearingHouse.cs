/*
 * Shows the medal shop's products and renews the shop each day. Init lists what is on offer, given
 * the daily product stored in the account. The daily renewal is static: the server's answer sets
 * the next time, clears the purchase counts, stores the new daily product, and refreshes the game
 * room if it is open.
 */
namespace Quillmoor;

/// <summary>The page with what medals buy.</summary>
public sealed class UiGameRoomClearingHouse : TabPage
{
    public AdvenceListContent ProductList;

    public static SceneObject Build()
    {
        UiGameRoomClearingHouse page = new();
        return Kit.Page("Prizes", ListToFoot(FullList, ShopTile.Pitch, UiGameRoomClearingHouseItem.Build()).Into(out page.ProductList)).With(page);
    }

    /// <summary>Begins the day of the shop, and sets itself for the next. Needs no open window.</summary>
    public static void GameRoomClaeringHouseInitialization() => Game.Network.GameRoom.GameRoomClaeringHouseInitialization(day =>
    {
        AccountProcedure.SetGameRoomClearingHouseInitTime(day.InitTime);
        AccountProcedure.ClearGameRoomClearingHouseItemPurchaseCnt();
        AccountProcedure.SetGameRoomClearingHouseDailyItem(day.DailyShopDataSpecIndex);
        // Registers this same method for the time just received, so each renewal arranges the one
        // after it.
        Game.RealTimeEventManager.RegisterInstantEvent(day.InitTime, GameRoomClaeringHouseInitialization);
        UiWinGameRoom.RefreshIfOpen();
    }, Game.NetworkEnvironment.FailOverThenRepeat(GameRoomClaeringHouseInitialization));

    /// <summary>
    /// Also runs after a purchase or renewal, so the list keeps its scroll position.
    /// </summary>
    public void Init() => ProductList.SetData(
        [.. Game.ArcadeShopDataSpec.OnOffer(Game.PlayerData.AccountData.GameRoomClearingHouseDailyItemIndex)], resetScroll: false);
}
