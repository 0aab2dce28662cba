namespace Quillmoor;

/// <summary>What the rows and popups of the machines do alike.</summary>
public static class UiGameMachineItemProcedure
{
    public static string NameOf(int gameMachineIndex) => $"{ConstString.UI_GameRoom_GuestSlot_Title} {gameMachineIndex + 1}";

    public static int PlaysToday(int gameMachineIndex) => Game.PlayerData.AccountData.GameMachinePlayCnt[gameMachineIndex];

    /// <summary>Sends the hero, or says that the machine has had enough for today.</summary>
    public static void StartPlay(int gameMachineIndex, long heroId, Action started)
    {
        if (PlaysToday(gameMachineIndex) >= Game.ArcadeGuestSpec.GetTargetArcadeGuestSpec(gameMachineIndex).MaxPlayCount)
            UiWinSimpleNotification.CreateA1(ConstString.UI_GameRoom_GuestSlot_DailyPlayCountOver);
        else Game.GameMachineManager.RequestForUsingGameMachine(gameMachineIndex, heroId, started);
    }
}
