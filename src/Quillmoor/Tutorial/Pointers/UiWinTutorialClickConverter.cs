/*
 * Receives taps meant for a covered control. Init sets the control, the size and the callback; a
 * tap then runs the callback, while the echo makes the control look pressed.
 */
namespace Quillmoor;

/// <summary>Lies unseen over a control that the shield covers, and takes its taps while it is shown.</summary>
public sealed class UiWinTutorialClickConverter : SceneComponent
{
    public TouchBox ButtonCollider;
    public SceneObject ButtonObject;
    public TutorialPressEcho Echo;

    public SceneObject? TargetButtonObject { get; private set; }

    public ColliderTransform? ColliderTransform { get; private set; }

    public Action? ClickCallback { get; private set; }

    public static SceneObject Build(out UiWinTutorialClickConverter converter)
    {
        converter = new() { ButtonCollider = new() { AlwaysBlocks = true }, Echo = new() };
        Button button = new() { Clicked = converter.OnButtonClicked };
        // The button and the echo share one object, so the same press gives both the click and the
        // look.
        return new SceneObject("Converter") { converter, converter.ButtonCollider, converter.Echo, button }.Taken(out converter.ButtonObject);
    }

    public void Init(SceneObject target, ColliderTransform measure, Action callback)
    {
        TargetButtonObject = target;
        ColliderTransform = measure;
        ClickCallback = callback;
        // Only the size is applied here, not the measured place.
        ButtonCollider.Width = measure.Size.X;
        ButtonCollider.Height = measure.Size.Y;
        Echo.Target = target;
    }

    public void OnButtonClicked()
    {
        // The tap is dropped if Init has not run or the measured object is no longer active in the
        // tree.
        if (ColliderTransform?.ColliderObject is { ActiveInTree: true }) ClickCallback?.Invoke();
    }
}
