/*
 * Builds the scene of the login choice for its subclasses, which bring the window and the caption
 * of their service's button. Into stores the controls in the window's fields as they are made, so
 * that Open can later set texts and switch buttons by them.
 */
namespace Quillmoor;

public abstract partial class UIWinSelectLoginType
{
    protected static SceneObject Form(UIWinSelectLoginType win, string service)
    {
        const int buttonWidth = 460, platformHeight = 62;
        // The card is 460 + 40 = 500 wide. Each platform button is kept twice: its label for the
        // text, the button itself for Enabled.
        SceneObject platforms = Kit.Card("Platforms", buttonWidth + 40, 228,
            Kit.Text("Note", 23, width: buttonWidth, color: Hue.Second).At(0, 80).Into(out win.NotAvailableLabel),
            Kit.Button(service, buttonWidth, Tone.Wood, win.OnSocialClicked, height: platformHeight).At(0, 16)
                .Into(out win.SocialLoginLabel).Into(out win.SocialButton),
            Kit.Button("Facebook", buttonWidth, Tone.Wood, win.OnFacebookClicked, height: platformHeight).At(0, -60)
                .Into(out win.FacebookLoginLabel).Into(out win.FacebookButton));
        return Kit.Window(win, Kit.PopUpWidth, height: 560, win.OnButtonClicked_Base_Close,
            Kit.Button("Guest", buttonWidth, Tone.Leaf, win.OnGuestClicked, icon: "door", height: 88).At(0, 156).Into(out win.GusetLoginLabel),
            Kit.Button("DataTransfer", buttonWidth, Tone.Sky, win.OnDataTransferClicked, icon: "key").At(0, 60)
                .Into(out win.DataTransferLoginLabel),
            platforms.At(0, -122)).Into(out win.TitleLabel);
    }
}
