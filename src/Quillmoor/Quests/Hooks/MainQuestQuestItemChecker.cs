namespace Quillmoor;

/// <summary>Whether the current main quest brings the materials for a piece of work.</summary>
[Awaits("Quests")]
public static class MainQuestQuestItemChecker
{
    public static bool IsUseQuestItem(InnManagementSpec spec) => false;

    public static bool IsUseQuestItem(RestaurantSpec spec) => false;

    public static bool IsUseQuestItem(PubRareRequestMissionType type, string target) => false;
}
