namespace Quillmoor;

/// <summary>Tells the running step of taps and swipes on the shield.</summary>
public sealed class TutorialDragHandler : PanelDragHandler
{
    public Action? OnLeftSwipeEventAction, OnRightSwipeEventAction;

    /// <summary>Gets where the finger came down. It stays until a later step sets another.</summary>
    public Action<Vector2>? OnClickedEventAction;
}
