namespace Quillmoor;

/// <summary>The result of a stage of the campaign, which also leads to the same stage again and to the next.</summary>
public sealed class UiWinPopUpScenarioDungeonResult : DungeonResultWindow
{
    private const string Template = UiWindowStack.WinPrefabPath_ScenarioDungeonResult;

    public Label RetryButtonLabel, NextButtonLabel;
    public SceneObject ExitButton;
    public UiWinPopUpScenarioDungeonResultGuerrillaResultContorl GuerrillaResultControl;
    private string? guerrillaFound;

    public bool IsFakeResultForTutorial { get; private set; }

    private ScenarioDungeonStageSpec Played => (ScenarioDungeonStageSpec)TargetStage.StageSpec;

    public static UiWinPopUpScenarioDungeonResult Create(ScenarioDungeonReturnPermitInfo info, StageData targetStage, bool isFakeResultForTutorial)
    {
        UiWinPopUpScenarioDungeonResult window = Push<UiWinPopUpScenarioDungeonResult>(Template);
        MainViewTargetGroupController.Instance?.ScenarioDungeonView.WorldMap?.Refresh();
        window.Init(targetStage, info.PartyMembers, info.RewardItems, info.TotalGold, info.TotalAccountExp, info.TotalHeroExp);
        window.IsFakeResultForTutorial = isFakeResultForTutorial;
        window.guerrillaFound = info.GuerrillaDungeonFound;
        window.RetryButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Retry;
        window.NextButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Next;
        window.ExitButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Exit;
        window.GuerrillaResultControl.Init(info.GuerrillaDungeonFound, count: 1, showCount: false);
        window.Show();
        return window;
    }

    public void OnClickedRetry() => Leave(() => Prepare(Played));

    /// <summary>After the last stage it leads back to the list.</summary>
    public void OnClickedNext()
    {
        if (!IsCoroutineCompleted) return;
        if (Game.ScenarioDungeonStageSpec.IndexMap.GetValueOrDefault(Played.StageIndex + 1) is not ScenarioDungeonStageSpec next)
        {
            OnClickedReturn();
        }
        else if (Game.PlayerData.ScenarioDungeonStageDataManager.IsUnlocked(next.UniqueName))
        {
            Leave(() => Prepare(next));
        }
        else
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_NotOpenedAreaMsg);
            CheckNewMainQuest();
        }
    }

    protected override void OpenStageSelection() => UiWinPopUpScenarioStageSelection.Create(Played);

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(base.ShowResult());
        Game.GuerrillaDungeonDataManager.AddDungeon(guerrillaFound, count: 1);
    }

    private static void Prepare(ScenarioDungeonStageSpec stage)
    {
        UiWinPopUpScenarioStageSelection.Create(stage);
        UIWinPopUpDungeonPartySelection.Create(stage);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        UiWinPopUpScenarioDungeonResult win = new();
        SceneObject made = Form(win,
            [ExperienceBlock(win), RewardBlock(win), UiWinPopUpScenarioDungeonResultGuerrillaResultContorl.Build(out win.GuerrillaResultControl)],
            ("WorldMap", Tone.Wood, win.OnClickedWorldMap), ("ExitButton", Tone.Wood, win.OnClickedReturn),
            ("Retry", Tone.Honey, win.OnClickedRetry), ("Next", Tone.Leaf, win.OnClickedNext));
        win.ExitButton = win.Buttons.FindObject("ExitButton")!;
        win.Buttons.FindObject("Retry")!.Into(out win.RetryButtonLabel);
        win.Buttons.FindObject("Next")!.Into(out win.NextButtonLabel);
        return made;
    }

    [Sample]
    private static void Sample()
    {
        ScenarioDungeonReturnPermitInfo info =
            new() { PartyMembers = [], TotalGold = SampleGold, RewardItems = PartySamples.Loot() };
        UiWinPopUpScenarioDungeonResult window = Create(info, SampleStage(StageType.Scenario), isFakeResultForTutorial: false);
        window.PartyExp!.Init(PartySamples.Heroes());
        window.GuerrillaResultControl.Show(PartySamples.Stage(StageType.Guerrilla), count: 1, showCount: false);
    }
}
