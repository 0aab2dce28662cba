namespace Quillmoor;

/// <summary>Pops its widget up, leaves it for a moment and fades it out.</summary>
public sealed class FadingNotice : SceneComponent
{
    public const int PlateMargin = 52;

    private const float PopSeconds = .15f, StaySeconds = 2, FadeSeconds = .4f, FirstSize = .7f;
    private const int Font = 22, PlateHeight = 44, MostTextWidth = 520;

    private double shownAt = double.NegativeInfinity;

    /// <summary>A line of text on a dark plate that is as wide as it needs.</summary>
    public static SceneObject Build(string name, out Label label, out FadingNotice notice) =>
        Kit.Picture(name, "purse", PlateMargin, PlateHeight, Color.White.WithAlpha(0))
            .With(Kit.Text("Label", Font, width: MostTextWidth, color: Hue.White, outline: 2).Into(out label))
            .With(new Stretch { Label = label, Margin = PlateMargin })
            .With(notice = new());

    /// <summary>One that is already up only stays longer.</summary>
    public void Show() => shownAt = GameTime.RealNow - (GameTime.RealNow - shownAt < StaySeconds ? PopSeconds : 0);

    protected override void LateFrame()
    {
        Widget widget = Owner.Get<Widget>()!;
        float time = (float)(GameTime.RealNow - shownAt);
        widget.Alpha = Math.Clamp((StaySeconds + FadeSeconds - time) / FadeSeconds, 0, 1);
        if (widget.Alpha <= 0) return;
        Owner.Scaled(float.Lerp(FirstSize, 1, Easing.At(Ease.OutBack, MathF.Min(1, time / PopSeconds))));
    }
}
