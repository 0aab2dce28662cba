/*
 * Shows a hero's experience as a bar and as text. If nothing more is needed, the hero counts as
 * being at the highest level: the bar is full and the label says so.
 */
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
        long needed = HeroProcedure.BaseExpNeededToLevelUp(heroData);
        // The cast keeps the fraction, which a division of whole numbers would drop: 150 of 600
        // gives 0.25.
        ExpSlider.Value = needed > 0 ? (float)heroData.CurrentExp / needed : 1;
        CurExpLabel.Text = needed > 0 ? $"{heroData.CurrentExp:n0}/{needed:n0}" : ConstString.UI_HeroMaxLevel;
    }

    public void Clear()
    {
        ExpSlider.Value = 0;
        CurExpLabel.Text = "";
    }
}
