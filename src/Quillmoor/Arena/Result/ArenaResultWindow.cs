/*
 * Presents the result of an arena fight and leads on to the next fight, the arena or the inn. A
 * subclass pushes its window and calls Open, which stores the status and the player, fills the
 * labels and rows made by Form, and shows the window last. The buttons later work from those
 * stored objects. Subclasses decide what the next fight and the arena are through FindNextEnemy
 * and OpenArena, both called after Hide.
 */
namespace Quillmoor;

/// <summary>The outcome of a fight in either arena: score, rank, the rivals next to the player, and what each hero has dealt.</summary>
public abstract partial class ArenaResultWindow : UiWindow
{
    public Label MainTitleLabel, OutcomeLabel, WinStreakLabel, ScoreDeltaLabel, RankNameLabel, RankValueLabel;
    public Label PrevRankUserNameLabel, PrevRankScore, NextRankUserNameLabel, NextRankScore;
    public Label MyUserNameLabel, EnemyUserNameLabel, MyPartyPowerLabel, EnemyPartyPowerLabel;
    public Label FindNextEnemyButtonLabel, GoToArenaButtonLabel, GoToInnButtonLabel;
    public Sprite WinSprite, LoseSprite;
    public List<UiArenaBattleAnalysis> MyAnalysis = [], EnemyAnalysis = [];

    /// <summary>
    /// Both are set by Open and are null before it, so the button handlers rely on Open having run.
    /// </summary>
    protected ArenaStatusInfo currentStatus = null!;
    protected ArenaPlayerInfo playerInfo = null!;

    protected abstract string ArenaName { get; }

    protected virtual string NextFightName => ConstString.UI_PvPResultStartButtonLabel;

    public void OnClickFindNextPlayer()
    {
        // With the season closed the window stays open and the player is left unchanged.
        if (!ArenaProcedure.CheckSeasonOpen(currentStatus)) return;
        Hide();
        // The fight may have moved the player, so the rank and score are brought up to the status
        // before playerInfo goes on to the next fight. This writes to the very object that the
        // caller passed to Open.
        playerInfo.Rank = currentStatus.Rank;
        playerInfo.Score = currentStatus.Score;
        FindNextEnemy();
    }

    public void OnClickGoToArena()
    {
        Hide();
        OpenArena();
    }

    public void OnClickGoToInn()
    {
        Hide();
        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
    }

    protected abstract void FindNextEnemy();

    protected abstract void OpenArena();

    protected void Open(ArenaBattleResultInfo result, ArenaStatusInfo status, ArenaPlayerInfo player, ArenaPlayerInfo enemy,
        ArenaRankerShortProfile? prevRival, ArenaRankerShortProfile? lastRival)
    {
        // Set before ShowOutcome, which reads the winning streak from it.
        currentStatus = status;
        playerInfo = player;
        MainTitleLabel.Text = ConstString.UI_PvpResultTitle;
        GoToArenaButtonLabel.Text = ArenaName;
        FindNextEnemyButtonLabel.Text = NextFightName;
        GoToInnButtonLabel.Text = ConstString.UI_PvPResultToInnButtonLabel;
        ShowOutcome(result);
        ShowRival(prevRival, PrevRankUserNameLabel, PrevRankScore);
        ShowRival(lastRival, NextRankUserNameLabel, NextRankScore);
        MyUserNameLabel.Text = player.UserName;
        EnemyUserNameLabel.Text = enemy.UserName;
        // One maximum for both parties makes all bars comparable: with 5,000 as the highest
        // damage, a hero with 4,000 fills 0.8 of the bar on either side. Max throws on an empty
        // sequence, so at least one party must have a row.
        int most = result.MyBattleAnalysis.Concat(result.EnemyBattleAnalysis).Max(row => row.ResultValue);
        ShowParty(result.MyBattleAnalysis, most, MyAnalysis, MyPartyPowerLabel);
        ShowParty(result.EnemyBattleAnalysis, most, EnemyAnalysis, EnemyPartyPowerLabel);
        Show();
    }

    protected void OpenSample()
    {
        ArenaStatusInfo status = ArenaSamples.Status();
        // Ranks count from zero with the best first, so rank + 1 is the rival below and rank - 1
        // the one above.
        int rank = (int)status.Rank;
        Open(ArenaSamples.Victory(), status, ArenaSamples.Player(rank), ArenaSamples.Player(2),
            ArenaSamples.Profile(rank + 1), ArenaSamples.Profile(rank - 1));
    }

    /// <summary>
    /// A null rival, as at either end of the ranking, leaves both labels empty.
    /// </summary>
    private static void ShowRival(ArenaRankerShortProfile? rival, Label name, Label rank)
    {
        name.Text = rival?.UserName ?? "";
        rank.Text = rival is null ? "" : ArenaTexts.Rank(rival.Rank);
    }

    /// <summary>
    /// Zip stops at the shorter side: heroes beyond the rows are not drawn, though they still count
    /// towards the power. Rows without a hero are turned off and not turned on again here.
    /// </summary>
    private static void ShowParty(ArenaBattleAnalysisInfo[] heroes, int most, List<UiArenaBattleAnalysis> rows, Label power)
    {
        foreach ((UiArenaBattleAnalysis row, ArenaBattleAnalysisInfo hero) in rows.Zip(heroes)) row.UpdateForm(hero, most);
        foreach (UiArenaBattleAnalysis unused in rows.Skip(heroes.Length)) unused.Owner.Active = false;
        power.Text = ArenaTexts.Power(heroes.Select(row => row.Hero));
    }

    private void ShowOutcome(ArenaBattleResultInfo result)
    {
        WinSprite.Owner.Active = result.IsVictory;
        LoseSprite.Owner.Active = !result.IsVictory;
        OutcomeLabel.Text = result.IsVictory ? ConstString.UI_Battle_Victory : ConstString.UI_Battle_Defeat;
        WinStreakLabel.Text = result.IsVictory ? string.Format(ConstString.UI_ArenaWinningStreakMsgFormat, currentStatus.WinningStreak) : "";
        // The sign is always written out except for zero: +12, -8, 0. The color below follows the
        // victory, not this sign.
        ScoreDeltaLabel.Text = FactText.Of(ConstString.UI_ArenaScoreMsgFormat, $"{result.ScoreDelta:+0;-0;0}");
        ScoreDeltaLabel.Color = result.IsVictory ? Hue.Gain : Hue.Heading;
        RankNameLabel.Text = ConstString.UI_PvPResultMyRank;
        // From PrevRank 9 to CurrentRank 6 the delta is -3, which picks the format for a climb and
        // fills it with 7 and 3. The rank is shown from one, and the delta without its sign.
        // Before a first fight the delta is 0.
        string format = result.RankDelta switch
        {
            < 0 => ConstString.UI_ArenaResultRankUpFormat,
            0 => ConstString.UI_ArenaResultRankDefaultFormat,
            > 0 => ConstString.UI_ArenaResultRankDownFormat,
        };
        RankValueLabel.Text = string.Format(format, result.CurrentRank + 1, Math.Abs(result.RankDelta));
    }
}
