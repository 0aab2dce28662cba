/*
 * Sets up the inherited login choice window for Game Center: Create passes its own caption and
 * five handlers to Open, and Layout wraps a new instance with Form.
 */
namespace Quillmoor;

public sealed class UIWinSelectLoginTypeApple : UIWinSelectLoginType
{
    public Label GameCenterSocialLoginLabel => SocialLoginLabel;

    /// <summary>
    /// The five handlers share one type, so two in the wrong order still compile and answer the
    /// wrong choice.
    /// </summary>
    public static UIWinSelectLoginTypeApple Create(
        Action socialHandler, Action localHandler, Action fbHandler, Action dataTransferHandler, Action cancelHandler) =>
        Open<UIWinSelectLoginTypeApple>(ConstString.UI_GameStartWithGameCenter,
            socialHandler, localHandler, fbHandler, dataTransferHandler, cancelHandler);

    [Layout("UI2/Window/LogInTypeSelection/WinSelectLoginType_Apple")]
    private static SceneObject Layout() => Form(new UIWinSelectLoginTypeApple(), "GameCenter");

    [Sample]
    private static void Sample()
    {
        Action nothing = WindowSamples.Nothing;
        Create(nothing, nothing, nothing, nothing, nothing);
    }
}
