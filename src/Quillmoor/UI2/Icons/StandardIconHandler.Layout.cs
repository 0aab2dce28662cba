/*
 * Builds the tree of widgets for the standard icon and hands the widgets to the controls that
 * drive them. Layout makes the handler and the outer groups with the help of smaller methods, and
 * AddContents then fills Contents in the same way. The helpers store widgets and controls in
 * fields, often through out arguments, and later helpers read what earlier ones stored, so their
 * order matters both for that and for what lies on top. Positions are counted from the middle, so
 * the icon's edges are at 52 and -52.
 */
namespace Quillmoor;

public sealed partial class StandardIconHandler
{
    public const string TemplatePath = "UI2/StandardIcon";

    /// <summary>Width and height. Larger and smaller icons are scaled.</summary>
    public const int Size = 104;

    /// <summary>How far badges and ticks stand out over it.</summary>
    public const int Overhang = 12;

    private const int PictureSize = 76, OtherPictureSize = 84, FaceSize = 92, MarkSize = 26, ClassSize = 34;

    /// <summary>Where eyes and mouth of a hero are. Marks stand on the rim around them.</summary>
    public static readonly Area[] Face = [new(1, 7, 44, 22), new(1, -9, 18, 10)];

    /// <summary>On a band a picture stands to the left of the words, all a little above its middle.</summary>
    private const int BandWidth = 96, BandHeight = 22, BandY = -31, OnBandX = -36, OnBandY = 1;

    /// <summary>Pictures stand a little above the middle, because stars and numbers cover their feet.</summary>
    private const int FaceLift = 1, ItemLift = 3, CurrencyLift = 6;

    /// <summary>Marks on the rim stand in two columns and in a row along the upper edge.</summary>
    private const int Edge = 46, ClassPlace = 39, MarkX = 42, HighMarkY = 13, LowMarkY = -12, TopMarkY = 49;
    private const int SmallFont = 18, NumberFont = 20, LargeFont = 21;

    [Layout(TemplatePath)]
    private static SceneObject Layout()
    {
        StandardIconHandler icon = new();
        SceneObject made = new("StandardIcon")
        {
            new TouchBox { Width = Size, Height = Size },
            icon,
            new ClickOnDragViewHandler(),
            new ScrollDrag(),
        };
        icon.EmptyContents = Kit.Picture("Empty", SlotSprite, Size).Into(out icon.BaseIcon)
            .With(Kit.Title("Number", 40, width: 60, color: Hue.Second).Into(out icon.FormationNumberLabel));
        // Stays empty until AddContents below: the next group needs it at its place in the order,
        // but its own helpers need the state and sale controls which that group creates.
        icon.Contents = Kit.Group("Contents");
        // Built early because the ring must go first into the group, behind everything, while the
        // checks go last, on top.
        SceneObject checks = Checks(icon, out SceneObject ring);
        // Arguments are evaluated from left to right, and State must stay before SortedBy and
        // WornBy, which use the label controls that it creates.
        icon.VisibleContents =
            Kit.Group("Visible", ring, icon.EmptyContents, icon.Contents, State(icon), SortedBy(icon), WornBy(icon), Sale(icon), checks);
        AddContents(icon);
        // Sits beside VisibleContents and not in it, so switching the visible group leaves this
        // surface as it is.
        icon.UnvisibleDragHandler =
            new SceneObject("Drag surface") { new TouchBox { Width = Size, Height = Size, AlwaysBlocks = true }, new ScrollDrag() };
        return made.With(icon.VisibleContents, icon.UnvisibleDragHandler);
    }

    /// <summary>All kinds of content share these widgets; each control shows those that it needs. Later ones lie on top.</summary>
    private static void AddContents(StandardIconHandler icon)
    {
        // The four controls come before all widgets, because the helpers below write into their
        // fields and would meet null otherwise.
        icon.Contents
            .With(icon.HeroIconControl = new() { BaseIcon = icon })
            .With(icon.EquipmentIconControl = new() { BaseIcon = icon })
            .With(icon.MiscItemIconControl = new() { BaseIcon = icon })
            .With(icon.OtherItemIconControl = new() { BaseIcon = icon });
        AddPicturesInFrame(icon);
        // The veil lies over the pictures and their frame. Class mark, numbers, stars and marks
        // are added after it and so are not dimmed.
        icon.Contents.With(Veil(icon), Kit.Picture("Class", width: ClassSize).At(-ClassPlace, ClassPlace).Into(out icon.HeroIconControl.ClassSprite));
        AddNumbers(icon);
        AddStars(icon);
        AddHeroMarks(icon.Contents, icon.HeroIconControl);
        AddEquipmentMarks(icon, icon.EquipmentIconControl);
        AddNews(icon);
        ShareStateControls(icon);
    }

