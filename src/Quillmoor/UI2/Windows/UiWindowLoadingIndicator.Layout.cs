namespace Quillmoor;

public sealed partial class UiWindowLoadingIndicator
{
    private const int TextWidth = 560;

    [Layout(UiWindowStack.WinPrefabPath_LoadingIndicator)]
    [Layout(UiWindowStack.WinPrefabPath_LoadingIndicatorForTitle)]
    private static SceneObject Layout()
    {
        UiWindowLoadingIndicator win = new();
        return new SceneObject("LoadingIndicator")
        {
            win,
            (win.Panel = new()),
            Kit.Picture("Shield", "white", UiWindow.ShieldWidth, UiWindow.ShieldHeight, Hue.Night.WithAlpha(.01f)).Into(out win.ClickShield)
                .With(new TouchBox { AlwaysBlocks = true }),
            Kit.Picture("Icon", "star-large", 96).Into(out win.LoadingIcon),
            Kit.Text("Debug", 27, width: TextWidth, height: 110, outline: 3).At(0, -110).Into(out win.DebugLabel),
        };
    }
}
