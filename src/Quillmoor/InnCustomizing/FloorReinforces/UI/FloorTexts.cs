/*
 * Turns floor types and spec rows into the texts of the inn's lists and windows: names, titles,
 * opening hints and the effects of a level. The numbers behind the effects come mainly from
 * ValueOf, which picks the source by floor and kind of data. GetUiValue writes such a number
 * plainly, so that a share of 0.125 becomes 12.5 and a percent sign, while GetNextLevelValue sets
 * it into a format from the language texts. Both give an empty text where ValueOf has nothing. The
 * class keeps no state and reads the game's tables on each call.
 */
namespace Quillmoor;

/// <summary>What floors are called, and what they do at each level.</summary>
public static class FloorTexts
{
    /// <summary>The floors that can be reinforced, in the order of the lists.</summary>
    public static List<object> ListedFloors =>
    [
        .. Game.InnManagementSpecManager.GetSortedAll()
            .Where(row => row.Class == 1 && LevelTypeProcedure.IsInnLevelType(row.FloorLevelType))
            .Select(row => row.FloorLevelType),
    ];

    /// <summary>
    /// A type without a case gives an empty name, which would leave a gap in the titles and rows
    /// built from it, so a new kind of floor needs a case here.
    /// </summary>
    public static string GetLevelName(LevelType type) => type switch
    {
        LevelType.Lobby => ConstString.UI_MainTitle_Lobby,
        LevelType.Pub => ConstString.UI_MainTitle_Pub,
        LevelType.Bedroom => ConstString.UI_MainTitle_Bedroom,
        LevelType.DungeonGate => ConstString.UI_MainTitle_DungeonGate,
        LevelType.Blacksmith => ConstString.UI_MainTitle_Blacksmith,
        LevelType.InnOwnerRoom => ConstString.UI_MainTitle_InnOwnerRoom,
        LevelType.Shop => ConstString.UI_MainTitle_Shop,
        LevelType.Restaurant => ConstString.UI_MainTitle_Restaurant,
        LevelType.TrainingRoom => ConstString.UI_MainTitle_TrainingRoom,
        LevelType.GameRoom => ConstString.UI_MainTitle_GameRoom,
        _ => "",
    };

    /// <summary>Like "Lv.3 Pub"; only the name for a floor that is not built.</summary>
    public static string GetNameWithLevel(LevelType type) => Game.PlayerData.LevelManager.FindLevel(type) is { } floor
        ? string.Format(ConstString.UI_FloorReinforce_FloorNameLevelFormat, GetLevelName(type), floor.Level)
        : GetLevelName(type);

    /// <summary>Like "Cozy Pub": the title of a floor's own window.</summary>
    public static string GetWindowTitle(LevelType type) =>
        FloorReinforce.GetCurrentReinforceSpec(type) is { } row
            ? string.Format(ConstString.UI_FloorClassNameFormat, Game.InnManagementLang.FindByName(row.ClassNameId), GetLevelName(type))
            : GetLevelName(type);

    /// <summary>Names the quest that builds a floor.</summary>
    public static string GetOpeningHint(LevelType type) => Game.MainQuestSpecManager.GetLevelOpenSpec(type) is { } quest
        ? string.Format(ConstString.UI_CannotExplorationPopUpMsgFormat_Complete, Game.PubRequestTitleLang.FindByName(quest.UiNameID), quest.Id)
        : "";

    /// <summary>Up to two things that the floor does at the level of this row.</summary>
    public static List<(string Desc, string Value)> GetUiDescAndValue(InnManagementSpec row)
    {
        (string Id, FloorInfoDataType Type)[] lines =
            [(row.FloorInfoStrUniqueName1, row.FloorInfoStrDataType1), (row.FloorInfoStrUniqueName2, row.FloorInfoStrDataType2)];
        // A line whose id is empty or none is dropped, so the result holds 0, 1 or 2 pairs in the
        // order of the fields. If only the second id is set, its pair becomes entry 0, and
        // FloorFunctionLines shows it alone in the middle.
        return
        [
            .. lines.Where(line => !CommonCalculator.IsEmptyOrNoneString(line.Id))
                .Select(line => (Game.InnManagementLang.FindByName(line.Id), GetUiValue(row.FloorLevelType, line.Type, row.Class))),
        ];
    }

    /// <summary>Empty for a value that this floor does not have.</summary>
    public static string GetUiValue(LevelType type, FloorInfoDataType dataType, int level) => ValueOf(type, dataType, level) switch
    {
        int count => count.ToString("N0", CultureInfo.CurrentCulture),
        float share => (share * 100).ToString("0.0", CultureInfo.CurrentCulture) + "%",
        _ => "",
    };

    /// <summary>The same in the language's own form, for the line that tells what the next level brings.</summary>
    public static string GetNextLevelValue(LevelType type, FloorInfoDataType dataType, int level)
    {
        // This kind joins two numbers, while ValueOf gives one and has no case for it; without
        // this branch the text would be empty.
        if (type == LevelType.Bedroom && dataType == FloorInfoDataType.BuffAbilityAttackAndDefense)
            return string.Format(ConstString.UI_FloorReinforce_BuffAbilityAttackAndDefense, BuffOf(level).Attack, BuffOf(level).Defense);
        // This format is also given the experience gained in an hour as its second argument, which
        // the general path below doesn't pass.
        if (type == LevelType.TrainingRoom && dataType == FloorInfoDataType.TrainingGainExp)
            return string.Format(FormatOf(dataType), ValueOf(type, dataType, level), Game.TrainingRoomSpecManager.GetSpec(level).ExpAnHour);
        // Null comes from a pair of floor and kind that ValueOf doesn't know, or from a level for
        // which a lookup found no spec, and gives an empty text. A share goes in as it is, for
        // example 0.25, without the multiplication by 100 that GetUiValue does, so its look is up
        // to the format text.
        return ValueOf(type, dataType, level) is { } value ? string.Format(FormatOf(dataType), value) : "";
    }

