/*
 * Announces sudden death with a banner that is made hidden by Build, given its words by Init and
 * set in motion by Begin. Begin starts its tweens together and returns at once; the delay given to
 * each is what puts them in order. Init has to run before Begin, because it hides the banner and
 * Begin sets no text. After Begin nothing here hides the banner again.
 */
namespace Quillmoor;

/// <summary>The banner that announces sudden death and then stays: it slides in, flashes three times and tells the rule.</summary>
public sealed class ArenaBattleSuddenDeathUIControl : SceneComponent
{
    private const int OutsideX = 720, Width = 560, Height = 92, DecoX = 262, DecoSize = 84, TitleY = 17, RuleY = -25, TextWidth = 420;
    private const int TitleFont = 40, RuleFont = 22, Percent = 100;
    private const float SlideSeconds = .1f, DecoSeconds = .2f, DescriptionAt = 1.15f, DescriptionSeconds = .5f;

    /// <summary>When the glow begins to change, to what, and how long that takes.</summary>
    private static readonly (float At, float Alpha, float Seconds)[] Flashes =
        [(.25f, 1, .1f), (.35f, 0, .1f), (.75f, 1, .2f), (.95f, 0, .2f), (1.15f, 1, .2f), (1.35f, 0, .2f), (1.55f, 1, .4f)];

    public SceneObject Contents, Background, TitleGroup, DecoL, DecoR;
    public Label Title, Glow, DescriptionLabel;

    public static SceneObject Build(out ArenaBattleSuddenDeathUIControl banner)
    {
        banner = new();
        SceneObject words = Kit.Group("Words",
            Kit.Title("Title", TitleFont, width: TextWidth, outline: 5).Into(out banner.Title),
            Kit.Title("Glow", TitleFont, width: TextWidth, color: Hue.Lamp, outline: 5).Into(out banner.Glow));
        return Kit.Group("Sudden death", Kit.Group("Banner",
            Kit.Picture("Band", "white", Width, Height, Hue.Dark(Hue.Coral, .55f).WithAlpha(.85f)).Taken(out banner.Background),
            words.At(0, TitleY).Taken(out banner.TitleGroup),
            Kit.Picture("Left", "swords", DecoSize).Taken(out banner.DecoL),
            Kit.Picture("Right", "swords", DecoSize).Taken(out banner.DecoR),
            Kit.Text("Rule", RuleFont, width: TextWidth, outline: 2).At(0, RuleY).Into(out banner.DescriptionLabel))
            .Taken(out banner.Contents).Hidden()).With(banner);
    }

    public void Init()
    {
        Contents.Active = false;
        Title.Text = Glow.Text = ConstString.UI_ArenaSuddenDeathTitle;
        // Attack is told as a share, healing as a loss: an attack coefficient of 1.5 reads as 150,
        // a heal coefficient of .7 as about 30, from (1 - .7) * 100.
        DescriptionLabel.Text = string.Format(ConstString.UI_ArenaSuddenDeathDescription,
            ClientConstants.ArenaSuddenDeathAttackUpCoefficient * Percent, (1 - ClientConstants.ArenaSuddenDeathHealUpCoefficient) * Percent);
    }

    public void Begin()
    {
        Contents.Active = true;
        Glow.Alpha = DescriptionLabel.Alpha = 0;
        Slide(Background, OutsideX, toX: 0, SlideSeconds, Ease.OutQuad);
        Slide(TitleGroup, -OutsideX, toX: 0, SlideSeconds, Ease.OutQuad);
        // The swords set out when the band and title have arrived, so they move from .1 to .3
        // seconds.
        Slide(DecoL, -OutsideX, -DecoX, DecoSeconds, Ease.InOutBack).After(SlideSeconds);
        Slide(DecoR, OutsideX, DecoX, DecoSeconds, Ease.InOutBack).After(SlideSeconds);
        // No step starts before the last has ended: .25 + .1 = .35, .75 + .2 = .95. The final one
        // has no counterpart, so the glow stays lit from 1.55 + .4 = 1.95 seconds on.
        foreach ((float at, float alpha, float seconds) in Flashes) Tween.Fade(Glow, alpha, seconds, Clock.Game).After(at);
        Tween.Fade(DescriptionLabel, 1, DescriptionSeconds, Clock.Game).After(DescriptionAt);
    }

    /// <summary>
    /// Puts the part at fromX at once, so that a part whose tween is delayed waits outside. Its
    /// height is kept, which leaves the title at TitleY.
    /// </summary>
    private static Tween Slide(SceneObject part, int fromX, int toX, float seconds, Ease ease)
    {
        float y = part.LocalPosition.Y;
        return Tween.Move(part.At(fromX, y), new(toX, y, 0), seconds, Clock.Game, ease);
    }
}
