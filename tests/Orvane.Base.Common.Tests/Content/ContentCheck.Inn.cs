/*
 * Checks the tables of the inn: what each floor costs and gains by level, the recipes of kitchen
 * and alchemy, the menu and the constants. CheckInn takes the highest floor level from the
 * constants and demands that each level table runs from 1 to it without a gap, while the gains
 * along the way must not fall. It then calls CheckRecipes and CheckMenu, which don't depend on
 * levels. If the constants can't be loaded, that is noted as a problem and default ones take their
 * place, so the remaining checks still run.
 */
namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    /// <summary>
    /// These floors must each have a full run of classes in InnManagementSpec_Data.
    /// </summary>
    private static readonly LevelType[] floors =
    [
        LevelType.Lobby, LevelType.Pub, LevelType.Bedroom, LevelType.Blacksmith, LevelType.InnOwnerRoom, LevelType.Shop, LevelType.Restaurant,
        LevelType.TrainingRoom,
    ];

    /// <summary>
    /// Read once, on first use. A fallback is kept too, so a failed load is reported a single time.
    /// </summary>
    private QuillmoorConstants Constants => field ??= ReadConstants();

    private void CheckInn()
    {
        // The yardstick for Complete: with FloorMaxLevel 3 it is 1, 2, 3.
        int[] levels = Range(1, Constants.FloorMaxLevel).ToArray();
        // Class 1 is exempt from time, gold and build points; each higher class must have all
        // three above zero.
        CheckedTable<InnManagementSpec> rows = Read<InnManagementSpec>("InnManagementSpec_Data", row => (row.FloorLevelType, row.Class))
            .Unique(row => (row.FloorLevelType, row.Class))
            .Unique(row => row.UniqueID)
            .Names(ItemIds, row => [row.MaterialItemIndex1, row.MaterialItemIndex2, row.MaterialItemIndex3, row.MaterialItemIndex4])
            .Must(row => row.Class == 1 || (row.ReinforceTimeSec > 0 && row.ReinforceGoldCost > 0 && row.BuildPoint > 0));
        // The table mixes the floors, so each floor's classes are picked out and compared alone;
        // the rows of one floor must be in order among themselves.
        foreach (LevelType floor in floors)
            Complete("InnManagementSpec_Data", rows.Where(row => row.FloorLevelType == floor).Select(row => row.Class), $"{floor} ");

        // NeverFalls compares rows in table order, so it is meaningful only together with
        // Complete, which makes sure that this order is the order of levels.
        Complete("InnOwnerRoomSpec_Data", Read<InnOwnerRoomSpec>("InnOwnerRoomSpec_Data", row => row.InnOwnerRoomLevel)
            .NeverFalls(row => row.FloorReinforceLevelLimit).Select(row => row.InnOwnerRoomLevel));
        Complete("LobbySpec_Data", Read<LobbySpec>("LobbySpec_Data", row => row.LobbyLevel)
            .NeverFalls(row => row.AddFriendsLimit).Select(row => row.LobbyLevel));
        Complete("BlacksmithSpec_Data", Read<BlacksmithSpec>("BlacksmithSpec_Data", row => row.BlacksmithLevel)
            .Must(row => row.ConvertTime is >= 0 and < 1 && row.BenchCount > 0)
            .NeverFalls(row => row.ConvertTime)
            .NeverFalls(row => row.BenchCount).Select(row => row.BlacksmithLevel));
        Complete("TrainingRoomSpec_Data", Read<TrainingRoomSpec>("TrainingRoomSpec_Data", row => row.TrainingRoomLevel)
            .Must(row => row.MaxTraineeCount > 0 && row.RunningTimeSec > 0)
            .NeverFalls(row => row.MaxTraineeCount)
            .NeverFalls(row => row.TrainingExp)
            .NeverFalls(row => row.ExpAnHour).Select(row => row.TrainingRoomLevel));
        // Running time should shrink with the level, so its negative is what may not fall: 600
        // then 540 becomes -600 then -540, which rises and passes. PassiveID must name a passive
        // that has a level 0 row.
        Complete("BedroomSpec_Data", Read<BedroomSpec>("BedroomSpec_Data", row => row.BedroomLevel)
            .Names(Passives.Where(row => row.Level == 0).Select(row => row.ID).ToHashSet(), row => row.PassiveID)
            .Must(row => row.RunningTimeSec > 0 && row.MaintainTimeSec > 0)
            .NeverFalls(row => -row.RunningTimeSec)
            .NeverFalls(row => row.MaintainTimeSec)
            .NeverFalls(row => BonusOf(row)).Select(row => row.BedroomLevel));
        Complete("PubRequestSpec_Enchant", Read<PubRequestEnchantSpec>("PubRequestSpec_Enchant", row => row.PubLevel)
            .NeverFalls(row => row.RequestGainMax)
            .NeverFalls(row => row.AdditionalGoldPercentage).Select(row => row.PubLevel));
        Complete("RestaurantSpec_Reinforce", Read<RestaurantReinforceSpec>("RestaurantSpec_Reinforce", row => row.RestaurantLevel)
            .NeverFalls(row => row.MakeCount).Select(row => row.RestaurantLevel));
        Complete("AlchemySpec_Reinforce", Read<AlchemyReinforceSpec>("AlchemySpec_Reinforce", row => row.AlchemyLevel)
            .NeverFalls(row => row.MakeCount).Select(row => row.AlchemyLevel));
        CheckRecipes();
        CheckMenu();

        // Adds up the main values of the stats that the bedroom's passive has, using the first row
        // with that ID. An unknown passive counts as 0 here, because the Names rule above already
        // covers it.
        float BonusOf(BedroomSpec bed) => Passives.FirstOrDefault(row => row.ID == bed.PassiveID) is { } buff
            ? StatsOf(buff).Sum(stat => PassiveSkillSpecManager.GetMainValueOfSpec(buff, stat))
            : 0;

        // Rows are found by their place, so they stand in order and without a gap.
        void Complete(string table, IEnumerable<int> present, string which = "")
        {
            // Compares values and places at once: for a maximum of 3, both 1, 3, 2 and 1, 2 are
            // reported. The text in which ends with a space, since it runs straight into the
            // message.
            if (!present.SequenceEqual(levels)) problems.Add($"{table}: {which}needs the levels 1 to {Constants.FloorMaxLevel} in order");
        }
    }

    private void CheckRecipes()
    {
        // The smallest yield must be at least 1 and the largest no less than it; equal values mean
        // a fixed yield.
        Read<RestaurantSpec>("RestaurantSpec_Data", row => row.UniqueIndex)
            .Unique(row => row.UniqueIndex)
            .Must(row => row.RunningTime > 0 && row.RewardItemMinCount > 0 && row.RewardItemMaxCount >= row.RewardItemMinCount && row.CookPoint > 0)
            .Names(ItemIds, row => [row.RewardItemIndex, row.Material1, row.Material2, row.Material3, row.Material4, row.Material5]);
        // Unlike the restaurant's recipes, these must also differ in OrderIndex.
        Read<AlchemySpec>("AlchemySpec_Data", row => row.UniqueID)
            .Unique(row => row.UniqueID)
            .Unique(row => row.OrderIndex)
            .Must(row => row.RunningTime > 0 && row.RewardItemMinCount > 0 && row.RewardItemMaxCount >= row.RewardItemMinCount
                && row.AlchemyPoint > 0)
            .Names(ItemIds, row => [row.RewardItemIndex, row.Material1, row.Material2, row.Material3, row.Material4, row.Material5]);
    }

    private void CheckMenu()
    {
        CheckedTable<MenuCategorySpec> categories = Read<MenuCategorySpec>("MenuSpec_Category", row => row.UniqueName)
            .Unique(row => row.UniqueName)
            .Unique(row => row.CategoryType);
        // Each MenuItemType may appear once, and its category must exist in the table read just
        // before.
        CheckedTable<MenuItemSpec> items = Read<MenuItemSpec>("MenuSpec_Item", row => row.UniqueName)
            .Unique(row => row.MenuItemType)
            .Names(categories.Set(row => row.CategoryType), row => row.CategoryType);
        MenuItemType[] needed = [MenuItemType.HeroInventory, MenuItemType.Quest, MenuItemType.Lobby, MenuItemType.Library, MenuItemType.Pub];
        foreach (MenuItemType type in needed)
        {
            if (!items.Any(row => row.MenuItemType == type)) problems.Add($"MenuSpec_Item: {type} is missing");
        }
        // Rows of other types pass through the first half of the condition; only the Pub row is
        // bound to its name.
        items.Must(row => row.MenuItemType != MenuItemType.Pub || row.UniqueName == "Pub");
    }

    private QuillmoorConstants ReadConstants()
    {
        // Looks for repeated names on the raw rows, before the manager turns them into one object.
        Read<QuillmoorConstantSpec>("QuillmoorConstants_Data", row => row.UniqueName).Unique(row => row.UniqueName);
        try
        {
            // Builds the constants through the manager class, so whatever it refuses to load shows
            // up here as an exception.
            return new QuillmoorConstantSpecManager(new SpecLoader<QuillmoorConstantSpec>(tables, "QuillmoorConstants_Data"), false).Constants;
        }
        catch (Exception error)
        {
            problems.Add("QuillmoorConstants_Data: " + error.Message);
            // Returned so that callers never get null. FloorMaxLevel then has its default value,
            // so level problems reported after a failed load may only be a consequence of it.
            return new QuillmoorConstants();
        }
    }
}
