/*
 * Supplies what the Google variant adds to the shared login window: its caption, its layout path
 * and the type that Open pushes. Create passes the handlers on, and Form builds the scene.
 */
namespace Quillmoor;

public sealed class UIWinSelectLoginTypeGoogle : UIWinSelectLoginType
{
    /// <summary>
    /// The same label as the base's SocialLoginLabel, under a second name.
    /// </summary>
    public Label GoogleSocialLoginLabel => SocialLoginLabel;

    public static UIWinSelectLoginTypeGoogle Create(
        Action socialHandler, Action localHandler, Action fbHandler, Action dataTransferHandler, Action cancelHandler) =>
        Open<UIWinSelectLoginTypeGoogle>(ConstString.UI_GameStartWithGoogle,
            socialHandler, localHandler, fbHandler, dataTransferHandler, cancelHandler);

    [Layout("UI2/Window/LogInTypeSelection/WinSelectLoginType_Google")]
    private static SceneObject Layout() => Form(new UIWinSelectLoginTypeGoogle(), "Google");

    [Sample]
    private static void Sample()
    {
        Action nothing = WindowSamples.Nothing;
        Create(nothing, nothing, nothing, nothing, nothing);
    }
}
