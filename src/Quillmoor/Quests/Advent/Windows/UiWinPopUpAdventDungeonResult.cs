/*
 * Shows what a run through an advent stage brought, with the advent points added to the usual
 * experience and rewards. Create stores the result and fills the window; ShowResult starts the
 * count of the points, and Refresh sets the final value once the animations are over. From here
 * the player goes back to the list of stages, plays the same stage again or moves to the next, and
 * each of these ways reopens the map and the list first.
 */
namespace Quillmoor;

/// <summary>The result of a stage of the advent, which also leads to the same stage again and to the next.</summary>
public sealed class UiWinPopUpAdventDungeonResult : DungeonResultWindow
{
    private const int PointsHeight = 76, CaptionWidth = 280, CaptionFont = 25, SamplePoints = 60;

    public Label RetryButtonLabel, NextButtonLabel, AdventPointLabel;
    public UiPointEarningAnimator AdventPoint;
    private AdventDungeonReturnPermitInfo resultInfo = null!;

    /// <summary>
    /// The cast throws for a stage of another kind, so the window is only for runs of the advent.
    /// </summary>
    private AdventDungeonStageSpec Played => (AdventDungeonStageSpec)TargetStage.StageSpec;

    public static UiWinPopUpAdventDungeonResult Create(AdventDungeonReturnPermitInfo info, StageData targetStage)
    {
        UiWinPopUpAdventDungeonResult window = Push<UiWinPopUpAdventDungeonResult>();
        // Stored before Init and Show, because Refresh and ShowResult both read it.
        window.resultInfo = info;
        window.Init(targetStage, MembersOf(info.PartyID), items: null, info.TotalGold, info.TotalAccountExp, info.TotalHeroExp);
        window.AdventPoint.SetEmpty();
        window.AdventPointLabel.Text = ConstString.AdventPoint;
        window.RetryButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Retry;
        window.NextButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Next;
        window.Show();
        return window;
    }

    public override void Refresh()
    {
        base.Refresh();
        // While the result is still being played, the points are left to their animation; writing
        // the total now would cut the count short.
        if (IsCoroutineCompleted) AdventPoint.SetValue(resultInfo.TotalAdventPoint);
    }

    public void OnClickedRetry() => Leave(() => Prepare(Played));

    public void OnClickedNext()
    {
        // Without a next stage the window stays open and only a message appears.
        if (Game.AdventDungeonStageSpec.NextStage(Played) is { } next) Leave(() => Prepare(next));
        else UiWinSimpleNotification.CreateA1(ConstString.UI_AdventDungeon_LastStageTitle, ConstString.UI_AdventDungeon_LastStageMsg);
    }

    protected override void OpenStageSelection() => OpenListOf(Played);

    protected override IEnumerator<Wait> ShowResult()
    {
        // This method is no iterator itself, so the points start to count as soon as it is called,
        // before the first step of the base's sequence.
        AdventPoint.StartAnimation(resultInfo.TotalAdventPoint);
        return base.ShowResult();
    }

    /// <summary>False when the advent has ended during the run; the map has said so.</summary>
    private static bool OpenListOf(AdventDungeonStageSpec stage) =>
        UiWinPopUpAdventDungeonMap.Create() is not null && UiWinPopUpAdventStageSelection.Create(stage.DungeonIndex) is not null;

    private static void Prepare(AdventDungeonStageSpec stage)
    {
        // The party window comes last and lies over the map and the list, so closing it leads back
        // through them. If either did not open, it is left out.
        if (OpenListOf(stage)) UiWinPopUpAdventDungeonPartySelection.Create(stage);
    }

    [Layout("UI2/Window/AdventDungeon/AdventDungeonClearResult")]
    private static SceneObject Layout()
    {
        UiWinPopUpAdventDungeonResult win = new();
        SceneObject points = Kit.Card("Points", AdventKit.Inside, PointsHeight,
            Kit.Text("Caption", CaptionFont, width: CaptionWidth, pivot: Pivot.Right, color: Hue.Heading).At(-AdventKit.Gap, 0)
                .Into(out win.AdventPointLabel),
            Kit.Earning("Counter", AdventKit.PointIcon).At(CaptionWidth / 2, 0).Into(out win.AdventPoint));
        SceneObject made = Form(win, [ExperienceBlock(win), RewardBlock(win), points],
            ("ExitButton", Tone.Wood, win.OnClickedReturn), ("Retry", Tone.Honey, win.OnClickedRetry), ("Next", Tone.Leaf, win.OnClickedNext));
        // The labels are found by the names given to Form above, so a button renamed there must be
        // renamed here too.
        win.Buttons.FindObject("Retry")!.Into(out win.RetryButtonLabel);
        win.Buttons.FindObject("Next")!.Into(out win.NextButtonLabel);
        return made;
    }

    [Sample]
    private static void Sample() =>
        Create(new() { TotalGold = SampleGold, TotalAdventPoint = SamplePoints }, SampleStage(StageType.Advent))
            .PartyExp!.Init(PartySamples.Heroes());
}
