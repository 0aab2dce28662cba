namespace Quillmoor;

public abstract partial class UiPopUp
{
    /// <summary>The form of the common popups: the title on the ribbon, the message, and the rows that the popup adds below it.</summary>
    protected static SceneObject Form(UiPopUp win, params ReadOnlySpan<SceneObject> rows) =>
        Kit.PopUp(win, null, [MessageRow(win), .. rows]).Into(out win.TitleLabel);

    protected static SceneObject MessageRow(UiPopUp win) => Kit.Message("Message").Into(out win.MessageLabel);
}
