namespace Quillmoor;

public sealed partial class WinPopUp2C1
{
    [Layout(UiWindowStack.WinPrefabPath_PopUpC1)]
    private static SceneObject Layout()
    {
        WinPopUp2C1 win = new();
        return Form(win, Kit.Picture("Loading", "star-large", 84).Into(out win.LoadingIcon));
    }
}
