/*
 * Zeroes the play counts and the purchase counts, each once its own reset time has come.
 */
namespace Quillmoor.Server.Players;

/// <summary>The game room starts every day afresh.</summary>
[Awaits("Game room")]
internal static class GameRoomReset
{
    public static void Update(AccountInfo account, ServerClock clock)
    {
        if (account.GameRoomGuestInitTime <= clock.Now)
        {
            account.GameMachinePlayCnt = [.. account.GameMachinePlayCnt.Select(_ => 0)];
            // Counted from the clock, not from the old time, so several missed days cause a single
            // reset.
            account.GameRoomGuestInitTime = clock.NextMidnight;
        }
        if (account.GameRoomClearingHouseInitTime <= clock.Now)
        {
            account.GameRoomClearingHouseItemPurchaseCnt = [.. account.GameRoomClearingHouseItemPurchaseCnt.Select(_ => 0)];
            account.GameRoomClearingHouseInitTime = clock.NextMidnight;
        }
    }
}