    private static void AddPicturesInFrame(StandardIconHandler icon)
    {
        EquipmentStandardIconControl equipment = icon.EquipmentIconControl;
        OtherItemStandardIconControl other = icon.OtherItemIconControl;
        // From back to front: the glow lies behind the pictures, and the frame comes last so that
        // it lies over them and the gleam.
        icon.Contents.With(
            Kit.Picture("Glow", width: Size).Into(out Sprite glow),
            Texture("Face", FaceSize, out icon.HeroIconControl.MainFaceIconTexture).At(0, FaceLift),
            Texture("Item", PictureSize, out UITexture item).At(0, ItemLift),
            Kit.Picture("Rune ground", width: PictureSize).At(0, ItemLift).Into(out equipment.RuneBackground),
            Kit.Picture("Rune", width: PictureSize).At(0, ItemLift).Into(out equipment.Rune),
            Texture("Picture", OtherPictureSize, out other.MainOtherIconTexture).At(0, FaceLift),
            Kit.Picture("Currency", width: PictureSize).At(0, CurrencyLift).Into(out other.MainOtherIconSprite),
            Gleam(icon),
            Kit.Picture("Frame", width: Size).Into(out Sprite frame));
        // Equipment and misc items draw into one texture, so the icon must be cleared before a
        // control fills it; clearing the other control afterwards would wipe the new picture.
        equipment.MainItemIconTexture = icon.MiscItemIconControl.MainItemIconTexture = item;
        foreach (StandardIconControl control in (StandardIconControl[])[icon.HeroIconControl, equipment, icon.MiscItemIconControl, other])
        {
            control.FrameSprite = frame;
            control.GlowSprite = glow;
        }
    }

    private static void AddNumbers(StandardIconHandler icon)
    {
        // Texts of different kinds may use the same place: a hero's level and an item's
        // reinforcement both stand at 32. The hero's own two lines are kept apart, at 32 and -11.
        const int firstLine = 32, secondLine = -11, secondFont = 16, lastLine = -27, foot = -31;
        HeroStandardIconControl hero = icon.HeroIconControl;
        MiscItemStandardIconControl misc = icon.MiscItemIconControl;
        icon.Contents.With(
            Corner("Level", firstLine, NumberFont).Into(out hero.LevelLabel),
            Corner("Reinforcement", firstLine, LargeFont, Hue.Lamp).Into(out icon.EquipmentIconControl.ReinforceLevelLabel),
            Corner("Strength", secondLine, secondFont, Hue.Lamp).Into(out hero.ReinforceLevelLabel),
            Corner("Count", lastLine, LargeFont).Into(out misc.CountLabel),
            Centred("Amount", NumberFont).At(0, foot).Into(out misc.CountLabelBottom),
            Centred("Monster level", NumberFont).At(0, foot).Into(out hero.LevelBottomLabel));
        // Currencies use the labels of the misc items, so a colour or scale set there also applies
        // to amounts here.
        icon.OtherItemIconControl.CountLabel = misc.CountLabel;
        icon.OtherItemIconControl.CountLabelBottom = misc.CountLabelBottom;
    }

    private static void AddStars(StandardIconHandler icon)
    {
        // At -49 and 24 high, the stars reach from -61 to -37: 9 below the icon's edge, within
        // Overhang. With a width of 108 they stand out 2 on each side.
        const int width = 108, height = 24, foot = -49;
        icon.Contents.With(Kit.Picture("Stars", width: width, height: height).At(0, foot).Into(out Sprite stars));
        icon.HeroIconControl.RaritySprite = icon.EquipmentIconControl.RaritySprite = icon.MiscItemIconControl.RaritySprite = stars;
    }

