namespace Quillmoor;

/// <summary>Whether a button lies on the way to the current main quest.</summary>
[Awaits("Quests")]
public static class MainQuestNotifyIconChecker
{
    public static bool NeedMainQuestNotification(PubRareRequestPlayType playType, PubRareRequestMissionType missionType, string missionTarget) =>
        false;
}
