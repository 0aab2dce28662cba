/*
 * Builds a button in the top right corner, hidden until Show, and passes its clicks on to whoever
 * has subscribed.
 */
namespace Quillmoor;

public sealed class InnEventControlUISkipButton : SceneComponent
{
    private const int Width = 180, Margin = 24;

    public SceneObject ButtonObject;
    public Label ButtonLabel;

    public event Action? OnSkipButtonClicked;

    public static SceneObject Build(out InnEventControlUISkipButton skip)
    {
        skip = new();
        // The component has to exist by now, since the button's click handler is bound to it.
        skip.ButtonObject = Kit.Button("Button", Width, Tone.Wood, skip.OnButtonClicked).Into(out skip.ButtonLabel)
            .Against(Pivot.TopRight, InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight, Margin).Hidden();
        return Kit.Group("Skip", skip.ButtonObject).With(skip);
    }

    public void Show()
    {
        ButtonLabel.Text = ConstString.UI_InnEvent_Skip;
        ButtonObject.Active = true;
    }

    /// <summary>Also forgets who has listened.</summary>
    public void Hide()
    {
        ButtonObject.Active = false;
        // Listeners must subscribe anew after each Hide, or a click in a later scene would also
        // reach those of an earlier one.
        OnSkipButtonClicked = null;
    }

    public void OnButtonClicked() => OnSkipButtonClicked?.Invoke();
}
