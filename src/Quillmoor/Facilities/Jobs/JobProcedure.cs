namespace Quillmoor;

/// <summary>What all timed work of heroes does alike.</summary>
public static class JobProcedure
{
    private static QuillmoorConstants Constants => Game.QuillmoorConstantSpecManager.Constants;

    /// <summary>0 once the job is done.</summary>
    /// <param name="pricedSeconds">The length from which this kind of work is priced; the server goes by the same.</param>
    public static int GetGemCost(WorkType type, UTCDateTime finishTime, int pricedSeconds) => finishTime <= TimeManager.Now
        ? 0
        : CommonCalculator.GetImmediatelyCompleteGemCost(Constants, type, (int)(finishTime - TimeManager.Now).TotalSeconds, pricedSeconds);

    /// <summary>The answer gets through only if the gems can be paid.</summary>
    /// <param name="finish">Gets the price: none for a job that has ended while the question was open.</param>
    public static void AskToFinishNow(int gems, UTCDateTime finishTime, Action<int> finish) =>
        UiWinSimpleConfirmUseGem.Create(gems, ConstString.UI_UseGemForImmediateCompletionConfirmMsgFormat,
            () => finish(finishTime > TimeManager.Now ? gems : 0), cancelHandler: null);

    /// <summary>Work that has ended while the question was open is collected instead of thrown away.</summary>
    public static void AskToCancel(string question, Func<bool> isOver, Action collect, Action cancel) =>
        UiWinSimpleConfirm.CreateB1(question, () => (isOver() ? collect : cancel)());

    /// <summary>An id that names no hero is logged and left out: one bad record must not close the inn.</summary>
    public static List<HeroData> FindWorkers(IEnumerable<long> ids)
    {
        List<HeroData> workers = [];
        foreach (long id in ids)
        {
            if (Game.PlayerData.HeroManager.TryFindById(id) is { } hero) workers.Add(hero);
            else LoggerQM.Error($"A job names the hero {id}, who is not there.");
        }

        return workers;
    }

    /// <param name="ownerId">The id of the job, or of the room that it runs in.</param>
    public static void SetBusy(IEnumerable<HeroData> workers, long ownerId, HeroActionType work)
    {
        foreach (HeroData hero in workers)
        {
            hero.OwnerPartyID = ownerId;
            hero.ActionType.AddActionType(work);
        }
    }

    public static void SetIdle(IEnumerable<HeroData> workers, HeroActionType work)
    {
        foreach (HeroData hero in workers)
        {
            hero.OwnerPartyID = 0;
            hero.ActionType.ClearActionType(work);
        }
    }
}
