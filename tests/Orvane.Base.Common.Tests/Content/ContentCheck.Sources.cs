/*
 * Works out which items each place really gives and each use really takes, then compares that with
 * what the item rows claim and what recipes need. CheckSources drives it: ItemsByPlace and
 * ItemsByUse build the sets of item ids by name, MaterialsInUse lists the demand, and DroppedBy
 * turns drop sets into items. The tables come from the read dictionary through Again, so the
 * earlier checks must have run. Run starts it only when they found no problems, which lets it
 * follow references without testing them again.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;

namespace Orvane.Base.Common.Tests.Content;

// Everything can be earned without the store, and an item's DropPlace and UsePlace tell the truth.
public sealed partial class ContentCheck
{
    /// <summary>Where a player can go for more of an item. Whoever lacks it is told of all of them.</summary>
    private static readonly string[] lastingPlaces =
        ["Drop_Dungeons", "Drop_Daily", "Drop_Exploration", "Drop_Kitchen", "Drop_Alchemy", "Drop_Dismantle"];

    /// <summary>
    /// Like the properties below, this looks up a table that is already read and adds no check of
    /// its own. Again casts to the row type, so the type here must be the one that the table was
    /// first read with.
    /// </summary>
    private CheckedTable<ExplorationSpec> Explorations => Again<ExplorationSpec>("ExplorationSpec_Data");

    private CheckedTable<RestaurantSpec> Dishes => Again<RestaurantSpec>("RestaurantSpec_Data");

    private CheckedTable<AlchemySpec> Potions => Again<AlchemySpec>("AlchemySpec_Data");

    private CheckedTable<HeroEvolutionSpec> Evolutions => Again<HeroEvolutionSpec>("HeroEvolutionSpec_Data");

    private CheckedTable<InnManagementSpec> FloorLevels => Again<InnManagementSpec>("InnManagementSpec_Data");

    private CheckedTable<MainQuestSpec> MainQuests => Again<MainQuestSpec>("PubRequestSpec_Main");

    private void CheckSources()
    {
        Dictionary<string, HashSet<int>> places = ItemsByPlace();
        // The second rule goes from claim to fact: each place that an item names must really give
        // it, and an unknown place counts as false. The third goes back from fact to claim, but
        // just for the lasting places and not for equipment. A material from the kitchen that
        // names Drop_Dungeons alone fails the third rule; one that an event also drops needn't say
        // so.
        Items.Must(row => row.DropPlaces().Any(), "DropPlace is known")
            .Must(row => row.DropPlaces().All(place => IsFoundIn(place, row)), "DropPlace tells the truth")
            .Must(row => row.IsEquipment || lastingPlaces.All(place => !IsFoundIn(place, row) || row.DropPlaces().Contains(place)),
                "DropPlace tells the whole truth");
        Dictionary<string, HashSet<int>> uses = ItemsByUse();
        // A use that no table can prove is missing from the dictionary; the lookup then gives
        // null, and null != false lets the row pass. Only a use that is listed, but without this
        // item, is reported.
        Items.Must(row => uses.GetValueOrDefault(row.UsePlace ?? "")?.Contains(row.UniqueIndex) != false, "UsePlace tells the truth");

        // Narrower than lastingPlaces: alchemy and dismantling don't count as a supply for needed
        // materials.
        HashSet<int> repeatable = [.. places["Drop_Dungeons"], .. places["Drop_Daily"], .. places["Drop_Exploration"], .. places["Drop_Kitchen"]];
        foreach (int material in MaterialsInUse().Except(repeatable))
            problems.Add($"ItemGenSpec_BaseItem: {material} is needed, but no stage or exploration drops it");

        HashSet<int> gear = [.. Items.Where(item => item.IsEquipment).Select(item => item.UniqueIndex)];
        // Each visitor's drop set is checked by itself and must hold all ordinary drops except
        // equipment. If the usual set drops items 1, 2 and a sword, a visitor's set with 1 and 2
        // passes, and one with 1 alone fails.
        Explorations.Must(row => new[] { row.CollaborationSummerDropSetID, row.CollaborationHalloweenDropSetID }
            .All(visit => DroppedBy([row.DropSetID]).IsSubsetOf(DroppedBy([visit]).Union(gear))), "materials are found on a visitor's days too");

        HashSet<int> easy = DroppedBy(RoadStages.Select(row => row.DropSetId));
        // Evolution levels other than 1 may ask for materials from harder stages.
        Evolutions.Must(row => row.EvolutionLevel != 1 || Amounts.Materials(row).All(need => easy.Contains(need.Item)),
            "a first evolution needs only what easy stages drop");

        HashSet<int> summoned =
            [.. Again<GachaHeroSpec>("CashshopSpec_GachaHero").Where(row => row.NormalGachaFrequency_NA > 0).Select(row => row.HeroGachaID)];
        HashSet<int> honored = Again<HonorGachaSpec>("HonorshopSpec_HonorGacha").Set(row => row.HeroGachaID);
        HashSet<string> given = [.. MainQuests.Where(row => row.DropSetType == MainQuestDropsetType.Hero).Select(row => row.DropHero)];
        // Three different keys lead to a hero: HeroGachaID for the summon, HonorGachaID for the
        // honor shop, and UniqueName for quest rewards. Evolved rows are skipped, as are heroes
        // that can't be collected.
        Heroes.Must(row => !row.IsCollectable || row.EvolutionLevel > 0
            || summoned.Contains(row.HeroGachaID) || honored.Contains(row.HonorGachaID) || given.Contains(row.UniqueName),
            "a hero can be drawn, or comes with a quest");

        bool IsFoundIn(string place, ItemGenBaseSpec item) => places.GetValueOrDefault(place)?.Contains(item.UniqueIndex) == true;
    }

    /// <summary>
    /// The keys must be spelled as in the DropPlace column, since the claims of the items are
    /// looked up by them.
    /// </summary>
    private Dictionary<string, HashSet<int>> ItemsByPlace()
    {
        // Groups with a normal frequency of 0 are left out, so being listed in the gacha table
        // isn't enough to count as summoned.
        HashSet<int> summoned =
            [.. Again<GachaEquipSpec>("CashshopSpec_GachaEquip").Where(row => row.NormalGachaFrequency_NA > 0).Select(row => row.EquipGachaID)];
        HashSet<int> boxed = Again<InfiniteShopGachaTypeSpec>("InfiniteShopSpec_GachaType").Set(row => row.ItemGachaID);
        return new()
        {
            ["Drop_Dungeons"] = DroppedBy(ScenarioStages.Select(row => row.DropSetId)),
            ["Drop_Daily"] = DroppedBy(Again<WeeklyDungeonStageSpec>("StageSpec_Weekly").Select(row => row.DropSetId)),
            ["Drop_Exploration"] = DroppedBy(Explorations.Select(row => row.DropSetID)),
            ["Drop_Forge"] = DroppedBy(Again<ItemCraftSpec>("ItemGenSpec_ItemCraftData").Select(row => row.DropSetID)),
            ["Drop_Event"] = DroppedBy(
            [
                .. EventStages.Select(row => row.DropSetId),
                .. Explorations.SelectMany(row => (int[])[row.CollaborationSummerDropSetID, row.CollaborationHalloweenDropSetID]),
                .. Again<AdventQuestSpec>("AdventSpec_DungeonQuest").Select(row => row.DropSetId),
            ]),
            ["Drop_Kitchen"] = Dishes.Set(row => row.RewardItemIndex),
            ["Drop_Alchemy"] = Potions.Set(row => row.RewardItemIndex),
            ["Drop_Dismantle"] = Items.Set(row => row.DisassembleBonusItem),
            ["Drop_Quests"] = [.. MainQuests.SelectMany(Amounts.Rewards).Select(reward => reward.Item)],
            ["Drop_Summon"] = ItemsWhere(row => summoned.Contains(row.EquipGachaID)),
            ["Drop_Mimics"] = ItemsWhere(row => boxed.Contains(row.MimicGachaID)),
            ["Drop_HonorArena"] = ItemsWhere(row => row.UserCreated),

            // The server draws what lies in the trash from the items that say so.
            ["Drop_Inn"] = ItemsWhere(row => row.DropPlace == "Drop_Inn"),
        };

        HashSet<int> ItemsWhere(Func<ItemGenBaseSpec, bool> fits) => [.. Items.Where(fits).Select(row => row.UniqueIndex)];
    }

    /// <summary>The uses that tables name.</summary>
    private Dictionary<string, HashSet<int>> ItemsByUse()
    {
        return new()
        {
            ["Use_Upgrade"] = Needed(Again<ItemGenReinforceSpec>("ItemGenSpec_ItemReinforceData")),
            ["Use_Retune"] = Needed(Again<ItemGenModifySpec>("ItemGenSpec_ItemModifyData")),
            ["Use_Evolve"] = Needed(Evolutions),
            ["Use_Train"] = Needed(Again<HeroReinforceSpec>("HeroReinforceSpec_Data")),
            ["Use_Floors"] = [.. FloorLevels.SelectMany(MaterialRules.Of).Select(need => need.Item)],
        };

        // Takes rows of any type as objects, so one helper serves all tables whose costs
        // Amounts.Materials can read. Floors go through MaterialRules.Of instead.
        static HashSet<int> Needed(IEnumerable<object> rows) => [.. rows.SelectMany(Amounts.Materials).Select(need => need.Item)];
    }

    /// <summary>
    /// The same item may come up many times; the caller's Except removes the repeats. A new table
    /// that costs materials has to be added here, or its needs go unchecked.
    /// </summary>
    private IEnumerable<int> MaterialsInUse()
    {
        object[] recipes =
        [
            .. Dishes, .. Potions, .. Evolutions, .. Again<HeroReinforceSpec>("HeroReinforceSpec_Data"),
            .. Again<ItemCraftSpec>("ItemGenSpec_ItemCraftData"), .. Again<ItemGenReinforceSpec>("ItemGenSpec_ItemReinforceData"),
            .. Again<ItemGenModifySpec>("ItemGenSpec_ItemModifyData"),
        ];
        return recipes.SelectMany(Amounts.Materials)
            .Concat(FloorLevels.SelectMany(MaterialRules.Of))
            .Concat(Again<AdventBaseQuestSpec>("AdventSpec_QuestTypeBase").SelectMany(Amounts.Collected))
            .Select(need => need.Item);
    }

    /// <summary>
    /// IntersectBy matches the ids as a set: an id given twice counts once, and one without a drop
    /// set adds nothing.
    /// </summary>
    private HashSet<int> DroppedBy(IEnumerable<int> dropSetIds) =>
        [.. DropSets.IntersectBy(dropSetIds, row => row.id).SelectMany(ItemDropSetSpecManager.ChancesOf).Select(drop => drop.Item)];
}
