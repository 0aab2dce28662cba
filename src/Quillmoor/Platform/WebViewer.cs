namespace Quillmoor;

/// <summary>Web pages. This machine shows them in the player's own browser.</summary>
public static class WebViewer
{
    /// <summary>A deployment leaves the address of a page that it hasn't got empty.</summary>
    public static bool Has(string url) => url.Length > 0;

    /// <summary>For each button that leads to a page: without the page there is no button.</summary>
    public static SceneObject LeadingTo(this SceneObject button, string url)
    {
        button.Active = Has(url);
        return button;
    }

    public static void Show(string url)
    {
        if (!Has(url)) UiWinSimpleNotification.CreateA1(TitleTexts.NoSuchPage);
        else Host.Current.OpenPage(url);
    }
}
