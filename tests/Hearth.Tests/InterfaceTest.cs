/*
 * Adds to the clean engine what interface tests need: a host whose drawn corners can be read, an
 * atlas, a root and helpers that act as a finger. Tests hang their layouts under Root with Build,
 * touch them with Tap or Drag, and read back what was heard in Heard or what was drawn from
 * Picture. Coordinates count from the middle of the screen, with y growing upwards.
 */
using System.Globalization;

namespace Hearth.Tests;

/// <summary>An interface root, an atlas of plain squares and a finger.</summary>
public abstract class InterfaceTest : EngineTest
{
    /// <summary>
    /// 100 pixels a side, so pixel 20 is the texture coordinate .2.
    /// </summary>
    protected static readonly Texture Page = new(100, 100);
    protected readonly HeadlessHost Screen = new();
    protected readonly SceneObject Root;

    protected InterfaceTest()
    {
        // Replaces the host that the base constructor has set, so that Screen is the one drawn to.
        Host.Current = Screen;
        Atlases.Add(new("Squares", Paint));
        Root = Scene.Build(() => new SceneObject("Interface") { new InterfaceRoot() });
    }

    /// <summary>Hears all there is, under its name.</summary>
    protected sealed class Ear : SceneComponent, IHearsPress, IHearsDrag, IHearsTap, IHearsWheel
    {
        public List<string> Heard = [];

        public void OnPress(bool isDown) => Heard.Add($"{Owner.Name} {(isDown ? "press" : "release")}");

        /// <summary>
        /// The fixed culture keeps the decimal point the same on machines with other settings.
        /// </summary>
        public void OnDrag(Vector2 delta) => Heard.Add(string.Create(CultureInfo.InvariantCulture, $"{Owner.Name} {delta.X},{delta.Y}"));

        public void OnTap() => Heard.Add($"{Owner.Name} tap");

        public void OnWheel(float steps) => Heard.Add(string.Create(CultureInfo.InvariantCulture, $"{Owner.Name} wheel {steps}"));
    }

    protected SceneObject Build(SceneObject layout)
    {
        // Keeps the local position, so the numbers a test gives count from the root.
        layout.SetParent(Root, Keep.Local);
        return layout;
    }

    /// <summary>A square that hears touches.</summary>
    protected SceneObject Target(string name, float x = 0, float y = 0, int size = 100, int depth = 0) =>
        new(name, x, y)
        {
            new Sprite { Atlas = "Squares", SpriteName = "plain", Width = size, Height = size, Depth = depth },
            new TouchBox(),
            new Ear { Heard = Heard },
        };

    protected static void Tap(float x, float y)
    {
        // Press and release both arrive before the one frame, which must handle them in order.
        Touch.Press(new Vector2(x, y));
        Touch.Release(new Vector2(x, y));
        Frames(1);
    }

    protected static void Drag(Vector2 from, params Vector2[] steps)
    {
        Touch.Press(from);
        Frames(1);
        foreach (Vector2 step in steps)
        {
            // Steps are relative: each moves the finger on from where it stands, with a frame of
            // its own, and the release happens at the last place.
            Touch.Move(from += step);
            Frames(1);
        }

        Touch.Release(from);
        Frames(1);
    }

    /// <summary>The rectangles of the next picture, from back to front: left, bottom, right, top.</summary>
    protected List<Vector4> Picture()
    {
        Loop.Draw();
        List<Vector4> areas = [];
        // Takes the box around each group of four corners. A turned or tilted quad therefore comes
        // back as the upright rectangle that encloses it.
        for (int i = 0; i < Screen.Corners.Count; i += 4)
        {
            (Vector2 low, Vector2 high) = (Screen.Corners[i].At, Screen.Corners[i].At);
            for (int corner = 1; corner < 4; corner++)
            {
                low = Vector2.Min(low, Screen.Corners[i + corner].At);
                high = Vector2.Max(high, Screen.Corners[i + corner].At);
            }

            // Rounding lets tests compare whole numbers exactly; finer differences have to be read
            // from Screen.Corners.
            areas.Add(new(MathF.Round(low.X), MathF.Round(low.Y), MathF.Round(high.X), MathF.Round(high.Y)));
        }

        return areas;
    }

    /// <summary>
    /// A name that is not listed yields null, which is how tests get a missing sprite.
    /// </summary>
    private static SpritePicture? Paint(string name) => name switch
    {
        "plain" or "plain-pressed" or "off" => new(new(Page, 0, 0, 10, 10), 0),
        "framed" => new(new(Page, 20, 20, 30, 30), 10),
        _ => null,
    };
}
