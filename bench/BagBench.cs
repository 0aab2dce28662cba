using System.Diagnostics;
using Hearth;
using Orvane.Base.Common.Items;
using Orvane.Network.API.Definitions.ItemGen;
using Orvane.Network.API.Definitions.Types;

namespace Quillmoor.Bench;

/// <summary>The inventory with a thousand pieces of equipment. It runs on the stage of <see cref="WindowsBench"/>.</summary>
public static class BagBench
{
    private const int Pieces = 1000, Rounds = 20, FramesToOpen = 30, ScrollFrames = 300, FramesPerRow = 4;
    private const double BuildBudget = 30, FrameBudget = 25;

    public static void Run()
    {
        List<ItemInstance> bag = GameInstance.Instance.PlayerData.InventoryData.EquipItemList;
        List<ItemGenBaseSpec> kinds = GameInstance.Instance.ItemGenSpec.GetAllIItemSpecs()
            .FindAll(spec => spec.ItemCategory is ItemCategory.Equipment or ItemCategory.Rune);
        while (bag.Count < Pieces) bag.Add(ItemSamples.Gear(kinds[bag.Count % kinds.Count]));

        UiWinHeroManagement window = UiWinHeroManagement.Create(null)!;
        InventoryControllerEquip list = window.EquipListController;
        for (int i = 0; i < FramesToOpen; i++) Loop.Step();
        Measure.Once($"opening the bag of {Pieces} pieces", Open, BuildBudget);
        Scroll(list);

        list.ShowSortTargetPoint(ParamType.PhysicalAtk);
        Measure.Limit("sorting them by attack", Build, BuildBudget, Rounds);
        list.SetFilteringTypes([EquipFilteringType.Weapon, EquipFilteringType.Armor, EquipFilteringType.Grade3, EquipFilteringType.Grade4]);
        Measure.Limit("filtering them", Build, BuildBudget, Rounds);

        WindowSamples.Clear();
        bag.Clear();

        void Open() => InOneFrame(() => window.OpenTabByIneventoryType(InventoryType.Equipment));

        void Build() => InOneFrame(() => list.ShowInventory());
    }

    /// <summary>Icons take their items in the frame that follows, which is part of the price.</summary>
    private static void InOneFrame(Action work)
    {
        work();
        Loop.Step();
    }

    private static void Scroll(InventoryControllerEquip list)
    {
        ScrollView view = list.Owner.Find<ScrollView>()!;
        double longest = 0;
        for (int frame = 0; frame < ScrollFrames; frame++)
        {
            long start = Stopwatch.GetTimestamp();
            InOneFrame(() => view.MoveBy(new(0, list.ListContents.CellHeight / FramesPerRow)));
            Loop.Draw();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);

            // Pictures are painted beside the frames, and need real time to arrive.
            Thread.Sleep(TimeSpan.FromSeconds(1.0 / 60));
        }

        Measure.ReportTime("the longest frame of scrolling through them", longest, FrameBudget);
    }
}
