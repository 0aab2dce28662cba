/*
 * Turns a menu item's action type into a delegate that opens the matching window. Nothing opens
 * here: the caller gets the delegate back and decides when to run it. A type without a window
 * gives DoNothing, so the result is never null.
 */
namespace Quillmoor;

/// <summary>What the items of the bottom menu open.</summary>
public static class MenuItemActionProcedure
{
    /// <summary>Nothing happens while an emergency request runs.</summary>
    public static Action GetMenuItemAction(MenuItemActionType type)
    {
        // The request is looked at when the delegate is fetched, not when it runs. One fetched
        // earlier and kept would still open its window during a request.
        if (MainTopPanel.Instance.EmergencyController.IsRunning) return DoNothing;
        return type switch
        {
            MenuItemActionType.HeroInventory => UiWinHeroManagement.Create,
            MenuItemActionType.Blacksmith => UiWinBlacksmith.Create,
            MenuItemActionType.Restaurant => () => UiWinRestaurant.Create(),
            MenuItemActionType.TrainingRoom => () => UiWinTrainingRoom.Create(),
            MenuItemActionType.GameRoom => UiWinGameRoom.Create,
            MenuItemActionType.AlchemyRoom => () => UiWinAlchemyRoom.Create(),
            MenuItemActionType.Bedroom => () => UiWinBedroom.Create(),
            MenuItemActionType.Pub => () => UiWinPub.Create(),
            MenuItemActionType.Library => () => UiWinInnManagement.Create(),
            MenuItemActionType.Lobby => UiWinFriend.Create,
            MenuItemActionType.Quest => () => UiWinQuest.Create(),
            MenuItemActionType.CashShop => () => UiWinCashShop.Create(ShopPageType.GachaShop),
            MenuItemActionType.HonorShop => () => UIWinHonorShop.Create(),
            MenuItemActionType.LuckyShop => () => UIWinLuckyShop.Create(),
            _ => DoNothing,
        };
    }

    public static void DoNothing() { }
}