    private static void AddHeroMarks(SceneObject contents, HeroStandardIconControl hero)
    {
        const int healthY = -33;
        // AddNumbers must have run, or this label would still be null.
        hero.BedroomBuffControl = new() { ReinforceLevelLabel = hero.ReinforceLevelLabel };
        // Pin and lock share one place, with the lock on top. Marks are 26 high, so those at 13
        // and -12 just meet: the upper one ends at 0, the lower one at 1.
        contents.With(
            Centred("Boss", SmallFont, ConstString.UI_HeroIcon_Boss, Hue.Coral).At(0, Edge).Into(out hero.BossLabel),
            Kit.Picture("Evolution", "medal", MarkSize).At(-MarkX, LowMarkY).Taken(out hero.EvolutionLevelGroup)
                .With(Centred("Number", SmallFont).Into(out hero.EvolutionLevelLabel)),
            Kit.Picture("Pin", "ui_img_icon_heart", MarkSize).At(-MarkX, HighMarkY).Into(out hero.PartyPinSprite),
            Kit.Picture("Lock", "ui_img_lock1", MarkSize).At(-MarkX, HighMarkY).Into(out hero.LockSprite),
            Kit.Picture("Rested", "bed", MarkSize).At(MarkX - 4, LowMarkY).Into(out hero.BedroomBuffControl.HasBedroomBuffIcon).Hidden(),
            HeroStandardIconHPGaugeControl.Build(out hero.HPGaugeControl).At(0, healthY)).With(hero.BedroomBuffControl);
    }

    private static void AddEquipmentMarks(StandardIconHandler icon, EquipmentStandardIconControl equipment)
    {
        const int letterSize = 17, letterPlace = 36;
        const float letterScale = 1.4f;
        // Hangs in the empty slot and not in Contents, so it can be seen only while the slot is.
        icon.EmptyContents.Add(Mark("Fits", "plus", icon, out equipment.EquippableIndicator));
        icon.Contents.With(
            Kit.Group("Quality", Kit.Picture("Grade", width: letterSize).Into(out equipment.ItemInnerGradeSprite)).At(-letterPlace, letterPlace)
                .Scaled(letterScale).Taken(out equipment.ItemInnerGradeArea),
            Mark("Better", "arrow-up", icon, out equipment.SuperiorMark),
            Mark("Better one", "arrow-up", icon, out equipment.HasSuperiorMark));
        // The argument creates SortTarget and SortValue fills its fields before the second With
        // attaches the control. State must have made ItemStateLabelControl by then.
        icon.Contents.With(SortValue(equipment.SortTarget = new() { StateLabel = icon.ItemStateLabelControl })).With(equipment.SortTarget);
    }

    /// <summary>
    /// The stat picture ends at -36 + 13 = -23; the words, 66 wide around 12, begin at -21 and end
    /// at 45, inside the band's edge at 48.
    /// </summary>
    private static SceneObject SortValue(EquipmentSortTargetPointLabelControl value) => Kit.Group("Sort value",
        Strip("Band", "band-number",
            Kit.Picture("Stat", width: MarkSize).At(OnBandX, OnBandY).Into(out value.SortTargetIcon),
            Words("Label", 12, BandWidth - 30).Into(out value.SortTargetPointLabel))).Taken(out value.SortTargetGroup).Hidden();

    /// <summary>What has just happened: the thing is new, or the hero has gained experience or a level.</summary>
    private static void AddNews(StandardIconHandler icon)
    {
        const int badgePlace = 50, arrowHeight = -31, arrowSize = 30, gainHeight = 40, gainFont = 22;
        const float badgeScale = .8f;
        HeroStandardIconControl hero = icon.HeroIconControl;
        icon.Contents.With(
            Kit.Badge("New", "N").At(badgePlace, badgePlace).Scaled(badgeScale).Taken(out SceneObject badge),
            Kit.Group("Level up", Kit.Picture("Mark", ClientConstants.SpriteName_AscendingButton, arrowSize).Into(out Sprite arrow))
                .At(0, arrowHeight).With(hero.LevelUpMarker = new() { LevelUpSprite = arrow }),
            Kit.Group("Experience", Centred("Gained", gainFont, color: Hue.Lamp).Into(out Label gained)).At(0, gainHeight)
                .With(hero.ExpTweener = new() { ExpLabel = gained }));
        // One badge serves three kinds, so HideNewMark on the misc control switches it off for
        // heroes and equipment too.
        hero.NewSprite = icon.EquipmentIconControl.NewSprite = icon.MiscItemIconControl.NewSprite = badge;
    }

