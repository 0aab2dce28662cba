using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

/// <summary>Brings the waves of a stage in by the clock: first as an icon on the gauge, then as monsters that run out of the tunnels.</summary>
public sealed partial class WaveMonsterMoveControl(
    ModuleDungeonControllerBase dungeonControl, WaveMonsterActorLoadControl monsterActorLoadControl, WaveControl waveControl, StageData stage,
    List<WaveData> waveList)
{
    public const float runningTimeToReachSpawnPositionFromGaugeMax = 8, runningTimeToReachEngagePositionFromSpawnedPosition = SecondsOfMarch;

    /// <summary>How far the dark of a tunnel reaches, from the place before its mouth.</summary>
    private const float TunnelDepth = 1.4f;

    /// <summary>How far before that place the largest have grown to their full size.</summary>
    private const float GrowingDepth = 1.4f;
    private const float WidestInTunnel = 1, ScaleInTunnel = .45f;

    private const float GaugeSeconds = runningTimeToReachSpawnPositionFromGaugeMax + runningTimeToReachEngagePositionFromSpawnedPosition;

    private static readonly Color TunnelLight = new(.3f, .2f, .38f);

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
            if (dungeonControl.IsFightOver)
            {
                while (dungeonControl.IsFightOver) yield return Wait.Frame;

                // The defeat has emptied the gauge.
                if (isOnGauge) PlayingUI.RegisterWaveIcon(waveData.Index, monsterCount, hasBoss);
            }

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
            PlayingUI.WarnOfBoss(ShowWarning());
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
            Vector3 tunnel = tunnels[monster.FormationIndex % tunnels.Count].Position;
            monster.RunPausing(ComeOutOfTheDark(monster, tunnel));
            monster.moveControl.SetRunDirectTargetPosition(tunnel);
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

    /// <summary>
    /// Lit all over, a body would seem to break through a dark wall bit by bit. One that is wider than its tunnel comes out small and grows.
    /// </summary>
    private static IEnumerator<Wait> ComeOutOfTheDark(HeroActor monster, Vector3 tunnel)
    {
        Vector3 size = monster.Owner.LocalScale;
        float least = monster.HeroActorSpec.BodyRadius < WidestInTunnel ? 1 : ScaleInTunnel;
        for (float way = 1; way > 0 && monster.Exists() && monster.AmIAlive;)
        {
            // Whoever is stopped on the way, by a fight that has begun, isn't left in the dark.
            if (!monster.moveControl.isMoving) way -= GameTime.Step;
            float left = monster.Position.Z - tunnel.Z;
            way = Math.Clamp((left + GrowingDepth) / (TunnelDepth + GrowingDepth), 0, MathF.Max(0, way));
            monster.MaterialControl.LightControl.SetLight(Color.Mix(Color.White, TunnelLight, Math.Clamp(left / TunnelDepth, 0, way)));
            monster.Owner.LocalScale = size * float.Lerp(1, least, way);
            yield return Wait.Frame;
        }

        if (monster.Exists()) monster.Owner.LocalScale = size;
    }

    private List<HeroActor> MonstersOf(WaveData wave) => monsterActorLoadControl.GetWaveMonsterList(wave) ?? [];
}
