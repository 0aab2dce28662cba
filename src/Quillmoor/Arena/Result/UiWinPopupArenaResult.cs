/*
 * Ties the shared result window to the arena whose calls pass isHonorArena as false. Create pushes
 * the window and opens it with the fight's data, and the base class calls the overrides when a
 * button is clicked.
 */
namespace Quillmoor;

public sealed class UiWinPopupArenaResult : ArenaResultWindow
{
    protected override string ArenaName => ConstString.UI_Pvp_Title;

    public static UiWinPopupArenaResult Create(ArenaBattleResultInfo battleResult, ArenaStatusInfo currentStatus, ArenaPlayerInfo playerInfo,
        ArenaPlayerInfo enemyInfo, ArenaRankerShortProfile? prevRival, ArenaRankerShortProfile? lastRival)
    {
        UiWinPopupArenaResult window = Push();
        window.Open(battleResult, currentStatus, playerInfo, enemyInfo, prevRival, lastRival);
        return window;
    }

    /// <summary>
    /// The next fight is entered directly, with no gem, item or enemy chosen; the base class has
    /// already refreshed playerInfo.
    /// </summary>
    protected override void FindNextEnemy() =>
        ArenaProcedure.EnterArenaProcess(currentStatus, playerInfo, useGem: false, item: null, isHonorArena: false, enemy: null);

    protected override void OpenArena() => UiWinArena.Create();

    private static UiWinPopupArenaResult Push() => Push<UiWinPopupArenaResult>();

    [Layout("UI2/Window/Arena/WinPopupArenaResult")]
    private static SceneObject Layout() => Form(new UiWinPopupArenaResult());

    [Sample]
    private static void Sample() => Push().OpenSample();
}
