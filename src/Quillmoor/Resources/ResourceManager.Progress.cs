/*
 * Shows text and ratio on the title's loading bar for the patch steps, and does nothing while
 * there is no title panel.
 */
namespace Quillmoor;

// The bar on the title screen.
public sealed partial class ResourceManager
{
    private static MainTitlePanel? TitlePanel => MainTitlePanel.Instance;

    public static void ShowProgressStatus() => SetShown(true);

    public static void HideProgressStatus() => SetShown(false);

    /// <summary>
    /// Capped at 1, should more bytes arrive than the list promised; the total must be above zero.
    /// 3 of 4 bytes give 0.75, and 75 for the text.
    /// </summary>
    public static void SetProgress(long current, long most) => ShowRatio(ConstString.UI_PatchDownloading, Math.Min(1, current / (float)most));

    public static void SetProgressByText(string text)
    {
        ShowProgressStatus();
        Show(text, 0);
    }

    private static void ShowRatio(string text, float ratio) => Show(string.Format(text, ratio * 100), ratio);

    private static void Show(string text, float ratio)
    {
        if (TitlePanel is not { } title) return;
        title.LoadingProgressValue.Text = text;
        title.PatchLoadingBar.Value = ratio;
    }

    private static void SetShown(bool shown)
    {
        if (TitlePanel is { } title) title.PatchLoadingBar.Owner.Active = shown;
    }
}
