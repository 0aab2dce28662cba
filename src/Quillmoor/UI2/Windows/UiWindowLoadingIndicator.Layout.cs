/*
 * Lays out the loading indicator: an almost clear shield that blocks touches, a star, and a notice
 * that stays hidden until EachFrame finds the wait too long.
 */
namespace Quillmoor;

public sealed partial class UiWindowLoadingIndicator
{
    private const int NoticeWidth = 520, NoticeHeight = 120, Margin = 40;

    /// <summary>
    /// One layout serves both templates; PushLoadingIndicator picks the path by whether the
    /// interface atlas is ready.
    /// </summary>
    [Layout(Template)]
    [Layout(TitleTemplate)]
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
            Kit.Picture("Notice", "notice", NoticeWidth, NoticeHeight).At(0, -130).Taken(out win.Notice).Hidden().With(
                Kit.Text("Debug", 25, width: NoticeWidth - Margin, height: NoticeHeight - Margin).Into(out win.DebugLabel)),
        };
    }
}
