/*
 * Rewards a wave cleared early in the endless dungeon. OnWaveCleared loads one mimic for each
 * whole second saved, has ReleaseMimics send them into battle in groups, and stores the time still
 * left as a bring-forward. Each running WaveTimerStart takes that amount once and notes its wave
 * in _adjustedWaveTime.
 */
using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

// The endless dungeon pays an early clear with a mimic for each second saved, and then brings the later waves forward.
public sealed partial class WaveMonsterMoveControl
{
    private const int MimicsAtOnce = 3, LastMimicOffset = 6;
    private const float SecondsBetweenMimics = .5f;

    /// <summary>The waves whose timers have taken the latest bring-forward.</summary>
    private readonly HashSet<int> _adjustedWaveTime = [];
    private float _adjustTimeSeconds, _totalAdjustTimeSeconds;

    /// <summary>
    /// The timers start with the skipped time already taken off, so the total must begin with it
    /// too.
    /// </summary>
    public void SetSkipTime(float skipTime) => _totalAdjustTimeSeconds = skipTime;

    /// <param name="waveIndex">The number of the wave that was cleared; not that of the last.</param>
    public IEnumerator<Wait> OnWaveCleared(double waveStartTime, int waveIndex)
    {
        double clearedAt = GameTime.Now;
        // Wave numbers start at 1, so this index gives the next wave. At 60 seconds, with a march
        // of 4 and 10 brought forward, it is due at 54; a clear at 30 saves 24.
        float due = waveList[waveIndex].WaveTimeSec + runningTimeToReachEngagePositionFromSpawnedPosition - _totalAdjustTimeSeconds;
        float saved = due - (float)(clearedAt - waveStartTime);
        if (saved < 1) yield break;

        WaveData bonus = Game.WaveSpec.GetWaveData(stage.StageSpec.WaveGroupName + BonusSuffix)[waveIndex - 1];
        IReadOnlyList<float> weights = ((InfiniteDungeonController)dungeonControl).GetMimicProbList();
        yield return Wait.For(monsterActorLoadControl.LoadRandomMimicList(stage, bonus, (int)saved, weights));
        yield return Wait.For(monsterActorLoadControl.WaitForLoading(bonus));
        ((BattleDungeonPlayingUI)PlayingUI).SetCurrentWaveLabel(waveIndex, isBonus: true);
        yield return Wait.For(ReleaseMimics(MonstersOf(bonus)));

        float left = saved - (float)(GameTime.Now - clearedAt);
        // There is no yield from here to the end, so no timer sees the emptied set with the old
        // amount.
        _adjustedWaveTime.Clear();
        // With 20 seconds left this gives 12.5, so the next wave arrives in 7.5. With 7.5 or less
        // left, nothing is brought forward.
        _adjustTimeSeconds = Math.Max(0, left - runningTimeToReachSpawnPositionFromGaugeMax + SecondsBetweenMimics);
        _totalAdjustTimeSeconds += _adjustTimeSeconds;
    }

    private IEnumerator<Wait> ReleaseMimics(List<HeroActor> mimics)
    {
        for (int appeared = 0; appeared < mimics.Count; appeared += MimicsAtOnce)
        {
            List<HeroActor> group = [.. mimics.Skip(appeared).Take(MimicsAtOnce).Where(mimic => mimic.Exists())];
            // For 12 mimics the offsets are 0, 3, 6 and 6.
            yield return Wait.For(stage.PositioningAndSetEffectOnMonster(group, Math.Min(appeared, LastMimicOffset)));
            dungeonControl.BattleStart(group, hasBoss: false, isInvokedFromTutorial: false);
            yield return Wait.Seconds(SecondsBetweenMimics);
        }
    }
}
