/*
 * Takes a fight from its last blow to the result window. A win runs through the base class's
 * ending to OnStageCleared, which reports at once; a loss is reported when the player leaves, in
 * CloseBattle. Reporting ends the battle on the server, then fetches the new status and the
 * neighbours on the leaderboard. That answer and the player's leaving may come in either order:
 * showResult and hasLeft record which has happened, and the later of the two opens the window.
 */
namespace Quillmoor;

// Victory or defeat, the teardown, and the way to the result.
public sealed partial class ArenaBattleDungeonController
{
    public override void OnAllWaveEnemyDied(LevelData lvData, HeroData lastEnemy)
    {
        Game.GlobalEffectSoundManager.PlayDungeonVictorySound();
        StopFight();
        BeginClearEnding(lastEnemy);
    }

    public override void OnAllPartyMemberDied(LevelData lvData, HeroData hero)
    {
        StopFight();
        Run(ShowFailureOnceFallen(lvData, hero));
        // The surviving enemies cheer. Their tactics and movement are stopped first, so that
        // neither goes on under the cheering.
        foreach (HeroActor enemy in AllEnemyList.Where(enemy => enemy.AmIAlive))
        {
            enemy.HeroData.StopTactics();
            enemy.moveControl.Stop();
            enemy.ChangeState(HeroActorStateType.BattleCry);
        }
    }

    public override void OnStageCleared()
    {
        // A second call must not report the victory again, and a party that has died can't win.
        if (IsStageCleared || AllPartyDied) return;
        // Has to be set before the report, which sends this flag as the outcome.
        IsStageCleared = true;
        Hud.ShowVictoryUI();
        ReportOutcome();
    }

    /// <summary>Who leaves before the victory has lost.</summary>
    public override void SendReturnToInnInfo()
    {
        // Stops the clock even when there is no stage left to close.
        isPlaying = false;
        if (stage is not null) CloseBattle();
    }

    public override void OnDungeonCleared(LevelData lvData)
    {
        // Comes first, so that nothing done to the heroes below is tallied or drawn as part of the
        // fight.
        StopListening();
        View.ShowWorldMap();
        UIController.TerminateUI();
        SetPvPStatus([.. lvData.FriendActors, .. lvData.EnemyActors], isPvP: false);
        enemyHeroes.ForEach(HeroProcedure.RemoveHero);
        RemoveEnemyActors();
        // The player's heroes outlive the fight, unlike the enemies: they lose only their actors,
        // and the PvP mark and the buffs are taken off before they are made ready again.
        foreach (HeroData hero in playerHeroes)
        {
            hero.ActionType.ClearActionType(HeroActionType.PvP);
            hero.Parameters.InitBuffs();
            HeroProcedure.RemoveHeroActorOnly(hero);
            HeroProcedure.ReadyForBattle(hero);
        }

        IsStageReady = false;
        RemoveDungeonAndHeroActors(lvData);
    }

    protected override IEnumerator<Wait> WaitRealEndingAndClear(HeroData? lastEnemy)
    {
        yield return Wait.For(EndFighting(lastEnemy));
        // The last friend may have fallen while the ending played. Then there is no victory, and
        // the fight is reported as lost on leaving.
        if (LevelData.LiveFriendCount == 0) yield break;
        yield return Wait.For(Celebrate());
        OnStageCleared();
    }

    private void StopFight()
    {
        isPlaying = false;
        Hud.HideTeams();
        Hud.ExitButtonControl.Hide();
    }

    private void CloseBattle()
    {
        // A victory has been reported already, so this sends defeats.
        if (!IsStageCleared) ReportOutcome();
        // Set before the call below: if the answer isn't there yet, showResult is null and nothing
        // opens now, but the answer will find the flag and open the window itself.
        hasLeft = true;
        LeaveStage();
        showResult?.Invoke();
    }

    /// <summary>
    /// A victory is reported as soon as it is seen: whoever closes the game then has won all the same. Its result is fetched with it, as the player
    /// may let the victory stand until the next season.
    /// </summary>
    private void ReportOutcome() => ArenaProcedure.EndBattle(IsStageCleared, isHonorArena, () =>
    {
        if (!isHonorArena) CountFight();
        ArenaService service = new(isHonorArena);
        // Asks for one place on either side: at rank 5, for 4 to 6.
        service.Status(status => service.SelectLeaderboard(status.Rank - 1, status.Rank + 1, around =>
        {
            showResult = () => ShowResult(status, around);
            if (hasLeft) showResult();
        }));
    });

    /// <summary>Won or lost. The honor arena counts for no quest.</summary>
    private void CountFight()
    {
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.PvpPlayCount, 1);
        DeedProcedure.Report(Deed.ArenaFight(playerInfo.GetHeroes().Select(hero => hero.HeroSpec)));
    }

    private void ShowResult(ArenaStatusInfo status, ArenaRankerShortProfile[] around)
    {
        // The player is among the rows asked for and has to go, so that the ends of the sorted
        // list are the neighbours.
        List<ArenaRankerShortProfile> others = [.. around.Where(other => other.UserID != playerInfo.UserID).OrderBy(other => other.Rank)];
        (ArenaRankerShortProfile? above, ArenaRankerShortProfile? below) = others switch
        {
            [] => (null, null),
            [var only] => only.Rank < status.Rank ? (only, null) : (null, only),
            _ => (others[0], others[^1]),
        };
        // The neighbours are renumbered around the player's own rank, whatever the leaderboard
        // said: at rank 5 they become 4 and 6.
        above?.Rank = status.Rank - 1;
        below?.Rank = status.Rank + 1;
        ArenaProcedure.ShowResultPopup(
            IsStageCleared, playerInfo, enemyInfo, playerAnalysisMap, enemyAnalysisMap, status, status.Rank == 0 ? null : below, above, isHonorArena);
    }
}
