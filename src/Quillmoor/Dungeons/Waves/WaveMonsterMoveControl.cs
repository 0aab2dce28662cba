using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

/// <summary>Brings the waves of a stage in by the clock: first as an icon on the gauge, then as monsters that run out of the tunnels.</summary>
public sealed partial class WaveMonsterMoveControl(
    ModuleDungeonControllerBase dungeonControl, WaveMonsterActorLoadControl monsterActorLoadControl, WaveControl waveControl, StageData stage,
    List<WaveData> waveList)
{
    public const float runningTimeToReachSpawnPositionFromGaugeMax = 8, runningTimeToReachEngagePositionFromSpawnedPosition = SecondsOfMarch;

    private const float GaugeSeconds = runningTimeToReachSpawnPositionFromGaugeMax + runningTimeToReachEngagePositionFromSpawnedPosition;

    private static GameInstance Game => GameInstance.Instance;

    private ModuleDungeonPlayingUIBase PlayingUI => dungeonControl.UIController.PlayingUI!;

    /// <summary>The wave is on the gauge from the start, so its monsters must be loaded before the fight.</summary>
    public static bool IsStartedMiddleOfGauge(WaveData waveData, float skipTime) =>
        waveData.Index < 2 || waveData.WaveTimeSec - skipTime < runningTimeToReachSpawnPositionFromGaugeMax;

    /// <summary>The timer of one wave. It stands still while the party lies dead, and while the wave's monsters are still being made.</summary>
    public IEnumerator<Wait> WaveTimerStart(WaveData waveData, int maxWave, float skipTime)
    {
        float remaining = waveData.WaveTimeSec + runningTimeToReachEngagePositionFromSpawnedPosition - skipTime;
        int monsterCount = WaveMonsterCountProcedure.GetMonsterCountInWave(waveData);
        bool hasBoss = WaveMonsterCountProcedure.HasBoss(waveData);
        bool isOnGauge = false, isSent = false;
        for (; ; )
        {
            while (dungeonControl.IsFightOver) yield return Wait.Frame;
            remaining -= GameTime.Step;
            if (_adjustedWaveTime.Add(waveData.Index)) remaining -= _adjustTimeSeconds;
            if (remaining <= GaugeSeconds && !isOnGauge)
            {
                if (!IsStartedMiddleOfGauge(waveData, skipTime))
                {
                    yield return Wait.For(waveControl.WaitForMonsterActorLoading(waveData));
                    waveControl.LoadWaveAfter(waveData);
                    if (dungeonControl.IsFightOver) continue;
                }

                PlayingUI.RegisterWaveIcon(waveData.Index, monsterCount, hasBoss);
                isOnGauge = true;
            }

            if (isOnGauge) PlayingUI.SetWaveIconPosition(waveData.Index, remaining, GaugeSeconds);
            if (remaining <= runningTimeToReachEngagePositionFromSpawnedPosition && !isSent)
            {
                isSent = true;
                InitMonsterActorFingerKickIndicator(waveData);
                dungeonControl.Run(MoveActors(waveData, hasBoss));
            }

            if (remaining < 0) break;
            yield return Wait.Frame;
        }

        if (hasBoss && ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus() is not InfiniteDungeonController)
        {
            Game.GlobalEffectSoundManager.PlayBossWarningSound();
            PlayingUI.WarnOfWave(ShowWarning());
        }

        PlayingUI.ClearWaveIcon(waveData.Index);
        PlayingUI.AddWaveMonsterCount(monsterCount);
        if (waveData.Index >= maxWave) PlayingUI.CloseWaveGauge();
    }

    /// <summary>The battle starts when the first of them has arrived.</summary>
    public IEnumerator<Wait> MoveActors(WaveData waveData, bool hasBoss)
    {
        if (dungeonControl.IsFightOver) yield break;
        List<HeroActor> monsters = MonstersOf(waveData);
        LevelActorBoxConnector places = stage.LevelData!.LvRendering!.BoxConnector;
        List<SceneObject> tunnels = places.EnemySpawnInitPositions;
        foreach (HeroActor monster in monsters.Where(monster => monster.Exists() && monster.AmIAlive))
        {
            monster.moveControl.SetRunDirectTargetPosition(tunnels[monster.FormationIndex % tunnels.Count].Position);
            monster.moveControl.AddTargetPosition(places.EnemyPositions[monster.FormationIndex].Position);
        }

        do yield return Wait.Frame;
        while (!monsters.Exists(static monster => monster.Exists() && monster.AmIAlive && !monster.moveControl.isMoving));

        dungeonControl.OnWaveStarted();
        dungeonControl.BattleStart(monsters, hasBoss, isInvokedFromTutorial: false);
    }

    public IEnumerator<Wait> ShowWarning()
    {
        GlobalObjectHolder tuning = Game.GlobalObjects;
        for (int blink = 0; blink < tuning.warningCount && !dungeonControl.IsFightOver; blink++)
        {
            yield return Wait.For(PlayingUI.ShowingWarning());
            yield return Wait.Seconds(tuning.warningShow);
            yield return Wait.For(PlayingUI.HidingWarning());
            yield return Wait.Seconds(tuning.warningHide);
        }
    }

    public void InitMonsterActorFingerKickIndicator(WaveData waveData) => BombGoblinActorControl.MarkGoblins(MonstersOf(waveData));

    private List<HeroActor> MonstersOf(WaveData wave) => monsterActorLoadControl.GetWaveMonsterList(wave) ?? [];
}
