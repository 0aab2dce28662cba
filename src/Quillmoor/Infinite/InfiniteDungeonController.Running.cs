namespace Quillmoor;

// Waves and points, up to the record that goes to the server.
public sealed partial class InfiniteDungeonController
{
    private const int waveCheckPoint = 5;
    private const float SecondsToPointText = .3f;

    /// <summary>A wave has come and is not beaten yet.</summary>
    private bool _isWaveStarted;

    /// <summary>Giving up, the last wave's end and the party's death may overlap.</summary>
    private bool isRecordSent;

    /// <summary>Once it can be sent again. A second time, only the record is lost, and not the way out.</summary>
    private bool isRecordRefused;

    private bool _haveToShowResultPopup;

    private FrameTask? deathCamera;

    public override void OnWaveStarted()
    {
        _isWaveStarted = true;
        ProgressWave();
        if (_record.Wave % waveCheckPoint == 0) SaveProgress();
        Hud.SetCurrentWaveLabel(_record.Wave, isBonus: false);
    }

    public override void OnEnemyDied(LevelData lvData, HeroData enemy)
    {
        // The record is closed, and the result would show points that nobody got.
        if (!_isPlaying) return;

        int points = enemy.HeroSpec.KillPoint;
        if (points > 0)
        {
            AddScore(points);
            Run(CreatePointText(enemy, points));
        }

        HeroSizeType size = enemy.HeroSpec.HeroSizeType;
        _killCountMap[size] = KillCountByMimicSize(size) + 1;
        _killScoreMap[size] = ScoreByMimicSize(size) + points;
    }

    public override void OnAllWaveEnemyDied(LevelData lvData, HeroData lastEnemy)
    {
        if (!_isWaveStarted) return;
        _isWaveStarted = false;
        Game.BattleEventManager.Add(EventDungeonWaitBattle.Create(stage!));
        waveControl!.OnWaveCleared(_record.Wave);
        if (!Game.WaveSpec.IsLastWave(stage!.StageSpec.WaveGroupName, _record.Wave)) return;
        Hud.InfiniteGroup.Active = false;
        BeginClearEnding(lastEnemy);
    }

    /// <summary>Here a boss is one monster among others.</summary>
    public override void OnBossEnemyDied() { }

    public override void OnPartyMemberDied(LevelData lvData, HeroData hero)
    {
        if (!doNotSendHeroDeathMission && !isRecordSent) base.OnPartyMemberDied(lvData, hero);
        Hud.UpdateHeroRemainCountLabel();
    }

    public override void SendReturnToInnInfo() => SendClearedInfo();

    public override void OpenRewardPopUp()
    {
        if (!IsDungeonShown || !_haveToShowResultPopup) return;
        _haveToShowResultPopup = false;
        UiWinPopupInfiniteDungeonResult.Create(ClearInfo!);
    }

    protected override void SendClearedInfo()
    {
        if (isRecordSent) return;
        isRecordSent = true;
        _isPlaying = false;
        Hud.ClearScore();
        Hud.InfiniteGroup.Active = false;
        InfiniteDungeonReturnInfo request = new()
        {
            PartyID = party.InstanceID,
            PartyMembers = party.HeroInstanceIdList,
            Round = Round,
            Record = new() { Score = _record.Score, Wave = _record.Wave },
        };
        Game.Network.InfiniteDungeon.Return(request, OnRecordAccepted, OnRecordRefused);
    }

    protected override IEnumerator<Wait> WaitDead(LevelData lvData, HeroData hero)
    {
        Hud.InfiniteGroup.Active = false;
        CloseWindowsIfDungeonShown();
        while (hero.Actor is { isKilled: false }) yield return Wait.Frame;
        SendClearedInfo();
        AllPartyDied = true;
        PlayingUI.CloseWaveGauge();
        PlayingUI.BattleUIController.DisableSkillButtons();
        deathCamera = Run(cameraMoveControl.PlayDeathCamera());
        yield return Wait.For(deathCamera);
    }

    protected override void RemoveDungeonAndHeroActors(LevelData lvData)
    {
        // The heroes lose all buffs on the way home, so that nothing is left to take back.
        _helpItem = null;
        base.RemoveDungeonAndHeroActors(lvData);
        foreach (HeroData helper in _skipWaveHeroes) helper.ActionType.ClearActionType(HeroActionType.SkipWave);
        Game.SoundControl.FollowRun();
    }

    private void OnRecordAccepted(InfiniteDungeonReturnPermitInfo permit)
    {
        SetClearInfo(permit);
        Game.PlayerData.MailBox.UpdateNow();
        Run(Leave());
    }

    private FailoverActions OnRecordRefused(ServerFailureType failure)
    {
        if (isRecordRefused && NetworkEnvironment.IsRefusal(failure))
        {
            Run(LeaveWithoutRecord());
            return FailoverActions.NONE;
        }

        FailoverActions action = Game.NetworkEnvironment.DefaultFailOver(failure);
        if (action == FailoverActions.Retry) return action;
        isRecordRefused = true;
        isRecordSent = false;
        PlayingUI.ExitButtonControl.Show();
        return action;
    }

    private IEnumerator<Wait> LeaveWithoutRecord()
    {
        if (deathCamera is not null) yield return Wait.For(deathCamera);
        LeaveStage();
        DungeonRecoverControl.Remove(ConstString.UI_BattleResultLost);
    }

    /// <summary>The answer is often faster than the party's last moment.</summary>
    private IEnumerator<Wait> Leave()
    {
        if (deathCamera is not null) yield return Wait.For(deathCamera);

        // As after other fights, nothing comes over what is left to the player, nor over what follows it.
        UiWindowStack windows = MainUiConnector.Instance.WindowStack;
        if (IsDungeonShown && windows.IsLeftToPlayer) yield return Wait.Until(() => windows.Count == 0);
        _haveToShowResultPopup = true;
        stage?.LevelData?.OnDungeonCleared();
        OpenRewardPopUp();
    }

    /// <summary>A run that has ended out of sight shows its result when the player comes back.</summary>
    private void MoveIntoDungeon(ScreenType screenType) => OpenRewardPopUp();

    private void SaveProgress() => Game.NetworkEnvironment.InBackground(() => Game.Network.InfiniteDungeon.SaveProgress(new()
    {
        PartyID = party.InstanceID,
        PartyMembers = party.HeroInstanceIdList,
        CurrentHPs = partyMemberHeroData.ConvertAll(hero => hero.Parameters.CurHP),
        ReachedWaveCount = _record.Wave,
        EarnedScore = _record.Score,
        HeroesInBattle = AllFriendList.ConvertAll(friend => friend.HeroData.InstanceID),
    }, Game.NetworkEnvironment.FailOverInsistingThen(refused: null)));

    private static IEnumerator<Wait> CreatePointText(HeroData enemy, int killPoint)
    {
        yield return Wait.Seconds(SecondsToPointText);
        DamageTextManager.Manager.CreatePointText(enemy, killPoint);
    }
}
