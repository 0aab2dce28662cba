/*
 * Lays out the bar: icon, time gauge, tap count and exit button on one picture, with the guide's
 * line below. Build also fills the fields that the rest of the class writes to, so it must run
 * before Init. The two parts get an animator each, which lets the controller wait until both have
 * left.
 */
namespace Quillmoor;

public sealed partial class EmergencyRequestController
{
    private const int Width = 640, BarHeight = 92, GuideHeight = 64, Margin = 24, Gap = 14;
    private const int IconSize = 64, GaugeWidth = 276, GaugeHeight = 26, CounterWidth = 130, ExitSize = 56;

    /// <summary>Hidden until a request begins. The guide's line hangs below the bar and lets touches through.</summary>
    public static SceneObject Build(out EmergencyRequestController bar)
    {
        bar = new();
        SceneObject counter = Kit.Title("Count", 33, width: CounterWidth, color: Hue.Heading).Into(out bar.ProgressLabel);
        SceneObject timeAndCount = Kit.Picture("Time and count", "notice", Width, BarHeight).With(Kit.Horizontal("Parts", Gap,
            Kit.Picture("Icon", width: IconSize).Into(out bar.QuestIcon),
            Kit.Gauge("Time", GaugeWidth, GaugeHeight, Hue.Coral, text: " ").Into(out bar.TimeProgressBar).Into(out bar.RemainTimeLabel),
            counter,
            Kit.Picture("Give up", "close", ExitSize).With(new Button { Clicked = bar.ExitButtonClicked })));
        SceneObject guide = Kit.Box("Guide", Width, GuideHeight,
            Kit.Text("Line", 25, width: Width - Margin * 2, height: GuideHeight, outline: 4).Into(out bar.GuideMsg));
        // The guide is moved down by half of both heights, (92 + 64) / 2 = 78, which puts its top
        // edge at the bar's bottom edge when both are centred.
        return Kit.Group("Emergency",
            timeAndCount.With(bar.TimeUIAnimatorControl = new()),
            guide.At(0, -(BarHeight + GuideHeight) / 2f).With(bar.GuideMsgAnimatorControl = new())).With(bar).Hidden();
    }
}
