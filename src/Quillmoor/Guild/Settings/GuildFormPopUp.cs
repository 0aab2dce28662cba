/*
 * Gives guild popups a title, their own rows, and a Cancel and an OK button beneath. A subclass
 * calls Form from its layout, which fills the three labels, and PushTitled from its Create, which
 * writes them.
 */
namespace Quillmoor;

/// <summary>A popup in which something about a guild is chosen, and then confirmed or dropped.</summary>
public abstract class GuildFormPopUp : UiWindow
{
    public Label TitleLabel, CancelButtonLabel, ConfirmButtonLabel;

    public abstract void OnClickConfirmButton();

    public void OnClickCancelButton() => LeaveUnlessWriting(Hide);

    /// <summary>
    /// Does not show the window: the caller fills in its own fields first and then calls Show.
    /// </summary>
    protected static T PushTitled<T>(string title) where T : GuildFormPopUp
    {
        T window = Push<T>();
        window.TitleLabel.Text = title;
        window.CancelButtonLabel.Text = ConstString.Cancel;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        return window;
    }

    protected SceneObject Form(params ReadOnlySpan<SceneObject> rows) => Kit.PopUp(this, null,
    [
        .. rows,
        Kit.Answers(
            Kit.Answer("Cancel", Tone.Wood, OnClickCancelButton).Into(out CancelButtonLabel),
            Kit.Answer("OK", Tone.Leaf, OnClickConfirmButton).Into(out ConfirmButtonLabel)),
    ]).Into(out TitleLabel);
}
