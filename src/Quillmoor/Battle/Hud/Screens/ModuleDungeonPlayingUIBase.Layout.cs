/*
 * Lays out the template with the three playing screens and supplies the pieces they share. Each
 * derived screen calls Build with its own panels, usually made by OutcomePanel and OutcomeButton,
 * and gets back its screen with the banners beside it. The helpers store the widgets in the fields
 * of the component as they make them. What isn't needed at once starts inactive or with an alpha
 * of 0, and these two differ: the first needs Active, the second an alpha, before anything is
 * seen.
 */
namespace Quillmoor;

public abstract partial class ModuleDungeonPlayingUIBase
{
    public const string Template = "UI2/Dungeon/DungeonPlayingUI";

    /// <summary>Over the gauges and numbers of the fighters, under the menus.</summary>
    private const int PanelDepth = 40;

    /// <summary>
    /// Positions in this layout count from the middle of the screen, so the top and bottom edges
    /// are at plus and minus half the height.
    /// </summary>
    private const int ScreenWidth = InterfaceRoot.ReferenceWidth, ScreenHeight = InterfaceRoot.ReferenceHeight;
    private const int NameX = -5, NameWidth = 254;
    private const int WaveGaugeHeight = 18, CountWidth = 92, CountHeight = 58, FlashWidth = 150;
    private const int SkillBarY = -512, FingerGaugeY = -412, VictoryY = 360, OutcomeButtonsY = -524;
    private const int WarningHeight = 80, WarningGap = 12;

    /// <summary>A boss comes last, when the waves' gauge has closed: his meter takes its place, and leaves the throne's crown in sight.</summary>
    private const int BossMetersY = WaveRowY + 15, BossMetersBelowWavesY = WaveRowY - 82;

    /// <summary>Below the meter of the boss who has won.</summary>
    private const int DefeatY = 190;

    protected const int NameY = 546, BannerY = 150;

    /// <summary>The row under the top bar.</summary>
    protected const int WaveRowY = 482, WaveRowEndX = 306;

    /// <summary>The row over the skill bar.</summary>
    protected const int ToolRowY = -390, HelpItemX = 268;

    protected const int OutcomeButtonWidth = 290, OutcomeButtonHeight = 88;
    protected const float HelpItemScale = .7f;

    /// <summary>
    /// The common widgets and a mode's own. The banners stand beside the screen's object, because they play in cut-scenes, while that is off.
    /// </summary>
    protected SceneObject Build(string name, params ReadOnlySpan<SceneObject> own)
    {
        // Modes without infinite widgets get an empty group, so that the field can be used without
        // a null check.
        InfiniteGroup ??= Kit.Group("Infinite");
        // The component sits on this inner object, so its Owner is the screen without the banners.
        // It starts hidden, and ModuleDungeonUIController switches it on through Owner.
        SceneObject screen = Kit.Group(name,
            EdgeFlash("Left flash", side: -1, out HeroHitLeft),
            EdgeFlash("Right flash", side: 1, out HeroHitRight),
            Kit.Title("Stage name", 27, width: NameWidth, outline: 4).At(NameX, NameY).Into(out StageName),
            WaveGauge(),
            ExitButtonControl.Build(out ExitButtonControl).At(-WaveRowEndX, WaveRowY),
            Kit.Group("Boss meters").At(0, BossMetersY).Taken(out BossLifeMeterHolder),
            WarningRibbon("Warning", "ribbon", "skull", font: 42, width: 440).Into(out Warning),
            WarningRibbon("Warning broken", "ribbon-sky", "boom", font: 36, width: 600).Into(out WarningBroken),
            Kit.Group("Finger gauge").At(0, FingerGaugeY).With(new FingerKickGaugeGenerator { UIBase = this }),
            Kit.Group("Skill bar").At(0, SkillBarY).With(new SkillControlUIPrefabGenerator { UIBase = this }),
            HelpItem(),
            InfiniteGroup.Hidden()).With(own).With(this).Hidden();
        // The chat's object stands out here too, so hiding the screen doesn't raise the chat bar
        // again. It is switched through ChatAtFoot at the start and the end of a run.
        return Kit.Group(name + " and banners",
            screen,
            Shout("Ready", Hue.Lamp).Into(out Ready),
            Shout("Go", Hue.Leaf).Into(out Go),
            EngageBanner.Build(out EngageAnim).At(0, BannerY),
            Kit.Group("Chat at the foot").With(new LowChatBar()).Taken(out ChatAtFoot).Hidden());
    }

