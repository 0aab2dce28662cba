namespace Quillmoor;

/// <summary>A line that a hero says, over its head for five seconds.</summary>
public sealed class SpeechBubble : HeadEventUIBase
{
    public const int SingleCharacterHeight = 22, MessageBaseWdith = 34, MessageBaseHeight = 26;

    private const float Seconds = 5, LeastShiftInAFrame = 6, FramesOfALongShift = 6;
    private const int WidestText = 190, Gap = 6;

    /// <summary>The tail stays this far from the ends of the bubble, clear of its round corners.</summary>
    private const int TailMargin = 26;

    /// <summary>Between the speaker and the nearer end of words that have made way for a button over the same spot.</summary>
    private const int FurthestAside = 42;

    /// <summary>So far may somebody come past before the words change sides.</summary>
    private const int Patience = 20;

    public Label Message;
    public Sprite Background;
    public Sprite BackgroundTail;

    private float? shift;

    /// <summary>The others on its floor leave room for it.</summary>
    public bool HasPlace { get; private set; }

    /// <summary>They have moved aside, and the line can be read.</summary>
    public bool IsSaid { get; private set; }

    /// <summary>Of the words.</summary>
    public float Middle => Owner.LocalPosition.X + (shift ?? 0);

    /// <summary>From left to right among those who speak: whoever has stepped aside stays on that side.</summary>
    public float Rank => Owner.LocalPosition.X + Math.Clamp(shift ?? 0, -Patience, Patience);

    /// <summary>Words that only look out from behind the bars at the foot of the screen would be noise.</summary>
    private bool IsAboveTheBars =>
        (Owner.Position.Y - MainTopPanel.Instance.ChatBar.Owner.Position.Y) * InterfaceRoot.UnitsPerWorldUnit > UiHeight / 2;

    private float FurthestX => InnMenu.FreeWidth / 2f - Gap - UiWidth / 2;

    private static InGameTimeEventManager Timer => Game.InGameTimeEventManager;

    public override float YOffset => 1;

    public override float UiWidth => Background.Width;

    public override float UiHeight => Background.Height * Background.Owner.LocalScale.Y;

    /// <param name="isAnswer">Comes at once, and others fall silent for it. Any other line waits until its place is free, or is lost.</param>
    public void Initialize(Actor actor, ScreenType viewType, HeadEventType type, string msg, bool isAnswer)
    {
        Initialize(actor, viewType, type);
        Message.Text = msg;
        int lines = Math.Max(1, (int)MathF.Round(Message.TextSize.Y / SingleCharacterHeight));
        Background.Width = (int)MathF.Ceiling(Message.TextSize.X) + MessageBaseWdith;
        Background.Height = lines * SingleCharacterHeight + MessageBaseHeight;
        BackgroundTail.Owner.LocalPosition = BackgroundTail.Owner.LocalPosition with { Y = -(lines - 1) * SingleCharacterHeight / 2 };
        UpdatePosition();
        HasPlace = isAnswer;
        if (isAnswer) Say();
        else Timer.RegisterInstantEvent(Seconds, GiveUp);
    }

    /// <summary>Leaves a newer bubble of the same body alone.</summary>
    public void RemoveSelf()
    {
        SpeechBubbleManager manager = TargetActor.InnHeadEvent.SpeechBubbleManager;
        if (manager.IsTheSameSpeechBubble(this)) manager.Clear();
    }

    public override void SetDepth()
    {
        Background.Depth = BaseMinDepth + 2 * TargetActor.InnHeadEvent.UIDepth;
        BackgroundTail.Depth = Message.Depth = Background.Depth + 1;
    }

    public override void Show()
    {
        SetShown(IsSaid && IsContainingLevelSeenByMainCamera());
        SetDepth();
    }

    public override void Hide() => SetShown(false);

    /// <summary>How near the words can come to a place, which may be infinitely far away.</summary>
    public float MiddleNear(float place)
    {
        float speaker = Owner.LocalPosition.X, reach = UiWidth / 2 + FurthestAside;
        return speaker + Math.Clamp(Math.Clamp(place, -FurthestX, FurthestX) - speaker, -reach, reach);
    }

    /// <summary>The words sink below the top bar, until the speaker has gone behind it too.</summary>
    protected override void UpdatePosition()
    {
        base.UpdatePosition();
        float covered = MathF.Max(0, UiHeight / 2 + (Owner.Position.Y - MainTopPanel.Instance.Foot) * InterfaceRoot.UnitsPerWorldUnit);
        Owner.LocalPosition -= Vector3.UnitY * covered;
        Background.Owner.Active = BackgroundTail.Owner.Active = covered < UiHeight && IsAboveTheBars;
    }

    /// <summary>
    /// The words make way for the buttons at the sides and for what floats over other heads. The tail stays over the speaker, or as near as it can.
    /// </summary>
    public void StepTowards(float middle)
    {
        HasPlace = true;
        float wanted = middle - Owner.LocalPosition.X;
        if (shift is { } last)
        {
            float step = MathF.Max(LeastShiftInAFrame, MathF.Abs(wanted - last) / FramesOfALongShift);
            wanted = last + Math.Clamp(wanted - last, -step, step);
        }

        shift = wanted;
        Background.Owner.LocalPosition = new(MathF.Round(wanted), 0, 0);
        float tailReach = MathF.Max(0, UiWidth / 2 - TailMargin), tailX = wanted - Math.Clamp(wanted, -tailReach, tailReach);
        BackgroundTail.Owner.LocalPosition = BackgroundTail.Owner.LocalPosition with { X = MathF.Round(tailX) };
    }

    public void Say()
    {
        IsSaid = true;
        Timer.RegisterInstantEvent(Seconds, RemoveSelf);
        TargetActor.InnHeadEvent.SpeechBubbleManager.CheckVisibility();
    }

    private void GiveUp()
    {
        if (!IsSaid) RemoveSelf();
    }

    private void SetShown(bool isShown) => Message.Enabled = Background.Enabled = BackgroundTail.Enabled = isShown;

    [Layout(ClientConstants.PrefabLocationHeadEventSpeechBubble)]
    private static SceneObject Layout()
    {
        SpeechBubble bubble = new();
        SceneObject made = new(nameof(SpeechBubble))
        {
            bubble,
            Kit.Picture("Background", "bubble").Into(out bubble.Background)
                .With(Kit.Text("Message", SingleCharacterHeight, width: WidestText).Into(out bubble.Message)),
            Kit.Picture("Tail", "bubble-tail").Into(out bubble.BackgroundTail),
        };
        bubble.Message.Wraps = true;
        bubble.BackgroundTail.Pivot = Pivot.Top;
        return made;
    }
}
