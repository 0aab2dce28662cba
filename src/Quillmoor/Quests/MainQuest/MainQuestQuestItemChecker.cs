/*
 * Tells whether the started main quest supplies a piece of work, by wrapping the work in a Deed
 * and asking RequestRules.SupplyFor.
 */
namespace Quillmoor;

/// <summary>Whether the current main quest brings the materials for a piece of work.</summary>
public static class MainQuestQuestItemChecker
{
    public static bool IsUseQuestItem(InnManagementSpec spec) => Supplies(Deed.Raised(spec.FloorLevelType));

    public static bool IsUseQuestItem(RestaurantSpec _) => Supplies(new Deed(PubRareRequestMissionType.Restaurant));

    public static bool IsUseQuestItem(PubRareRequestMissionType type, string target) => Supplies(new Deed(type, target));

    private static bool Supplies(Deed work)
    {
        MainQuestDataManager quests = Game.PlayerData.MainQuestDataManager;
        // With no started quest, null goes in as the quest and SupplyFor has to answer for it.
        return RequestRules.SupplyFor(work, quests.StartedQuest, quests.CurrentProgress, PlayerHoldings.Current) is not null;
    }
}
