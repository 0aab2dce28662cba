namespace Quillmoor;

public sealed partial class UiWinMoreInfo
{
    private const int Height = 980, TextWidth = 580, TextHeight = 740;

    [Layout("UI2/Window/MoreInfoPopUp/WinPopUpMoreInfo")]
    private static SceneObject Layout()
    {
        UiWinMoreInfo win = new();
        SceneObject made = Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close,
            UiScrollTextBox.Build("Info", 0, 20, TextWidth, TextHeight).Into(out win.InfoText),
            Kit.Button("Close", 0, -Height / 2f + 64, 280, Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.CloseButtonText));
        win.TitleLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        return made;
    }
}
