/*
 * Fills two Showcase windows, one card per easing and one card per kind of tween. In Easings a
 * Curve draws the line that a coin then follows. Kinds builds its cards through local helpers:
 * Swing and Steered both go through Put, which places the icon before its tween starts. The tweens
 * made here run on Clock.Real.
 */
namespace Quillmoor.Workbench.Gallery;

public static class TweenPages
{
    private const float Seconds = 2;
    private const int PlotWidth = 112, PlotHeight = 70;

    public static IEnumerable<GalleryPage> All => [new("Easings", Easings), new("Tweens", Kinds) { Moments = [GalleryPage.AtRest, 1.9f] }];

    /// <summary>An easing as a line: time to the right, the way that was made upwards.</summary>
    private sealed class Curve : Widget
    {
        private const int Pieces = 56;

        public Ease Ease;

        protected override Vector2 OwnSize => new(PlotWidth, PlotHeight);

        protected override void Build(QuadList quads)
        {
            for (int i = 0; i < Pieces; i++)
            {
                Vector2 from = At(i), to = At(i + 1), along = Vector2.Normalize(to - from), side = new Vector2(-along.Y, along.X) * 1.8f;
                quads.Add(null, Corner(from - along + side), Corner(to + side), Corner(to - side), Corner(from - along - side));
            }

            // Shifts the unit square to the middle of the widget: piece 0 of a linear easing lands
            // at (-56, -35), piece 28 at (0, 0).
            Vector2 At(float piece) => (new Vector2(piece / Pieces, Easing.At(Ease, piece / Pieces)) - new Vector2(.5f)) * OwnSize;
            QuadCorner Corner(Vector2 at) => new(at, default, Color.Premultiplied);
        }
    }

    private static void Easings(SceneObject screen)
    {
        Showcase cards = new(screen, "Easings", rows: 7);
        foreach (Ease ease in Enum.GetValues<Ease>())
        {
            // Two nested objects split the movement. The group goes from -56 to 56 at an even
            // pace, the coin inside it from -35 to 35 by the easing, and together they trace the
            // curve. Both tweens need the same length and loop to stay on the line.
            SceneObject coin = Kit.Picture("Coin", "coin", 26).At(0, -PlotHeight / 2), time = Kit.Group("Time", coin).At(-PlotWidth / 2, 0);
            cards.Card($"{ease}").With(new Curve { Ease = ease, Color = Hue.Coral }).With(time);
            Tween.Move(time, new(PlotWidth / 2, 0, 0), Seconds, Clock.Real, Ease.Linear).Repeat(Loops.Restart);
            Tween.Move(coin, new(0, PlotHeight / 2, 0), Seconds, Clock.Real, ease).Repeat(Loops.Restart);
        }
    }

    private static void Kinds(SceneObject screen)
    {
        // Three rows of four columns are just filled by the twelve cards below; another card needs
        // another row.
        Showcase cards = new(screen, "Tweens", rows: 3);
        Vector3 up = new(0, 100, 0);
        Swing("Move", "boots", icon => Tween.Move(icon, up, Seconds, Clock.Real));
        Swing("Turn", "sword", icon => Tween.Turn(icon, new(0, 0, 360), Seconds, Clock.Real));
        Swing("Scale", "heart", icon => Tween.Scale(icon, new(1.7f), Seconds, Clock.Real, Ease.InOutBack));
        Swing("Fade", "potion", icon => Tween.Fade(icon.Get<Sprite>()!, .1f, Seconds, Clock.Real, Ease.InQuad));
        Swing("Paint", "shield", icon => Tween.Paint(icon.Get<Sprite>()!, Hue.Violet, Seconds, Clock.Real));
        // The wait of 1.5 and the move of .5 add up to Seconds.
        Swing("Delay", "bell", icon => Tween.Move(icon, up, .5f, Clock.Real).After(1.5f));
        Put("Restart", "coin", icon => Tween.Move(icon, -up, Seconds, Clock.Real, Ease.OutBounce).Repeat(Loops.Restart));
        Put("Sequence", "gem", icon => Tween.Sequence(icon, Clock.Real,
            (0, Tween.Move(icon, up, 1, Clock.Real)),
            (1, Tween.Turn(icon, new(0, 0, 180), 1, Clock.Real)),
            (1.5f, Tween.Move(icon, -up, 1, Clock.Real))).Repeat(Loops.Restart));
        Put("In a layout", "star", icon =>
            icon.Add(new TweenPart { Changes = TweenPart.What.Scale, From = Vector3.One, To = new(.5f), Seconds = .7f, Loops = Loops.Swing }));

        SceneObject purse = cards.Card("Any value").With(Kit.Title("Number", 38, color: Hue.Lamp, outline: 5)).Into(out Label number);
        Tween.Value(purse, 0, 2400, Seconds, Clock.Real, value => number.Text = $"{value:N0}").Repeat(Loops.Swing);
        Steered("Backwards", "hammer", tween => tween.PlayBackwards(tween.Restart));
        Steered("Complete", "crown", tween => tween.Complete());

        // The icon must be on its card before start runs, because Steered reaches for icon.Parent.
        void Put(string caption, string name, Action<SceneObject> start)
        {
            SceneObject icon = Kit.Picture(name, name, 72);
            cards.Card(caption).Add(icon);
            start(icon);
        }

        void Swing(string caption, string name, Func<SceneObject, Tween> start) => Put(caption, name, icon => start(icon).Repeat(Loops.Swing));

        void Steered(string caption, string name, Action<Tween> steer) => Put(caption, name, icon =>
        {
            // Runs once, without Repeat, so that IsDone can become true, and for 4 seconds, which
            // leaves time to tap on the way.
            Tween tween = Tween.Move(icon, up, Seconds * 2, Clock.Real, Ease.Linear);
            icon.Parent!.Add(Kit.Button(caption, 120, Tone.Sky, Tap, "Now", height: 54).At(0, -100));

            void Tap()
            {
                // A tap during the move steers it; a tap after the end starts it afresh.
                if (tween.IsDone) tween.Restart();
                else steer(tween);
            }
        });
    }
}
