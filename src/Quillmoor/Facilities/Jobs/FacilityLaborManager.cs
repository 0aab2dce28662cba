namespace Quillmoor;

/// <summary>The jobs of a room: their busy workers, the one party that shows them all, and their boosts.</summary>
public abstract class FacilityLaborManager<TLabor>(LevelType room, HeroActionType work, HeroLaborEventType partyType, BoostWorkType boostType)
    where TLabor : FacilityLabor
{
    public TLabor? CurrShowingWork => WorkList.Find(labor => labor.Workers.Count > 0);

    protected static AccountData Account => Game.PlayerData.AccountData;

    /// <summary>Running and finished ones, the oldest first.</summary>
    protected List<TLabor> WorkList { get; } = [];

    /// <summary>The room's member of <see cref="AccountData"/>.</summary>
    protected abstract HeroLaborEventParty? Party { get; set; }

    public TLabor[] GetAllWorkList() => [.. WorkList];

    public bool IsBoostable() => WorkList.Exists(IsRunning) && BoostProcedure.IsBoostable(boostType);

    /// <summary>One request a running job.</summary>
    public void BoostWork()
    {
        foreach (TLabor labor in WorkList.FindAll(IsRunning))
            SendBoost(labor, () => labor.FinishTime = BoostProcedure.Apply(boostType, labor.InstanceID, labor.FinishTime));
    }

    protected abstract void SendBoost(TLabor labor, Action boosted);

    /// <summary>At login. The workers of a finished job stay busy, but are not seen.</summary>
    protected void Restore(IEnumerable<TLabor> labors)
    {
        foreach (TLabor labor in labors) Employ(labor);
        Game.ActorController.Run(ShowRunningWork());
    }

    /// <summary>For a job that the server has just begun.</summary>
    protected void Begin(TLabor labor)
    {
        Employ(labor);
        Game.ActorController.Run(AddLaborParty(labor));
    }

    /// <summary>For a job that the server has completed or cancelled. It keeps its list of workers.</summary>
    protected void End(TLabor labor)
    {
        JobProcedure.SetIdle(labor.Workers, work);
        CompleteLaborParty(labor);
        WorkList.Remove(labor);
        MenuItemNewIconControlProcedure.RemoveWork(labor.InstanceID);
    }

    private static bool IsRunning(TLabor labor) => labor.FinishTime > TimeManager.Now;

    private void Employ(TLabor labor)
    {
        JobProcedure.SetBusy(labor.Workers, labor.InstanceID, work);
        WorkList.Add(labor);
    }

    private IEnumerator<Wait> ShowRunningWork()
    {
        foreach (TLabor labor in GetAllWorkList())
            if (IsRunning(labor) && WorkList.Contains(labor)) yield return Wait.For(AddLaborParty(labor));
    }

    private IEnumerator<Wait> AddLaborParty(TLabor labor)
    {
        if (labor.Workers.Count == 0) yield break;

        if (Party is not null)
        {
            yield return Wait.For(Party.AddHeroesToParty(labor.Workers));
        }
        else if (Game.PlayerData.LevelManager.FindLevel(room) is { } level)
        {
            Party = HeroLaborEventParty.Create(labor.Workers, partyType, level);
            yield return Wait.For(Party.StartWorking());
        }
    }

    private void CompleteLaborParty(TLabor labor)
    {
        Party?.RemoveHeroesFromParty([.. labor.Workers]);
        if (Party is { Party.Count: 0 }) Party = null;
    }
}
