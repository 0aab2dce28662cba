/*
 * Shows what a won campaign stage has brought and offers the map, the stage list, the same stage
 * again or the way onward. Create fills the window through Init, adds the texts of this mode and
 * shows it. When the base presentation is over, ShowButtons marks what the next button will do,
 * and OnClickedNext decides it again at the click. Both rest on LeadsToPub, Following and
 * IsWayClosed, which are worked out anew at each use, so the two methods must test them in the
 * same order.
 */
namespace Quillmoor;

/// <summary>The result of a stage of the campaign, which also leads to the same stage again and to the next.</summary>
public sealed class UiWinPopUpScenarioDungeonResult : DungeonResultWindow
{
    public Label RetryButtonLabel, NextButtonLabel;
    public Sprite NextButtonSprite;
    public SceneObject ExitButton;
    public UiWinPopUpScenarioDungeonResultGuerrillaResultContorl GuerrillaResultControl;
    private string? guerrillaFound;

    public bool IsFakeResultForTutorial { get; private set; }

    /// <summary>
    /// Usable only after Init has set TargetStage, and only with a stage of the campaign, or the
    /// cast throws.
    /// </summary>
    private ScenarioDungeonStageSpec Played => (ScenarioDungeonStageSpec)TargetStage.StageSpec;

    /// <summary>Null after the last stage.</summary>
    private ScenarioDungeonStageSpec? Following => Game.ScenarioDungeonStageSpec.NextInStrength(Played);

    /// <summary>
    /// Also false when no stage follows, so callers must test Following for null themselves.
    /// </summary>
    private bool IsWayClosed => Following is { } next && !Game.StageClearInfoManager.IsOpened(next);

    /// <summary>The story goes on there. Often only that opens the next stage, and otherwise it can wait.</summary>
    private static bool LeadsToPub => Game.PlayerData.MainQuestDataManager.IsGoalReached;

    public static UiWinPopUpScenarioDungeonResult Create(ScenarioDungeonReturnPermitInfo info, StageData targetStage, bool isFakeResultForTutorial)
    {
        UiWinPopUpScenarioDungeonResult window = Push<UiWinPopUpScenarioDungeonResult>();
        // Brings the map up to date while the window covers it, as Leave returns to it.
        MainViewTargetGroupController.Instance?.ScenarioDungeonView.WorldMap?.Refresh();
        window.Init(targetStage, info.PartyMembers, info.RewardItems, info.TotalGold, info.TotalAccountExp, info.TotalHeroExp);
        window.IsFakeResultForTutorial = isFakeResultForTutorial;
        window.guerrillaFound = info.GuerrillaDungeonFound;
        window.RetryButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Retry;
        window.NextButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Next;
        // Replaces the general text that Init has set, so it has to come after Init.
        window.ExitButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Exit;
        window.GuerrillaResultControl.Init(info.GuerrillaDungeonFound, count: 1, showCount: false);
        window.Show();
        return window;
    }

    public void OnClickedRetry() => Leave(() => Prepare(Played));

    /// <summary>It leads to the pub when a quest can be handed in there, and after the last stage of a world to the map of the other.</summary>
    public void OnClickedNext()
    {
        // Leave makes this check itself, but the notices below do not go through Leave and would
        // otherwise appear during the presentation.
        if (!IsCoroutineCompleted) return;
        // A reached goal goes before the rest: the button leads to the pub even if the next stage
        // is open, or if there is none.
        if (LeadsToPub)
        {
            Leave(UiWinPub.Visit);
        }
        else if (Following is not { } next)
        {
            // Only a notice: the window stays open and the run is not dissolved, so the other
            // buttons still work.
            UiWinSimpleNotification.CreateA1(ConstString.UI_AdventDungeon_LastStageTitle, ConstString.UI_AdventDungeon_LastStageMsg);
        }
        else if (IsWayClosed)
        {
            UiWinSimpleNotification.CreateA1($"{ConstString.UI_NotOpenedAreaMsg}\n{StageLocks.ReasonFor(next)}");
            // Leave would do this on the way out, but here the window stays.
            CheckNewMainQuest();
        }
        else if (ScenarioDungeonStageSpecManager.IsOfHonorWorld(next) != ScenarioDungeonStageSpecManager.IsOfHonorWorld(Played))
        {
            // The toggle runs as Leave's last argument, after the window is hidden and the map is
            // shown, so the player sees the map change worlds.
            Leave(MainViewTargetGroupController.Instance!.ScenarioDungeonView.WorldMap.ToggleWorldControl.ToggleButton.OnClickedToHonorButton);
        }
        else
        {
            Leave(() => Prepare(next));
        }
    }

    protected override void OpenStageSelection() => UiWinPopUpScenarioStageSelection.Create(Played);

    /// <summary>The quest has counted the clear by now.</summary>
    protected override void ShowButtons()
    {
        // Follows the order of OnClickedNext, so that a button leading to the pub is never greyed,
        // even when the next stage is closed. A greyed button still takes clicks and then explains
        // itself.
        if (LeadsToPub) NextButtonLabel.Text = Game.MenuItemLangSpec.FindByName(nameof(MenuItemType.Pub));
        else if (IsWayClosed || Following is null) ButtonSpriteProcedure.SetDisabledButtonSprite(NextButtonSprite);
        base.ShowButtons();
    }

    /// <summary>
    /// The secret stage that was found joins the player's stages only after the base presentation,
    /// when the buttons have been shown.
    /// </summary>
    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(base.ShowResult());
        Game.GuerrillaDungeonDataManager.AddDungeon(guerrillaFound, count: 1);
    }

    private static void Prepare(ScenarioDungeonStageSpec stage)
    {
        // The stage list is created first, so that the party selection comes up over it.
        UiWinPopUpScenarioStageSelection.Create(stage);
        UIWinPopUpDungeonPartySelection.Create(stage);
    }

    [Layout("UI2/Window/DungeonSelection/ScenarioDungeon/ScenarioDungeonClearResult")]
    private static SceneObject Layout()
    {
        UiWinPopUpScenarioDungeonResult win = new();
        SceneObject made = Form(win,
            [ExperienceBlock(win), RewardBlock(win), UiWinPopUpScenarioDungeonResultGuerrillaResultContorl.Build(out win.GuerrillaResultControl)],
            ("WorldMap", Tone.Wood, win.OnClickedWorldMap), ("ExitButton", Tone.Wood, win.OnClickedReturn),
            ("Retry", Tone.Honey, win.OnClickedRetry), ("Next", Tone.Leaf, win.OnClickedNext));
        // Form fills only the fields that the modes share, so the parts of the extra buttons are
        // fetched here by the names given above.
        win.ExitButton = win.Buttons.FindObject("ExitButton")!;
        win.Buttons.FindObject("Retry")!.Into(out win.RetryButtonLabel);
        win.Buttons.FindObject("Next")!.Into(out win.NextButtonLabel).Into(out win.NextButtonSprite);
        return made;
    }

    [Sample]
    private static void Sample()
    {
        ScenarioDungeonReturnPermitInfo info =
            new() { PartyMembers = [], TotalGold = SampleGold, RewardItems = PartySamples.Loot() };
        UiWinPopUpScenarioDungeonResult window = Create(info, SampleStage(StageType.Scenario), isFakeResultForTutorial: false);
        // The sample reply has no heroes, so the gauges get theirs after Create.
        window.PartyExp!.Init(PartySamples.Heroes());
        window.GuerrillaResultControl.Show(PartySamples.Stage(StageType.Guerrilla), count: 1, showCount: false);
    }
}
