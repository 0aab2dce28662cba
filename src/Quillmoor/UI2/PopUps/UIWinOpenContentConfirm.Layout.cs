namespace Quillmoor;

public sealed partial class UIWinOpenContentConfirm
{
    private const int Height = 520;

    [Layout(UiWindowStack.WinPrefabPath_OpenContentConfirm)]
    private static SceneObject Layout()
    {
        UIWinOpenContentConfirm win = new();
        return Form(win, Height,
            Kit.Picture("Icon", 0, -60, "", 128).Into(out win.IconSprite),
            Kit.Button("OK", 0, ButtonY - 60, 280, Tone.Leaf, win.OnClicked_OK).Into(out win.ButtonLabel));
    }
}
