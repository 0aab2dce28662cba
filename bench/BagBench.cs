/*
 * Fills the player's equipment list up to a thousand pieces, then times opening its tab,
 * rebuilding the rows with a sort target set, and rebuilding them with filters set; between these
 * the list is scrolled. A measured action includes one step of the game loop, through InOneFrame.
 * The list belongs to the shared Game data, so Run empties it and the windows before it returns.
 */
namespace Quillmoor.Bench;

/// <summary>The inventory with a thousand pieces of equipment. It runs on the stage of <see cref="WindowsBench"/>.</summary>
public static class BagBench
{
    private const int Pieces = 1000, Rounds = 20, FramesToOpen = 30, RowsToScroll = 75;
    private const double BuildBudget = 30;

    public static void Run()
    {
        List<ItemInstance> bag = Game.PlayerData.InventoryData.EquipItemList;
        // Kinds are dealt out in turn by the count so far: with 300 of them, the piece added at
        // count 301 is of kind 1. Pieces already in the bag count towards the thousand.
        List<ItemGenBaseSpec> kinds = Game.ItemGenSpec.GetAllIItemSpecs()
            .FindAll(spec => spec.ItemCategory is ItemCategory.Equipment or ItemCategory.Rune);
        while (bag.Count < Pieces) bag.Add(ItemSamples.Gear(kinds[bag.Count % kinds.Count]));

        UiWinHeroManagement window = UiWinHeroManagement.Create(null)!;
        InventoryControllerEquip list = window.EquipListController;
        for (int i = 0; i < FramesToOpen; i++) Loop.Step();
        Measure.Once($"opening the bag of {Pieces} pieces", Open, BuildBudget);
        ListScroll.Run(list.Owner, list.ListContents.CellHeight, RowsToScroll);

        list.ShowSortTargetPoint(ParamType.PhysicalAtk);
        Measure.Limit("sorting them by attack", Build, BuildBudget, Rounds);
        list.SetFilteringTypes([EquipFilteringType.Weapon, EquipFilteringType.Armor, EquipFilteringType.Grade3, EquipFilteringType.Grade4]);
        Measure.Limit("filtering them", Build, BuildBudget, Rounds);

        WindowSamples.Clear();
        bag.Clear();

        void Open() => InOneFrame(() => window.OpenTabByIneventoryType(InventoryType.Equipment));

        void Build() => InOneFrame(() => list.ShowInventory(resetScroll: false));
    }

    /// <summary>Icons take their items in the frame that follows, which is part of the price.</summary>
    private static void InOneFrame(Action work)
    {
        work();
        Loop.Step();
    }
}
