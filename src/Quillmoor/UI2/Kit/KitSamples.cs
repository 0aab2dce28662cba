namespace Quillmoor;

/// <summary>Two windows that show how layouts are written.</summary>
public static class KitSamples
{
    public const string Popup = "Samples/Popup", Storeroom = "Samples/Storeroom";

    private static readonly string[] Things =
        ["sword", "shield", "bow", "staff", "helm", "armor", "boots", "ring", "axe", "mace", "dagger", "gloves", "hat", "amulet", "book", "crown"];

    public sealed class Window : SceneComponent
    {
        public Label Message;
        public ProgressBar Wear;
        public int Taps;

        public void OnTap() => Message.Text = $"Tapped {++Taps} times.";
    }

    public static void Register()
    {
        Templates.Register(Popup, BuildPopup);
        Templates.Register(Storeroom, BuildStoreroom);
    }

    private static SceneObject BuildPopup()
    {
        Window win = new();
        return Kit.Sign("Popup", 580, 610, "Smithy grows!", null,
            Kit.Slot("Smithy", 0, 129, 176, 4, "anvil", stars: 4),
            Kit.Text("Message", 0, -5, 27, "The smithy reaches level 4.", 500).Into(out win.Message),
            Kit.Text("Detail", 0, -37, 22, "Torvald can now forge epic shields.", 500, color: Hue.Plum),
            Kit.Slot("Coins", -114, -115, 92, 1, "coin", count: "x500"),
            Kit.Slot("Gems", 0, -115, 92, 3, "gem", count: "x20"),
            Kit.Slot("Ore", 114, -115, 92, 2, "ore", count: "x12"),
            Kit.Button("Later", -150, -238, 206, Tone.Wood, win.OnTap, "Later"),
            Kit.Button("Collect", 110, -238, 286, Tone.Leaf, win.OnTap, "Collect", "tick")).With(win);
    }

    private static SceneObject BuildStoreroom()
    {
        Window win = new();
        SceneObject made = Kit.Sign("Storeroom", Kit.WindowWidth, 1090, "Storeroom", win.OnTap,
            Kit.TabBand("Tabs", 0, 427, 640,
                Kit.Tab("Gear", -234, 0, 148, true, text: "Gear", icon: "sword"),
                Kit.Tab("Food", -79, 0, 148, false, text: "Food", icon: "meat"),
                Kit.Tab("Potions", 76, 0, 148, false, text: "Potions", icon: "potion"),
                Kit.Tab("Parts", 231, 0, 148, false, text: "Parts", icon: "ore")),
            Kit.Card("Item", 0, 321, 608, 176,
                Kit.Slot("Slot", -222, 4, 132, 4, "sword", 5, "Lv.40", job: "class-dealer"),
                Kit.Title("Name", -138, 54, 31, "Dawnbreaker", 420, Pivot.Left),
                Kit.Text("Message", -138, 22, 20, "Legend sword  ·  for warriors", 420, pivot: Pivot.Left, color: Hue.Second).Into(out win.Message),
                Kit.Gauge("Wear", -18, -16, 200, 18, Hue.Leaf, "heart", "84%").Into(out win.Wear),
                Kit.Text("Story", -138, -58, 19, "Hums a little when the sun comes up.", 420, pivot: Pivot.Left, color: Hue.Plum)),
            Kit.List("Things", -14, -93, 610, 626, Kit.Group("Rows", -2, 309, [.. Enumerable.Range(0, 40).Select(Thing)])),
            Kit.ButtonBar("Buttons", 0, -478, 640,
                Kit.Button("Sort", -233, 0, 144, Tone.Wood, win.OnTap, "Sort", "swirl"),
                Kit.Button("Sell", -83, 0, 144, Tone.Coral, win.OnTap, "Sell", "coin"),
                Kit.Button("Improve", 153, 0, 310, Tone.Leaf, win.OnTap, "Improve   2,400", "hammer"))).With(win);
        win.Wear.Value = .84f;
        return made;
    }

    private static SceneObject Thing(int index)
    {
        SceneObject made = Kit.Slot($"Thing {index}", index % 5 * 117 - 234, index / 5 * -128 - 64, 104, index * 7 % 6, Things[index % Things.Length],
            1 + index % 5, $"Lv.{index + 3}", job: index % 3 == 0 ? "class-tanker" : "").Into(out IconSlot slot);
        slot.Choose(index == 0);
        if (index % 7 == 1) slot.ShowBand(IconSlot.Band.New, "NEW");
        if (index == 13) slot.ShowBand(IconSlot.Band.Locked, "LOCKED");
        return made;
    }
}