    private static void ShareStateControls(StandardIconHandler icon)
    {
        // Copies references, so State, SortedBy and Sale must have run; a control made later would
        // not be seen here.
        icon.EquipmentIconControl.SellCostControl = icon.MiscItemIconControl.SellCostControl = icon.ItemSellCostControl;
        icon.EquipmentIconControl.StateLabelControl = icon.MiscItemIconControl.StateLabelControl = icon.ItemStateLabelControl;
        icon.HeroIconControl.StateLabelControl = icon.HeroStateLabelControl;
        icon.HeroIconControl.SortTarget = icon.HeroStateLabelControl.SortTarget;
    }

    private static SceneObject State(StandardIconHandler icon)
    {
        // Hero and item states share one band and one label, so the text that one control writes
        // replaces the other's.
        SceneObject strip = Strip("State", "band-use", Words("Label", 0, BandWidth - 2).Into(out Label label));
        icon.HeroStateLabelControl = new() { BaseIcon = icon, StateGroup = strip, StateLabel = label };
        icon.ItemStateLabelControl = new() { BaseIcon = icon, StateGroup = strip, StateLabel = label };
        return Kit.Group("States", strip).With(icon.HeroStateLabelControl).With(icon.ItemStateLabelControl);
    }

    private static SceneObject SortedBy(StandardIconHandler icon)
    {
        const int iconSize = 28, glowSize = 40, numberX = 12;
        HeroSortTargetPointLabelControl stat = new() { BaseIcon = icon, StateLabel = icon.HeroStateLabelControl };
        icon.HeroStateLabelControl.SortTarget = stat;
        // Made before the band and listed first in it, so that it lies behind the icon; 40 against
        // 28 leaves 6 of it standing out on each side.
        stat.SortTargetGlow = Kit.Picture("Gift", "rays", glowSize, color: Hue.Lamp).At(OnBandX, OnBandY).Into(out Sprite glow)
            .With(new HeroSortTargetGlowControl { Sprite = glow });
        stat.SortTargetGroup = Strip("Stat", "band-number",
            stat.SortTargetGlow,
            Kit.Picture("Icon", width: iconSize).At(OnBandX, OnBandY).Into(out stat.SortTargetIcon),
            Kit.Text("Number", NumberFont, width: BandWidth - iconSize, color: Hue.White, outline: 2).At(numberX, OnBandY)
                .Into(out stat.SortTargetPointLabel));
        return Kit.Group("Hero's stat", stat.SortTargetGroup.Hidden()).With(stat);
    }

    private static SceneObject WornBy(StandardIconHandler icon)
    {
        const int OwnerSize = 36;
        ItemStateLabelControl state = icon.ItemStateLabelControl;
        // The portrait is higher than the band: 36 around 4 reaches from -14 to 22, while the band
        // reaches from -11 to 11.
        return Strip("Worn", "band-use",
            Words("Label", 13, BandWidth - 36).Into(out state.EquipStateLabel),
            Kit.Portrait("Owner", OwnerSize).Into(out state.EquipOwnerIcon).At(OnBandX + 2, 4)).Taken(out state.EquipStateGroup).Hidden();
    }

    /// <summary>What a sale brings, and above it how many are for sale.</summary>
    private static SceneObject Sale(StandardIconHandler icon)
    {
        ItemSellCostControl cost = icon.ItemSellCostControl = new();
        ItemSellCountControl count = icon.ItemSellCountControl = new();
        SceneObject price = Strip("Price", "band-new",
            Kit.Picture("Coin", ClientConstants.UI_SpriteName_CoinIcon, 24).At(OnBandX, OnBandY),
            Words("Label", 12, BandWidth - 34).Into(out cost.SellCostLabel));
        SceneObject forSale = Strip("For sale", "band-number",
            Words("Label", -12, BandWidth - 40).Into(out count.SellCountLabel),
            Kit.RoundButton("Fewer", Tone.Coral, "minus", icon.OnDecreaseSellCountClicked, size: 30).With(new QuickTaps()).At(-OnBandX, 0));
        // The upper band stands at -31 + 22 + 2 = -7 and so begins at -18, which is 2 above the
        // price band's upper edge at -20.
        return Kit.Group("Sale",
            price.Taken(out cost.SellCostGroup).Hidden(),
            forSale.At(0, BandY + BandHeight + 2).Taken(out count.SellCostGroup).Hidden()).With(cost).With(count);
    }