    /// <summary>A ribbon at the top and buttons at the foot, with room between them.</summary>
    protected static SceneObject OutcomePanel(string name, bool isVictory, out Label title, params ReadOnlySpan<SceneObject> buttons)
    {
        const int ribbonWidth = 520, ribbonHeight = 90, emblemSize = 120, emblemLift = 84, raysSize = 300, titleFont = 44;
        const float popSeconds = .35f;
        // The heading is a group of its own, so that the pop below scales the emblem, ribbon and
        // title together and leaves the buttons and the shade alone.
        SceneObject heading = Kit.Group("Heading").At(0, isVictory ? VictoryY : DefeatY);
        // Added before the emblem, which stands at the same spot, so that the rays come first in
        // the heading.
        if (isVictory) heading.Add(Kit.Picture("Rays", "rays", raysSize, color: Hue.Butter.WithAlpha(.7f)).At(0, emblemLift));
        // The title keeps clear of the ribbon's ends by one ribbon height on each side: 520 - 2 *
        // 90 = 340.
        heading.With(
            Kit.Picture("Emblem", isVictory ? "trophy" : "ghost", emblemSize).At(0, emblemLift),
            Kit.Picture("Ribbon", isVictory ? "ribbon" : "ribbon-sky", ribbonWidth, ribbonHeight),
            Kit.Title("Title", titleFont, width: ribbonWidth - 2 * ribbonHeight, outline: 5).At(0, 3).Into(out title));
        heading.Add(new TweenPart { Changes = TweenPart.What.Scale, From = new(.3f), To = Vector3.One, Seconds = popSeconds, Ease = Ease.OutBack });
        SceneObject outcome = Kit.Group(name);
        // Added before the heading and the buttons, so that it comes first in the panel. A victory
        // gets none.
        if (!isVictory) outcome.Add(Shade());
        return outcome.With(heading, Kit.Group("Buttons", buttons).At(0, OutcomeButtonsY))
            .With(new LitAsOne { Extent = new(0, 0, ScreenWidth, ScreenHeight) }).Hidden();
    }

    /// <summary>Behind it the winners go on, with all their gauges. Only the meter of the boss stays clear: it says how near it was.</summary>
    private static SceneObject Shade()
    {
        const float strength = .65f;
        SceneObject made = Kit.Shade("Shade").Into(out Sprite shade)
            .With(new TweenPart { Changes = TweenPart.What.Alpha, To = new(strength) });
        shade.Depth = -1;
        return made;
    }

    protected static SceneObject OutcomeButton(string name, Tone tone, string icon, Action clicked) =>
        Kit.Button(name, OutcomeButtonWidth, tone, clicked, icon: icon, height: OutcomeButtonHeight);

    /// <summary>
    /// All three screens are made together and stay hidden. ModuleDungeonUIController picks one by
    /// the type of the stage.
    /// </summary>
    [Layout(Template)]
    private static SceneObject Layout() =>
        Kit.Group("DungeonPlayingUI", ScenarioDungeonPlayingUI.Build(), BattleDungeonPlayingUI.Build(), ArenaBattleDungeonPlayingUI.Build())
            .With(new Panel { Depth = PanelDepth });

    private static SceneObject EdgeFlash(string name, int side, out UITexture flash)
    {
        // One texture serves both edges, mirrored on the right. The alpha of 0 keeps it unseen
        // until StartHitFlash.
        flash = new() { Width = FlashWidth, Height = ScreenHeight, Alpha = 0, Flip = side > 0 ? Flip.Horizontal : Flip.None };
        // Puts the outer side of the flash on the edge of the screen: were the screen 750 wide,
        // the right one would stand at 300 and reach from 225 to 375.
        return new(name, side * (ScreenWidth - FlashWidth) / 2f, 0) { flash };
    }

