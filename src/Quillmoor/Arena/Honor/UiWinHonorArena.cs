/*
 * Adapts the shared arena home to the honor arena. The public Create fetches status and
 * leaderboard, and the private one opens the window with them; the overrides supply texts, reward
 * tiers and the windows that follow.
 */
namespace Quillmoor;

/// <summary>The home of the honor arena, which pays honor points.</summary>
public sealed class UiWinHonorArena : ArenaHomeWindow
{
    public const string HelpText = "Battle_HonorArena";

    protected override bool IsHonorArena => true;

    protected override string HelpId => HelpText;

    protected override string NoLeadersText => ConstString.UI_HonorArena_EmptyLeaderBoard;

    /// <summary>
    /// The second argument is the private overload below, which fits because it takes a status and
    /// a leaderboard.
    /// </summary>
    public static void Create() => Fetch(isHonorArena: true, Create);

    public override void OnClickShowRewardInfo() => UiWinPopupHonorArenaRewardInfo.Create(currentStatus);

    protected override void OpenPartySelection() => UIWinPopUpHonorArenaPartySelection.Create(currentStatus);

    /// <summary>
    /// Each reward row is turned into a common Tier, with its honor points as the reward, so that
    /// the base class can search it.
    /// </summary>
    protected override (Tier? Current, Tier? Next) FindTiers() =>
        FindTiers(Game.HonorArenaRankRewardSpecManager, row => new(row.RankType, row.Ranking, row.HonorPointReward));

    private static void Create(ArenaStatusInfo status, ArenaRankerShortProfile[] leaderboard)
    {
        UiWinHonorArena window = Push<UiWinHonorArena>();
        window.Open(ConstString.UI_HonorArena_Title, status, leaderboard);
        window.ArenaRecordTitleLabel.Text = ConstString.UI_HonorArena_MyInfoTitle;
    }

    [Layout("UI2/Window/HonorArena/WinHonorArena")]
    private static SceneObject Layout() => Form(new UiWinHonorArena());

    [Sample]
    private static void Sample() => Create(ArenaSamples.Status(), ArenaSamples.Leaderboard());
}
