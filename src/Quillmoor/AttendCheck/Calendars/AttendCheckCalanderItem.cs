/*
 * Draws one day of an attendance calendar: its number, its gift, and a mark once the gift was
 * received. Build makes the cell with the mark hidden, UpdateFrom fills it from an AttendSpec, and
 * CheckItem stamps it. UpdateFrom clears any earlier stamp, so it has to run before CheckItem.
 * Gifts come in two looks, an icon with a count or a picture with a name, and the cell holds the
 * parts of both.
 */
namespace Quillmoor;

/// <summary>One day of a calendar and its gift.</summary>
public sealed class AttendCheckCalanderItem : SceneComponent
{
    private const string UncheckedBackground = "ui_img_checkbox_slot1", CheckedBackground = "ui_img_checkbox_slot2";
    private const int Width = 114, Height = 124, Margin = 8, TextWidth = Width - Margin * 2;
    private const int IconSize = 58, PictureSize = 62, MarkSize = 44, PictureY = 2;
    /// <summary>
    /// With the animation, the mark waits .3 seconds, then shrinks from three times its size within
    /// .25 seconds.
    /// </summary>
    private const float StampDelay = .3f, StampSeconds = .25f, StampScale = 3;

    public Label DayLabel, RewardLabel, ItemRewardLabel;
    public SceneObject ItemRewardGroup;
    public Sprite IconSprite, BackgroundSprite, CheckSprite;
    public UITexture HeroTexture;

    public static SceneObject Build(string name)
    {
        // The texture is created here because it is added to the cell as a component; the other
        // parts arrive through Into. Taken keeps the object of the name label, so that it can be
        // switched on and off as a whole.
        AttendCheckCalanderItem cell = new() { HeroTexture = new() { Width = PictureSize, Height = PictureSize } };
        return Kit.Picture(name, UncheckedBackground, Width, Height).Into(out cell.BackgroundSprite).With(cell).With(
            Kit.Picture("Icon", width: IconSize).At(0, PictureY).Into(out cell.IconSprite),
            new SceneObject("Picture", 0, PictureY) { cell.HeroTexture },
            Kit.Title("Day", 20, width: Width / 3, pivot: Pivot.Left, color: Hue.Heading).Against(Pivot.TopLeft, Width, Height, Margin)
                .Into(out cell.DayLabel),
            Kit.Text("Count", 21, width: TextWidth).Against(Pivot.Bottom, Width, Height, Margin + 2).Into(out cell.RewardLabel),
            Kit.Text("Name", 19, width: TextWidth, color: Hue.Heading).Against(Pivot.Bottom, Width, Height, Margin + 3)
                .Into(out cell.ItemRewardLabel).Taken(out cell.ItemRewardGroup),
            Kit.Picture("Mark", "round-leaf", MarkSize).Against(Pivot.TopRight, Width, Height).Into(out cell.CheckSprite)
                .With(Kit.Picture("Tick", "tick", MarkSize * 2 / 3).At(0, 2)).Hidden());
    }

    /// <summary>
    /// Sets every part that depends on the gift, so a cell can be filled again for another day.
    /// </summary>
    public void UpdateFrom(AttendSpec spec)
    {
        CheckSprite.Owner.Active = false;
        BackgroundSprite.SpriteName = UncheckedBackground;
        DayLabel.Text = spec.Day.ToString(CultureInfo.InvariantCulture);
        // Heroes and equipment are shown by picture and name, everything else by icon and count.
        bool isDrawn = spec.RewardType is CostType.Equipment or CostType.Hero;
        IconSprite.Owner.Active = !isDrawn;
        HeroTexture.Owner.Active = ItemRewardGroup.Active = isDrawn;
        // The count is grouped by the player's culture, 1500 becoming 1,500 in English, while the
        // day above is culture-neutral.
        RewardLabel.Text = isDrawn ? "" : spec.RewardCount.ToString("#,##0", CultureInfo.CurrentCulture);
        if (!isDrawn)
        {
            IconSprite.SpriteName = Kit.IconOf(spec.RewardType);
            return;
        }

        ItemRewardLabel.Text = Game.AttendUiNameLang.FindByName(spec.UiName);
        // Without a matching picture no texture is set and only the name tells of the gift. The
        // texture is set by a coroutine, so this method does not wait for it.
        if (PictureOf(spec) is { } picture) Game.Run(Game.TextureResourceManager.SetTextureCoroutine(HeroTexture, picture));
    }

    /// <summary>
    /// The background changes at once in both cases; only the mark is animated.
    /// </summary>
    public void CheckItem(bool withAnimation)
    {
        SceneObject mark = CheckSprite.Owner;
        mark.Active = true;
        BackgroundSprite.SpriteName = CheckedBackground;
        // Transparent at first, or the enlarged mark would be seen during the delay.
        CheckSprite.Alpha = withAnimation ? 0 : 1;
        if (!withAnimation) return;
        mark.Scaled(StampScale);
        // Fade and scale share delay and duration, so the mark is opaque just as it reaches its
        // normal size, and then the sound plays. Both run on Clock.Real.
        Tween.Fade(CheckSprite, 1, StampSeconds, Clock.Real).After(StampDelay);
        Tween.Scale(mark, Vector3.One, StampSeconds, Clock.Real, Ease.InQuad).After(StampDelay)
            .Then(Game.GlobalEffectSoundManager.PlayResultPopUpSound);
    }

    /// <summary>The picture that promises a hero of a grade; not every grade has one.</summary>
    internal static string? PictureOf(HeroGrade grade, bool isHonor) =>
        grade is >= HeroGrade.Grade3 and <= HeroGrade.Grade5 || (grade == HeroGrade.Grade1 && !isHonor)
            ? $"ui_img_shop_item_{(isHonor ? "h" : "")}{(int)grade + 1}hero"
            : null;

    /// <summary>
    /// Heroes go by grade and honor, anything else by item rarity from Grade3 to Grade5. The number
    /// in the name is the enum's value plus one; other rarities give null.
    /// </summary>
    private static string? PictureOf(AttendSpec spec)
    {
        if (spec.RewardType == CostType.Hero) return PictureOf(spec.RewardHeroGrade, spec.RewardHonorHero);
        return spec.RewardItemRarity is >= Rarity.Grade3 and <= Rarity.Grade5 ? $"ui_img_shop_item_{(int)spec.RewardItemRarity + 1}item" : null;
    }
}
