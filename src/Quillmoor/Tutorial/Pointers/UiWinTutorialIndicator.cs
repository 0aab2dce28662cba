namespace Quillmoor;

/// <summary>Points at a control in a dimmed screen and takes its taps: the shield keeps them from the control itself.</summary>
public sealed class UiWinTutorialIndicator : SceneComponent
{
    private const int ArrowSize = 96, ArrowGap = 14, RingMargin = 18;

    public TouchBox ButtonCollider;
    public SceneObject ButtonObject;

    /// <summary>Holds pointer and button.</summary>
    public SceneObject Indicator;
    public TutorialArrow TutorialArrow;
    public TutorialSpotlight ClickShieldFader;

    private TutorialPressEcho echo;

    public SceneObject? TargetButtonObject { get; private set; }

    public ColliderTransform? ColliderTransform { get; private set; }

    /// <summary>Gets whether the press was a long one.</summary>
    public Action<bool>? ClickCallback { get; private set; }

    public static SceneObject Build(out UiWinTutorialIndicator indicator)
    {
        indicator = new() { ButtonCollider = new(), echo = new() };
        SceneObject button = new SceneObject("Button") { indicator.ButtonCollider, new ClickOnDragViewHandler(), indicator.echo };
        SceneObject ring = Kit.Picture("Ring", "slot-chosen", RingMargin, RingMargin);
        SceneObject arrow = TutorialArrow.Build("Arrow", 0, 0, ArrowSize).Into(out indicator.TutorialArrow);
        indicator.TutorialArrow.HighlightObject = ring.Into(out indicator.TutorialArrow.HighlightSprite);
        return new SceneObject("Indicator")
        {
            indicator,
            new SceneObject("Pointer")
            {
                TutorialSpotlight.Build(out indicator.ClickShieldFader), ring, button.Taken(out indicator.ButtonObject), arrow,
            }.Taken(out indicator.Indicator).Hidden(),
        };
    }

    public void Init(SceneObject target, ColliderTransform measure, Action<bool> callback, bool tween)
    {
        ColliderTransform = measure;
        TargetButtonObject = target;
        ClickCallback = callback;
        ButtonCollider.Width = measure.Size.X;
        ButtonCollider.Height = measure.Size.Y;
        echo.Target = tween ? target : null;
        Indicator.Active = true;
        Follow();
        Decorate(measure);
        TutorialArrow.Show();
    }

    /// <summary>Points at nothing any more, without a call.</summary>
    public void Clear()
    {
        TutorialArrow.Hide();
        Indicator.Active = false;
        TargetButtonObject = null;
    }

    protected override void Created() =>
        ButtonObject.Find<ClickOnDragViewHandler>(inactive: true)!.OnClickedEvent += (_, isLongPress) => OnClicked(isLongPress);

    protected override void LateFrame() => Follow();

    private void OnClicked(bool isLongPress)
    {
        Clear();
        ClickCallback?.Invoke(isLongPress);
    }

    private void Follow()
    {
        if (TargetButtonObject is null) return;
        if (ColliderTransform!.ColliderObject.Exists()) Indicator.Position = ColliderTransform.Place;
        else GameInstance.Instance.TutorialManager.GiveUp($"'{TargetButtonObject.Name}' has gone.");
    }

    private void Decorate(ColliderTransform measure)
    {
        ClickShieldFader.Open((int)measure.Size.X + RingMargin, (int)measure.Size.Y + RingMargin);
        Sprite ring = TutorialArrow.HighlightSprite!;
        ring.Width = (int)measure.Size.X + RingMargin;
        ring.Height = (int)measure.Size.Y + RingMargin;

        // The arrow hangs over the control, or stands under it where there is no room above.
        float away = measure.Size.Y / 2 + ArrowGap + ArrowSize / 2f + TutorialArrow.MoveDistance;
        bool hasRoom = Indicator.Position.Y * InterfaceRoot.UnitsPerWorldUnit + away + ArrowSize / 2f < InterfaceRoot.ReferenceHeight / 2f;
        TutorialArrow.Owner.LocalPosition = new(0, hasRoom ? away : -away, 0);
        TutorialArrow.Owner.LocalScale = new(1, hasRoom ? 1 : -1, 1);
    }
}
