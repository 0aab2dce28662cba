/*
 * Builds three sample layouts, a popup, a storeroom and a page of parts, under the names given to
 * their Layout attributes. Each build method makes a Window, hands its methods to the parts as
 * handlers, lets Into fill its fields while the parts are made, and adds it to the finished sign.
 * Helpers that take the Window fill fields of that same one, so what a tap does depends on them
 * having run.
 */
namespace Quillmoor;

/// <summary>
/// Two windows that show how layouts are written, and a page with one of every part. Each part has a place of its own here;
/// <see cref="MainTopPanel"/> shows how stacks find the places by themselves.
/// </summary>
public static class KitSamples
{
    /// <summary>
    /// Constants, because attribute arguments must be known at compile time.
    /// </summary>
    public const string Popup = "Samples/Popup", Storeroom = "Samples/Storeroom", Parts = "Samples/Parts";

    public static readonly string[] Pages = [Popup, Storeroom, Parts, ChoiceSamples.Choices, IconSamples.Icons, IconSamples.Heroes];

    private static readonly string[] Things =
        ["sword", "shield", "bow", "staff", "helm", "armor", "boots", "ring", "axe", "mace", "dagger", "gloves", "hat", "amulet", "book", "crown"];

    public sealed class Window : SceneComponent
    {
        /// <summary>
        /// Each layout has to fill this with Into while it is built, since OnTap and OnTab write to
        /// it without a null check.
        /// </summary>
        public Label Message;
        /// <summary>
        /// Filled in the storeroom only; it stays null in the other two layouts.
        /// </summary>
        public ProgressBar? Wear;
        public int Taps;

        /// <summary>
        /// Counts before it writes, so the first tap shows 1.
        /// </summary>
        public void OnTap() => Message.Text = $"Tapped {++Taps} times.";

        public void OnTab(SceneObject tab) => Message.Text = tab.Name;
    }

    [Layout(Popup)]
    private static SceneObject BuildPopup()
    {
        const int textWidth = 500, gainSize = 92, gainPitch = gainSize + 22, gainsY = -115;
        // Each button is moved by half of the other's width and half the gap, which centres the
        // pair: Later covers -253 to -47 and Collect -33 to 253, with 14 between them.
        const int answersY = -238, laterWidth = 206, collectWidth = 286, answerGap = 14;
        Window win = new();
        return Kit.Sign("Popup", Kit.PopUpWidth, 610, "Smithy grows!", null,
            Kit.Slot("Smithy", 176, 4, "anvil", stars: 4).At(0, 129),
            Kit.Text("Message", 27, "The smithy reaches level 4.", width: textWidth).At(0, -5).Into(out win.Message),
            Kit.Text("Detail", 22, "Torvald can now forge epic shields.", width: textWidth, color: Hue.Plum).At(0, -37),
            Kit.Slot("Coins", gainSize, 1, "coin", count: "x500").At(-gainPitch, gainsY),
            Kit.Slot("Gems", gainSize, 3, "gem", count: "x20").At(0, gainsY),
            Kit.Slot("Ore", gainSize, 2, "ore", count: "x12").At(gainPitch, gainsY),
            Kit.Button("Later", laterWidth, Tone.Wood, win.OnTap, "Later").At(-(collectWidth + answerGap) / 2f, answersY),
            Kit.Button("Collect", collectWidth, Tone.Leaf, win.OnTap, "Collect", "tick").At((laterWidth + answerGap) / 2f, answersY)).With(win);
    }

    [Layout(Storeroom)]
    private static SceneObject BuildStoreroom()
    {
        const int listHeight = 626, smallButton = 144;
        Window win = new();
        // The origin of the rows lies 4 below the upper edge of the list, and Thing counts down
        // from there. 40 things in 5 columns make 8 lines of 128, or 1024 units, more than the 626
        // in view, so there is something to scroll.
        SceneObject things = Kit.Group("Rows", [.. Enumerable.Range(0, 40).Select(Thing)]).At(-2, listHeight / 2f - 4);
        // On a bar 640 wide the buttons cover -305 to -161, -155 to -11 and -2 to 308. A wider
        // button needs new places for its neighbours.
        SceneObject buttons = Kit.ButtonBar("Buttons", Kit.SheetWidth,
            Kit.Button("Sort", smallButton, Tone.Wood, win.OnTap, "Sort", "swirl").At(-233, 0),
            Kit.Button("Sell", smallButton, Tone.Coral, win.OnTap, "Sell", "coin").At(-83, 0),
            Kit.Button("Improve", 310, Tone.Leaf, win.OnTap, "Improve   2,400", "hammer").At(153, 0));
        // 427 is the value of Kit.TallTabsY. The card then covers 409 to 233 and the list 220 to
        // -406, so a change of one height means moving what stands below it by hand.
        return Kit.Sign("Storeroom", Kit.WindowWidth, Kit.TallHeight, "Storeroom", win.OnTap,
            StoreroomTabs(win).At(0, 427),
            ChosenThing(win).At(0, 321),
            Kit.List("Things", 610, listHeight, things).WithRoomForBar().At(0, -93),
            buttons.At(0, -478)).With(win);
    }

