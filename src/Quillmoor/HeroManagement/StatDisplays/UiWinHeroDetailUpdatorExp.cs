namespace Quillmoor;

/// <summary>How far a hero is on the way to the next level.</summary>
public sealed class UiWinHeroDetailUpdatorExp : SceneComponent
{
    private const int Height = 22;

    public ProgressBar ExpSlider;
    public Label CurExpLabel;

    public static SceneObject Build(string name, int width)
    {
        UiWinHeroDetailUpdatorExp bar = new();
        return Kit.Gauge(name, width, Height, Hue.Lamp).Into(out bar.ExpSlider).Into(out bar.CurExpLabel).With(bar);
    }

    public void UpdateFrom(HeroData heroData)
    {
        long needed = HeroProcedure.BaseExpNeededToLevelUp(heroData), gathered = needed > 0 ? heroData.CurrentExp : 0;
        ExpSlider.Value = needed > 0 ? (float)gathered / needed : 0;
        CurExpLabel.Text = string.Create(CultureInfo.InvariantCulture, $"{gathered}/{needed}");
    }

    public void Clear()
    {
        ExpSlider.Value = 0;
        CurExpLabel.Text = "";
    }
}
