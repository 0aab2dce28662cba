using static Orvane.Network.API.Definitions.Spec.PubRareRequestMissionType;

namespace Quillmoor;

/// <summary>Timed work counts for the main quest when it is collected. Until then, nobody is led to more of it than is still missing.</summary>
public static class MainQuestWork
{
    /// <summary>What the player can do something for now; null while enough of it is under way.</summary>
    public static PubActingRequestSpec? OpenMission =>
        Quests.UnfinishedQuest is { } quest && RequestRules.MissionOf(quest) is { } mission && !IsEnoughUnderWay(quest, mission) ? mission : null;

    /// <summary>Where the star leads: to finished work that wants to be collected, or else to what can be done.</summary>
    public static PubActingRequestSpec? MissionToFollow =>
        UncollectedWork.FindPlaceFor(Quests.StartedQuest, Quests.CurrentProgress) is null ? OpenMission : RequestRules.MissionOf(Quests.StartedQuest);

    private static GameInstance Game => GameInstance.Instance;

    private static MainQuestDataManager Quests => Game.PlayerData.MainQuestDataManager;

    private static bool IsEnoughUnderWay(MainQuestSpec quest, PubActingRequestSpec mission)
    {
        if (mission.MissionType == PubRareRequestMissionType.FloorReinforce)
            return !CommonCalculator.ReinforcedFloors.Any(FloorReinforce.IsWantedByMainQuest);
        return RequestRules.CountOf(quest, Quests.CurrentProgress, PlayerHoldings.Current) is var (done, needed)
            && CountJobs(mission) >= needed - done;
    }

    private static int CountJobs(PubActingRequestSpec mission) => (mission.MissionType, mission.MissionTarget) switch
    {
        (Alchemy, _) => Game.PlayerData.AlchemyDataManager.GetAllWorkList().Length,
        (Restaurant, _) => Game.PlayerData.RestaurantDataManager.GetAllWorkList().Length,
        (Bedroom, _) => Game.BedManager.GetBedStates().Count(bed => bed.User is not null),
        (Blacksmith, WorkNames.Modify) => Game.PlayerData.BlacksmithLaborManager.BlacksmithWorkList.Count,
        (Training, WorkNames.Training) => Game.PlayerData.TrainingDataManager.ScareCrowMap.Count,
        _ => 0,
    };
}
