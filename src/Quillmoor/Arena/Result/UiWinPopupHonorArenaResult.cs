namespace Quillmoor;

[Awaits("Arena")]
public sealed class UiWinPopupHonorArenaResult : UiWindow
{
    public static void Create(ArenaBattleResultInfo battleResult, ArenaStatusInfo currentStatus, ArenaPlayerInfo playerInfo,
        ArenaPlayerInfo enemyInfo, ArenaRankerShortProfile? prevRival, ArenaRankerShortProfile? lastRival) => NotYet.Say();
}
