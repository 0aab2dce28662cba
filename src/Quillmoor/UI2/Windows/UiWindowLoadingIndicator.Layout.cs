namespace Quillmoor;

public sealed partial class UiWindowLoadingIndicator
{
    [Layout(UiWindowStack.WinPrefabPath_LoadingIndicator)]
    [Layout(UiWindowStack.WinPrefabPath_LoadingIndicatorForTitle)]
    private static SceneObject Layout()
    {
        UiWindowLoadingIndicator win = new();
        return new SceneObject("LoadingIndicator")
        {
            win,
            (win.Panel = new()),
            Kit.Picture("Shield", 0, 0, "white", 1600, 2400, Hue.Night.WithAlpha(.01f)).Into(out win.ClickShield)
                .With(new TouchBox { AlwaysBlocks = true }),
            Kit.Picture("Icon", 0, 0, "star-large", 96).Into(out win.LoadingIcon),
            Kit.Text("Debug", 0, -80, 17).Into(out win.DebugLabel),
        };
    }
}
