using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

/// <summary>The waves of one run. The early ones are loaded before the fight, each later one a step ahead of its arrival.</summary>
public sealed class WaveControl
{
    private readonly ModuleDungeonControllerBase dungeonControl;
    private readonly List<WaveData> waveList;
    private readonly StageData stage;
    private double _waveStartTime;

    public WaveControl(ModuleDungeonControllerBase dungeonControl, List<WaveData> waveList, StageData stage)
    {
        this.dungeonControl = dungeonControl;
        this.waveList = waveList;
        this.stage = stage;
        MonsterActorLoadControl = new(dungeonControl);
        moveControl = new(dungeonControl, MonsterActorLoadControl, this, stage, waveList);
    }

    public WaveMonsterActorLoadControl MonsterActorLoadControl { get; }

    public WaveMonsterMoveControl moveControl { get; }

    /// <summary>Begins to load the waves that would come too soon to be loaded during the fight, and names them.</summary>
    public List<WaveData> PrepareWaveThatShouldBePreloaded(int skipWave, float skipTime)
    {
        List<WaveData> early = [.. waveList.Skip(skipWave).Where(wave => WaveMonsterMoveControl.IsStartedMiddleOfGauge(wave, skipTime))];
        early.ForEach(StartLoading);
        return early;
    }

    public IEnumerator<Wait> WaitForWaveMonsterPreloading(List<WaveData> watingList)
    {
        foreach (WaveData wave in watingList) yield return Wait.For(WaitForMonsterActorLoading(wave));
        LoadWaveAfter(watingList[^1]);
    }

    public IEnumerator<Wait> WaitForMonsterActorLoading(WaveData waveData) => MonsterActorLoadControl.WaitForLoading(waveData);

    public void LoadWaveAfter(WaveData wave)
    {
        if (wave.Index < waveList.Count) StartLoading(waveList[wave.Index]);
    }

    /// <summary>Starts the timers of all waves from a position of the list on.</summary>
    public void BeginWave(int startWave, float skipTime)
    {
        _waveStartTime = GameTime.Now;
        foreach (WaveData wave in waveList.Skip(startWave)) dungeonControl.Run(moveControl.WaveTimerStart(wave, waveList.Count, skipTime));
    }

    /// <summary>In the endless dungeon, mimics fill the time until the next wave.</summary>
    public void OnWaveCleared(int waveIndex)
    {
        if (waveIndex < waveList.Count) dungeonControl.Run(moveControl.OnWaveCleared(_waveStartTime, waveIndex));
    }

    public void Clear() => MonsterActorLoadControl.Clear();

    private void StartLoading(WaveData wave) => dungeonControl.Run(MonsterActorLoadControl.Load(stage, wave));
}
