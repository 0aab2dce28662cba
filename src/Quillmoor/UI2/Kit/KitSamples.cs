namespace Quillmoor;

/// <summary>Two windows that show how layouts are written, and a page with one of every part.</summary>
public static class KitSamples
{
    public const string Popup = "Samples/Popup", Storeroom = "Samples/Storeroom", Parts = "Samples/Parts";

    public static readonly string[] Pages = [Popup, Storeroom, Parts, ChoiceSamples.Choices, IconSamples.Icons, IconSamples.Heroes];

    private static readonly string[] Things =
        ["sword", "shield", "bow", "staff", "helm", "armor", "boots", "ring", "axe", "mace", "dagger", "gloves", "hat", "amulet", "book", "crown"];

    public sealed class Window : SceneComponent
    {
        public Label Message;
        public ProgressBar? Wear;
        public int Taps;

        public void OnTap() => Message.Text = $"Tapped {++Taps} times.";

        public void OnTab(SceneObject tab) => Message.Text = tab.Name;
    }

    [Layout(Popup)]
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

    [Layout(Storeroom)]
    private static SceneObject BuildStoreroom()
    {
        Window win = new();
        SceneObject made = Kit.Sign("Storeroom", Kit.WindowWidth, 1090, "Storeroom", win.OnTap,
            Kit.TabBand("Tabs", 0, 427, 640,
                Kit.Tab("Gear", -234, 0, 148, true, win.OnTab, text: "Gear", icon: "sword"),
                Kit.Tab("Food", -79, 0, 148, false, win.OnTab, text: "Food", icon: "meat"),
                Kit.Tab("Potions", 76, 0, 148, false, win.OnTab, text: "Potions", icon: "potion"),
                Kit.Tab("Parts", 231, 0, 148, false, win.OnTab, text: "Parts", icon: "ore")),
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

    [Layout(Parts)]
    private static SceneObject BuildParts()
    {
        Window win = new();
        Action tap = win.OnTap;
        SceneObject made = Kit.Sign("Parts", Kit.WindowWidth, 1090, "여관에 온 것을 환영합니다", tap,
            Kit.Field("Name", -90, 430, 400, "Your name", 12),
            Kit.Field("Channel", 215, 430, 170, "チャンネル"),
            Kit.RoundButton("Mail", -250, 340, Tone.Sky, "mail", tap, "Mail").With(Kit.Badge("New", 28, 28, "3")),
            Kit.RoundButton("Quests", -150, 340, Tone.Honey, "quest", tap, "Quests").With(Kit.Badge("New", 28, 28, "128")),
            Kit.RoundButton("Gifts", -50, 340, Tone.Violet, "gift", tap, "Gifts"),
            Kit.RoundButton("Up", 40, 340, Tone.Wood, "arrow-up", tap, size: 44),
            Kit.Purse("Coins", 190, 365, 146, "coin", tap, "128.4K"),
            Kit.Purse("Gems", 190, 310, 146, "gem", text: "2,350"),
            Kit.Gauge("Health", -150, 240, 226, 22, Hue.Leaf, "heart", "1,420 / 1,980").Into(out ProgressBar health),
            Kit.Gauge("Mana", 150, 240, 226, 14, Hue.Sky).Into(out ProgressBar mana),
            Kit.Row("Attack", 0, 185, 600, false, "fist", "Attack", "486"),
            Kit.Row("Guard", 0, 142, 600, true, "shield", "Guard, as long as somebody holds the door", "712"),
            Kit.Row("Speed", 0, 99, 600, false, text: "速度", number: "118"),
            Kit.Text("Story", 0, 20, 21, "Warm beds, [32FF00]hot soup[-] and [FF0000]one dragon[-]. ¡La tetera está lista! 따뜻한 방과 스튜가 준비됐어요!",
                580, 70),
            Kit.Slot("Empty", -240, -80, 92),
            Kit.Slot("Common", -138, -80, 92, 0, "dagger", 1),
            Kit.Slot("Rare", -36, -80, 92, 2, "bow", 3, "Lv.12"),
            Kit.Slot("Legend", 66, -80, 92, 4, "crown", 5, "Lv.40", job: "class-tanker").Into(out IconSlot chosen),
            Kit.Slot("Myth", 168, -80, 92, 5, "potion", count: "x7"),
            Kit.Button("Small", -225, -190, 150, Tone.Sky, tap, "54 high", height: 54),
            Kit.Button("Middle", -30, -190, 210, Tone.Violet, tap, "Habitaciones disponibles", "bed"),
            Kit.Button("Large", 195, -190, 190, Tone.Honey, tap, "88 high", "coin", 88),
            Kit.Button("Off", -205, -290, 170, Tone.Coral, tap, "Off").Into(out Button off),
            Kit.Text("Message", 90, -290, 23, "Nothing tapped yet.", 380).Into(out win.Message),
            Kit.Button("Leave", -150, -470, 280, Tone.Coral, tap, "Leave"),
            Kit.Button("Stay", 150, -470, 280, Tone.Leaf, tap, "Stay", "tick")).With(win);
        health.Value = .72f;
        mana.Value = .5f;
        off.Enabled = false;
        chosen.Choose(true);
        return made;
    }

    private static SceneObject Thing(int index)
    {
        SceneObject made = Kit.Slot($"Thing {index}", index % 5 * 117 - 234, index / 5 * -128 - 64, 104, index * 7 % 6, Things[index % Things.Length],
            1 + index % 5, $"Lv.{index + 3}", job: index % 3 == 0 ? "class-tanker" : "").Into(out IconSlot slot);
        slot.Choose(index == 0);
        if (index % 7 == 1) slot.ShowBand(Band.New, "NEW");
        if (index == 13) slot.ShowBand(Band.Locked, "LOCKED");
        return made;
    }
}
