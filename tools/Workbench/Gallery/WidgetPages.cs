/*
 * Shows the engine's widgets on the cards of one Showcase, and gives each kit template a page of
 * its own, named after the last part of its path. Small builders make what several cards need:
 * Icon makes a picture and lets the caller change its sprite, Pair sets two of them side by side,
 * and Filling keeps a progress bar moving. Coin joins Icon and Filling for the Fill cards.
 */
using Quillmoor.Art;
using Quillmoor.Art.Effects;

namespace Quillmoor.Workbench.Gallery;

/// <summary>The engine's own widgets, and the windows that the kit makes of them.</summary>
public static class WidgetPages
{
    /// <summary>
    /// Comes to 128, which leaves a margin of 10 on either side of a card.
    /// </summary>
    private const int Inside = Showcase.CardWidth - 20;

    public static IEnumerable<GalleryPage> All =>
    [
        new("Widgets", Widgets),
        .. new[] { KitSamples.Popup, KitSamples.Storeroom, KitSamples.Parts, ChoiceSamples.Choices }.Select(path =>
            new GalleryPage("Kit " + path.Split('/')[^1], screen => Templates.Create(path, screen))),
    ];

    private static void Widgets(SceneObject screen)
    {
        // Six rows give 24 places. Eighteen cards are named below and the Fill values take one
        // each, so there is room for six of those before a row must be added.
        Showcase cards = new(screen, "Widgets", rows: 6);
        cards.Show("Markup", () => Kit.Text("Label", 23, "[3E8A3A]Hot [F0433F]red[-] soup[-]\n[no colour]"));
        cards.Show("Outline", () => Kit.Title("Label", 44, "1,280", color: Hue.Lamp, outline: 5));
        // One width and one size for three texts of growing length: the first fits, the others
        // have to give way.
        cards.Show("Shrink, cut", () => Kit.Group("Labels",
            Line("Fits", "Bedroom").At(0, 30), Line("Shrinks", "Guest bedroom"), Line("Cut", "The best guest bedroom").At(0, -30)));
        cards.Show("Wrap", () => Kit.Text("Label", 21, "The kettle sings, and the cat is asleep.", width: Inside, height: 110));
        cards.Show("Simple, flipped", () => Pair("axe", null, sprite => sprite.Flip = Flip.Horizontal));
        cards.Show("Sliced", () => Kit.Picture("Sprite", "button-sky", Inside, 100));
        cards.Show("Tiled", () => Icon("star", 110, sprite => sprite.Tiled = true));
        cards.Show("Texture", () => new("Texture") { new TextureWidget { Texture = Artwork.Texture("scene_01"), Width = Inside, Height = 104 } });
        foreach (Fill fill in Enum.GetValues<Fill>()) cards.Show($"{fill}", () => Coin(fill));
        cards.Show("Button", Buttons);
        // Arguments are evaluated from left to right, so Into has set bar before it is passed on
        // as the second one.
        cards.Show("Progress bar", () => Filling(Kit.Gauge("Gauge", Inside, 22, Hue.Leaf).Into(out ProgressBar bar), bar));
        cards.Show("Input field", () => Kit.Field("Field", Inside, TextRule.UserName, "Name"));
        // Twenty pictures at two per line make ten lines of 50, or 500 units in a window of 112,
        // so there is plenty to scroll. The grid starts at 56, the upper edge of that window.
        cards.Show("Scroll, grid", () => Kit.List("List", Inside - 20, 112,
            Kit.Group("Grid", [.. Enumerable.Range(1, 20).Select(number => Icon($"item_potion_{number}", 48))]).At(-52, 56)
                .With(new Grid { CellWidth = 52, CellHeight = 50, PerLine = 2 })).At(-10, 0));
        cards.Show("Text list", Chat);
        // The coin of 150 is larger than the region of 128 by 90, so all four of its sides are
        // cut.
        cards.Show("Clipping panel", () => Icon("coin", 150).With(new Panel { Depth = 1, Clips = true, ClipRegion = new(0, 0, Inside, 90) }));
        cards.Show("Panel alpha", () => Kit.Slot("Slot", 92, 3, "sword", 3).With(new Panel { Depth = 1, Alpha = .45f }));
        cards.Show("Tint, glow", () => Pair("shield", sprite => sprite.Color = Hue.Coral, sprite => sprite.Glow = .6f));
        cards.Show("Effect between", () => Kit.Group("Layers",
            Kit.Picture("Back", "gauge-trough", 110),
            new SceneObject("Fire", 0, -34) { LocalScale = new(70) }.With(new Effect { Recipe = EffectBook.Find("Fire") }),
            Kit.Picture("Front", "anvil", 60).At(0, -30)));
        cards.Show("Slot, badge", () => Kit.Slot("Slot", 92, 4, "crown", 5).With(Kit.Badge("Badge", "3").At(40, 40)));

        static SceneObject Line(string name, string text) => Kit.Text(name, 25, text, width: Inside);
    }

