/*
 * Plays the game at random through touches, keys, wheel and text, so that a test can see what
 * survives careless hands. Act is one move: it picks a reachable box or a bare point, notes the
 * move in Actions, performs it through Touch and lets frames pass. The choices come from one
 * seeded generator, so a run repeats only while the game offers the same boxes and the draws keep
 * their number and order. A draw added in the middle changes the moves after it.
 */
namespace Quillmoor.Tests.AppTests;

/// <summary>A player who reads nothing and waits for nothing: taps whatever takes touches, drags, scrolls and types.</summary>
/// <param name="spared">Names of objects that it never presses.</param>
internal sealed class Monkey(int seed, params string[] spared)
{
    private static readonly string[] Words =
        ["Mira", "", " ", "a b", "[ff0000]x", "{0}", "😀", "여관주인", "Ñandú", "\n", new('W', 70), "ABCD2345EFGH"];

    private readonly Random dice = new(seed);

    /// <summary>What it has done, for the message of a failure.</summary>
    public List<string> Actions { get; } = [];

    /// <summary>Everything that a finger on its middle would reach.</summary>
    public static List<TouchBox> Reachable() => Scene.FindAll<TouchBox>().FindAll(box => Touch.ObjectAt(Middle(box)) == box.Owner);

    /// <summary>
    /// Lets a frame pass between press and release, and takes no notice of the spared names, unlike
    /// the private Tap.
    /// </summary>
    public static void Tap(TouchBox box)
    {
        Vector2 at = Middle(box);
        Touch.Press(at);
        Frames(1);
        Touch.Release(at);
        Frames(1);
    }

    public void Act()
    {
        List<TouchBox> boxes = Reachable();
        // One move in eight aims at a bare point. With no box in reach the draw is skipped, and
        // Any, which would throw on an empty list, isn't called.
        TouchBox? box = boxes.Count == 0 || dice.Next(8) == 0 ? null : Any(boxes);
        Vector2 at = box is null ? Anywhere() : Middle(box);
        int action = dice.Next(20);
        // Noted before it is performed, so the last entry names the move during which a failure
        // arose.
        Actions.Add($"{action} {box?.Owner.Path ?? at.ToString()}");
        switch (action)
        {
            case 0: Touch.Press(Key.Back); break;
            case 1: Touch.Press(Any(Enum.GetValues<Key>())); break;
            case 2 or 3: Touch.Type(Any(Words)); break;
            case 4: Touch.Wheel(at, dice.Next(-9, 10)); break;
            case 5 or 6: Drag(at, Anywhere()); break;
            // The finger is still down while the back key works, so what it holds may be gone
            // before the release.
            case 7:
                Press(at);
                Touch.Press(Key.Back);
                Frames(dice.Next(20));
                Touch.Release(at);
                break;
            case 8 or 9 or 10:
                Tap(at);
                Frames(dice.Next(4));
                Tap(at);
                break;
            // The second box comes from the list made before the first tap, and may be covered or
            // gone by now. Without boxes, 11 falls to the default, a single tap, as do 12 to 19.
            case 11 when boxes.Count > 0:
                Tap(at);
                Frames(dice.Next(2));
                Tap(Middle(Any(boxes)));
                break;
            default: Tap(at); break;
        }

        Frames(Any([1, 1, 3, 8, 15, 30]));
    }

    private static Vector2 Middle(TouchBox box) => Vector2.Transform(box.Area.Middle, InterfaceRoot.PlaceOf(box.Owner));

    /// <summary>
    /// Draws once after the last step, not after each one; a count of 0 does nothing.
    /// </summary>
    private static void Frames(int count)
    {
        for (int i = 0; i < count; i++) Loop.Step();
        if (count > 0) Loop.Draw();
    }

    private void Press(Vector2 at)
    {
        // Looks up what lies at the point now. Over nothing the name is null, which isn't spared,
        // so the press goes out.
        if (!spared.Contains(Touch.ObjectAt(at)?.Name)) Touch.Press(at);
    }

    private void Tap(Vector2 at)
    {
        Press(at);
        Touch.Release(at);
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        Press(from);
        // The last move lands exactly on the target: with 4 steps the finger is at 1/4, 2/4, 3/4
        // and 1.
        for (int steps = dice.Next(1, 12), step = 1; step <= steps; step++)
        {
            Touch.Move(Vector2.Lerp(from, to, (float)step / steps));
            Frames(1);
        }

        Touch.Release(to);
    }

    /// <summary>The bars beside the picture too.</summary>
    private Vector2 Anywhere() => new(dice.Next(-560, 560), dice.Next(-700, 700));

    private T Any<T>(IReadOnlyList<T> all) => all[dice.Next(all.Count)];
}
