using System.Diagnostics;
using Hearth;
using Orvane.Network.API.Definitions.Spec;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Bench;

/// <summary>The inventory with as many heroes as a late account has. It runs on the stage of <see cref="WindowsBench"/>.</summary>
public static class HeroListBench
{
    private const int Heroes = 600, Rounds = 20, FramesToOpen = 120, RowsPerSecond = 15, FramesPerSecond = 60;
    private const double BuildBudget = 30, FrameBudget = 25;

    public static void Run()
    {
        List<HeroData> hired = GameInstance.Instance.PlayerData.HeroManager.AllHiredHeroes;
        List<HeroSpec> kinds = GameInstance.Instance.HeroSpec.CollectableHeroSpecs;
        Random random = new(1);
        while (hired.Count < Heroes)
        {
            HeroSpec kind = kinds[random.Next(kinds.Count)];
            hired.Add(HeroDataManager.CreateDummyHeroData(kind, random.Next(kind.MaxLevel) + 1));
        }

        InventoryControllerHero list = null!;
        Measure.Once($"opening the list of {Heroes} heroes", () => list = UiWinHeroManagement.Create(null)!.HeroListController, BuildBudget);
        for (int i = 0; i < FramesToOpen; i++)
        {
            Loop.Step();
            Loop.Draw();
            AwaitNextFrame();
        }

        ScrollToTheEnd(list);

        list.ShowSortTargetPoint(ParamType.HP);
        Measure.Limit("sorting them by health", Build, BuildBudget, Rounds);
        list.SetFilteringTypes([HeroFilteringType.Archer, HeroFilteringType.Dealer, HeroFilteringType.Grade3, HeroFilteringType.Grade4]);
        Measure.Limit("filtering them", Build, BuildBudget, Rounds);

        WindowSamples.Clear();
        hired.Clear();

        // The old rows go at the end of the frame, which is part of the price.
        void Build()
        {
            list.CreateListContents(null, isInventory: true, isAscending: false);
            Loop.Step();
        }
    }

    /// <summary>Faces are painted beside the frames, and need real time to arrive.</summary>
    private static void AwaitNextFrame() => Thread.Sleep(TimeSpan.FromSeconds(1.0 / FramesPerSecond));

    private static void ScrollToTheEnd(InventoryControllerHero list)
    {
        ScrollView view = list.Owner.Find<ScrollView>()!;
        List<double> times = [];
        HashSet<Texture> faces = [];
        for (int frame = 0; frame < list.ListContents.GetDataLength() * FramesPerSecond / RowsPerSecond; frame++)
        {
            long start = Stopwatch.GetTimestamp();
            view.MoveBy(new(0, list.ListContents.CellHeight * RowsPerSecond / FramesPerSecond));
            Loop.Step();
            Loop.Draw();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            faces.UnionWith(list.Icons.Select(icon => icon.IconHandler.HeroIconControl.MainFaceIconTexture.Texture).OfType<Texture>());
            AwaitNextFrame();
        }

        times.Sort();
        Measure.ReportTime($"the longest frame of scrolling through them, while {faces.Count} new faces came", times[^1], FrameBudget);
        Measure.ReportTime("the median frame of that", times[times.Count / 2], FrameBudget);
    }
}