    /// <summary>
    /// The change runs on the finished sprite and so overrides what Kit.Picture has set; null
    /// leaves the picture as it is.
    /// </summary>
    private static SceneObject Icon(string name, int size, Action<Sprite>? change = null)
    {
        SceneObject icon = Kit.Picture(name, name, size).Into(out Sprite sprite);
        change?.Invoke(sprite);
        return icon;
    }

    /// <summary>The same picture twice, each with a change of its own.</summary>
    private static SceneObject Pair(string name, Action<Sprite>? left, Action<Sprite> right)
    {
        // Two pictures of 64, centred at -32 and 32, touch in the middle and fill the 128 of
        // Inside.
        const int size = 64;
        return Kit.Group("Sprites", Icon(name, size, left).At(-size / 2, 0), Icon(name, size, right).At(size / 2, 0));
    }

    private static SceneObject Buttons()
    {
        // Centres at 29 and -29 with a height of 54 leave a gap of 4 between the buttons.
        const int height = 54, y = 29;
        // The lower button is made first because the switch above captures it. It starts disabled,
        // so the first tap on the switch enables it.
        SceneObject lower = Kit.Button("Lower", Inside, Tone.Coral, text: "Lower", height: height).At(0, -y).Into(out Button button);
        button.Enabled = false;
        return Kit.Group("Buttons", lower, Kit.Button("Switch", Inside, Tone.Leaf, () => button.Enabled ^= true, "Switch", height: height).At(0, y));
    }

    /// <summary>
    /// The pale coin behind stays whole and marks the part that the front one has yet to fill. The
    /// bar works on the front sprite only.
    /// </summary>
    private static SceneObject Coin(Fill fill)
    {
        SceneObject front = Icon("coin", 96, sprite => sprite.Fill = fill);
        ProgressBar bar = new() { Foreground = front.Get<Sprite>() };
        return Filling(Kit.Group("Coin", Icon("coin", 96, sprite => sprite.Alpha = .2f), front).With(bar), bar);
    }

    /// <summary>
    /// The tween belongs to the shown object and sets the bar from 0 to 1 in two seconds, then
    /// starts over. Returning the object lets callers use this inside a layout.
    /// </summary>
    private static SceneObject Filling(SceneObject shown, ProgressBar bar)
    {
        Tween.Value(shown, 0, 1, 2, Clock.Real, value => bar.Value = value, Ease.Linear).Repeat(Loops.Restart);
        return shown;
    }

    /// <summary>
    /// Twelve lines of size 19 need more than the height of 104, so the list has to cope with too
    /// much text. With its pivot at the top left, the label must be moved by half its size to sit
    /// in the middle.
    /// </summary>
    private static SceneObject Chat()
    {
        const int height = 104;
        TextList list = new();
        SceneObject made = Kit.Text("Chat", 19, width: Inside, height: height, pivot: Pivot.TopLeft).At(-Inside / 2, height / 2).With(list);
        for (int i = 1; i <= 12; i++) list.Add($"[A0603C]Guest {i}:[-] ale!");
        return made;
    }
}
