/*
 * Builds one form with a single confirm button for both template paths, so Create can push either.
 */
namespace Quillmoor;

public sealed partial class UiWinErrorNotification
{
    [Layout(Template)]
    [Layout(TitleTemplate)]
    private static SceneObject Layout()
    {
        UiWinErrorNotification win = new();
        return Form(win,
            Kit.Answers(Kit.Answer("OK", Tone.Coral, win.OnConfirmButtonClicked).Into(out win.ConfirmButtonLabel).Taken(out win.ConfirmButton)));
    }
}
