/*
 * Shows how far the work on a floor has come and lets the player end it. Show starts the gauge,
 * EachFrame moves it until the end time, and then the finish button gives way to the collect
 * button. Both buttons lead to the static Complete, which the rows of the upgrade list call too,
 * so work is ended in one way from either place.
 */
namespace Quillmoor;

/// <summary>The gauge under the sign of a floor that is being reinforced.</summary>
public sealed class FloorReinforceLevelUI : SceneComponent
{
    private const int GaugeWidth = 170, GaugeHeight = 24, ButtonSize = 50;

    public SceneObject Contents, ImmediateButtonObject, DoneButtonObject;
    public ProgressBar ProgressBar;
    public Label ProgressLabel;
    public LevelBaseUI BaseUI;

    private readonly Countdown countdown = new();
    private bool needUpdateGauge;

    /// <summary>The height of its lower edge in the world; infinite while it is hidden.</summary>
    public float Foot => Contents.Active ? Contents.Position.Y - ButtonSize / 2f / InterfaceRoot.UnitsPerWorldUnit : float.PositiveInfinity;

    /// <summary>
    /// Both buttons stand at the same spot, (170 + 50) / 2 = 110 to the right of the middle, which
    /// works because SetRunning and EachFrame never leave both on. The contents stay hidden until
    /// Show.
    /// </summary>
    public static SceneObject Build(LevelBaseUI sign, out FloorReinforceLevelUI gauge)
    {
        gauge = new() { BaseUI = sign };
        gauge.Contents = Kit.Group("Gauge",
            Kit.Gauge("Progress", GaugeWidth, GaugeHeight, Hue.Leaf, "hammer", " ").Into(out gauge.ProgressBar).Into(out gauge.ProgressLabel),
            Beside(Kit.RoundButton("Finish", Tone.Sky, Kit.IconOf(CostType.Gem), gauge.OnImmediateCompleteButtonClicked, size: ButtonSize))
                .Taken(out gauge.ImmediateButtonObject),
            new SceneObject("Done")
            {
                new TouchBox { Width = GaugeWidth, Height = ButtonSize },
                new Button { Clicked = gauge.OnCompleteButtonClicked },
                Beside(Kit.RoundButton("Collect", Tone.Leaf, "tick", gauge.OnCompleteButtonClicked, size: ButtonSize)),
            }.Hidden().Taken(out gauge.DoneButtonObject)).Hidden();
        return Kit.Group("Reinforcing", gauge.Contents).With(gauge);

        static SceneObject Beside(SceneObject button) => button.At((GaugeWidth + ButtonSize) / 2f, 0);
    }

    /// <summary>
    /// Null when there is no floor or its sign is not of the inn's kind, so callers go on with a
    /// null check.
    /// </summary>
    public static FloorReinforceLevelUI? Of(LevelData? floor) => (floor?.LevelUi as LevelBaseUIForInn)?.FloorReinforceGauge;

    /// <summary>Ends the work on a floor and shows its result. One that still runs costs gems, and the player is asked.</summary>
    public static void Complete(LevelData floor)
    {
        if (FloorReinforce.StatusOf(floor) is not { } work) return;

        // The end time itself counts as over, so work due at this very moment is completed for 0
        // gems without a question.
        if (work.EndTime <= TimeManager.Now)
        {
            Send(gems: 0);
            return;
        }

        JobProcedure.AskToFinishNow(FloorReinforce.GetImmediateEndRequireGem(work), work.EndTime, Send);

        // The result window and the hiding of the gauge wait for the callback, and the current
        // spec is read there, after the completion, not before it.
        void Send(int gems) => FloorReinforce.CompleteFloorReinforce(floor.Spec.Type, gems, learnt =>
        {
            UiWinPopUpFloorReinforceResult.Create(FloorReinforce.GetCurrentReinforceSpec(floor.Spec.Type)!, learnt);
            Of(floor)?.Hide();
        });
    }

    public void Show()
    {
        Contents.Active = true;
        // One Countdown serves each work on this floor in turn, so it is reset before the gauge
        // runs again.
        countdown.Reset();
        SetRunning(true);
    }

    public void Hide()
    {
        Contents.Active = false;
        SetRunning(false);
    }

    public void OnImmediateCompleteButtonClicked() => OnCompleteButtonClicked();

    public void OnCompleteButtonClicked()
    {
        // Both buttons pass through here, so neither does anything while the emergency controller
        // runs.
        if (!MainTopPanel.Instance.EmergencyController.IsRunning) Complete(BaseUI.AttachedLevelData);
    }

    protected override void EachFrame()
    {
        if (!needUpdateGauge) return;
        // The work can end elsewhere while the gauge runs, for example by a cancel in the upgrade
        // list. Updating stops then, but the contents stay on until Hide is called.
        if (FloorReinforce.StatusOf(BaseUI.AttachedLevelData) is not { } work)
        {
            SetRunning(false);
            return;
        }

        if (!countdown.Advance(work.BeginTime, work.EndTime)) return;

        ProgressBar.Value = countdown.Progress;
        // More than a day is shown in whole days: 1.6 days left reads as 2, and 2.5 also as 2,
        // since Math.Round takes the even neighbour of a half. Exactly one day or less goes to the
        // duration label.
        ProgressLabel.Text = countdown.IsOver ? ConstString.Complete
            : countdown.Left.TotalDays > 1 ? string.Format(ConstString.UI_DayTextFormat, Math.Round(countdown.Left.TotalDays))
            : DurationUIProcedure.GetDurationLabel(countdown.Left);
        if (!countdown.IsOver) return;
        // SetRunning also switches the done button off, so it has to come before the line that
        // turns that button on.
        SetRunning(false);
        DoneButtonObject.Active = true;
    }

    private void SetRunning(bool isRunning)
    {
        needUpdateGauge = isRunning;
        ImmediateButtonObject.Active = isRunning;
        DoneButtonObject.Active = false;
    }
}
