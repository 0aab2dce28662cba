namespace Quillmoor;

public abstract partial class UIWinSelectLoginType
{
    private const int Wide = 460;

    protected static SceneObject Form(UIWinSelectLoginType win, string service) =>
        Kit.Window(win, 580, 560, win.OnButtonClicked_Base_Close,
            Kit.Button("Guest", 0, 156, Wide, Tone.Leaf, win.OnGuestClicked, icon: "door", height: 88).Into(out win.GusetLoginLabel),
            Kit.Button("DataTransfer", 0, 60, Wide, Tone.Sky, win.OnDataTransferClicked, icon: "key").Into(out win.DataTransferLoginLabel),
            Kit.Card("Platforms", 0, -122, Wide + 40, 228,
                Kit.Text("Note", 0, 80, 23, width: Wide, color: Hue.Second).Into(out win.NotAvailableLabel),
                Kit.Button(service, 0, 16, Wide, Tone.Wood, win.OnSocialClicked, height: 62)
                    .Into(out win.SocialLoginLabel).Into(out win.SocialButton),
                Kit.Button("Facebook", 0, -60, Wide, Tone.Wood, win.OnFacebookClicked, height: 62)
                    .Into(out win.FacebookLoginLabel).Into(out win.FacebookButton))).Into(out win.TitleLabel);
}
