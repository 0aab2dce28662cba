namespace Quillmoor;

/// <summary>Stands in for what is still to be built, and tells the player so.</summary>
public static class NotYet
{
    public static void Say() => UiWinSimpleNotification.CreateA1(ConstString.UIBottomMenu_NotImplemented);
}
