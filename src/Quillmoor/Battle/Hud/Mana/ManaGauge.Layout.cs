/*
 * Builds the widget tree of a mana gauge and wires it to a new ManaGauge. Layout creates the
 * component first, so that the parts that change later can be stored in its fields while the tree
 * is put together, and attaches it to the outermost group at the end. The overlays for a full and
 * for a blocked gauge start hidden; the other part of the class switches them through those
 * fields.
 */
namespace Quillmoor;

public sealed partial class ManaGauge
{
    public const string Template = "UI2/Window/N10.ManaGauge";
    public const int Width = 100;

    private const int Height = 12, ArrowSize = 20, ArrowReach = 42, WaitSize = 24;
    private const float animationTime = 1;

    [Layout(Template)]
    private static SceneObject Layout()
    {
        ManaGauge gauge = new();
        return Kit.Group("ManaGauge",
            Kit.Gauge("Gauge", Width, Height, Hue.Sky).Into(out gauge.Gauge),
            Kit.Group("Full",
                Bar("Ground", Hue.Honey),
                Bar("Shine", Hue.Cream).With(Blinking()),
                Kit.Group("Arrows", Arrow(delay: 0), Arrow(delay: animationTime / 2)).Taken(out gauge.Arrows),
                Kit.Picture("Waiting", "hourglass", WaitSize).With(Blinking()).Taken(out gauge.WaitSprite).Hidden())
                .Taken(out gauge.FullGauge).Hidden(),
            Bar("Blocked", Hue.Off).Taken(out gauge.BlockedArea).Hidden()).With(gauge);
    }

    private static SceneObject Bar(string name, Color color) => Kit.Picture(name, "gauge-fill", Width, Height, color);

    private static TweenPart Blinking() =>
        new() { Changes = TweenPart.What.Alpha, From = Vector3.One, To = Vector3.Zero, Seconds = animationTime, Loops = Loops.Swing };

    /// <summary>
    /// Runs from x -42 to 42 at an even speed in one second, then starts again on the left. The
    /// second arrow sets out half a second later, when the first is at 0, so the two stay 42 apart.
    /// </summary>
    private static SceneObject Arrow(float delay) => Kit.Picture("Arrow", "arrow-right", ArrowSize).With(new TweenPart
    {
        Changes = TweenPart.What.Position,
        From = new(-ArrowReach, 0, 0),
        To = new(ArrowReach, 0, 0),
        Seconds = animationTime,
        Delay = delay,
        Ease = Ease.Linear,
        Loops = Loops.Restart,
    });
}
