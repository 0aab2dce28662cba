namespace Quillmoor;

public abstract partial class UiPopUp
{
    protected const int PopUpWidth = 580, PopUpHeight = 400, ButtonY = -136;

    /// <summary>The form of all common popups: title on the ribbon, a message, and what the popup adds below.</summary>
    protected static SceneObject Form(UiPopUp win, int height, params ReadOnlySpan<SceneObject> more)
    {
        float rise = (height - PopUpHeight) / 2f;
        SceneObject made = Kit.Window(win, PopUpWidth, height, null,
            [Kit.Text("Message", 0, 36 + rise, 26, "", PopUpWidth - 96, 190, color: Hue.Ink).Into(out win.MessageLabel), .. more]);
        win.TitleLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        return made;
    }
}
