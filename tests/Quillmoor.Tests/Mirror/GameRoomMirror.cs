/*
 * Compares who plays at which machine, then the room's recommendations, play counts and prizes.
 * The first two comparisons run at any time; the rest need both sides to be on the same day.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class GameRoomMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        AccountData own = client.AccountData;
        AccountInfo saved = server.Account;
        check.SameEntries(
            "game machines",
            Game.GameMachineManager.GetGameMachinesInFloor().Where(machine => machine.User is not null)
                .Select(machine => (machine.GameMachineIndex, machine.User!.InstanceID)),
            saved.GameMachineInfo.Values.Select(play => (play.GameMachineIndex, play.UsingHeroId)));
        // SameEntries ignores order, so Index() ties each entry to its position. Without it, [1,
        // 0] and [0, 1] would pass as equal; with it, (0, 1) and (1, 0) stand against (0, 0) and
        // (1, 1).
        check.SameEntries("recommended heroes", own.GameMachineRecommendConditionCheck.Index(), saved.GameMachineRecommendConditionCheck.Index());

        // Just after midnight the client has yet to ask for the new day.
        if (own.GameRoomGuestInitTime != saved.GameRoomGuestInitTime) return;
        check.SameEntries("plays today", own.GameMachinePlayCnt.Index(), saved.GameMachinePlayCnt.Index());
        check.SameEntries("conditions", own.GameMachineRecommendConditionIndexList.Index(), saved.GameMachineRecommendConditionIndexList.Index());
        check.SameEntries("prizes today", own.GameRoomClearingHouseItemPurchaseCnt.Index(), saved.GameRoomClearingHouseItemPurchaseCnt.Index());
        check.Same("prize of the day", own.GameRoomClearingHouseDailyItemIndex, saved.GameRoomClearingHouseDailyItemIndex);
    }
}
