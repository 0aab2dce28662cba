using System.Text;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Reads mouse and keyboard into the engine's queue. The library keeps only the last place of the mouse, so ask often.</summary>
internal sealed class WindowInput
{
    private static readonly (KeyboardKey From, Key To, bool Repeats)[] Keys =
    [
        (KeyboardKey.Escape, Key.Back, false), (KeyboardKey.Enter, Key.Enter, false), (KeyboardKey.KpEnter, Key.Enter, false),
        (KeyboardKey.Backspace, Key.Backspace, true), (KeyboardKey.Delete, Key.Delete, true), (KeyboardKey.Left, Key.Left, true),
        (KeyboardKey.Right, Key.Right, true), (KeyboardKey.Up, Key.Up, true), (KeyboardKey.Down, Key.Down, true),
        (KeyboardKey.Home, Key.Home, false), (KeyboardKey.End, Key.End, false),
    ];

    private static readonly Dictionary<char, Key> Shortcuts = new() { ['A'] = Key.SelectAll, ['C'] = Key.Copy, ['X'] = Key.Cut, ['V'] = Key.Paste };

    /// <summary>The recorded event "finger 0 goes down".</summary>
    private static readonly AutomationEvent FingerDown = new() { Type = 15 };

    private readonly StringBuilder typed = new();
    private Vector2 at;
    private bool isDown, hadFocus;

    public void Read()
    {
        // A touchpad's tap goes down and up between two looks, which leaves no trace in the button's state. The library keeps
        // a second state for fingers, and every real release clears that too: set beforehand, it gives such a tap away.
        Raylib.PlayAutomationEvent(FingerDown);
        Raylib.PollInputEvents();
        ReadMouse();
        ReadText();
        ReadKeys();
    }

    /// <summary>A minimised window has no size, so the mouse stays where it was.</summary>
    private Vector2 FindMouse()
    {
        if (Raylib.IsWindowMinimized()) return at;
        int width = Raylib.GetRenderWidth(), height = Raylib.GetRenderHeight();
        // Mouse places are told in the window's own units, which a dense screen divides into several pixels.
        Vector2 dense = new((float)width / Raylib.GetScreenWidth(), (float)height / Raylib.GetScreenHeight());
        return Letterbox.In(width, height).ToReference(Raylib.GetMousePosition() * dense, height);
    }

    private void ReadMouse()
    {
        Vector2 now = FindMouse();
        if (now != at) Touch.Move(now);
        at = now;
        bool isReleased = Raylib.IsMouseButtonReleased(MouseButton.Left), hasFocus = Raylib.IsWindowFocused();
        if (Raylib.IsMouseButtonPressed(MouseButton.Left) || (isReleased && !isDown))
        {
            isDown = true;
            Touch.Press(at);
        }

        if (isReleased)
        {
            // The library lets go of the button when the window loses the focus. The hand's own release is still to come then.
            isDown = hadFocus && !hasFocus;
            if (isDown) Touch.TakeAsDrag();
            Touch.Release(at);
        }

        hadFocus = hasFocus;
        float wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0) Touch.Wheel(at, wheel);
    }

    private void ReadText()
    {
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            if (Rune.IsValid(letter)) typed.Append(new Rune(letter).ToString());
        if (typed.Length == 0) return;
        Touch.Type(typed.ToString());
        typed.Clear();
    }

    private static void ReadKeys()
    {
        // The queue also has keys that went down and up again since the last look.
        for (int pressed = Raylib.GetKeyPressed(); pressed != 0; pressed = Raylib.GetKeyPressed())
            foreach ((KeyboardKey from, Key to, _) in Keys)
                if ((int)from == pressed) Touch.Press(to);
        foreach ((KeyboardKey from, Key to, bool repeats) in Keys)
            if (repeats && Raylib.IsKeyPressedRepeat(from)) Touch.Press(to);
        KeyboardKey left = OperatingSystem.IsMacOS() ? KeyboardKey.LeftSuper : KeyboardKey.LeftControl;
        KeyboardKey right = OperatingSystem.IsMacOS() ? KeyboardKey.RightSuper : KeyboardKey.RightControl;
        if (!Raylib.IsKeyDown(left) && !Raylib.IsKeyDown(right)) return;
        foreach (char place in KeyboardLayout.Places)
            if (Raylib.IsKeyPressed((KeyboardKey)place) && Shortcuts.TryGetValue(KeyboardLayout.LetterAt(place), out Key shortcut))
                Touch.Press(shortcut);
    }
}