    private static SceneObject StoreroomTabs(Window win)
    {
        // The middles fall at -234, -79, 76 and 231, which leaves 7 between tabs.
        const int width = 148, pitch = width + 7, firstX = -234;
        return Kit.TabBand("Tabs", Kit.SheetWidth,
            Tab(0, "Gear", "sword"), Tab(1, "Food", "meat"), Tab(2, "Potions", "potion"), Tab(3, "Parts", "ore"));

        SceneObject Tab(int index, string name, string icon) =>
            Kit.Tab(name, width, isOn: index == 0, win.OnTab, name, icon).At(firstX + index * pitch, 0);
    }

    /// <summary>A picture on the left; the words beside it begin on one line.</summary>
    private static SceneObject ChosenThing(Window win)
    {
        // The texts have their pivot on the left, so wordsX is where they begin. The gauge is
        // placed by its middle: -138 + 20 + 100 = -18 makes it start at -118 and leaves 20 for the
        // heart.
        const int wordsX = -138, wordsWidth = 420, wearWidth = 200, heartRoom = 20;
        SceneObject card = Kit.Card("Item", 608, 176,
            Kit.Slot("Slot", 132, 4, "sword", 5, "Lv.40", job: "class-dealer").At(-222, 4),
            Kit.Title("Name", 31, "Dawnbreaker", width: wordsWidth, pivot: Pivot.Left).At(wordsX, 54),
            Kit.Text("Message", 20, "Legend sword  ·  for warriors", width: wordsWidth, pivot: Pivot.Left, color: Hue.Second).At(wordsX, 22)
                .Into(out win.Message),
            Kit.Gauge("Wear", wearWidth, 18, Hue.Leaf, "heart", "84%").At(wordsX + heartRoom + wearWidth / 2f, -16).Into(out win.Wear),
            Kit.Text("Story", 19, "Hums a little when the sun comes up.", width: wordsWidth, pivot: Pivot.Left, color: Hue.Plum).At(wordsX, -58));
        // Into has filled Wear while the card was made. The share and the text "84%" are given
        // separately and must be kept equal.
        win.Wear.Value = .84f;
        return card;
    }

    private static SceneObject Thing(int index)
    {
        const int columns = 5, pitchX = 117, pitchY = 128;
        int column = index % columns, line = index / columns;
        string job = index % 3 == 0 ? "class-tanker" : "";
        // Since 7 leaves 1 when divided by 6, the rarity runs through 0 to 5 in turn. The stars
        // repeat every 5 things, as the columns do, so a column shows one number of stars. After
        // 16 things the pictures begin again.
        SceneObject made = Kit.Slot($"Thing {index}", 104, index * 7 % 6, Things[index % Things.Length], 1 + index % 5, $"Lv.{index + 3}", job: job)
            .Into(out IconSlot slot);
        slot.Choose(index == 0);
        // Index 13 leaves 6 when divided by 7, so the two bands do not meet on one slot.
        if (index % 7 == 1) slot.ShowBand(Band.New, "NEW");
        if (index == 13) slot.ShowBand(Band.Locked, "LOCKED");
        return made.At((column - (columns - 1) / 2f) * pitchX, (line + .5f) * -pitchY);
    }

    [Layout(Parts)]
    private static SceneObject BuildParts()
    {
        Window win = new();
        // Handlers read Message only when tapped, so FieldsAndPurses may take OnTap before Buttons
        // has filled that field.
        return Kit.Sign("Parts", Kit.WindowWidth, Kit.TallHeight, "여관에 온 것을 환영합니다", win.OnTap,
            [.. FieldsAndPurses(win.OnTap), .. Facts(), .. Slots(), .. Buttons(win)]).With(win);
    }