    /// <summary>
    /// Attack and defence are two fields of one passive skill, which is found by the level of the
    /// bedroom.
    /// </summary>
    private static PassiveSkillSpec BuffOf(int level) => Game.BedroomSpecManager.GetBuff(level, Game.PassiveSkillSpec);

    /// <summary>A count as an int, a share as a float.</summary>
    private static object? ValueOf(LevelType type, FloorInfoDataType dataType, int level) => (type, dataType) switch
    {
        (LevelType.Lobby, FloorInfoDataType.FriendsAddLimit) => Game.LobbySpecManager.GetSpecOfLevel(level)?.AddFriendsLimit,
        (LevelType.Pub, FloorInfoDataType.SubQuestRewardGoldPercentage) => Game.PubRequestSpecManager.GetAdditionalRewardGoldPercentage(level),
        (LevelType.Pub, FloorInfoDataType.MaxSubQuestCount) => Game.PubRequestSpecManager.GetRequestMax(level),
        (LevelType.Bedroom, FloorInfoDataType.BuffAbilityDefense) => BuffOf(level).Defense,
        (LevelType.Bedroom, FloorInfoDataType.BuffAbilityAttack) => BuffOf(level).Attack,
        (LevelType.Blacksmith, FloorInfoDataType.BlacksmithWorkbenchCount) => Game.BlacksmithSpecManager.GetSpecOfLevel(level)?.BenchCount,
        (LevelType.Blacksmith, FloorInfoDataType.BlacksmithConvertTime) => Game.BlacksmithSpecManager.GetSpecOfLevel(level)?.ConvertTime,
        (LevelType.InnOwnerRoom, FloorInfoDataType.FloorUpgradeLimit) => Game.InnOwnerRoomSpecManager.GetSpec(level).FloorReinforceLevelLimit,
        (LevelType.Shop, FloorInfoDataType.AlchemyMakeCount) => Game.AlchemyReinforceSpecManager.Find(level)?.MakeCount,
        (LevelType.Shop, FloorInfoDataType.AlchemyRecipe) => Game.AlchemySpecManager.AvailableSpec(level).Count,
        (LevelType.Restaurant, FloorInfoDataType.CookMakeCount) => Game.RestaurantReinforceSpecManager.Find(level)?.MakeCount,
        (LevelType.Restaurant, FloorInfoDataType.CookRecipe) => Game.RestaurantSpecManager.AvailableSpec(level).Count,
        (LevelType.TrainingRoom, FloorInfoDataType.TrainingHeroCount) => Game.TrainingRoomSpecManager.GetSpec(level).MaxTraineeCount,
        (LevelType.TrainingRoom, FloorInfoDataType.TrainingGainExp) => Game.TrainingRoomSpecManager.GetSpec(level).TrainingExp,
        _ => (object?)null,
    };

    /// <summary>
    /// Goes by the kind of data alone, whatever the floor. A kind that isn't listed gives an empty
    /// format, and string.Format then returns an empty text whatever the value is. A kind added to
    /// ValueOf therefore needs a case here too before GetNextLevelValue can show it by the general
    /// path.
    /// </summary>
    private static string FormatOf(FloorInfoDataType dataType) => dataType switch
    {
        FloorInfoDataType.FriendsAddLimit => ConstString.UI_FloorReinfirce_FriendsAddLimit,
        FloorInfoDataType.SubQuestRewardGoldPercentage => ConstString.UI_FloorReinforce_SubQuestRewardGoldPercentage,
        FloorInfoDataType.MaxSubQuestCount => ConstString.UI_FloorReinforce_MaxSubQuestCount,
        FloorInfoDataType.BlacksmithWorkbenchCount => ConstString.UI_FloorReinforce_BlacksmithWorkbenchCount,
        FloorInfoDataType.BlacksmithConvertTime => ConstString.UI_FloorReinforce_BlacksmithConvertTime,
        FloorInfoDataType.FloorUpgradeLimit => ConstString.UI_FloorReinforce_FloorUpgradeLimit,
        FloorInfoDataType.AlchemyMakeCount => ConstString.UI_FloorReinforce_AlchemyMakeCount,
        FloorInfoDataType.AlchemyRecipe => ConstString.UI_FloorReinforce_AlchemyRecipe,
        FloorInfoDataType.CookMakeCount => ConstString.UI_FloorReinforce_CookMakeCount,
        FloorInfoDataType.CookRecipe => ConstString.UI_FloorReinforce_CookRecipe,
        FloorInfoDataType.TrainingHeroCount => ConstString.UI_FloorReinforce_TrainingHeroCount,
        FloorInfoDataType.TrainingGainExp => ConstString.UI_FloorReinforce_TrainingGainExp,
        _ => "",
    };
}
