/*
 * Brings the accepted commissions up to date after something has happened to the player. A change
 * of items only has its outcome judged against the current holdings, while a deed moves the
 * progress stored in each commission.
 */
namespace Quillmoor;

/// <summary>Counts an action for the pub's commissions.</summary>
public static class PubRequestProcedure
{
    private static PubRequestDataManager Pub => Game.PlayerData.PubRequestDataManager;

    /// <summary>So many of an item have come or gone.</summary>
    public static void CheckBaseCommission(int baseItemIndex, int stackCount)
    {
        foreach (PubRequest commission in Pub.AcceptedCommissions)
        {
            CollectionChange change = RequestRules.CheckCollection(commission.Spec, baseItemIndex, stackCount, PlayerHoldings.Current);
            if (change == CollectionChange.Incomplete) Pub.SetNewIcon();
            if (change == CollectionChange.JustCompleted) UiSysMsgRequestClear.CreateAndPushMessage(commission.Spec);
        }

        QuestInfo.Refresh();
    }

    /// <summary>For <see cref="DeedProcedure"/>.</summary>
    public static void Count(Deed deed)
    {
        if (!deed.CountsForCommissions()) return;
        foreach (PubRequest commission in Pub.AcceptedCommissions)
        {
            // The old value is kept so that the message comes only with a deed that changes the
            // progress: with a goal of 5, going from 4 to 5 announces it, and a deed that leaves
            // it at 5 stays silent.
            int before = commission.CurrentProgress;
            commission.CurrentProgress = RequestRules.Advance(commission.Spec, before, deed, PlayerHoldings.Current);
            if (commission.CurrentProgress != before && commission.IsGoalReached) UiSysMsgRequestClear.CreateAndPushMessage(commission.Spec);
        }
    }
}
