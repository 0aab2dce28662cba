/*
 * Lays out the Google login window from Kit controls and gives a sample that opens it with
 * handlers that do nothing. The Layout attribute ties the scene to the window's path constant.
 */
namespace Quillmoor;

public sealed partial class UIWinSelectLoginTypeGoogle
{
    private const int Wide = 460;

    /// <summary>
    /// The window is made first, since the controls need its click methods and write themselves
    /// into its fields.
    /// </summary>
    [Layout(UiWindowStack.WinPrefabPath_SelectLoginTypeGoogle)]
    private static SceneObject Layout()
    {
        UIWinSelectLoginTypeGoogle win = new();
        return Kit.Window(win, 580, 560, win.OnButtonClicked_Base_Close,
            Kit.Button("Guest", 0, 156, Wide, Tone.Leaf, win.OnGuestClicked, icon: "door", height: 88).Into(out win.GusetLoginLabel),
            Kit.Button("DataTransfer", 0, 60, Wide, Tone.Sky, win.OnDataTransferClicked, icon: "key").Into(out win.DataTransferLoginLabel),
            Kit.Card("Platforms", 0, -122, Wide + 40, 228,
                Kit.Text("Note", 0, 80, 23, width: Wide, color: Hue.Second).Into(out win.NotAvailableLabel),
                Kit.Button("Google", 0, 16, Wide, Tone.Wood, win.OnGoogleClicked, height: 62)
                    .Into(out win.GoogleSocialLoginLabel).Into(out win.GoogleButton),
                Kit.Button("Facebook", 0, -60, Wide, Tone.Wood, win.OnFacebookClicked, height: 62)
                    .Into(out win.FacebookLoginLabel).Into(out win.FacebookButton))).Into(out win.TitleLabel);
    }

    /// <summary>
    /// Goes through Create, so the sample shows the same texts and button states as a real opening
    /// on this machine.
    /// </summary>
    [Sample]
    private static void Sample()
    {
        Action nothing = WindowSamples.Nothing;
        Create(nothing, nothing, nothing, nothing, nothing);
    }
}
