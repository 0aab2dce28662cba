/*
 * Fills a window with the single and the list form of an advance result, using a sample hero and
 * the spec that comes before its own. Layout builds the parts and stores them in the window's
 * fields; Sample pushes the window, writes into those fields and shows it last.
 */
namespace Quillmoor;

/// <summary>Shows the parts that tell of heroes whom a draw has advanced. No draw of the game does that.</summary>
public sealed class HeroAdvanceSample : UiWindow
{
    private const int Height = 640, ListHeight = 250, Gap = 20;

    public Label TitleLabel;
    public UiWinAdvanceHeroSingleResult Single;
    public UiWinAdvanceHeroMultiResult Multi;

    [Layout("Samples/HeroAdvance")]
    private static SceneObject Layout()
    {
        HeroAdvanceSample win = new();
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close, Kit.Vertical("Parts", Gap,
            UiWinAdvanceHeroSingleResult.Build("One", HeroKit.Inside).Into(out win.Single),
            UiWinAdvanceHeroMultiResult.Build("Many", HeroKit.Inside, ListHeight).Into(out win.Multi)).At(0, -Gap)).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample()
    {
        HeroData hero = HeroSamples.Veteran();
        // The sample hero must have an earlier evolution, as the lines below read this spec
        // without a check.
        HeroSpec former = Game.HeroSpec.FindBeforeEvolution(hero.HeroSpec)!;
        HeroAdvanceSample window = Push<HeroAdvanceSample>();
        window.TitleLabel.Text = ConstString.Hero;
        window.Single.HeroName.Text = UiWinHeroDetailUpdatorName.NameOf(hero);
        // Levels are shown one higher than they are stored, so 0 reads as 1.
        window.Single.OldAdvanceLevel.Text = $"{former.EvolutionLevel + 1}";
        window.Single.NewAdvanceLevel.Text = $"{hero.HeroSpec.EvolutionLevel + 1}";
        // The hero holds only its present values, so the old power is taken from a dummy of the
        // former spec at its highest level.
        window.Single.OldStat.Text = $"{HeroDataManager.CreateDummyHeroData(former, former.MaxLevel).Parameters.BattlePower():n0}";
        window.Single.NewStat.Text = $"{hero.Parameters.BattlePower():n0}";
        window.Multi.ItemList.SetData(
            [new UiHeroCollectionRow.Data([new(hero.HeroSpec, IsCollected: true), new(former, IsCollected: true)])], resetScroll: true);
        window.Show();
    }
}
