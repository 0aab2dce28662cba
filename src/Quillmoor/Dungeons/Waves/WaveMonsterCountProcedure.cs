/*
 * Counts the monsters of a wave or a stage and looks for bosses, with empty spawn places left out
 * by MonstersOf.
 */
using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

public static class WaveMonsterCountProcedure
{
    public static int GetMonsterCountInWave(WaveData waveData) => MonstersOf(waveData).Count();

    /// <summary>
    /// Bonus waves belong to a group of their own and aren't counted.
    /// </summary>
    public static int GetMaxMonsterCount(StageData stage) => Game.WaveSpec.GetWaveData(stage.StageSpec.WaveGroupName).Sum(GetMonsterCountInWave);

    public static bool HasBoss(WaveData waveData) => MonstersOf(waveData).Any(name => Game.HeroSpec.FindByName(name).IsBoss);

    private static IEnumerable<string> MonstersOf(WaveData wave) => wave.SpawnMonsterNames.Where(name => !SpecItemStringNullChecker.isNone(name));
}
