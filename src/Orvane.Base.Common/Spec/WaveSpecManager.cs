using Kestrom.Engine.Log;

namespace Orvane.Base.Common.Spec;

/// <summary>The monster waves of stages, by wave group.</summary>
public sealed class WaveSpecManager
{
    /// <summary>Ends the name of the group that holds the waves between those of another group.</summary>
    public const string BonusSuffix = "_Bonus";

    /// <summary>A wave takes so long from its tunnels to the fight.</summary>
    public const int SecondsOfMarch = 2;

    private readonly Dictionary<string, List<WaveData>> waveListMap = [];

    public WaveSpecManager(ISpecLoader<WaveSpec> loader)
    {
        foreach (WaveSpec row in loader.GetAllSpecList())
        {
            if (!waveListMap.TryGetValue(row.WaveGroup, out List<WaveData>? waves)) waveListMap[row.WaveGroup] = waves = [];
            if (waves.Exists(wave => wave.Index == row.Index))
                LoggerQM.Warning($"Duplicated wave index[{row.Index}] in same wave group[{row.WaveGroup}]");
            waves.Add(new WaveData(row));
        }
        foreach (List<WaveData> waves in waveListMap.Values) waves.Sort((a, b) => a.Index.CompareTo(b.Index));
    }

    /// <summary>The waves in order.</summary>
    public List<WaveData> GetWaveData(string waveGroupName) =>
        waveListMap.GetValueOrDefault(waveGroupName) ?? throw new KeyNotFoundException("No wave data for " + waveGroupName);

    public bool IsLastWave(string waveGroupName, int waveCount) => waveCount >= GetWaveData(waveGroupName).Count;

    public sealed class WaveData(WaveSpec row)
    {
        public int Index { get; } = row.Index;

        public int WaveTimeSec { get; } = row.WaveTimeSec;

        public int WaveLevel { get; } = row.WaveLevel;

        /// <summary>Nine formation slots; null or "none" is an empty one.</summary>
        public List<string> SpawnMonsterNames { get; } =
        [
            row.MonsterName1, row.MonsterName2, row.MonsterName3, row.MonsterName4, row.MonsterName5,
            row.MonsterName6, row.MonsterName7, row.MonsterName8, row.MonsterName9,
        ];

        public int SkipPower { get; } = row.SkipPower;

        public int SkipScore { get; } = row.SkipScore;
    }
}
