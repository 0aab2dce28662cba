namespace Quillmoor;

/// <summary>Opens the game's page on a social network.</summary>
public sealed class FacebookOpenUrlModule : SceneComponent
{
    /// <param name="appLink">For machines that have the network's own program; this one opens the web page.</param>
    public void OpenUrl(string url, string appLink) => WebViewer.Show(url);
}
