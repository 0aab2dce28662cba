/*
 * Builds the one-button form that both template paths share; its button answers through
 * OnClicked_OK.
 */
namespace Quillmoor;

public sealed partial class UiWinSimpleNotification
{
    [Layout(Template)]
    [Layout(TitleTemplate)]
    private static SceneObject Layout()
    {
        UiWinSimpleNotification win = new();
        return Form(win, Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnClicked_OK).Into(out win.ButtonLabel)));
    }
}
