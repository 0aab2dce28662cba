using System.Numerics;

namespace Hearth;

/// <summary>
/// Brings presses, movements and taps to widgets. The host reports what happens as it happens, in units of the reference screen from its middle,
/// y up; the next frame delivers it in the same order. A mouse is finger 0.
/// </summary>
public static class Touch
{
    /// <summary>What the back key does; one handler at a time.</summary>
    public static Action? Back { get; set; }

    /// <summary>Where the finger or mouse is, or was last.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>Fingers on the screen.</summary>
    public static int Fingers { get; private set; }

    public static bool IsDown => Fingers > 0;

    /// <summary>A finger has come down in this frame.</summary>
    public static bool WentDown { get; private set; }

    public static bool WentUp { get; private set; }

    /// <summary>Movement of the pressed finger in this frame.</summary>
    public static Vector2 Moved { get; private set; }

    /// <summary>The object that has the press.</summary>
    public static SceneObject? Pressed => null;

    public static void Press(Vector2 at, int finger = 0) { }

    public static void Move(Vector2 at, int finger = 0) { }

    public static void Release(Vector2 at, int finger = 0) { }

    public static void Wheel(Vector2 at, float steps) { }

    /// <summary>Committed text of any script.</summary>
    public static void Type(string text) { }

    public static void Press(Key key) { }

    /// <summary>The object that would take a touch here.</summary>
    public static SceneObject? ObjectAt(Vector2 at) => null;

    /// <summary>For lists that have taken the press for a drag: no tap will follow.</summary>
    public static void TakeAsDrag() { }

    internal static void Deliver() { }

    internal static void Reset() => Back = null;
}
