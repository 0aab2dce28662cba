/*
 * Announces the moment when the started advent quest becomes fulfilled. Quests that want items are
 * checked against what the player holds, and quests that want deeds by the progress in
 * `AdventQuestDataManager`. Without a started quest both methods do nothing.
 */
namespace Quillmoor;

/// <summary>Counts an action for the quests that prepare the advent event.</summary>
public static class AdventQuestProcedure
{
    private static AdventQuestDataManager State => Game.PlayerData.AdventQuestDataManager;

    public static void CheckBaseCommission(int baseItemIndex, int stackCount)
    {
        if (State.StartedSpec is not { } quest) return;
        CollectionChange change =
            RequestRules.CheckCollection(AdventQuestRules.ItemsWanted(quest), baseItemIndex, stackCount, PlayerHoldings.Current);
        if (change == CollectionChange.JustCompleted) UiSysMsgRequestClear.CreateAndPushMessage(quest);
    }

    /// <summary>For <see cref="DeedProcedure"/>.</summary>
    public static void Count(Deed deed)
    {
        if (State.StartedSpec is not { } quest) return;
        int before = State.CurrentProgress, after = AdventQuestRules.Advance(quest, before, deed);
        State.CurrentProgress = after;
        // The message comes on the step that reaches the goal. With 5 wanted, going from 4 to 5
        // announces it, while a further deed that leaves it at 5 does not.
        if (after > before && after == quest.rareSpec.ClearConditionNum) UiSysMsgRequestClear.CreateAndPushMessage(quest);
    }
}
