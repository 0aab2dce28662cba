/*
 * Describes achievements and daily, weekly and chapter missions: what to do, how much of it, which
 * quest comes before and what it pays. The nested enums name the kinds of quest, mission and
 * reward. The reward amount exists once per region, so callers should go through RewardAmount,
 * which picks the column for a build and falls back to the global one.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of QuestSpec_Quest.</summary>
public class QuestSpec
{
    /// <summary>
    /// Differs from the default of an int: a PriorQuestId left unset is 0 and does not read as
    /// having no prior quest.
    /// </summary>
    public const int NoPriorQuestId = -1;

    public int Id;
    public Types Type;
    public MissionTypes MissionType;
    public int ClearValue;
    public string MissionTextID;
    public RewardTypes RewardType;
    public int RewardAmountGLB;
    public int RewardAmountJPN;
    public int RewardAmountNA;
    public string RewardHeroUniqueName;
    public int RewardItemID;
    public HeroGrade RewardHeroGrade;
    public ItemSubCategory RewardItemSubCategory;
    public Rarity RewardItemRarity;
    public string AchieveTitleID;
    public string TrophyType;
    public int PriorQuestId;
    public int AchievePoint;

    /// <summary>
    /// A negative regional amount means that the region has none of its own. Zero is a real amount
    /// and is kept.
    /// </summary>
    public int RewardAmount(BuildType buildType)
    {
        // Builds other than America and Japan get -1 here, which sends them down the same path as
        // a region without its own amount.
        int amount = buildType switch
        {
            BuildType.America => RewardAmountNA,
            BuildType.Japan => RewardAmountJPN,
            _ => -1,
        };
        // With GLB 50, NA -1 and JPN 0, America gets 50, Japan 0 and any other build 50. The
        // global amount is returned unchecked, even if it is negative.
        return amount >= 0 ? amount : RewardAmountGLB;
    }

    public enum Types { Achievement, DailyMission, WeeklyMission, ChapterClearMission }

    /// <summary>
    /// There is no member for an invalid mission: a MissionType left unset is 0 and reads as
    /// CompletedDailyMissionCount. A new mission needs an unused number, since two members with one
    /// value cannot be told apart.
    /// </summary>
    public enum MissionTypes
    {
        CompletedDailyMissionCount = 0,
        CompletedWeeklyMissionCount = 1,
        AcquiredMileageAmount = 2,
        AcquiredGoldAmount = 3,
        DeadHeroCount = 4,
        ChapterClearEasy = 5,
        ChapterClearNormal = 6,
        ChapterClearHard = 7,
        CompletedExplorationCount = 8,
        CompletedPubRequestCount = 9,
        CompletedUsingBedCount = 10,
        ClearedScenarioDungeonStageIndex = 11,
        ScenarioDungeonPlayCount = 12,
        GuerrillaDungeonPlayCount = 13,
        DailyDungeonPlayCount = 14,
        EquipCount = 15,
        UsedStaminaAmount = 16,
        MaxLevelFloorCount = 17,
        MaxLevelHeroCount = 18,
        NewGainedHeroCount = 19,
        NewGainedEquipmentCount = 20,
        InnLevel = 21,
        LobbyLevel = 22,
        PubLevel = 23,
        BedroomLevel = 24,
        DungeonGateLevel = 25,
        BlacksmithRoomLevel = 26,
        InnOwnerRoomLevel = 27,
        ShopLevel = 28,
        RestaurantRoomLevel = 29,
        TrainingRoomLevel = 30,
        EquipmentDisassemblyPlayCount = 31,
        EquipmentReinforcingPlayCount = 32,
        EquipmentModificationPlayCount = 33,
        EquipmentEvolutionPlayCount = 34,
        HeroReinforcingPlayCount = 35,
        HeroEvolutionPlayCount = 36,
        SkillTrainingPlayCount = 37,
        RestaurantLaborPlayCount = 38,
        RestaurantLaborAccelerationCount = 39,
        AlchemyLaborPlayCount = 40,
        PvpPlayCount = 41,
        EquipmentCraftPlayCount = 42,
        MimicDungeonPlayCount = 43,
        ClearedMainQuestIndex = 44,
        ClearedEventQuestIndex = 45,
    }

    /// <summary>
    /// Zero is Gold, so a reward type left unset reads as gold.
    /// </summary>
    public enum RewardTypes
    {
        Gold = 0,
        Gem = 1,
        Mileage = 2,
        Stamina = 3,
        Hero = 4,
        Equipment = 5,
        ConsumableItem = 6,
        RandomHero = 7,
        RandomEquipment = 8,
    }
}
