using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

/// <summary>Makes the monsters of a run and keeps them by the number of their wave. A wave is loaded once; a second try does nothing.</summary>
public sealed class WaveMonsterActorLoadControl(ModuleDungeonControllerBase dungeonControl)
{
    private readonly HashSet<int> waveLoadingDone = [];
    private readonly Dictionary<int, List<HeroActor>> waveMonsterLists = [];

    public IEnumerator<Wait> Load(StageData stage, WaveData wave) => Load(wave, monsters => stage.LoadMonsters(wave, monsters));

    public IEnumerator<Wait> LoadRandomMimicList(StageData stage, WaveData waveData, int count, IReadOnlyList<float> prob) =>
        Load(waveData, mimics => stage.GenerateRandomMimics(waveData, mimics, count, prob));

    public List<HeroActor>? GetWaveMonsterList(WaveData waveData) => IsWaveLoadingDone(waveData.Index) ? waveMonsterLists[waveData.Index] : null;

    public bool IsWaveLoadingDone(int waveIndex) => waveLoadingDone.Contains(waveIndex);

    public IEnumerator<Wait> WaitForLoading(WaveData waveData)
    {
        while (!IsWaveLoadingDone(waveData.Index)) yield return Wait.Frame;
    }

    /// <summary>Also removes the records of those whose bodies are gone.</summary>
    public void Clear()
    {
        foreach (List<HeroActor> monsters in waveMonsterLists.Values)
        {
            monsters.ForEach(monster => HeroProcedure.RemoveHero(monster.HeroData));
            monsters.Clear();
        }

        waveMonsterLists.Clear();
        waveLoadingDone.Clear();
    }

    private IEnumerator<Wait> Load(WaveData wave, Func<List<HeroActor>, IEnumerator<Wait>> spawn)
    {
        List<HeroActor> monsters = [];
        if (dungeonControl.IsFightOver || !waveMonsterLists.TryAdd(wave.Index, monsters)) yield break;

        // On the game's root, so that it outlives a teardown and can remove the bodies that were still being made.
        yield return Wait.For(Game.Run(spawn(monsters)));
        waveLoadingDone.Add(wave.Index);
    }
}
