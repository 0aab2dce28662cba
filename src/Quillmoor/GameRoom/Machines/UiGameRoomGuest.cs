/*
 * Lists the machines of the room and also holds the daily reset of their play counts and
 * conditions. Init brings the machines up to the room's level before it shows them; the reset
 * works on the account, whether or not the page exists.
 */
namespace Quillmoor;

/// <summary>The page with the machines.</summary>
public sealed class UiGameRoomGuest : TabPage
{
    public AdvenceListContent GameMachineList;

    public static SceneObject Build()
    {
        UiGameRoomGuest page = new();
        return Kit.Page("Guests", ListToFoot(FullList, UiGameMachineItem.Cell, UiGameMachineItem.Build()).Into(out page.GameMachineList)).With(page);
    }

    /// <summary>Begins the day of the machines, and sets itself for the next. Needs no open window.</summary>
    public static void GameMachinePlaycntAndRecommendConditionInitialization() =>
        Game.Network.GameRoom.GameMachinePlaycntAndRecommendConditionInitialization(day =>
        {
            // The account is changed before the windows are refreshed below, since they read from
            // it.
            AccountProcedure.SetGameRoomGuestInitTime(day.InitTime);
            AccountProcedure.ClearGameMachinePlayCnt();
            AccountProcedure.SetGameMachineRecommendCondition(day.ArcadeGuestConditionSpecIndexList);
            // Each answer books the next call for the time it brought, which keeps the chain going
            // from day to day.
            Game.RealTimeEventManager.RegisterInstantEvent(day.InitTime, GameMachinePlaycntAndRecommendConditionInitialization);
            UiWinGameRoom.RefreshIfOpen();
            // An open choice of a hero gets the new condition and loses its selection.
            MainUiConnector.Instance.WindowStack.FindWindow<UiWinPopUpSelectGameMachineUser>()?.Init();
        }, Game.NetworkEnvironment.FailOverThenRepeat(GameMachinePlaycntAndRecommendConditionInitialization));

    public void Init()
    {
        Game.GameMachineManager.AddGameMachine();
        // The scroll position is kept, because this also runs on refreshes while the player is
        // reading the list.
        GameMachineList.SetData([.. Game.GameMachineManager.GetGameMachinesInFloor()], resetScroll: false);
    }
}
