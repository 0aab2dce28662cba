namespace Quillmoor;

/// <summary>A line that a hero says, over its head for five seconds.</summary>
public sealed class SpeechBubble : HeadEventUIBase
{
    public const int SingleCharacterHeight = 22, MessageBaseWdith = 34, MessageBaseHeight = 26;

    private const float Seconds = 5, ShiftEachFrame = 6;
    private const int WidestText = 190, Gap = 6;

    /// <summary>The tail stays this far from the ends of the bubble, clear of its round corners.</summary>
    private const int TailMargin = 26;

    public Label Message;
    public Sprite Background;
    public Sprite BackgroundTail;

    private float? shift;

    /// <summary>The middle of the words if nobody else spoke.</summary>
    private float RestingX => Owner.LocalPosition.X + ShiftTowards(Owner.LocalPosition.X);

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

    /// <summary>The words make way for the buttons at the sides and for what floats over other heads. The tail stays over the speaker.</summary>
    protected override void UpdateChild()
    {
        float wanted = ShiftTowards(RestingX + PushOfNeighbours());
        shift = shift is { } last ? last + Math.Clamp(wanted - last, -ShiftEachFrame, ShiftEachFrame) : wanted;
        Background.Owner.LocalPosition = new(MathF.Round(shift.Value), 0, 0);
    }

    /// <summary>How far the words can go from their speaker on the way to a place.</summary>
    private float ShiftTowards(float place)
    {
        float half = UiWidth / 2, furthest = InnMenu.FreeWidth / 2f - Gap - half, reach = MathF.Max(0, half - TailMargin);
        return Math.Clamp(Math.Clamp(place, -furthest, furthest) - Owner.LocalPosition.X, -reach, reach);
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
            float side = MathF.CopySign(1, way.X), place = bubble?.RestingX ?? other.Owner.LocalPosition.X;
            float overlap = (UiWidth + other.UiWidth) / 2 + Gap - side * (RestingX - place);
            if (overlap <= 0) continue;
            float given = bubble is null ? 0 : side * (place - bubble.Owner.LocalPosition.X - bubble.ShiftTowards(place - side * overlap / 2));
            push += side * (overlap - given);
        }

        return push;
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
