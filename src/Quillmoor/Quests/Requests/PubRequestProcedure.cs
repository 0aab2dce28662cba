namespace Quillmoor;

/// <summary>Counts an action for the pub's commissions. Called first, then the advent, main and event quests.</summary>
public static class PubRequestProcedure
{
    private static PubRequestDataManager Pub => GameInstance.Instance.PlayerData.PubRequestDataManager;

    public static void UpdateCommissionProgress(StageSpec spec) => Count(Deed.Cleared(spec));

    public static void UpdateCommissionProgress(ExplorationSpec spec) => Count(Deed.Explored(spec));

    public static void UpdateCommissionProgress(PubRareRequestMissionType type) => Count(new(type));

    public static void UpdateCommissionProgress(PubRareRequestMissionType type, string workName) => Count(new(type, workName));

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

    private static void Count(Deed deed)
    {
        if (!deed.CountsForCommissions()) return;
        foreach (PubRequest commission in Pub.AcceptedCommissions)
        {
            int before = commission.CurrentProgress;
            commission.CurrentProgress = RequestRules.Advance(commission.Spec, before, deed, PlayerHoldings.Current);
            if (commission.CurrentProgress != before && commission.IsGoalReached) UiSysMsgRequestClear.CreateAndPushMessage(commission.Spec);
        }

        QuestInfo.Refresh();
    }
}
