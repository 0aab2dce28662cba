namespace Quillmoor;

public sealed partial class UIWinSelectLoginTypeGoogle
{
    private const int Wide = 420;

    [Layout("UI2/Window/LogInTypeSelection/WinSelectLoginType_Google")]
    private static SceneObject Layout()
    {
        UIWinSelectLoginTypeGoogle win = new();
        SceneObject made = Kit.Window(win, 560, 520, win.OnButtonClicked_Base_Close,
            Kit.Button("Guest", 0, 140, Wide, Tone.Leaf, win.OnGuestClicked, icon: "door", height: 88).Into(out win.GusetLoginLabel),
            Kit.Button("Google", 0, 38, Wide, Tone.Wood, win.OnGoogleClicked).Into(out win.GoogleSocialLoginLabel),
            Kit.Button("Facebook", 0, -48, Wide, Tone.Wood, win.OnFacebookClicked).Into(out win.FacebookLoginLabel),
            Kit.Button("DataTransfer", 0, -160, Wide, Tone.Sky, win.OnDataTransferClicked).Into(out win.DataTransferLoginLabel));
        win.TitleLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        return made;
    }
}
