namespace Quillmoor;

public sealed partial class StandardIconHandler
{
    public const string TemplatePath = "UI2/StandardIcon";

    /// <summary>Width and height. Larger and smaller icons are scaled.</summary>
    public const int Size = 104;

    private const int PictureSize = 76, FaceSize = 92, BandWidth = 96, BandHeight = 24;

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
        icon.EmptyContents = Kit.Picture("Empty", 0, 0, SlotSprite, Size).Into(out icon.BaseIcon)
            .With(Kit.Title("Number", 0, 0, 40, "", 60, color: Hue.Second).Into(out icon.FormationNumberLabel));
        icon.Contents = Kit.Group("Contents", 0, 0);
        icon.VisibleContents =
            Kit.Group("Visible", 0, 0, icon.EmptyContents, icon.Contents, Veil(icon), Strip(icon), WornBy(icon), Sale(icon), Checks(icon));
        AddContents(icon);
        icon.UnvisibleDragHandler =
            new SceneObject("Drag surface") { new TouchBox { Width = Size, Height = Size, AlwaysBlocks = true }, new ScrollDrag() };
        return made.With(icon.VisibleContents, icon.UnvisibleDragHandler);
    }

    /// <summary>All kinds of content share these widgets; each control shows those that it needs.</summary>
    private static void AddContents(StandardIconHandler icon)
    {
        HeroStandardIconControl hero = icon.HeroIconControl = new() { BaseIcon = icon };
        EquipmentStandardIconControl gear = icon.EquipmentIconControl = new() { BaseIcon = icon };
        MiscItemStandardIconControl misc = icon.MiscItemIconControl = new() { BaseIcon = icon };
        OtherItemStandardIconControl other = icon.OtherItemIconControl = new() { BaseIcon = icon };
        icon.Contents.With(hero).With(gear).With(misc).With(other).With(
            Kit.Picture("Glow", 0, 0, "", Size).Into(out Sprite glow),
            Texture("Face", 0, 1, FaceSize, out hero.MainFaceIconTexture),
            Texture("Item", 0, 3, PictureSize, out UITexture item),
            Kit.Picture("Rune ground", 0, 3, "", PictureSize).Into(out gear.RuneBackground),
            Kit.Picture("Rune", 0, 3, "", PictureSize).Into(out gear.Rune),
            Texture("Picture", 0, 1, PictureSize + 8, out other.MainOtherIconTexture),
            Kit.Picture("Currency", 0, 6, "", PictureSize).Into(out other.MainOtherIconSprite),
            Gleam(icon),
            Kit.Picture("Frame", 0, 0, "", Size).Into(out Sprite frame),
            Kit.Picture("Class", -40, 40, "", 34).Into(out hero.ClassSprite),
            Corner("Level", 32, 20).Into(out hero.LevelLabel),
            Corner("Reinforcement", 32, 21, Hue.Lamp).Into(out gear.ReinforceLevelLabel),
            Corner("Strength", 12, 18, Hue.Lamp).Into(out hero.ReinforceLevelLabel),
            Corner("Count", -27, 21).Into(out misc.CountLabel),
            Low("Amount", -31, 20).Into(out misc.CountLabelBottom),
            Low("Monster level", -31, 20).Into(out hero.LevelBottomLabel),
            Low("Boss", 46, 18, "BOSS", Hue.Coral).Into(out hero.BossLabel),
            Kit.Picture("Stars", 0, -46, "", 108, 24).Into(out Sprite stars),
            Kit.Picture("Evolution", -38, -20, "medal", 28).With(Low("Number", 0, 18).Into(out hero.EvolutionLevelLabel))
                .Taken(out hero.EvolutionLevelGroup),
            Kit.Picture("Pin", -40, 10, "ui_img_icon_heart", 24).Into(out hero.PartyPinSprite),
            Kit.Picture("Lock", 38, -18, "ui_img_lock1", 26).Into(out hero.LockSprite),
            Kit.Picture("Highest level", 40, -18, "crown", 26).Into(out hero.MaxLevelAchievedSprite),
            Kit.Group("Quality", -36, 37, Kit.Picture("Grade", 0, 0, "", 17).Into(out gear.ItemInnerGradeSprite)).Taken(out gear.ItemInnerGradeArea),
            Mark("Fits", "plus", icon, out gear.EquippableIndicator),
            Mark("Better", "arrow-up", icon, out gear.SuperiorMark),
            Mark("Better one", "arrow-up", icon, out gear.HasSuperiorMark),
            Kit.Badge("New", 50, 50, "N").Taken(out SceneObject fresh),
            Kit.Group("Level up", 0, 20, Kit.Picture("Mark", 0, 0, "ui_img_button_up", 44).Into(out Sprite levelUp)).With(
                hero.LevelUpMarker = new() { LevelUpSprite = levelUp }),
            Kit.Group("Experience", 0, 40, Low("Gained", 0, 22, "", Hue.Lamp).Into(out Label gained))
                .With(hero.ExpTweener = new() { ExpLabel = gained }));
        icon.Contents.Add(gear.SortTarget = new());
        gear.ItemInnerGradeArea.LocalScale = new(1.4f, 1.4f, 1);
        fresh.LocalScale = new(.8f, .8f, 1);
        (gear.MainItemIconTexture, misc.MainItemIconTexture) = (item, item);
        (other.CountLabel, other.CountLabelBottom) = (misc.CountLabel, misc.CountLabelBottom);
        hero.RaritySprite = gear.RaritySprite = misc.RaritySprite = stars;
        hero.NewSprite = gear.NewSprite = misc.NewSprite = fresh;
        gear.SellCostControl = misc.SellCostControl = icon.ItemSellCostControl;
        gear.StateLabelControl = misc.StateLabelControl = icon.ItemStateLabelControl;
        hero.StateLabelControl = icon.HeroStateLabelControl;
        foreach (StandardIconControl control in (StandardIconControl[])[hero, gear, misc, other])
            (control.FrameSprite, control.GlowSprite) = (frame, glow);
    }

    private static SceneObject Strip(StandardIconHandler icon)
    {
        SceneObject strip = Kit.Picture("State", 0, -22, "band-use", BandWidth, BandHeight)
            .With(Words("Label", 0, BandWidth - 8).Into(out Label label));
        icon.HeroStateLabelControl = new() { BaseIcon = icon, StateGroup = strip, StateLabel = label };
        icon.ItemStateLabelControl = new() { BaseIcon = icon, StateGroup = strip, StateLabel = label };
        return Kit.Group("States", 0, 0, strip).With(icon.HeroStateLabelControl).With(icon.ItemStateLabelControl);
    }

    private static SceneObject WornBy(StandardIconHandler icon)
    {
        ItemStateLabelControl state = icon.ItemStateLabelControl;
        return Kit.Picture("Worn", 0, -22, "band-use", BandWidth, BandHeight).With(
            Words("Label", 13, BandWidth - 36).Into(out state.EquipStateLabel),
            Texture("Owner", -34, 3, 34, out state.EquipOwnerIcon)).Taken(out state.EquipStateGroup).Hidden();
    }

    private static SceneObject Sale(StandardIconHandler icon)
    {
        icon.ItemSellCostControl = new();
        icon.ItemSellCountControl = new();
        return Kit.Group("Sale", 0, 0,
            Kit.Picture("Price", 0, -22, "band-new", BandWidth, BandHeight).With(
                Kit.Picture("Coin", -36, 1, "coinicon", 24), Words("Label", 12, BandWidth - 34).Into(out icon.ItemSellCostControl.SellCostLabel))
                .Taken(out icon.ItemSellCostControl.SellCostGroup).Hidden(),
            Kit.Picture("For sale", 0, 4, "band-locked", BandWidth, BandHeight).With(
                Words("Label", -12, BandWidth - 40).Into(out icon.ItemSellCountControl.SellCountLabel),
                Kit.RoundButton("Fewer", 36, 0, Tone.Coral, "minus", icon.OnDecreaseSellCountClicked, size: 30))
                .Taken(out icon.ItemSellCountControl.SellCostGroup).Hidden())
            .With(icon.ItemSellCostControl).With(icon.ItemSellCountControl);
    }

    private static SceneObject Gleam(StandardIconHandler icon)
    {
        icon.Prism = new();
        icon.Prism.Contents = Texture("Gleam", 0, 1, FaceSize, out icon.Prism.PrismTexture);
        icon.Prism.PrismTexture.Part = new(0, 0, 1, .5f);
        return Kit.Group("Prism", 0, 0, icon.Prism.Contents).With(icon.Prism);
    }

    private static SceneObject Veil(StandardIconHandler icon)
    {
        icon.Fader = new() { BaseIcon = icon };
        return Kit.Group("Fader", 0, 0,
            Kit.Picture("Veil", 0, 0, "ui_icon_rarity_grade1_bg", Size, color: Hue.Night.WithAlpha(.6f))
                .With(Kit.Picture("Frame", 0, 0, "", Size).Into(out icon.Fader.FrameSprite)).Taken(out icon.Fader.Fader)).With(icon.Fader);
    }

    private static SceneObject Checks(StandardIconHandler icon)
    {
        icon.CheckControl = new() { BaseIcon = icon };
        return Kit.Group("Check", 0, 0,
            Kit.Picture("Ring", 0, 0, "slot-chosen", Size + 14).With(Kit.Picture("Tick", 0, 4, "tick", 60))
                .Taken(out icon.CheckControl.OverlaySpriteCheck).Hidden(),
            Kit.Picture("Dot", 40, 40, "round-leaf", 30).Taken(out icon.CheckControl.OverlaySpriteDot).Hidden()).With(icon.CheckControl);
    }

    private static SceneObject Mark<T>(string name, string sprite, StandardIconHandler icon, out T mark) where T : EquipmentStandardIconMark, new()
    {
        SceneObject picture = Kit.Picture("Mark", 36, -14, sprite, 32).Hidden();
        mark = new() { BaseIcon = icon, Mark = picture };
        return Kit.Group(name, 0, 0, picture).With(mark);
    }

    private static SceneObject Texture(string name, float x, float y, int size, out UITexture texture) =>
        new(name, x, y) { (texture = new() { Width = size, Height = size }) };

    private static SceneObject Corner(string name, float y, int size, Color? color = null) =>
        Kit.Text(name, 46, y, size, "", 64, pivot: Pivot.Right, color: color ?? Hue.White, outline: 3);

    private static SceneObject Low(string name, float y, int size, string text = "", Color? color = null) =>
        Kit.Text(name, 0, y, size, text, 90, color: color ?? Hue.White, outline: 3);

    private static SceneObject Words(string name, float x, int width) => Kit.Text(name, x, 1, 17, "", width, color: Hue.White, outline: 2);
}
