namespace Quillmoor;

public abstract class UIFriendPage : TabPage
{
    /// <summary>Empties the page's list.</summary>
    public abstract void CloseTab();
}
