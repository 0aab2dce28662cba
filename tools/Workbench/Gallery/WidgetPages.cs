using Hearth;
using Quillmoor.Art;
using Quillmoor.Art.Effects;

namespace Quillmoor.Workbench.Gallery;

/// <summary>The engine's own widgets, and the windows that the kit makes of them.</summary>
public static class WidgetPages
{
    private const int Inside = Showcase.CardWidth - 20;

    public static IEnumerable<GalleryPage> All =>
    [
        new("Widgets", Widgets),
        .. new[] { KitSamples.Popup, KitSamples.Storeroom, KitSamples.Parts, ChoiceSamples.Choices }.Select(path =>
            new GalleryPage("Kit " + path.Split('/')[^1], screen => Templates.Create(path, screen))),
    ];

    private static void Widgets(SceneObject screen)
    {
        Showcase cards = new(screen, "Widgets", rows: 6);
        cards.Show("Markup", () => Kit.Text("Label", 0, 0, 23, "[3E8A3A]Hot [F0433F]red[-] soup[-]\n[no colour]"));
        cards.Show("Outline", () => Kit.Title("Label", 0, 0, 44, "1,280", color: Hue.Lamp, outline: 5));
        cards.Show("Shrink, cut", () => Kit.Group("Labels", 0, 0,
            Kit.Text("Fits", 0, 30, 25, "Bedroom", Inside), Kit.Text("Shrinks", 0, 0, 25, "Guest bedroom", Inside),
            Kit.Text("Cut", 0, -30, 25, "The best guest bedroom", Inside)));
        cards.Show("Wrap", () => Kit.Text("Label", 0, 0, 21, "The kettle sings, and the cat is asleep.", Inside, 110));
        cards.Show("Simple, flipped", () => Kit.Group("Sprites", 0, 0,
            Icon("axe", 64, -32), Icon("axe", 64, 32, sprite => sprite.Flip = Flip.Horizontal)));
        cards.Show("Sliced", () => Kit.Picture("Sprite", 0, 0, "button-sky", Inside, 100));
        cards.Show("Tiled", () => Icon("star", 110, 0, sprite => sprite.Tiled = true));
        cards.Show("Texture", () => new("Texture") { new TextureWidget { Texture = Artwork.Texture("scene_01"), Width = Inside, Height = 104 } });
        foreach (Fill fill in Enum.GetValues<Fill>()) cards.Show($"{fill}", () => Coin(fill));
        cards.Show("Button", Buttons);
        cards.Show("Progress bar", () => Filling(Kit.Gauge("Gauge", 0, 0, Inside, 22, Hue.Leaf).Into(out ProgressBar bar), bar));
        cards.Show("Input field", () => Kit.Field("Field", 0, 0, Inside, "Name"));
        cards.Show("Scroll, grid", () => Kit.List("List", -10, 0, Inside - 20, 112,
            Kit.Group("Grid", -52, 56, [.. Enumerable.Range(1, 20).Select(number => Icon($"item_potion_{number}", 48))])
                .With(new Grid { CellWidth = 52, CellHeight = 50, PerLine = 2 })));
        cards.Show("Text list", Chat);
        cards.Show("Clipping panel", () => Icon("coin", 150).With(new Panel { Depth = 1, Clips = true, ClipRegion = new(0, 0, Inside, 90) }));
        cards.Show("Panel alpha", () => Kit.Slot("Slot", 0, 0, 92, 3, "sword", 3).With(new Panel { Depth = 1, Alpha = .45f }));
        cards.Show("Tint, glow", () => Kit.Group("Sprites", 0, 0,
            Icon("shield", 64, -32, sprite => sprite.Color = Hue.Coral), Icon("shield", 64, 32, sprite => sprite.Glow = .6f)));
        cards.Show("Effect between", () => Kit.Group("Layers", 0, 0,
            Kit.Picture("Back", 0, 0, "gauge-trough", 110),
            new SceneObject("Fire", 0, -34) { LocalScale = new(70) }.With(new Effect { Recipe = EffectBook.Find("Fire") }),
            Kit.Picture("Front", 0, -30, "anvil", 60)));
        cards.Show("Slot, badge", () => Kit.Slot("Slot", 0, 0, 92, 4, "crown", 5).With(Kit.Badge("Badge", 40, 40, "3")));
    }

    private static SceneObject Icon(string name, int size, float x = 0, Action<Sprite>? change = null)
    {
        SceneObject icon = Kit.Picture(name, x, 0, name, size).Into(out Sprite sprite);
        change?.Invoke(sprite);
        return icon;
    }

    private static SceneObject Buttons()
    {
        SceneObject lower = Kit.Button("Lower", 0, -29, Inside, Tone.Coral, text: "Lower", height: 54).Into(out Button button);
        button.Enabled = false;
        return Kit.Group("Buttons", 0, 0, lower, Kit.Button("Switch", 0, 29, Inside, Tone.Leaf, () => button.Enabled ^= true, "Switch", height: 54));
    }

    private static SceneObject Coin(Fill fill)
    {
        SceneObject front = Icon("coin", 96, 0, sprite => sprite.Fill = fill);
        ProgressBar bar = new() { Foreground = front.Get<Sprite>() };
        return Filling(Kit.Group("Coin", 0, 0, Icon("coin", 96, 0, sprite => sprite.Alpha = .2f), front).With(bar), bar);
    }

    private static SceneObject Filling(SceneObject shown, ProgressBar bar)
    {
        Tween.Value(shown, 0, 1, 2, Clock.Real, value => bar.Value = value, Ease.Linear).Repeat(Loops.Restart);
        return shown;
    }

    private static SceneObject Chat()
    {
        TextList list = new();
        SceneObject made = Kit.Text("Chat", -Inside / 2, 52, 19, "", Inside, 104, Pivot.TopLeft).With(list);
        for (int i = 1; i <= 12; i++) list.Add($"[A0603C]Guest {i}:[-] ale!");
        return made;
    }
}
