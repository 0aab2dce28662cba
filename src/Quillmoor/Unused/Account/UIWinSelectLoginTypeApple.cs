namespace Quillmoor;

public sealed class UIWinSelectLoginTypeApple : UIWinSelectLoginType
{
    public Label GameCenterSocialLoginLabel => SocialLoginLabel;

    public static UIWinSelectLoginTypeApple Create(
        Action socialHandler, Action localHandler, Action fbHandler, Action dataTransferHandler, Action cancelHandler) =>
        Open<UIWinSelectLoginTypeApple>(UiWindowStack.WinPrefabPath_SelectLoginTypeApple, ConstString.UI_GameStartWithGameCenter,
            socialHandler, localHandler, fbHandler, dataTransferHandler, cancelHandler);

    [Layout(UiWindowStack.WinPrefabPath_SelectLoginTypeApple)]
    private static SceneObject Layout() => Form(new UIWinSelectLoginTypeApple(), "GameCenter");

    [Sample]
    private static void Sample()
    {
        Action nothing = WindowSamples.Nothing;
        Create(nothing, nothing, nothing, nothing, nothing);
    }
}
