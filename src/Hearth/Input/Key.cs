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

    /// <summary>This and the rest are the system's shortcuts.</summary>
    SelectAll,
    Copy,
    Cut,
    Paste,
}
