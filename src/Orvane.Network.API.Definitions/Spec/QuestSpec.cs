namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of QuestSpec_Quest.</summary>
public class QuestSpec
{
    public const int NoPriorQuestId = -1;

    public int Id;
    public Types Type;
    public MissionTypes MissionType;
    public int ClearValue;
    public string MissionTextID;
    public RewardTypes RewardType;
    public int RewardAmountGLB, RewardAmountJPN, RewardAmountNA;
    public string RewardHeroUniqueName;
    public int RewardItemID;
    public HeroGrade RewardHeroGrade;
    public ItemSubCategory RewardItemSubCategory;
    public Rarity RewardItemRarity;
    public string AchieveTitleID;
    public string TrophyType;
    public int PriorQuestId;
    public int AchievePoint;

    public int RewardAmount(BuildType buildType)
    {
        int amount = buildType switch
        {
            BuildType.America => RewardAmountNA,
            BuildType.Japan => RewardAmountJPN,
            _ => -1,
        };
        return amount >= 0 ? amount : RewardAmountGLB;
    }

    public enum Types { Achievement, DailyMission, WeeklyMission, ChapterClearMission }

    public enum MissionTypes
    {
        CompletedDailyMissionCount, CompletedWeeklyMissionCount, AcquiredMileageAmount, AcquiredGoldAmount, DeadHeroCount,
        ChapterClearEasy, ChapterClearNormal, ChapterClearHard, CompletedExplorationCount, CompletedPubRequestCount,
        CompletedUsingBedCount, ClearedScenarioDungeonStageIndex, ScenarioDungeonPlayCount, GuerrillaDungeonPlayCount,
        DailyDungeonPlayCount, EquipCount, UsedStaminaAmount, MaxLevelFloorCount, MaxLevelHeroCount, NewGainedHeroCount,
        NewGainedEquipmentCount, InnLevel, LobbyLevel, PubLevel, BedroomLevel, DungeonGateLevel, BlacksmithRoomLevel, InnOwnerRoomLevel,
        ShopLevel, RestaurantRoomLevel, TrainingRoomLevel, EquipmentDisassemblyPlayCount, EquipmentReinforcingPlayCount,
        EquipmentModificationPlayCount, EquipmentEvolutionPlayCount, HeroReinforcingPlayCount, HeroEvolutionPlayCount,
        SkillTrainingPlayCount, RestaurantLaborPlayCount, RestaurantLaborAccelerationCount, AlchemyLaborPlayCount, PvpPlayCount,
        EquipmentCraftPlayCount, MimicDungeonPlayCount, ClearedMainQuestIndex, ClearedEventQuestIndex
    }

    public enum RewardTypes { Gold, Gem, Mileage, Stamina, Hero, Equipment, ConsumableItem, RandomHero, RandomEquipment }
}
