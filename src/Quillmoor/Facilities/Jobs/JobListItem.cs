namespace Quillmoor;

/// <summary>
/// The row of a place for timed work: idle, running or finished. It follows its job by itself, also after its window was covered.
/// A row type lays out its own picture and lines with <see cref="Card"/>, fills them, and calls <see cref="ShowJob"/>.
/// </summary>
public abstract class JobListItem : BaseListItem
{
    public const int Width = TabPage.Inside;
    protected const int PictureSize = 92, ButtonWidth = 164, ButtonHeight = 54, Margin = 12;
    protected const int LinesWidth = Width - PictureSize - ButtonWidth - Margin * 4;

    private const int GaugeHeight = 26, MarkInset = 8;

    public SceneObject StartGroup, InProgressButtonGroup, OnDoneButtonGroup;
    public Label UseButtonLabel, ImmediatelyCompleteButtonLabel, CancelButtonLabel, CompleteButtonLabel, RemainingTimeLabel;
    public ProgressBar ProgressBar;
    public QuestNotiIconControl DoneNotiIcon;

    private readonly Countdown countdown = new();

    public enum StateType { Disabled, Ready, OnGoing, Completed }

    public StateType CurrentState { get; private set; }

    /// <summary>Until a running job is done.</summary>
    public TimeSpan TimeLeft => countdown.Left;

    /// <summary>Asked every frame while the job runs, since boosts move its end. Null without a job.</summary>
    protected abstract (UTCDateTime Start, UTCDateTime Finish)? JobTimes { get; }

    protected abstract string StartCaption { get; }

    /// <summary>Stands in place of the time when the job is finished.</summary>
    protected abstract string CompletedCaption { get; }

    public abstract void OnStartButtonClicked();

    /// <summary>Usually by way of <see cref="JobProcedure.AskToFinishNow"/>.</summary>
    public abstract void OnImmediateCompleteButtonClicked();

    public abstract void OnCompleteButtonClicked();

    public abstract void OnCancelButtonClicked();

    /// <summary>The picture on the left, the lines over the gauge in the middle, the buttons on the right.</summary>
    protected SceneObject Card(string name, int height, SceneObject picture, params ReadOnlySpan<SceneObject> lines)
    {
        SceneObject gauge = Kit.Gauge("Progress", LinesWidth - 6, GaugeHeight, Hue.Leaf, text: " ")
            .Into(out ProgressBar).Into(out RemainingTimeLabel);
        SceneObject mark = QuestNotiIconControl.Build("Mark", "badge", out DoneNotiIcon).At(ButtonWidth / 2f - MarkInset, ButtonHeight / 2f);
        return Kit.Card(name, Width, height, Kit.Horizontal("Parts", Margin,
            Kit.Box("Picture", PictureSize, PictureSize, picture),
            Kit.Vertical("Lines", 4, [.. lines, gauge]),
            Kit.Box("Buttons", ButtonWidth, ButtonHeight,
                RowButton("Start", Tone.Honey, OnStartButtonClicked, out UseButtonLabel).Taken(out StartGroup),
                Kit.Vertical("Running", 6,
                    RowButton("Finish", Tone.Sky, OnImmediateCompleteButtonClicked, out ImmediatelyCompleteButtonLabel),
                    RowButton("Cancel", Tone.Wood, OnCancelButtonClicked, out CancelButtonLabel)).Taken(out InProgressButtonGroup),
                RowButton("Collect", Tone.Leaf, OnCompleteButtonClicked, out CompleteButtonLabel).With(mark).Taken(out OnDoneButtonGroup))));

        static SceneObject RowButton(string name, Tone tone, Action clicked, out Label label) =>
            Kit.Button(name, ButtonWidth, tone, clicked, height: ButtonHeight).Into(out label);
    }

    /// <summary>A line that begins at the left edge of the lines.</summary>
    protected static SceneObject Line(int height, SceneObject label) => Kit.Box("Line", LinesWidth, height, label.At(-LinesWidth / 2f, 0));

    protected static SceneObject TitleLine(out Label title) =>
        Line(34, Kit.Title("Title", 27, width: LinesWidth, pivot: Pivot.Left).Into(out title));

    protected static SceneObject StateLine(out Label state) =>
        Line(30, Kit.Text("State", 22, width: LinesWidth, pivot: Pivot.Left, color: Hue.Second).Into(out state));

    /// <summary>The place of a hero or a thing, as large as the row's picture.</summary>
    protected static SceneObject IconPlace(HandlerType type, out StandardIconDefaultHolder holder) =>
        Kit.Group("Icon").Scaled((float)PictureSize / StandardIconHandler.Size).With(holder = new() { IconType = type });

    /// <param name="idleTime">What the gauge says while there is no job.</param>
    protected void ShowJob(string idleTime = "")
    {
        UseButtonLabel.Text = StartCaption;
        ImmediatelyCompleteButtonLabel.Text = ConstString.UI_ImmediatelyCompleteText;
        CancelButtonLabel.Text = ConstString.ToCancel;
        CompleteButtonLabel.Text = ConstString.UI_CompletedText;
        RemainingTimeLabel.Text = idleTime;
        ProgressBar.Value = 0;
        countdown.Reset();
        SetState(JobTimes is null ? StateType.Ready : StateType.OnGoing);
        FollowJob();
    }

    /// <summary>For a place that can't be used: no button is left.</summary>
    protected void ShowDisabled() => SetState(StateType.Disabled);

    protected virtual void OnStateChanged() { }

    protected void AskToCancel(string question, Action cancel) =>
        JobProcedure.AskToCancel(question, () => JobTimes?.Finish <= TimeManager.Now, OnCompleteButtonClicked, cancel);

    protected override void EachFrame() => FollowJob();

    private void FollowJob()
    {
        if (CurrentState != StateType.OnGoing || JobTimes is not { } job) return;

        bool hasChanged = countdown.Advance(job.Start, job.Finish);
        ProgressBar.Value = countdown.Progress;
        if (hasChanged) RemainingTimeLabel.Text = countdown.IsOver ? CompletedCaption : DurationUIProcedure.GetDurationLabel(countdown.Left);
        if (countdown.IsOver) SetState(StateType.Completed);
    }

    private void SetState(StateType state)
    {
        CurrentState = state;
        StartGroup.Active = state == StateType.Ready;
        InProgressButtonGroup.Active = state == StateType.OnGoing;
        OnDoneButtonGroup.Active = state == StateType.Completed;
        if (state == StateType.Completed) DoneNotiIcon.Show();
        else DoneNotiIcon.Hide();
        OnStateChanged();
    }
}
