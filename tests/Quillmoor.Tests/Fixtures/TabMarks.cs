namespace Quillmoor.Tests;

internal static class TabMarks
{
    /// <summary>Whether the tab shows that something new waits on its page.</summary>
    public static bool IsMarked(this LayerTab tab) => tab.Owner.FindAll<LayerTabNotiIcon>().Any(icon => icon.GreenDot.Owner.ActiveInTree);
}
