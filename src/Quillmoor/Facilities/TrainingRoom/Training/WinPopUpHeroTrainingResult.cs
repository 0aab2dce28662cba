/*
 * Shows the experience a training gave and the hero's level before and after. Create is handed the
 * old level but reads the new one from the hero, so the experience has to be granted before the
 * call.
 */
namespace Quillmoor;

public sealed class WinPopUpHeroTrainingResult : HeroResultPopUp
{
    public Label OldLevelLabel, NewLevelLabel;

    public static WinPopUpHeroTrainingResult Create(HeroData target, int oldLevel, int exp)
    {
        var window = Push<WinPopUpHeroTrainingResult>();
        window.ShowMastery(ConstString.ExpPoint, exp);
        window.OldLevelLabel.Text = ShortLevel.Of(oldLevel);
        // A rise from 4 to 5 is highlighted, staying at 5 is not.
        window.NewLevelLabel.Text = GrowthKit.Highlighted(ShortLevel.Of(target.CurrentLevel), target.CurrentLevel > oldLevel);
        window.Present(target);
        return window;
    }

    [Sample]
    private static void Sample()
    {
        HeroData hero = HeroSamples.Veteran();
        Create(hero, hero.CurrentLevel - 1, exp: 78000);
    }

    [Layout("UI2/Window/TrainingRoom/Training/WinPopUpTrainingResult")]
    private static SceneObject Layout()
    {
        WinPopUpHeroTrainingResult win = new();
        return win.FormWithHero(GrowthKit.Change("Level", Inside, out win.OldLevelLabel, out win.NewLevelLabel), win.MasteryRow("target"));
    }
}