    private static SceneObject[] FieldsAndPurses(Action tap)
    {
        // A badge is a child of its button, so badgePlace counts from the button's middle, to the
        // right and up.
        const int fieldsY = 430, roundY = 340, badgePlace = 28, purseX = 190, purseWidth = 146;
        return
        [
            Kit.Field("Name", 400, TextRule.UserName, "Your name").At(-90, fieldsY),
            Kit.Field("Channel", 170, TextRule.Code, "チャンネル").At(215, fieldsY),
            Kit.RoundButton("Mail", Tone.Sky, "mail", tap, "Mail").At(-250, roundY).With(Kit.Badge("New", "3").At(badgePlace, badgePlace)),
            Kit.RoundButton("Quests", Tone.Honey, "quest", tap, "Quests").At(-150, roundY).With(Kit.Badge("New", "128").At(badgePlace, badgePlace)),
            Kit.RoundButton("Gifts", Tone.Violet, "gift", tap, "Gifts").At(-50, roundY),
            Kit.RoundButton("Up", Tone.Wood, "arrow-up", tap, size: 44).At(40, roundY),
            Kit.Purse("Coins", purseWidth, "coin", tap, "128.4K").At(purseX, 365),
            Kit.Purse("Gems", purseWidth, "gem", text: "2,350").At(purseX, 310),
        ];
    }

    private static SceneObject[] Facts()
    {
        const int gaugesY = 240, gaugeX = 150, gaugeWidth = 226, rowWidth = 600, rowPitch = 43, firstRowY = 185;
        SceneObject[] facts =
        [
            Kit.Gauge("Health", gaugeWidth, 22, Hue.Leaf, "heart", "1,420 / 1,980").At(-gaugeX, gaugesY).Into(out ProgressBar health),
            Kit.Gauge("Mana", gaugeWidth, 14, Hue.Sky).At(gaugeX, gaugesY).Into(out ProgressBar mana),
            Kit.Row("Attack", rowWidth, false, "fist", "Attack", "486").At(0, firstRowY),
            Kit.Row("Guard", rowWidth, true, "shield", "Guard, as long as somebody holds the door", "712").At(0, firstRowY - rowPitch),
            Kit.Row("Speed", rowWidth, false, text: "速度", number: "118").At(0, firstRowY - rowPitch * 2),
            Kit.Text("Story", 21, "Warm beds, [32FF00]hot soup[-] and [FF0000]one dragon[-]. ¡La tetera está lista! 따뜻한 방과 스튜가 준비됐어요!",
                width: 580, height: 70).At(0, 20),
        ];
        // 1,420 of 1,980 is about .72. The locals are filled while the array is built, so the
        // values can only be set after it.
        health.Value = .72f;
        mana.Value = .5f;
        return facts;
    }

    private static SceneObject[] Slots()
    {
        const int size = 92, pitch = size + 10, firstX = -240;
        // The first slot keeps the default rarity of -1 and so shows an empty place.
        SceneObject[] slots =
        [
            Kit.Slot("Empty", size),
            Kit.Slot("Common", size, 0, "dagger", 1),
            Kit.Slot("Rare", size, 2, "bow", 3, "Lv.12"),
            Kit.Slot("Legend", size, 4, "crown", 5, "Lv.40", job: "class-tanker").Into(out IconSlot chosen),
            Kit.Slot("Myth", size, 5, "potion", count: "x7"),
        ];
        // The place follows from the order in the array: -240, -138, -36, 66 and 168.
        for (int i = 0; i < slots.Length; i++) slots[i].At(firstX + i * pitch, -80);
        chosen.Choose(true);
        return slots;
    }

    private static SceneObject[] Buttons(Window win)
    {
        // The first row compares the heights 54, 70 (the default) and 88 around one middle line.
        const int heightsY = -190, offY = -290, answersY = -470, answerX = 150, answerWidth = 280;
        Action tap = win.OnTap;
        SceneObject[] buttons =
        [
            Kit.Button("Small", 150, Tone.Sky, tap, "54 high", height: 54).At(-225, heightsY),
            Kit.Button("Middle", 210, Tone.Violet, tap, "Habitaciones disponibles", "bed").At(-30, heightsY),
            Kit.Button("Large", 190, Tone.Honey, tap, "88 high", "coin", 88).At(195, heightsY),
            Kit.Button("Off", 170, Tone.Coral, tap, "Off").At(-205, offY).Into(out Button off),
            Kit.Text("Message", 23, "Nothing tapped yet.", width: 380).At(90, offY).Into(out win.Message),
            Kit.Button("Leave", answerWidth, Tone.Coral, tap, "Leave").At(-answerX, answersY),
            Kit.Button("Stay", answerWidth, Tone.Leaf, tap, "Stay", "tick").At(answerX, answersY),
        ];
        // Off has the same handler as the other buttons, so a tap that got through would show in
        // the message beside it.
        off.Enabled = false;
        return buttons;
    }
}
