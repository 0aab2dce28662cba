/*
 * Ties the shared result window to the honor arena. Create pushes and opens it as its counterpart
 * does, but the next fight begins with a choice: FindNextEnemy requests candidates and opens the
 * matching list when they arrive. By then this window has been hidden, and the callback still
 * reads its status and player.
 */
namespace Quillmoor;

public sealed class UiWinPopupHonorArenaResult : ArenaResultWindow
{
    protected override string ArenaName => ConstString.UI_Pvp_Title;

    /// <summary>
    /// Replaces the default wording, because the button leads to a list of enemies and not straight
    /// into a fight.
    /// </summary>
    protected override string NextFightName => ConstString.UI_HonorArena_SelectEnemy;

    public static UiWinPopupHonorArenaResult Create(ArenaBattleResultInfo battleResult, ArenaStatusInfo currentStatus, ArenaPlayerInfo playerInfo,
        ArenaPlayerInfo enemyInfo, ArenaRankerShortProfile? prevRival, ArenaRankerShortProfile? lastRival)
    {
        UiWinPopupHonorArenaResult window = Push();
        window.Open(battleResult, currentStatus, playerInfo, enemyInfo, prevRival, lastRival);
        return window;
    }

    /// <summary>Without the help item, which the last fight has used up.</summary>
    protected override void FindNextEnemy() => Game.Network.HonorArena.GetMatching(
        candidates => UIWinPopUpHonorArenaMatchingList.Create(currentStatus, playerInfo, helpItem: null, candidates));

    protected override void OpenArena() => UiWinHonorArena.Create();

    private static UiWinPopupHonorArenaResult Push() => Push<UiWinPopupHonorArenaResult>();

    [Layout("UI2/Window/HonorArena/WinPopupHonorArenaResult")]
    private static SceneObject Layout() => Form(new UiWinPopupHonorArenaResult());

    [Sample]
    private static void Sample() => Push().OpenSample();
}
