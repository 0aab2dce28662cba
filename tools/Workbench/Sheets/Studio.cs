using Hearth.Desktop;
using Quillmoor.Art;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Photographs the world with the game's own renderer and the inn's lens. It needs a display.</summary>
public sealed class Studio : IDisposable
{
    public const int Width = 720, Height = 1280;
    private const float Distance = 62, Tilt = 6.9f;
    private static Studio? open;
    private readonly DesktopHost host;

    private Studio()
    {
        host = new(new() { Title = "Workbench", Size = (Width, Height), DataFolder = Path.Combine(Path.GetTempPath(), "quillmoor-workbench") });
        Host.Current = host;
    }

    /// <summary>One window serves all sheets of a run.</summary>
    public static Studio Open => open ??= new();

    public static void Close()
    {
        open?.Dispose();
        open = null;
    }

    /// <summary>What <paramref name="build"/> makes, after some seconds, with <paramref name="middle"/> in the middle of the picture.</summary>
    /// <param name="high">How many units of the world fill the picture from top to bottom.</param>
    public SKImage Shoot(int width, int height, Vector3 middle, float high, Action build, float seconds = 0, uint background = Palette.Dusk,
        float tilt = Tilt)
    {
        Loop.Reset();
        RenderTexture picture = new(width, height) { Samples = 4 };
        (float sin, float cos) = MathF.SinCos(tilt * MathF.PI / 180);
        _ = new SceneObject("Camera")
        {
            new Camera { Target = picture, FieldOfView = 2 * MathF.Atan(high / 2 / Distance) * 180 / MathF.PI, Near = 6, Far = 260,
                Background = Color.Of(background) },
        };
        SceneObject eye = Scene.Roots[^1];
        eye.Position = middle + new Vector3(0, sin, -cos) * Distance;
        eye.LocalAngles = new(tilt, 0, 0);
        _ = Scene.Build(
            () => new SceneObject("Interface") { new InterfaceRoot(), new SceneObject("Picture") { new TextureWidget { Texture = picture } } });
        build();
        for (int i = 0; i < seconds * 60 + 1; i++) Loop.Step();
        GameTime.Scale = 0;

        byte[]? file = null;
        host.Capture(taken => file = taken);
        while (file is null) host.RunOnce();
        picture.Release();
        using SKImage window = SKImage.FromEncodedData(file);
        return window.Subset(SKRectI.Create((Width - width) / 2, (Height - height) / 2, width, height));
    }

    public void Dispose()
    {
        Loop.Reset();
        host.Dispose();
    }
}
