namespace Hearth.Desktop;

/// <summary>Where the window opens, without its frame.</summary>
internal readonly record struct WindowPlace(int Left, int Top, int Width, int Height)
{
    /// <summary>Room for the title bar and the desktop's own bar, which may lie above or below. The library doesn't tell where.</summary>
    private const int Above = 72, Below = 48;

    /// <summary>The reference size, or what can be seen whole.</summary>
    /// <param name="density">How much larger than their pixels the player wants things on this monitor.</param>
    public static WindowPlace On(Vector2 monitor, int monitorWidth, int monitorHeight, float density)
    {
        int above = (int)(Above * density), room = monitorHeight - above - (int)(Below * density);
        int height = Math.Min((int)(InterfaceRoot.ReferenceHeight * density), room);
        int width = height * InterfaceRoot.ReferenceWidth / InterfaceRoot.ReferenceHeight;
        return new((int)monitor.X + (monitorWidth - width) / 2, (int)monitor.Y + above + (room - height) / 2, width, height);
    }
}
