namespace Hearth;

/// <summary>Keys that are no text.</summary>
public enum Key
{
    /// <summary>Escape, or the back key of a phone. It leaves a text field first.</summary>
    Back,
    Enter,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,

    /// <summary>The system's shortcut for it.</summary>
    Paste,
}
