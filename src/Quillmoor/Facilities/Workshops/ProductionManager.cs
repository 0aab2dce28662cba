namespace Quillmoor;

/// <summary>Starts and ends the jobs of the restaurant or the alchemy room. Nothing changes before the server has answered.</summary>
public abstract class ProductionManager<TLabor>(LevelType room, HeroActionType work, HeroLaborEventType partyType, BoostWorkType boostType)
    : FacilityLaborManager<TLabor>(room, work, partyType, boostType) where TLabor : ProductionLabor, new()
{
    public delegate void CallbackDelegate();

    /// <summary>For which a collected job counts.</summary>
    protected abstract PubRareRequestMissionType Mission { get; }

    protected abstract HeroMasteryType Mastery { get; }

    public TLabor? FindWorkBySpecID(int specIndex) => WorkList.Find(labor => labor.SpecIndex == specIndex);

    /// <param name="proposed">Names the recipe, the workers and the count; the callback gets the real job.</param>
    public void AddWork(TLabor proposed, CallbackDelegate<TLabor>? callback) =>
        SendStart(proposed.Workers.ConvertAll(hero => hero.InstanceID), proposed.SpecIndex, proposed.Count, labor =>
        {
            Begin(labor);
            foreach ((int item, int count) in ChooseMaterials(labor)) Game.PlayerData.InventoryData.RemoveMiscItem(item, count * labor.Count);
            AccountProcedure.Pay(CostType.Gold, labor.Spec!.RequireGold * labor.Count);
            OnStarted();
            callback?.Invoke(labor);
        });

    /// <summary>On time or early: the reply says how many gems it has cost.</summary>
    public void CompleteWork(TLabor labor, CallbackDelegate? callback) => SendComplete(labor, reply =>
    {
        End(labor);
        int learnt = MasteryPointProcedure.Teach(labor.Workers, Mastery, labor.Spec!.RewardMastery);
        Game.PlayerData.InventoryData.AddMiscItem(reply.ResultProduct.BaseItemIndex, reply.ResultProduct.StackCount);
        ShowResult(labor, reply.ResultProduct.Unpack(Game.ItemGenSpec), learnt);
        if (reply.UseGem > 0) AccountProcedure.Pay(CostType.Gem, reply.UseGem);

        DeedProcedure.Report(new Deed(Mission));
        callback?.Invoke();
    });

    /// <summary>Nothing is given back.</summary>
    public void CancelWork(TLabor labor, CallbackDelegate? callback) => SendCancel(labor, () =>
    {
        End(labor);
        callback?.Invoke();
    });

    protected static TLabor Unpack(ProductionInfo job, int specIndex) => new()
    {
        InstanceID = job.InstanceID,
        Workers = JobProcedure.FindWorkers(job.WorkersID),
        SpecIndex = specIndex,
        Count = job.Count,
        StartTime = job.StartTime,
        FinishTime = job.FinishTime,
    };

    /// <summary>One bad record must not close the inn.</summary>
    protected static bool HasRecipe(TLabor labor)
    {
        if (labor.Spec is null) LoggerQM.Error($"The job {labor.InstanceID} names the recipe {labor.SpecIndex}, which is not there.");
        return labor.Spec is not null;
    }

    protected abstract void SendStart(List<long> workerIds, int specIndex, int count, Action<TLabor> started);

    protected abstract void SendComplete(TLabor labor, Action<ProductInfo> completed);

    protected abstract void SendCancel(TLabor labor, Action cancelled);

    /// <summary>What each batch of a job that has just begun uses up.</summary>
    protected virtual IEnumerable<(int Item, int Count)> ChooseMaterials(TLabor labor) => MaterialRules.Of(labor.Spec!);

    protected abstract void OnStarted();

    /// <param name="learnt">By the workers.</param>
    protected abstract void ShowResult(TLabor labor, ItemInstance product, int learnt);
}
