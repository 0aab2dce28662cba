/*
 * Fills the hired heroes up to 600 and times opening their list, then rebuilding it with a sort
 * target and with filters. Between these the list is scrolled over its whole length, while the
 * distinct face textures seen in its icons are collected. The heroes are in the shared Game data,
 * so the windows and then the list are cleared at the end.
 */
namespace Quillmoor.Bench;

/// <summary>The inventory with as many heroes as a late account has. It runs on the stage of <see cref="WindowsBench"/>.</summary>
public static class HeroListBench
{
    private const int Heroes = 600, Rounds = 20, FramesToOpen = 120;
    private const double BuildBudget = 30;

    public static void Run()
    {
        List<HeroData> hired = Game.PlayerData.HeroManager.AllHiredHeroes;
        List<HeroSpec> kinds = Game.HeroSpec.CollectableHeroSpecs;
        // A fixed seed draws the same heroes in each run, which keeps the figures comparable.
        Random random = new(1);
        while (hired.Count < Heroes)
        {
            HeroSpec kind = kinds[random.Next(kinds.Count)];
            // Next leaves out its upper bound, so the levels run from 1 to MaxLevel.
            hired.Add(HeroDataManager.CreateDummyHeroData(kind, random.Next(kind.MaxLevel) + 1));
        }

        // The measured action sets this, so it may be used only after Measure.Once.
        InventoryControllerHero list = null!;
        Measure.Once($"opening the list of {Heroes} heroes", () => list = UiWinHeroManagement.Create(null)!.HeroListController, BuildBudget);
        for (int i = 0; i < FramesToOpen; i++)
        {
            Loop.Step();
            Loop.Draw();
            ListScroll.AwaitNextFrame();
        }

        HashSet<Texture> faces = [];
        // Look runs during the scroll. It skips icons that have no texture yet, and the set counts
        // a face shared by several heroes once.
        ListScroll.Run(list.Owner, list.ListContents.CellHeight, list.ListContents.GetDataLength(), Look);
        Console.WriteLine($"        {faces.Count} faces came meanwhile");

        list.ShowSortTargetPoint(ParamType.HP);
        Measure.Limit("sorting them by health", Build, BuildBudget, Rounds);
        list.SetFilteringTypes([HeroFilteringType.Archer, HeroFilteringType.Dealer, HeroFilteringType.Grade3, HeroFilteringType.Grade4]);
        Measure.Limit("filtering them", Build, BuildBudget, Rounds);

        WindowSamples.Clear();
        hired.Clear();

        void Look() =>
            faces.UnionWith(list.Icons.Select(icon => icon.IconHandler.HeroIconControl.MainFaceIconTexture.Texture).OfType<Texture>());

        // The old rows go at the end of the frame, which is part of the price.
        void Build()
        {
            list.CreateListContents(null, isInventory: true);
            Loop.Step();
        }
    }
}
