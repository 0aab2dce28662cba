/*
 * Builds the arena's HUD and switches its parts as the fight moves on. Build lays out the team
 * bars, the clock, the banner, both outcome panels and the introduction. Init then puts everything
 * back to the state before a fight, ShowIntro fills the introduction and slides it in, and
 * ShowTeams replaces it with the bars. ShowIntro has to come before ShowTeams, since the bars take
 * their contents from the introduction's panels. The confirm buttons of both outcomes lead to the
 * same handler.
 */
namespace Quillmoor;

/// <summary>The HUD of both arenas: the two teams with the clock between them, their introduction, and sudden death.</summary>
public sealed class ArenaBattleDungeonPlayingUI : ModuleDungeonPlayingUIBase
{
    private const int ClockSize = 76, ClockFont = 31, TeamX = 156, OwnIntroY = 442, IntroY = 330, IntroSlide = 1000, SuddenDeathY = 366;
    private const float IntroSeconds = .3f;

    public ArenaBattleSuddenDeathUIControl SuddenDeathUIControl;
    public SceneObject VictoryMessagePanel, FailedMessagePanel, ArenaTopBarObject, ArenaUI;
    public Label VictoryTitle, FailedTitle, ReturnToInnLabel, GetRewardLabel, TimerLabel;
    public ArenaTeamBar PlayerBar, EnemyBar;
    public UiArenaMatchedPlayer PlayerIntroUI, EnemyIntroUI;

    /// <summary>
    /// No time rounds to -1, as callers pass none below zero, so the first call to ShowTime writes
    /// its text.
    /// </summary>
    private int shownSeconds = -1;

    public override ScreenType ScreenType => ScreenType.ScenarioDungeon;

    /// <summary>The introduction stands beside the screen's object, which is off while the camera flies in.</summary>
    public static SceneObject Build()
    {
        ArenaBattleDungeonPlayingUI hud = new();
        // The two bars stand at equal distances from the middle, where the clock is, 156 to the
        // left and to the right.
        SceneObject teams = Kit.Group("Teams",
            ArenaTeamBar.Build("Own team", Hue.Leaf, out hud.PlayerBar).At(-TeamX, 0),
            ArenaTeamBar.Build("Other team", Hue.Coral, out hud.EnemyBar).At(TeamX, 0),
            Kit.Picture("Clock", "round-wood", ClockSize)
                .With(Kit.Title("Seconds", ClockFont, "0", width: ClockSize - 12, outline: 3).At(0, 2).Into(out hud.TimerLabel)));
        SceneObject made = hud.Build("ArenaHud",
            teams.At(0, WaveRowY).Taken(out hud.ArenaTopBarObject).Hidden(),
            ArenaBattleSuddenDeathUIControl.Build(out hud.SuddenDeathUIControl).At(0, SuddenDeathY),
            OutcomePanel("VictoryPanel", isVictory: true, out hud.VictoryTitle,
                OutcomeButton("GetRewardButton", Tone.Leaf, "trophy", hud.ClickedReturnToInn).Into(out hud.GetRewardLabel))
                .Taken(out hud.VictoryMessagePanel),
            OutcomePanel("FailedPanel", isVictory: false, out hud.FailedTitle,
                OutcomeButton("ReturnToInnButton", Tone.Coral, "swords", hud.ClickedReturnToInn).Into(out hud.ReturnToInnLabel))
                .Taken(out hud.FailedMessagePanel));
        // The introduction is hidden here but keeps its heights: the player's panel below the
        // middle, the opponent's above. SlideIn reads them back later.
        return made.With(Kit.Group("Introduction",
            UiArenaMatchedPlayer.Build("Challenger", out hud.PlayerIntroUI).At(0, -OwnIntroY),
            UiArenaMatchedPlayer.Build("Opponent", out hud.EnemyIntroUI).At(0, IntroY)).Taken(out hud.ArenaUI).Hidden());
    }

    public override void Init(StageData stage)
    {
        base.Init(stage);
        // The HUD may still show the end of an earlier fight, so both outcomes, the bars and the
        // banner are put away before the new one.
        HideVictoryUI();
        HideFailUI();
        HideTeams();
        ShowTime(0);
        VictoryTitle.Text = ConstString.UI_Battle_Victory;
        FailedTitle.Text = ConstString.UI_Battle_Defeat;
        // Either way the result comes first.
        ReturnToInnLabel.Text = GetRewardLabel.Text = ConstString.Confirm;
    }

    public override void ShowVictoryUI()
    {
        // The panel comes up as the fight's controls go, so its button is the way on to the
        // result.
        VictoryMessagePanel.Active = true;
        HideFightControls();
        ShowFireWorks();
    }

    public override void ShowFailUI(LevelData lvData)
    {
        FailedMessagePanel.Active = true;
        HideFightControls();
    }

    public override void HideVictoryUI() => VictoryMessagePanel.Active = false;

    public override void HideFailUI() => FailedMessagePanel.Active = false;

    public void ShowIntro(ArenaPlayerInfo player, ArenaPlayerInfo enemy)
    {
        ArenaUI.Active = true;
        // They come from opposite sides: the player from 1000 to the left, the enemy from 1000 to
        // the right.
        SlideIn(PlayerIntroUI, player, -IntroSlide);
        SlideIn(EnemyIntroUI, enemy, IntroSlide);
    }

    /// <summary>Takes the place of the introduction.</summary>
    public void ShowTeams()
    {
        ArenaUI.Active = false;
        ArenaTopBarObject.Active = true;
        // Reads the panels that the introduction has filled. They are only hidden by now, so their
        // contents are still there.
        PlayerBar.ShowSide(PlayerIntroUI);
        EnemyBar.ShowSide(EnemyIntroUI);
    }

    /// <summary>With the clock and the banner of sudden death.</summary>
    public void HideTeams()
    {
        ArenaTopBarObject.Active = false;
        // Resets the banner too, so that sudden death doesn't stay on screen once a fight has
        // stopped.
        SuddenDeathUIControl.Init();
    }

    public void ShowTime(float remaining)
    {
        // Rounded to the nearest second, so 0 can appear with up to half a second left. Halves go
        // to the even number: 2.5 shows 2, and 3.5 shows 4.
        int seconds = (int)MathF.Round(remaining);
        // Called each frame of a fight, but the text is written only when the second changes.
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        TimerLabel.Text = seconds.ToString(CultureInfo.InvariantCulture);
    }

    private static void SlideIn(UiArenaMatchedPlayer panel, ArenaPlayerInfo player, int fromX)
    {
        // Read before the panel is moved, so that it slides level at the height given to it in
        // Build.
        float y = panel.Owner.LocalPosition.Y;
        panel.UpdateFrom(player);
        // Jumps to the side first and then glides to the middle in .3 seconds of game time.
        Tween.Move(panel.Owner.At(fromX, y), new(0, y, 0), IntroSeconds, Clock.Game);
    }
}
