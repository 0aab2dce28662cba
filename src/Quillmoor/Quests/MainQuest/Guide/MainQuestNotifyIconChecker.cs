/*
 * Compares the mission of the unfinished quest with what a button stands for. The first overload
 * takes the mission from the player's data, the second drops missions that want no icon, and the
 * third does the comparing.
 */
using static Orvane.Network.API.Definitions.Spec.PubRareRequestMissionType;

namespace Quillmoor;

/// <summary>Whether a button lies on the way to the current main quest.</summary>
public static class MainQuestNotifyIconChecker
{
    public readonly record struct MissionInfo(PubRareRequestPlayType PlayType, PubRareRequestMissionType MissionType, string MissionTarget);

    public static bool NeedMainQuestNotification(PubRareRequestPlayType playType, PubRareRequestMissionType missionType, string missionTarget) =>
        RequestRules.MissionOf(Game.PlayerData.MainQuestDataManager.UnfinishedQuest) is { } mission
        && NeedMainQuestNotification(mission, new(playType, missionType, missionTarget));

    public static bool NeedMainQuestNotification(PubActingRequestSpec mission, MissionInfo element) => mission.NeedNotificationIcon
        && NeedMainQuestNotification(new MissionInfo(mission.PlayType, mission.MissionType, mission.MissionTarget), element);

    /// <summary>
    /// For the listed types, and for reinforcing all floors, the target is ignored: an alchemy
    /// mission matches an alchemy button of the same play type whatever its target. For other
    /// missions all three values must be equal, with case counting in the target.
    /// </summary>
    public static bool NeedMainQuestNotification(MissionInfo mission, MissionInfo element) =>
        mission.MissionType is Alchemy or Restaurant or Bedroom or ReturnHero or DailyDungeon or PVP
        || mission is { MissionType: PubRareRequestMissionType.FloorReinforce, MissionTarget: RequestRules.AllFloors }
            ? mission.PlayType == element.PlayType && mission.MissionType == element.MissionType
            : mission == element;
}