    private static SceneObject Gleam(StandardIconHandler icon)
    {
        icon.Prism = new();
        icon.Prism.Contents = Texture("Gleam", FaceSize, out icon.Prism.PrismTexture).At(0, FaceLift);
        icon.Prism.PrismTexture.Part = new(0, 0, 1, .5f);
        return Kit.Group("Prism", icon.Prism.Contents).With(icon.Prism);
    }

    private static SceneObject Veil(StandardIconHandler icon)
    {
        icon.Fader = new() { BaseIcon = icon };
        // The control sits on the outer group and switches only the picture in it, so hiding the
        // veil does not switch off the control itself. The frame gets its sprite name when the
        // veil is shown.
        return Kit.Group("Fader",
            Kit.Picture("Veil", "ui_icon_rarity_grade1_bg", Size, color: Hue.Night.WithAlpha(.48f))
                .With(Kit.Picture("Frame", width: Size).Into(out icon.Fader.FrameSprite)).Taken(out icon.Fader.Fader)).With(icon.Fader);
    }

    private static SceneObject Checks(StandardIconHandler icon, out SceneObject ring)
    {
        ring = Kit.Picture("Ring", "slot-chosen", Size + 14).Hidden();
        icon.CheckControl = new() { BaseIcon = icon, Ring = ring };
        // The seal's upper edge is at 48 + 16 = 64, which is 12 above the icon's: the full
        // Overhang.
        return Kit.Group("Check",
            Kit.Picture("Seal", "round-leaf", 32).At(-8, TopMarkY - 1).With(Kit.Picture("Tick", "tick", 22))
                .Taken(out icon.CheckControl.OverlaySpriteCheck).Hidden(),
            Kit.Picture("Dot", "round-leaf", 30).At(40, 40).Taken(out icon.CheckControl.OverlaySpriteDot).Hidden()).With(icon.CheckControl);
    }

    /// <summary>
    /// The type of the field given as mark decides which control is made.
    /// </summary>
    private static SceneObject Mark<T>(string name, string sprite, StandardIconHandler icon, out T mark) where T : EquipmentStandardIconMark, new()
    {
        SceneObject picture = Kit.Picture("Mark", sprite, 32).At(36, -14).Hidden();
        mark = new() { BaseIcon = icon, Mark = picture };
        return Kit.Group(name, picture).With(mark);
    }

    /// <summary>Makes room on a band, upwards: below are the stars.</summary>
    public static void FitStrip(SceneObject strip, int lines)
    {
        const int lineHeight = 18;
        // One line gives 0 and the usual band. Two lines give 18: the middle moves up 9 to -22 and
        // the height becomes 40, so the lower edge stays at -42. Fewer than one line would shrink
        // the band.
        int more = (lines - 1) * lineHeight;
        strip.At(0, BandY + more / 2);
        // The object given must have a Sprite, as what Strip returns does.
        strip.Get<Sprite>()!.Height = BandHeight + more;
    }

    /// <summary>A band across the icon's foot, with what lies on it.</summary>
    private static SceneObject Strip(string name, string picture, params ReadOnlySpan<SceneObject> contents) =>
        Kit.Picture(name, picture, BandWidth, BandHeight).At(0, BandY).With(contents);

    /// <summary>
    /// The brackets around the assignment are needed: in a collection initialiser C# would
    /// otherwise read it as setting a member.
    /// </summary>
    private static SceneObject Texture(string name, int size, out UITexture texture) =>
        new(name) { (texture = new() { Width = size, Height = size }) };

    /// <summary>
    /// The right end is fixed at 46, 6 inside the edge, and longer numbers grow to the left. A null
    /// colour means white.
    /// </summary>
    private static SceneObject Corner(string name, float y, int size, Color? color = null) =>
        Kit.Text(name, size, width: 64, pivot: Pivot.Right, color: color ?? Hue.White, outline: 3).At(Edge, y);

    private static SceneObject Centred(string name, int size, string text = "", Color? color = null) =>
        Kit.Text(name, size, text, width: 90, color: color ?? Hue.White, outline: 3);

    private static SceneObject Words(string name, float x, int width) =>
        Kit.Text(name, 17, width: width, color: Hue.White, outline: 2).At(x, OnBandY);
}
