using MissionTypes = Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;

namespace Quillmoor;

/// <summary>A new inn has missions for rooms and features that the story has yet to open.</summary>
public static class MissionOpener
{
    private const int FirstSpot = 1;

    private static GameInstance Game => GameInstance.Instance;

    /// <summary>A day's task that counts the others waits until enough of them can be done.</summary>
    public static MainQuestSpec? AwaitedBy(QuestSpec mission) =>
        mission is { Type: QuestSpec.Types.DailyMission, MissionType: MissionTypes.CompletedDailyMissionCount }
            ? Game.QuestSpecManager.GetAllDailyMissionSpecs().Where(other => other.MissionType != mission.MissionType)
                .Select(other => AwaitedBy(other.MissionType)).OrderBy(opener => opener?.Id).ElementAtOrDefault(mission.ClearValue - 1)
            : AwaitedBy(mission.MissionType);

    /// <summary>The main quest that a mission waits for; null when it can be done.</summary>
    public static MainQuestSpec? AwaitedBy(MissionTypes mission) => mission switch
    {
        MissionTypes.CompletedExplorationCount =>
            Game.PlayerData.ExplorationRegionDataManager.IsUnlocked(FirstSpot) ? null : ExplorationRegionDataManager.OpenerOf(FirstSpot),
        MissionTypes.RestaurantLaborPlayCount => BuilderOf(LevelType.Restaurant),
        MissionTypes.AlchemyLaborPlayCount => BuilderOf(LevelType.Shop),
        MissionTypes.CompletedUsingBedCount => BuilderOf(LevelType.Bedroom),
        MissionTypes.EquipmentReinforcingPlayCount or MissionTypes.EquipmentCraftPlayCount => BuilderOf(LevelType.Blacksmith),
        MissionTypes.HeroReinforcingPlayCount => OpenerOf(MainQuestLockContentType.TrainingRoom_Reinforce),
        MissionTypes.HeroEvolutionPlayCount => OpenerOf(MainQuestLockContentType.TrainingRoom_Evo_Skl),
        MissionTypes.DailyDungeonPlayCount => OpenerOf(MainQuestLockContentType.DailyDungeon),
        _ => null,
    };

    private static MainQuestSpec? BuilderOf(LevelType floor) =>
        Game.PlayerData.LevelManager.FindLevel(floor) is null ? Game.MainQuestSpecManager.GetLevelOpenSpec(floor) : null;

    private static MainQuestSpec? OpenerOf(MainQuestLockContentType content)
    {
        MainQuestDataManager quests = Game.PlayerData.MainQuestDataManager;
        return Game.MainQuestSpecManager.FindAwaitedOpener(content, quests.CurrQuestIndex, quests.HasBegun);
    }
}
