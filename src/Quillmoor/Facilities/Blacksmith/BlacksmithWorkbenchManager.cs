namespace Quillmoor;

/// <summary>Which job stands on which bench of the smithy.</summary>
public sealed class BlacksmithWorkbenchManager
{
    private readonly Dictionary<int, BlacksmithLabor> workBenches = [];

    /// <summary>Follows the level of the room; 0 without one.</summary>
    public int WorkBenchMaxCount { get; private set; }

    /// <summary>At login, before the jobs are restored.</summary>
    public void Init()
    {
        workBenches.Clear();
        CheckWorkbenchCount();
        InnCustomManager.OnAddOrEnhanceLevelDone += CheckWorkbenchCount;
    }

    public void CheckWorkbenchCount() => WorkBenchMaxCount = SmithyProcedure.RoomSpec?.BenchCount ?? WorkBenchMaxCount;

    /// <returns>False when the bench is taken; it keeps its job then.</returns>
    public bool RegisterWork(int workbenchIndex, BlacksmithLabor work)
    {
        if (workbenchIndex >= WorkBenchMaxCount) DebugPellix.LogError("WorkbenchIndex is over max value");
        if (workBenches.TryAdd(workbenchIndex, work)) return true;

        DebugPellix.LogError("Workbench is alredy occupied");
        return false;
    }

    public void DeregisterWork(int workbenchIndex) => workBenches.Remove(workbenchIndex);

    public BlacksmithLabor? GetWork(int workbenchIndex) => workBenches.GetValueOrDefault(workbenchIndex);
}
