namespace Hearth.Desktop;

/// <summary>The part of the window that shows the reference screen, in pixels from the lower left; bars fill the rest.</summary>
internal readonly record struct Letterbox(int Left, int Bottom, int Width, int Height)
{
    public static Letterbox In(int width, int height)
    {
        float scale = MathF.Min((float)width / InterfaceRoot.ReferenceWidth, (float)height / InterfaceRoot.ReferenceHeight);
        int w = Math.Max(1, (int)MathF.Round(InterfaceRoot.ReferenceWidth * scale));
        int h = Math.Max(1, (int)MathF.Round(InterfaceRoot.ReferenceHeight * scale));
        return new((width - w) / 2, (height - h) / 2, w, h);
    }

    /// <summary>Pixels a reference unit.</summary>
    public float Scale => (float)Height / InterfaceRoot.ReferenceHeight;

    /// <summary>From window pixels, y down, to reference units from the middle, y up.</summary>
    public Vector2 ToReference(Vector2 pixel, int windowHeight) => new(
        (pixel.X - Left) / Width * InterfaceRoot.ReferenceWidth - InterfaceRoot.ReferenceWidth / 2f,
        (windowHeight - pixel.Y - Bottom) / Height * InterfaceRoot.ReferenceHeight - InterfaceRoot.ReferenceHeight / 2f);
}
