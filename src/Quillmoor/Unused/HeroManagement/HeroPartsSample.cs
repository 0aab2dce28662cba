/*
 * Puts hero, enemy and skill icons, colour pins and a sort drop-down into one window with sample
 * data. Layout builds the parts and stores them in the window's fields; Sample fills them and
 * shows the window last. The window is itself the click handler of the hero and skill icons, so
 * their clicks come back to the methods here, which switch the ticks.
 */
namespace Quillmoor;

/// <summary>Shows the small parts that no window of the game embeds: plain icons, colour pins and the drop-down of sort keys.</summary>
public sealed class HeroPartsSample : UiWindow, InventoryHeroIconClickHandlerInterface, InventorySkillIconClickHandlerInterface
{
    private const int Height = 560, Gap = 20, Choices = 4, MostChosen = 2;

    public Label TitleLabel;
    public List<UiHeroIcon> Choice = [];
    public InventoryHeroIconHandler Hero;
    public InventoryEnemyIconHandler Enemy;
    public InventorySkillIconHandler Skill;
    public HeroDetailPinGroup Pins;
    public UiHeroSortManager Sorting;

    public bool CanClickHeroButton(InventoryHeroIconHandler icon) => true;

    /// <summary>
    /// A long press does the same as a click, and the number is 1 whenever the tick is set.
    /// </summary>
    public void OnHeroClicked(InventoryHeroIconHandler icon, bool isLongPress) => icon.SetCheckedWithIndexNumber(!icon.IsChecked, index: 1);

    public bool CanClickSkillButton(InventorySkillIconHandler iconHandler) => true;

    public void OnSkillClicked(InventorySkillIconHandler iconHandler) => iconHandler.ToggleCheckState();

    [Layout("Samples/HeroParts")]
    private static SceneObject Layout()
    {
        HeroPartsSample win = new();
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close, Kit.Vertical("Parts", Gap,
            Kit.Horizontal("Choice", Gap, [.. Enumerable.Range(1, Choices).Select(Candidate)]),
            Kit.Horizontal("Compact", Gap,
                CompactIcon.Build("Hero", out win.Hero), CompactIcon.Build("Enemy", out win.Enemy), CompactIcon.Build("Skill", out win.Skill)),
            HeroDetailPinGroup.Build("Pins").Into(out win.Pins),
            UiHeroSortManager.Build("Sorting", win, HeroSortingType.Class, HeroSortingType.Level).Into(out win.Sorting))).Into(out win.TitleLabel);

        SceneObject Candidate(int number)
        {
            SceneObject made = UiHeroIcon.Build($"Candidate {number}", out UiHeroIcon icon);
            // The list keeps the order of the row, so that Sample hands out heroes from left to
            // right.
            win.Choice.Add(icon);
            return made;
        }
    }

    [Sample]
    private static void Sample()
    {
        HeroData veteran = HeroSamples.Veteran();
        HeroPartsSample window = Push<HeroPartsSample>();
        window.TitleLabel.Text = ConstString.Hero;
        // The candidates share one controller, since a limit on how many are chosen has to count
        // over all of them.
        UiHeroIconSelectController controller = new(MostChosen, deselectSelectedIconBySelectOther: false);
        // Only the first spec of each set is taken, so no two icons show the same set. Zip ends
        // with the shorter side: with three sets, the fourth icon would stay unfilled.
        foreach ((UiHeroIcon icon, HeroSpec kind) in window.Choice.Zip(Game.HeroSpec.CollectableHeroSpecs.DistinctBy(spec => spec.SetID)))
            icon.UpdateFrom(HeroDataManager.CreateDummyHeroData(kind, kind.MaxLevel), controller);
        window.Hero.UpdateFrom(window, veteran, veteran.HeroSpec, isChecked: false);
        window.Enemy.UpdateFrom(null, Game.HeroSpec.FindByName("BombGoblin_01"), baseLevel: 1);
        // The last active skill row is shown, so the hero needs at least one. The window must be
        // passed, because this icon throws without a handler.
        window.Skill.UpdateFrom(window, veteran.HeroSkill.ActiveSkillRows[^1]);
        window.Pins.UpdateFrom(veteran);
        window.Show();
    }
}
