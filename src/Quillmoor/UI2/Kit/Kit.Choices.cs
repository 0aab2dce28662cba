namespace Quillmoor;

public static partial class Kit
{
    private const string ChoiceAtlas = "Choices";
    private const int TabGap = 6, ChoiceHeight = 54, ChoicePitch = 56, ChoicesDrop = 4, StepSize = 54;

    /// <summary>
    /// A <see cref="LayerTabController"/> on its band, by its foot, with a tab for each page. The pages go into the window by themselves.
    /// </summary>
    public static SceneObject Tabs(string name, int width, LayerTabType type, params ReadOnlySpan<SceneObject> pages)
    {
        LayerTabController bar = new() { TabType = type };
        return TabBand(name, width, TabRow(bar, width, pages)).With(bar);
    }

    /// <summary>The same with half of the tabs at a time; the window turns from one set to the other.</summary>
    public static SceneObject TabsInTwoSets(string name, int width, LayerTabType type, params ReadOnlySpan<SceneObject> pages)
    {
        LayerTabController bar = new() { TabType = type };
        bar.TabGroup1 = Group("First set", TabRow(bar, width, pages[..(pages.Length / 2)]));
        bar.TabGroup2 = Group("Second set", TabRow(bar, width, pages[(pages.Length / 2)..])).Hidden();
        return TabBand(name, width, bar.TabGroup1, bar.TabGroup2).With(bar);
    }

    /// <summary>
    /// One of a row of buttons, of which one is chosen. Its window marks it through <see cref="ButtonSpriteProcedure"/>, and the atlas gives all
    /// such rows the same pair of looks.
    /// </summary>
    public static SceneObject Choice(string name, int width, Action? chosen = null, string icon = "", int height = ChoiceHeight) =>
        Button(name, width, Tone.Wood, chosen, icon: icon, height: height).AsChoice();

    public static SceneObject AsChoice(this SceneObject button)
    {
        button.Get<Sprite>()!.Atlas = ChoiceAtlas;
        return button;
    }

    public static bool IsChoice(SceneObject button) => button.Get<Sprite>()?.Atlas == ChoiceAtlas;

    /// <summary>What a tab shows; it fades in.</summary>
    public static SceneObject Page(string name, params ReadOnlySpan<SceneObject> contents) => Picture(name).With(new FadeIn()).With(contents);

    /// <summary>A <see cref="ValueSelector"/> whose buttons repeat while they are held. The window writes the number into its label.</summary>
    public static SceneObject Stepper(string name, int width = 240)
    {
        ValueSelector selector = new();
        float side = (width - StepSize) / 2f;
        return Group(name,
            Picture("Field", "input", width - StepSize, 48).With(Text("Number", 27, width: width - StepSize * 2 - 12)),
            Step("Minus", "ui_img_subtractionbutton", selector.OnMinusButtonClicked).At(-side, 0).Into(out selector.MinusButtonSprite),
            Step("Plus", "ui_img_topbar_buybutton", selector.OnPlusButtonClicked).At(side, 0).Into(out selector.PlusButtonSprite)).With(selector);

        static SceneObject Step(string name, string picture, Action step) =>
            Picture(name, picture, StepSize).With(new Button { Clicked = step }).With(new UIPressingButton { Func = step });
    }

    /// <summary>A <see cref="UiComboBox"/> whose list opens downwards. It lies over what comes before it in the layout.</summary>
    public static SceneObject ComboBox(string name, int width, params ReadOnlySpan<UiComboBox.ButtonType> choices)
    {
        const int margin = 8;
        UiComboBox box = new();
        int height = choices.Length * ChoicePitch + margin * 2;
        box.ButtonList = Group("Choices", Picture("Card", "card", width, height).At(0, -height / 2f));
        box.ButtonList.At(0, -ChoiceHeight / 2f - ChoicesDrop).Hidden();
        for (int i = 0; i < choices.Length; i++)
        {
            UiComboBoxButton choice = new() { TargetComboBox = box, ButtonType = choices[i] };
            SceneObject row = ListedChoice($"{choices[i]}", width - margin * 2, choice.OnButtonClicked).Into(out choice.ButtonLabel).With(choice);
            box.ButtonList.Add(row.At(0, -6 - (i + .5f) * ChoicePitch));
        }

        return Picker(name, width, box.OpenComboBox, OutsideTaps(box.CloseComboBox).Taken(out box.ClickShield), box.ButtonList)
            .Into(out box.CurrentSelectedButtonLabel).With(box);
    }