    private SceneObject WaveGauge()
    {
        // Taken from UiWaveIcon, so that the road is as long as the range its icons use. Change
        // the length there, not here.
        const int halfLength = (int)UiWaveIcon.HalfMaxOfGauge, endSize = 46;
        const int captionY = 13, countY = -10, slashGap = 7, numberFont = 23, numberWidth = 36;
        // Must exist before the tree is built, because the label is stored in its TargetLabel and
        // the component is then attached to that same label.
        MonsterCurrentCountLabel = new();
        // The numbers are anchored 7 to either side of the slash and grow outwards, so the slash
        // stays in place whatever the number of digits.
        MonsterCountGroup = Kit.Group("Monster count",
            Kit.Text("Current", numberFont, width: numberWidth, pivot: Pivot.Right, color: Hue.Lamp, outline: 2).At(-slashGap, 0)
                .Into(out MonsterCurrentCountLabel.TargetLabel).With(MonsterCurrentCountLabel),
            Kit.Text("Slash", 19, "/", outline: 2),
            Kit.Text("Total", numberFont, width: numberWidth, pivot: Pivot.Left, outline: 2).At(slashGap, 0).Into(out MonsterMaxCountLabel));
        SceneObject gauge = Kit.Box("Waves", ScreenWidth, CountHeight,
            Kit.Picture("Road", "gauge-trough", 2 * halfLength, WaveGaugeHeight),
            Kit.Picture("Party", "swords", endSize).At(-halfLength, 0),
            Kit.Picture("Counter", "purse", CountWidth, CountHeight).At(WaveRowEndX, 0).With(
                Kit.Text("Caption", 17, width: CountWidth - 16, outline: 2).At(0, captionY).Into(out MonsterCountLabel),
                MonsterCountGroup.At(0, countY)),
            UiWaveIcon.Build(hasBoss: false, out WaveIcon).Hidden(),
            UiWaveIcon.Build(hasBoss: true, out WaveBossIcon).Hidden()).Into(out WaveUI);
        // The gauge is active but transparent from the start, so showing it means raising the
        // alpha of WaveUI.
        WaveUI.Alpha = 0;
        return gauge.At(0, WaveRowY);
    }

    private SceneObject HelpItem()
    {
        const int noticeLift = 66;
        // The description stands beside the potion, not in it. So it is neither scaled nor hidden
        // with it, and stays in the middle when the infinite mode moves the potion.
        return Kit.Group("Help item",
            Kit.Group("Potion").At(HelpItemX, ToolRowY).Scaled(HelpItemScale).Hidden()
                .With(HelpItemHolder = new() { IconType = HandlerType.Consumable }),
            FadingNotice.Build("Description", out HelpItemDescLabel, out HelpItemDescBack).At(0, ToolRowY + noticeLift));
    }

    private static SceneObject WarningRibbon(string name, string ribbon, string icon, int font, int width)
    {
        const int iconSize = 58, end = 72;
        // The icons stand 72 in from the ends, and the label gets exactly the room between them. A
        // ribbon 440 wide has them at 148 on each side, and the label is 2 * 148 - 58 = 238 wide.
        int iconX = width / 2 - end;
        SceneObject made = Kit.Box(name, width, WarningHeight,
            Kit.Picture("Ribbon", ribbon, width, WarningHeight),
            Kit.Picture("Left", icon, iconSize).At(-iconX, 2),
            Kit.Picture("Right", icon, iconSize).At(iconX, 2),
            Kit.Title("Label", font, width: 2 * iconX - iconSize, outline: 5).At(0, 3)).Into(out Widget widget);
        // Shown by fading the alpha, not by Active. The label has no text yet: SetCaption looks it
        // up under this object, so it should stay the one label here.
        widget.Alpha = 0;
        return made;
    }

    private static SceneObject Shout(string name, Color color)
    {
        const int font = 96, margin = 80;
        // Starts transparent through the alpha of its colour, and the text comes from InitBanners.
        // The margin leaves 40 free on each side.
        return Kit.Title(name, font, width: ScreenWidth - margin, color: color.WithAlpha(0), outline: 9).At(0, BannerY);
    }
}
