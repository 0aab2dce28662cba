namespace Quillmoor;

/// <summary>Help and legal pages. The player's own browser is their window, and shows their own title.</summary>
public static class UiWinSupportWebPageJPN
{
    public static void Create(string url, string title) => WebViewer.Show(url);
}
