/*
 * Frames a part of the screen, and can add words and a hand that asks for a tap. Init must come
 * first, since Hide needs the manager. ShowOnlyBox just draws the frame, while ShowWithDescription
 * also adds the text after the frame has settled and then waits for a tap, which hides everything
 * and completes the step. Once settled, the frame pulses in EachFrame if useStayingAnimation is
 * set.
 */
namespace Quillmoor;

/// <summary>A frame around a part of the screen, with or without words.</summary>
public sealed class TutorialSimpleBoxDescUiController : SceneComponent
{
    private const float GrowSeconds = .3f, FadeInSeconds = .2f, FadeOutSeconds = .1f;
    private const float LargestPulse = 1.3f, PulseStep = .01f, FirstPulseStep = .1f;
    private const int TextSize = 30, TextWidth = 520, TextMargin = 60, TouchSize = 84, TouchGap = 10;
    private static readonly Vector3 GrownFrom = new(3, 3, 0);

    public Sprite Box, DescBg, TouchIcon;
    public Label Description;

    private TutorialManager tutoManager = null!;
    private bool isStayingAnimation;
    /// <summary>
    /// The scale grows by .1 a frame until it is above 1.3. From then on it moves by .01 a frame,
    /// down until below 1 and up again.
    /// </summary>
    private float stayingScale = 1, stayingScaleDelta = FirstPulseStep;

    /// <summary>A shown box pulses. It needs room to grow by a third.</summary>
    public bool useStayingAnimation;

    public static SceneObject Build(out TutorialSimpleBoxDescUiController controller)
    {
        controller = new();
        return new SceneObject("Box")
        {
            controller,
            Kit.Picture("Frame", "slot-chosen", TextMargin, TextMargin).Into(out controller.Box),
            Kit.Picture("Paper", "notice", TextWidth + TextMargin, TextMargin).Into(out controller.DescBg),
            Kit.Text("Description", TextSize, width: TextWidth).Into(out controller.Description),
            Kit.Picture("Touch", "hand", TouchSize).Into(out controller.TouchIcon),
        };
    }

    public void Init(TutorialManager manager)
    {
        // Set before Hide, which reaches the drag handler through it.
        tutoManager = manager;
        Hide();
    }

    public void ShowOnlyBox(SceneObject parent, int width, int height) => ShowOnlyBox(parent, width, height, 0, 0, needCollider: false);

    public void ShowOnlyBox(SceneObject parent, int width, int height, int offsetX, int offsetY, bool needCollider)
    {
        Place(parent, width, height, offsetX, offsetY);
        Box.Alpha = 0;
        // The touch box follows the frame only if the caller asks for it and the frame's object
        // has one.
        if (needCollider && Box.Owner.Get<TouchBox>() is { } collider)
        {
            collider.Width = width;
            collider.Height = height;
        }

        // The pulse waits for the end of the tween, as both set the scale of the same object.
        Grow(Clock.Real).Then(() => isStayingAnimation = useStayingAnimation);
        Tween.Fade(Box, 1, FadeInSeconds, Clock.Real);
    }

    public void ShowWithDescription(SceneObject parent, int width, int height, string description, int descriptionY) =>
        ShowWithDescription(parent, width, height, 0, 0, description, descriptionY);

    /// <summary>A tap completes the step.</summary>
    public void ShowWithDescription(SceneObject parent, int width, int height, int offsetX, int offsetY, string description, int descriptionY)
    {
        Place(parent, width, height, offsetX, offsetY);
        Box.Alpha = 1;
        Lift(Description, descriptionY);
        Lift(DescBg, descriptionY);
        // On the game clock, unlike the frame of ShowOnlyBox, which uses real time.
        Grow(Clock.Game).Then(() =>
        {
            // The order matters: the paper's height comes from the label with its new text, and
            // the hand's place from the paper. With a label 60 high, the paper is 120 high and the
            // hand stands 60 + 10 = 70 below descriptionY.
            Description.Text = description;
            DescBg.Height = Description.Height + TextMargin;
            DescBg.Alpha = TouchIcon.Alpha = 1;
            Lift(TouchIcon, descriptionY - DescBg.Height / 2 - TouchGap);
            // Added only now, so a tap while the frame is still moving does not complete the step.
            tutoManager.DragHandler.OnClickedEvent += Clicked;
            isStayingAnimation = useStayingAnimation;
        });
    }

    /// <summary>
    /// Fades the frame only. The words stay, and so does the wait for a tap.
    /// </summary>
    public void HideBox()
    {
        isStayingAnimation = false;
        Tween.Fade(Box, 0, FadeOutSeconds, Clock.Real);
    }

    public void Hide()
    {
        // Removing a handler that was not added does nothing, so Hide may run at any time after
        // Init.
        tutoManager.DragHandler.OnClickedEvent -= Clicked;
        isStayingAnimation = false;
        Box.Alpha = DescBg.Alpha = TouchIcon.Alpha = 0;
        Description.Text = "";
    }

    protected override void EachFrame()
    {
        if (!isStayingAnimation) return;
        if (stayingScale > LargestPulse) stayingScaleDelta = -PulseStep;
        else if (stayingScale < 1) stayingScaleDelta = PulseStep;
        stayingScale += stayingScaleDelta;
        Box.Owner.LocalScale = new(stayingScale);
    }

    /// <summary>
    /// Sets the world height and keeps the rest, so the height does not depend on the framed
    /// object.
    /// </summary>
    private static void Lift(Widget widget, int height) =>
        widget.Owner.Position = widget.Owner.Position with { Y = height / (float)InterfaceRoot.UnitsPerWorldUnit };

    private void Place(SceneObject parent, int width, int height, int offsetX, int offsetY)
    {
        // Ends an earlier pulse, which would otherwise disturb the scale while the new frame
        // settles.
        isStayingAnimation = false;
        stayingScale = 1;
        stayingScaleDelta = FirstPulseStep;
        Box.Width = width;
        Box.Height = height;
        // The frame is not attached to the object: it takes its place once and does not follow it.
        // The offset is turned from interface units into world units.
        Box.Owner.Position = parent.Position + new Vector3(offsetX, offsetY, 0) / InterfaceRoot.UnitsPerWorldUnit;
    }

    private Tween Grow(Clock clock)
    {
        // The frame starts at three times its size and shrinks to its own.
        Box.Owner.LocalScale = GrownFrom;
        return Tween.Scale(Box.Owner, Vector3.One, GrowSeconds, clock);
    }

    private void Clicked(Vector2 place)
    {
        // Hides before completing, because the next step may start at once and show this frame
        // again.
        Hide();
        tutoManager.CurrentSequenceActionCompleted();
    }
}
