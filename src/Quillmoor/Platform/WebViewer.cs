namespace Quillmoor;

/// <summary>Web pages. This machine shows them in the player's own browser.</summary>
public static class WebViewer
{
    /// <summary>A deployment without that page says so.</summary>
    public static void Show(string url)
    {
        if (url.Length == 0) UiWinSimpleNotification.CreateA1(TitleTexts.NoSuchPage);
        else Host.Current.OpenPage(url);
    }
}
