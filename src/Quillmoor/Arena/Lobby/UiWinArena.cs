/*
 * Fills in what ArenaHomeWindow leaves open for the arena that is not the honor arena. The public
 * Create asks Fetch for the data, and the private overload, passed as its callback, pushes the
 * window with the status and the leaderboard.
 */
namespace Quillmoor;

/// <summary>The home of the arena, which pays gems.</summary>
public sealed class UiWinArena : ArenaHomeWindow
{
    protected override bool IsHonorArena => false;

    protected override string HelpId => "Battle_PVP";

    public static void Create() => Fetch(isHonorArena: false, Create);

    public override void OnClickShowRewardInfo() => UiWinPopupArenaRewardInfo.Create(currentStatus);

    protected override void OpenPartySelection() => UIWinPopUpArenaPartySelection.Create(currentStatus);

    /// <summary>
    /// The gems of a row depend on whether the reward event is active, so the same rank can show
    /// another amount.
    /// </summary>
    protected override (Tier? Current, Tier? Next) FindTiers() => FindTiers(
        Game.ArenaRankRewardSpecManager, row => new(row.RankType, row.Ranking, row.Gems(currentStatus.ArenaRewardEventActivated)));

    private static void Create(ArenaStatusInfo status, ArenaRankerShortProfile[] leaderboard) =>
        Push<UiWinArena>().Open(ConstString.UI_Pvp_Title, status, leaderboard);

    [Layout("UI2/Window/Arena/WinArena")]
    private static SceneObject Layout() => Form(new UiWinArena());

    [Sample]
    private static void Sample() => Create(ArenaSamples.Status(), ArenaSamples.Leaderboard());
}
