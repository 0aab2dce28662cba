/*
 * Builds a form whose own content is a loading picture, without any buttons.
 */
namespace Quillmoor;

public sealed partial class WinPopUp2C1
{
    [Layout("UI2/Window/WinPopUp_2_C_1")]
    private static SceneObject Layout()
    {
        WinPopUp2C1 win = new();
        return Form(win, Kit.Picture("Loading", "star-large", 84).Into(out win.LoadingIcon));
    }
}
