/*
 * Lays out the screen for the battle dungeons and the widgets of its infinite mode. Build makes
 * the component first, lets InfiniteWidgets fill its fields and then has the base class put the
 * common widgets around them. The widgets are made for each mode, since the stage isn't known yet,
 * and their group starts hidden.
 */
namespace Quillmoor;

public sealed partial class BattleDungeonPlayingUI
{
    private const int ScoreX = 100, TagX = -190, TagSize = 70, NoticeLift = 72;
    private const float ScoreScale = 1.5f;

    /// <summary>Waves also come while a boss winds up, and his sign stands higher.</summary>
    private const int WaveCaptionY = -60;

    public static SceneObject Build()
    {
        BattleDungeonPlayingUI screen = new();
        // Has to precede the base Build, which puts an empty group in this place if it finds null.
        screen.InfiniteGroup = screen.InfiniteWidgets();
        return screen.Build("BattleHud", screen.OutcomePanels());
    }

    private SceneObject InfiniteWidgets()
    {
        const int remainDrop = 10, captionFont = 72, captionWidth = 640, effectLift = 168;
        SceneObject caption = Kit.Title("Wave caption", captionFont, width: captionWidth, outline: 7).At(0, WaveCaptionY).Into(out CurrentWaveLabel);
        return Kit.Group("Infinite",
            Kit.Group("Score").At(ScoreX, NameY).Scaled(ScoreScale).Taken(out ScoreHolder),
            Kit.Horizontal("Remaining", gap: 2, Kit.Picture("Icon", "hero", 24), Kit.Text("Count", 21, width: 52, outline: 2).Into(out RemainLabel))
                .At(WaveRowEndX, WaveRowY - remainDrop),
            caption.With(WaveGroup = new()),
            UsablePotion().At(HelpItemX, ToolRowY),
            HeroTagButton().At(TagX, ToolRowY),
            FadingNotice.Build("Potion effect", out HelpItemEffectLabel, out HelpItemEffect).At(0, ToolRowY + effectLift),
            FadingNotice.Build("Tag notice", out HeroTagCoolTimeLabel, out HeroTagCoolTimeLabelBG).At(TagX, ToolRowY + NoticeLift),
            Kit.Shade("Fader", .4f).Taken(out HeroTagFader).Hidden());
    }

    private SceneObject UsablePotion()
    {
        // The shade lies outside the scaled group, so it takes the icon's scaled size itself, cut
        // to a whole number.
        const int size = (int)(StandardIconHandler.Size * HelpItemScale), plusSize = 36;
        SceneObject made = Kit.Group("UsePotion",
            Kit.Group("Icon").Scaled(HelpItemScale).With(HelpItemHolderButton = new() { IconType = HandlerType.Consumable }),
            Kit.Picture("Used up", "slot-empty", size, color: Hue.Night.WithAlpha(.6f)).Into(out HelpItemRemainTimeSprite),
            Kit.Picture("Plus", "plus", plusSize).Taken(out HelpItemPlus));
        // Lets UpdateHelpItemRemainTime uncover the shade as a growing sector by its FillAmount.
        HelpItemRemainTimeSprite.Fill = Fill.Clockwise;
        return made;
    }

    /// <summary>The colour comes back clockwise while the swap cools down.</summary>
    private SceneObject HeroTagButton()
    {
        // Wider than the button's 70, so the caption may stick out on both sides. It sits at y -70
        // / 2 + 4 = -31, across the lower edge.
        const int captionWidth = 100;
        SceneObject button = Kit.RoundButton("HeroTag", Tone.Wood, "refresh", OnHeroTagButtonClicked, size: TagSize).With(
            Kit.Picture("Ready", "round-leaf", TagSize).Into(out HeroTagCoolTimeSprite).Taken(out SceneObject ready),
            Kit.Text("Label", 19, width: captionWidth, outline: 3).At(0, -TagSize / 2f + 4).Into(out HeroTagLabel));
        // The picture was added after the button's own children and would cover its icon, so it
        // moves to the first place among them.
        ready.SiblingIndex = 0;
        HeroTagCoolTimeSprite.Fill = Fill.Clockwise;
        return button;
    }
}