    /// <summary>A <see cref="DropDownMenu"/>, which the window fills. A choice also closes its list.</summary>
    public static SceneObject DropDown(string name, int width)
    {
        DropDownMenu menu = new();
        menu.ButtonPreset = Button("Choice", width, Tone.Sky, menu.OnClickShowListToggle, height: ChoiceHeight).Hidden();
        menu.ButtonParentTransform = Group("Choices", menu.ButtonPreset).At(0, -ChoiceHeight - ChoicesDrop);
        SceneObject shield = OutsideTaps(menu.OnClickShowListToggle).Taken(out menu.Clickshield);
        return Picker(name, width, menu.OnClickShowListToggle, shield, menu.ButtonParentTransform)
            .Into(out menu.ShowListToggleButtonNameLabel).With(menu);
    }

    /// <summary>A bobbing word for a <see cref="ReadyMarkTweener"/>, hidden until it is shown.</summary>
    public static SceneObject ReadyMark(string name, string text = "")
    {
        SceneObject word = Title("Label", 25, text, width: 160, color: Hue.Butter, outline: 4);
        return Group(name, word).With(new ReadyMarkTweener { ReadyText = word }).Hidden();
    }

    private static SceneObject[] TabRow(LayerTabController bar, int width, ReadOnlySpan<SceneObject> pages)
    {
        SceneObject[] places = new SceneObject[pages.Length];
        int pitch = (width - TabGap * 2) / pages.Length, tabWidth = pitch - TabGap;
        for (int i = 0; i < pages.Length; i++)
        {
            SceneObject place = new($"{pages[i].Name} tab", MathF.Round((i - (pages.Length - 1) / 2f) * pitch), 0);
            LayerTab tab = new()
            {
                TabIndex = bar.TabList.Count,
                Contents = pages[i],
                TabSprite = new() { SpriteName = "tab-off", Width = tabWidth, Pivot = Pivot.BottomRight },
                TabButton = new() { ClickedFor = bar.OnButtonClicked_Tab, Argument = place },
            };
            SceneObject caption = Text("Label", 25, width: tabWidth - 28, outline: 3).Into(out tab.TabNameLabel);
            SceneObject picture = new("Picture", tabWidth / 2f, 0) { tab.TabSprite, tab.TabButton };
            places[i] = place.With(tab).With(picture, Group("Face", caption).At(0, bar.TabType == LayerTabType.New ? 29 : 36));
            bar.TabList.Add(tab);
        }

        return places;
    }

    private static SceneObject Picker(string name, int width, Action open, SceneObject shield, SceneObject list) =>
        Group(name,
            Button("Open", width, Tone.Wood, open, icon: "arrow-down", height: ChoiceHeight),
            Group("Above", shield, list).With(new Panel()));

    private static SceneObject ListedChoice(string name, int width, Action chosen) =>
        Picture(name, "row-even", width, ChoicePitch - 6).With(new Button { Clicked = chosen }).With(Text("Label", 23, width: width - 24));

    /// <summary>Covers the whole screen from wherever on it it stands.</summary>
    private static SceneObject OutsideTaps(Action tapped) => new SceneObject("Outside")
    {
        new TouchBox { Width = InterfaceRoot.ReferenceWidth * 2, Height = InterfaceRoot.ReferenceHeight * 2, AlwaysBlocks = true },
        new Button { Clicked = tapped },
    }.Hidden();
}
