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

    /// <summary>The middle of the words if nobody else spoke.</summary>
    private float RestingX => Owner.LocalPosition.X + ShiftTowards(Owner.LocalPosition.X);

    private float FurthestX => InnMenu.FreeWidth / 2f - Gap - UiWidth / 2;

    public override float YOffset => 1;

    public override float UiWidth => Background.Width;

    public override float UiHeight => Background.Height * Background.Owner.LocalScale.Y;

    public void Initialize(Actor actor, ScreenType viewType, HeadEventType type, string msg)
    {
        Initialize(actor, viewType, type);
        Message.Text = msg;
        int lines = Math.Max(1, (int)MathF.Round(Message.TextSize.Y / SingleCharacterHeight));
        Background.Width = (int)MathF.Ceiling(Message.TextSize.X) + MessageBaseWdith;
        Background.Height = lines * SingleCharacterHeight + MessageBaseHeight;
        BackgroundTail.Owner.LocalPosition = BackgroundTail.Owner.LocalPosition with { Y = -(lines - 1) * SingleCharacterHeight / 2 };
        UpdatePosition();
        GameInstance.Instance.InGameTimeEventManager.RegisterInstantEvent(Seconds, RemoveSelf);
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
        SetShown(IsContainingLevelSeenByMainCamera());
        SetDepth();
    }

    public override void Hide() => SetShown(false);

    /// <summary>
    /// The words make way for the buttons at the sides and for what floats over other heads. The tail stays over the speaker, or as near as it can.
    /// </summary>
    protected override void UpdateChild()
    {
        float wanted = ShiftTowards(RestingX + PushOfNeighbours());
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

    /// <summary>How far the words can go from their speaker on the way to a place.</summary>
    private float ShiftTowards(float place)
    {
        float reach = UiWidth / 2 + FurthestAside;
        return Math.Clamp(Math.Clamp(place, -FurthestX, FurthestX) - Owner.LocalPosition.X, -reach, reach);
    }

    /// <summary>Two bubbles that would overlap each go half the way, or more where the other can't. A button stays over its head.</summary>
    private float PushOfNeighbours()
    {
        if (TargetActor.InnHeadEvent.LevelStack is not { } stack) return 0;
        float push = 0;
        foreach (HeadEvent group in stack)
        {
            if (group is not InnHeadEvent { CurrentShowingEvent: HeadEventUIBase other } || other == this) continue;
            Vector3 way = Owner.LocalPosition - other.Owner.LocalPosition;
            if (MathF.Abs(way.Y) >= (UiHeight + other.UiHeight) / 2) continue;

            SpeechBubble? bubble = other as SpeechBubble;
            float side = SideTowards(way.X, group, bubble), distance = (UiWidth + other.UiWidth) / 2 + Gap;
            float place = bubble?.RestingX ?? other.Owner.LocalPosition.X;
            if (bubble is null && MathF.Abs(place + side * distance) > FurthestX) side = -side;
            float overlap = distance - side * (RestingX - place);
            if (overlap <= 0) continue;
            float given = bubble is null ? 0 : side * (place - bubble.Owner.LocalPosition.X - bubble.ShiftTowards(place - side * overlap / 2));
            push += side * (overlap - given);
        }

        return push;
    }

    /// <summary>Of two on one spot, the later goes to the right. Both must come to opposite answers.</summary>
    private float SideTowards(float way, HeadEvent other, SpeechBubble? otherBubble)
    {
        way += Math.Clamp((shift ?? 0) - (otherBubble?.shift ?? 0), -Patience, Patience);
        if (way != 0) return MathF.Sign(way);
        return TargetActor.InnHeadEvent.UIDepth > other.UIDepth ? 1 : -1;
    }

    private void SetShown(bool isShown) => Message.Enabled = Background.Enabled = BackgroundTail.Enabled = isShown;

    [Layout(ClientConstants.PrefabLocationHeadEventSpeechBubble)]
    private static SceneObject Layout()
    {
        SpeechBubble bubble = new();
        SceneObject made = new(nameof(SpeechBubble))
        {
            bubble,
            Kit.Picture("Background", 0, 0, "bubble").Into(out bubble.Background)
                .With(Kit.Text("Message", 0, 0, SingleCharacterHeight, width: WidestText).Into(out bubble.Message)),
            Kit.Picture("Tail", 0, 0, "bubble-tail").Into(out bubble.BackgroundTail),
        };
        bubble.Message.Wraps = true;
        bubble.BackgroundTail.Pivot = Pivot.Top;
        return made;
    }
}
