namespace Quillmoor;

public sealed partial class StandardIconHandler
{
    public const string TemplatePath = "UI2/StandardIcon";

    /// <summary>Width and height. Larger and smaller icons are scaled.</summary>
    public const int Size = 104;

    private const int PictureSize = 76, OtherPictureSize = 84, FaceSize = 92, MarkSize = 26, ClassSize = 34;

    /// <summary>Where eyes and mouth of a hero are. Marks stand on the rim around them.</summary>
    public static readonly Area[] Face = [new(1, 7, 44, 22), new(1, -9, 18, 10)];

    private const int BandWidth = 96, BandHeight = 22, BandY = -31;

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
            .With(Kit.Title("Number", 40, "", 60, color: Hue.Second).Into(out icon.FormationNumberLabel));
        icon.Contents = Kit.Group("Contents");
        SceneObject checks = Checks(icon, out SceneObject ring);
        icon.VisibleContents =
            Kit.Group("Visible", ring, icon.EmptyContents, icon.Contents, Veil(icon), Strip(icon), SortedBy(icon), WornBy(icon), Sale(icon), checks);
        AddContents(icon);
        icon.UnvisibleDragHandler =
            new SceneObject("Drag surface") { new TouchBox { Width = Size, Height = Size, AlwaysBlocks = true }, new ScrollDrag() };
        return made.With(icon.VisibleContents, icon.UnvisibleDragHandler);
    }

    /// <summary>All kinds of content share these widgets; each control shows those that it needs. Later ones lie on top.</summary>
    private static void AddContents(StandardIconHandler icon)
    {
        icon.Contents
            .With(icon.HeroIconControl = new() { BaseIcon = icon })
            .With(icon.EquipmentIconControl = new() { BaseIcon = icon })
            .With(icon.MiscItemIconControl = new() { BaseIcon = icon })
            .With(icon.OtherItemIconControl = new() { BaseIcon = icon });
        AddPicturesInFrame(icon);
        icon.Contents.With(Kit.Picture("Class", -ClassPlace, ClassPlace, "", ClassSize).Into(out icon.HeroIconControl.ClassSprite));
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
        icon.Contents.With(
            Kit.Picture("Glow", "", Size).Into(out Sprite glow),
            Texture("Face", 0, FaceLift, FaceSize, out icon.HeroIconControl.MainFaceIconTexture),
            Texture("Item", 0, ItemLift, PictureSize, out UITexture item),
            Kit.Picture("Rune ground", 0, ItemLift, "", PictureSize).Into(out equipment.RuneBackground),
            Kit.Picture("Rune", 0, ItemLift, "", PictureSize).Into(out equipment.Rune),
            Texture("Picture", 0, FaceLift, OtherPictureSize, out other.MainOtherIconTexture),
            Kit.Picture("Currency", 0, CurrencyLift, "", PictureSize).Into(out other.MainOtherIconSprite),
            Gleam(icon),
            Kit.Picture("Frame", "", Size).Into(out Sprite frame));
        equipment.MainItemIconTexture = icon.MiscItemIconControl.MainItemIconTexture = item;
        foreach (StandardIconControl control in (StandardIconControl[])[icon.HeroIconControl, equipment, icon.MiscItemIconControl, other])
        {
            control.FrameSprite = frame;
            control.GlowSprite = glow;
        }
    }

    private static void AddNumbers(StandardIconHandler icon)
    {
        const int firstLine = 32, secondLine = LowMarkY, lastLine = -27, foot = -31;
        HeroStandardIconControl hero = icon.HeroIconControl;
        MiscItemStandardIconControl misc = icon.MiscItemIconControl;
        icon.Contents.With(
            Corner("Level", firstLine, NumberFont).Into(out hero.LevelLabel),
            Corner("Reinforcement", firstLine, LargeFont, Hue.Lamp).Into(out icon.EquipmentIconControl.ReinforceLevelLabel),
            Corner("Strength", secondLine, SmallFont, Hue.Lamp).Into(out hero.ReinforceLevelLabel),
            Corner("Count", lastLine, LargeFont).Into(out misc.CountLabel),
            Centred("Amount", foot, NumberFont).Into(out misc.CountLabelBottom),
            Centred("Monster level", foot, NumberFont).Into(out hero.LevelBottomLabel));
        icon.OtherItemIconControl.CountLabel = misc.CountLabel;
        icon.OtherItemIconControl.CountLabelBottom = misc.CountLabelBottom;
    }

    private static void AddStars(StandardIconHandler icon)
    {
        const int width = 108, height = 24, foot = -49;
        icon.Contents.With(Kit.Picture("Stars", 0, foot, "", width, height).Into(out Sprite stars));
        icon.HeroIconControl.RaritySprite = icon.EquipmentIconControl.RaritySprite = icon.MiscItemIconControl.RaritySprite = stars;
    }

    private static void AddHeroMarks(SceneObject contents, HeroStandardIconControl hero)
    {
        const int crownX = 24, healthY = -33;
        hero.BedroomBuffControl = new() { ReinforceLevelLabel = hero.ReinforceLevelLabel };
        contents.With(
            Centred("Boss", Edge, SmallFont, ConstString.UI_HeroIcon_Boss, Hue.Coral).Into(out hero.BossLabel),
            Kit.Picture("Evolution", -MarkX, LowMarkY, "medal", MarkSize).Taken(out hero.EvolutionLevelGroup)
                .With(Centred("Number", 0, SmallFont).Into(out hero.EvolutionLevelLabel)),
            Kit.Picture("Pin", -MarkX, HighMarkY, "ui_img_icon_heart", MarkSize).Into(out hero.PartyPinSprite),
            Kit.Picture("Lock", MarkX, HighMarkY - 1, "ui_img_lock1", MarkSize).Into(out hero.LockSprite),
            Kit.Picture("Rested", MarkX - 4, LowMarkY, "bed", MarkSize).Into(out hero.BedroomBuffControl.HasBedroomBuffIcon).Hidden(),
            Kit.Picture("Highest level", crownX, TopMarkY, "crown", MarkSize).Into(out hero.MaxLevelAchievedSprite),
            HeroStandardIconHPGaugeControl.Build(healthY, out hero.HPGaugeControl)).With(hero.BedroomBuffControl);
    }

    private static void AddEquipmentMarks(StandardIconHandler icon, EquipmentStandardIconControl equipment)
    {
        const int letterSize = 17, letterPlace = 36;
        const float letterScale = 1.4f;
        icon.EmptyContents.Add(Mark("Fits", "plus", icon, out equipment.EquippableIndicator));
        icon.Contents.With(
            Kit.Group("Quality", -letterPlace, letterPlace, Kit.Picture("Grade", "", letterSize).Into(out equipment.ItemInnerGradeSprite))
                .Scaled(letterScale).Taken(out equipment.ItemInnerGradeArea),
            Mark("Better", "arrow-up", icon, out equipment.SuperiorMark),
            Mark("Better one", "arrow-up", icon, out equipment.HasSuperiorMark));
        icon.Contents.With(SortValue(equipment.SortTarget = new() { StateLabel = icon.ItemStateLabelControl })).With(equipment.SortTarget);
    }

    private static SceneObject SortValue(EquipmentSortTargetPointLabelControl value) => Kit.Group("Sort value",
        Kit.Picture("Band", 0, BandY, "band-locked", BandWidth, BandHeight).With(
            Kit.Picture("Stat", -36, 1, "", MarkSize).Into(out value.SortTargetIcon),
            Words("Label", 12, BandWidth - 30).Into(out value.SortTargetPointLabel))).Taken(out value.SortTargetGroup).Hidden();

    /// <summary>What has just happened: the thing is new, or the hero has gained experience or a level.</summary>
    private static void AddNews(StandardIconHandler icon)
    {
        const int badgePlace = 50, arrowHeight = -31, arrowSize = 30, gainHeight = 40, gainFont = 22;
        const float badgeScale = .8f;
        HeroStandardIconControl hero = icon.HeroIconControl;
        icon.Contents.With(
            Kit.Badge("New", badgePlace, badgePlace, "N").Scaled(badgeScale).Taken(out SceneObject badge),
            Kit.Group("Level up", 0, arrowHeight, Kit.Picture("Mark", ClientConstants.SpriteName_AscendingButton, arrowSize).Into(out Sprite arrow))
                .With(hero.LevelUpMarker = new() { LevelUpSprite = arrow }),
            Kit.Group("Experience", 0, gainHeight, Centred("Gained", 0, gainFont, "", Hue.Lamp).Into(out Label gained))
                .With(hero.ExpTweener = new() { ExpLabel = gained }));
        hero.NewSprite = icon.EquipmentIconControl.NewSprite = icon.MiscItemIconControl.NewSprite = badge;
    }

    private static void ShareStateControls(StandardIconHandler icon)
    {
        icon.EquipmentIconControl.SellCostControl = icon.MiscItemIconControl.SellCostControl = icon.ItemSellCostControl;
        icon.EquipmentIconControl.StateLabelControl = icon.MiscItemIconControl.StateLabelControl = icon.ItemStateLabelControl;
        icon.HeroIconControl.StateLabelControl = icon.HeroStateLabelControl;
        icon.HeroIconControl.SortTarget = icon.HeroStateLabelControl.SortTarget;
    }

    private static SceneObject Strip(StandardIconHandler icon)
    {
        SceneObject strip = Kit.Picture("State", 0, BandY, "band-use", BandWidth, BandHeight)
            .With(Words("Label", 0, BandWidth - 8).Into(out Label label));
        icon.HeroStateLabelControl = new() { BaseIcon = icon, StateGroup = strip, StateLabel = label };
        icon.ItemStateLabelControl = new() { BaseIcon = icon, StateGroup = strip, StateLabel = label };
        return Kit.Group("States", strip).With(icon.HeroStateLabelControl).With(icon.ItemStateLabelControl);
    }

    private static SceneObject SortedBy(StandardIconHandler icon)
    {
        const int iconX = -36, iconSize = 28, glowSize = 40, numberX = 12;
        HeroSortTargetPointLabelControl stat = new() { BaseIcon = icon, StateLabel = icon.HeroStateLabelControl };
        icon.HeroStateLabelControl.SortTarget = stat;
        stat.SortTargetGlow = Kit.Picture("Gift", iconX, 1, "rays", glowSize, color: Hue.Lamp).Into(out Sprite glow)
            .With(new HeroSortTargetGlowControl { Sprite = glow });
        stat.SortTargetGroup = Kit.Picture("Stat", 0, BandY, "band-locked", BandWidth, BandHeight).With(
            stat.SortTargetGlow,
            Kit.Picture("Icon", iconX, 1, "", iconSize).Into(out stat.SortTargetIcon),
            Kit.Text("Number", numberX, 1, NumberFont, "", BandWidth - iconSize, color: Hue.White, outline: 2).Into(out stat.SortTargetPointLabel));
        return Kit.Group("Hero's stat", stat.SortTargetGroup.Hidden()).With(stat);
    }

    private static SceneObject WornBy(StandardIconHandler icon)
    {
        ItemStateLabelControl state = icon.ItemStateLabelControl;
        return Kit.Picture("Worn", 0, BandY, "band-use", BandWidth, BandHeight).With(
            Words("Label", 13, BandWidth - 36).Into(out state.EquipStateLabel),
            Texture("Owner", -34, 3, 34, out state.EquipOwnerIcon)).Taken(out state.EquipStateGroup).Hidden();
    }

    private static SceneObject Sale(StandardIconHandler icon)
    {
        icon.ItemSellCostControl = new();
        icon.ItemSellCountControl = new();
        return Kit.Group("Sale",
            Kit.Picture("Price", 0, BandY, "band-new", BandWidth, BandHeight).With(
                Kit.Picture("Coin", -36, 1, ClientConstants.UI_SpriteName_CoinIcon, 24),
                Words("Label", 12, BandWidth - 34).Into(out icon.ItemSellCostControl.SellCostLabel))
                .Taken(out icon.ItemSellCostControl.SellCostGroup).Hidden(),
            Kit.Picture("For sale", 0, BandY + BandHeight + 2, "band-locked", BandWidth, BandHeight).With(
                Words("Label", -12, BandWidth - 40).Into(out icon.ItemSellCountControl.SellCountLabel),
                Kit.RoundButton("Fewer", 36, 0, Tone.Coral, "minus", icon.OnDecreaseSellCountClicked, size: 30))
                .Taken(out icon.ItemSellCountControl.SellCostGroup).Hidden())
            .With(icon.ItemSellCostControl).With(icon.ItemSellCountControl);
    }

    private static SceneObject Gleam(StandardIconHandler icon)
    {
        icon.Prism = new();
        icon.Prism.Contents = Texture("Gleam", 0, FaceLift, FaceSize, out icon.Prism.PrismTexture);
        icon.Prism.PrismTexture.Part = new(0, 0, 1, .5f);
        return Kit.Group("Prism", icon.Prism.Contents).With(icon.Prism);
    }

    private static SceneObject Veil(StandardIconHandler icon)
    {
        icon.Fader = new() { BaseIcon = icon };
        return Kit.Group("Fader",
            Kit.Picture("Veil", "ui_icon_rarity_grade1_bg", Size, color: Hue.Night.WithAlpha(.48f))
                .With(Kit.Picture("Frame", "", Size).Into(out icon.Fader.FrameSprite)).Taken(out icon.Fader.Fader)).With(icon.Fader);
    }

    private static SceneObject Checks(StandardIconHandler icon, out SceneObject ring)
    {
        ring = Kit.Picture("Ring", "slot-chosen", Size + 14).Hidden();
        icon.CheckControl = new() { BaseIcon = icon, Ring = ring };
        return Kit.Group("Check",
            Kit.Picture("Seal", -8, TopMarkY - 1, "round-leaf", 32).With(Kit.Picture("Tick", "tick", 22))
                .Taken(out icon.CheckControl.OverlaySpriteCheck).Hidden(),
            Kit.Picture("Dot", 40, 40, "round-leaf", 30).Taken(out icon.CheckControl.OverlaySpriteDot).Hidden()).With(icon.CheckControl);
    }

    private static SceneObject Mark<T>(string name, string sprite, StandardIconHandler icon, out T mark) where T : EquipmentStandardIconMark, new()
    {
        SceneObject picture = Kit.Picture("Mark", 36, -14, sprite, 32).Hidden();
        mark = new() { BaseIcon = icon, Mark = picture };
        return Kit.Group(name, picture).With(mark);
    }

    private static SceneObject Texture(string name, float x, float y, int size, out UITexture texture) =>
        new(name, x, y) { (texture = new() { Width = size, Height = size }) };

    private static SceneObject Corner(string name, float y, int size, Color? color = null) =>
        Kit.Text(name, Edge, y, size, "", 64, pivot: Pivot.Right, color: color ?? Hue.White, outline: 3);

    private static SceneObject Centred(string name, float y, int size, string text = "", Color? color = null) =>
        Kit.Text(name, 0, y, size, text, 90, color: color ?? Hue.White, outline: 3);

    private static SceneObject Words(string name, float x, int width) => Kit.Text(name, x, 1, 17, "", width, color: Hue.White, outline: 2);
}
