namespace Hearth;

/// <summary>Brings presses, movements and taps to widgets.</summary>
public static class Touch
{
    internal static void Deliver() { }

    internal static void Reset() { }
}
