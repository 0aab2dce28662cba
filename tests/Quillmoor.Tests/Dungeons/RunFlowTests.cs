/*
 * Follows a scenario run through deaths, waves, the boss, victory or defeat, and back to the inn,
 * mostly on one easy stage. PlayedRun enters and fights, while the tests step in at chosen
 * moments: they slay actors, refuse or hold requests, change the view or drop the run on the
 * server. Timing matters throughout, so a test first waits until the state it is about has been
 * reached and then acts. Results are read from the dungeon's actors, the account and the count of
 * reports sent to the server.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.DungeonsTests;

public sealed class RunFlowTests : IDisposable
{
    /// <summary>
    /// Return is the path by which the end of a run is reported; counting it tells how often that
    /// happened.
    /// </summary>
    private const string Stage = "Cave_Easy_01", Return = "/scenariodungeon/return";

    private readonly PlayedRun run = new();

    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    public void Dispose() => run.Dispose();

    [Fact]
    public void TheFirstHeroesWinTheFirstStageAndKeepWhatItPaid()
    {
        run.Played.ExpectCounted(ScenarioDungeonPlayCount, ClearedScenarioDungeonStageIndex, UsedStaminaAmount, AcquiredGoldAmount);
        long gold = PlayedGame.Account.GoldCount;
        run.Enter(Stage);
        Assert.True(FightToTheEnd());
        TakeReward();
        // The victory must be reported once, not again when the reward is taken.
        Assert.Equal(1, run.Played.Proxy.Count(Return));

        // After a restart, gold and the cleared stage have to come from what the server kept.
        run.Played.StartOn("device");
        EnterAgain();
        Assert.Equal(gold + Game.ScenarioDungeonStageSpec[Stage].RewardGold, PlayedGame.Account.GoldCount);
        Assert.True(Game.StageClearInfoManager.IsCleared(Game.ScenarioDungeonStageSpec[Stage]));
    }

    [Fact]
    public void WhatThePlayerOpensAfterTheBossHasFallenStaysOverTheVictory()
    {
        run.Enter(Stage);
        SlayAllWaves();
        Play("tap ChatBar/Open chat", "wait UIWinChat");
        // Waits for the cleared stage and a quiet connection, so that the victory arrives while
        // the chat is still open.
        Until(() => Dungeon.IsStageCleared && Game.NetworkEnvironment.RawClient.IsIdle);
        Play("wait 1", "tap UIWinChat/Close");
        TakeReward();
    }

    [Fact]
    public void ADeathAndAVictoryThatTheServerRefusesAreReportedAgain()
    {
        run.Enter(Stage);
        // Death first, victory second, since the victory ends the fight in which the death has to
        // happen.
        foreach (string report in (string[])["/dungeonherodeath/singlehero", Return])
        {
            run.Played.Proxy.Refuse(report, ServerFailureType.CouchbaseLockFailed);
            if (report == Return) SlayAllWaves();
            else Slay(Dungeon.AllFriendList[0]);
            // The rule stays until one report has been refused; once it is lifted, a repeated one
            // can get through.
            Until(() => run.Played.Proxy.Count(report) > 0);
            Play("wait .5");
            run.Played.Proxy.ClearRules();
            Until(() => Game.NetworkEnvironment.RawClient.IsIdle);
        }

        TakeReward();
    }

    [Fact]
    public void ADeathAndAVictoryThatTheServerRefusesForGoodCostTheResultAndNotTheEvening()
    {
        // Kept to be compared by reference at the end: the lost result must not have cost a new
        // start of the game.
        GameInstance evening = Game;
        run.Enter(Stage);
        // This failure is final, unlike the lock failure in the test above, which is answered by
        // reporting again.
        run.Played.Proxy.Refuse("/dungeonherodeath/singlehero", ServerFailureType.NoSpec);
        run.Played.Proxy.Refuse(Return, ServerFailureType.NoSpec);
        Slay(Dungeon.AllFriendList[0]);
        SlayAllWaves();
        Dismiss(ConstString.UI_BattleResultLost);
        run.Enter(Stage);
        Assert.Same(evening, Game);
    }

    [Fact]
    public void ADefeatPaysNothingWhenTheServerHasMissedADeath()
    {
        run.Enter(Stage);
        run.Played.Proxy.Refuse("/dungeonherodeath/singlehero", ServerFailureType.NoSpec);
        // The refused death is missing on the server, which therefore knows of fewer deaths than
        // the client. That must not turn the defeat into a clear.
        Dungeon.AllFriendList.ForEach(Slay);
        Play("tap ReturnToInnButton");
        Until(() => !IsRunning);
        run.Played.ChangeOnServer(account => Assert.DoesNotContain(Stage, account.ClearedScenarioDungeonStageNames));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARunGoesOnWhileThePlayerLooksAtTheInn(bool leavesWhileItIsBuilt)
    {
        StageShortcut.Enter(Stage, []);
        // One case leaves as soon as there is level data, before the run counts as running, the
        // other in the middle of the fight.
        Until(() => leavesWhileItIsBuilt ? Game.PlayerData.LevelManager.ScenarioDgnLevelData.Count > 0 : IsInBattle);
        Views.ChangeToNextLeftView(usingTransition: false);
        // The second value expects !IsRunning to be true when the player left during the building,
        // and false otherwise.
        Assert.Equal((ScreenType.Inn, leavesWhileItIsBuilt), (MainUiConnector.Instance.CurrentView, !IsRunning));

        Until(() => IsInBattle);
        Assert.True(FightToTheEnd());
        // The reward has to wait in the dungeon while the inn is in view; the drag below leads
        // back to it.
        Assert.True(Dungeon.LevelData.RewardProp.Exists());
        Play("drag Finger -400 0");
        TakeReward();
    }

    [Fact]
    public void TheCameraFliesInThroughAMouthThatIsGoneWhenTheFightBegins()
    {
        StageShortcut.Enter(Stage, []);
        // Seeing the mouth active first gives the later check its meaning, as it might otherwise
        // never have been shown.
        Until(() => IsRunning && Mouth().Active);
        Until(() => IsInBattle);
        Assert.False(Mouth().Active);

        static SceneObject Mouth() => Dungeon.LevelData.LvRendering!.BoxConnector.DungeonModuleFG!;
    }

    [Fact]
    public void AfterAWonWaveThePartyRestsInItsPlacesUntilTheNext()
    {
        run.Enter(Stage);
        // Somebody must have left their place by more than 1, or the return to it would prove
        // nothing.
        Until(() => Dungeon.AllFriendList.Exists(hero => WayBack(hero) > 1));
        Foes.ForEach(Slay);
        Play("wait 4");
        Assert.False(IsInBattle);
        Assert.All(Dungeon.AllFriendList, hero => Assert.InRange(WayBack(hero), 0, .5f));

        Until(() => IsInBattle);
        Assert.All(Dungeon.AllFriendList, hero => Assert.True(hero.Status.IsInBattle));
    }

    [Theory]
    [InlineData("Stunned")]
    [InlineData("Petrified")]
    public void NeitherAWonWaveNorTheNextBattleWakesWhoIsStunnedOrStone(string debuff)
    {
        BuffSpec condition = Game.BuffSpecManager.Find(debuff)!;
        run.Enter(Stage);
        Until(() => Dungeon.AllFriendList.Exists(hero => WayBack(hero) > 1));
        // Picks a hero who has strayed, so that staying put and walking back can be told apart.
        HeroActor held = Dungeon.AllFriendList.Find(hero => WayBack(hero) > 1)!;
        held.AddBuff(condition, held);
        Foes.ForEach(Slay);
        Play("wait 1.5");
        // Still away from its place although the wave is won: the condition holds the hero until
        // it wears off, and then the way back begins.
        Assert.InRange(WayBack(held), 1, 10);
        Until(() => WayBack(held) < .5f);

        Until(() =>
        {
            // Renewed at each check, so the condition is still fresh at the moment the next battle
            // begins.
            held.AddBuff(condition, held);
            return IsInBattle;
        });
        Play("wait 1.5");
        Assert.True(held.Tactics.isSuspended && !held.actorState.IsAttacking);
        // Once the condition ends, the hero has to join the fight by itself.
        Until(() => held.actorState.IsAttacking);
    }

    [Fact]
    public void TheLastFoeFallingAsTheBossArrivesWinsNothing()
    {
        run.Enter(Stage);
        // One foe is spared, so the wave stays open until the boss is on its way. ToList fixes the
        // victims before the first of them falls.
        Foes.Skip(1).ToList().ForEach(Slay);
        HeroActor straggler = Foes[0];
        // Without this the party might slay the straggler too early.
        Dungeon.LevelData.StopTacticsOfAllActors();
        // Describes the boss on arrival: alive, its gauge already shown, but not yet in battle.
        Until(() => Dungeon.AllEnemyList.Exists(foe =>
            foe is { AmIAlive: true, Status.IsInBattle: false, CombatHeadEvent.HPGaugeManager.HPGauge: not null }));
        Slay(straggler);
        Play("wait .5");
        // The straggler's death must not be taken for the end of the fight while the boss is
        // coming in.
        Assert.True(IsInBattle);
        Assert.False(Dungeon.IsBossDefeated);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AllFallWithTheBossAlsoWhenItDiesOnItsWayIn(bool hasArrived)
    {
        run.Enter(Stage);
        // The boss is caught either in battle or still walking in.
        Until(() => Dungeon.LevelData.FindBossActor() is { } boss && (hasArrived ? boss.Status.IsInBattle : boss.moveControl.isMoving));
        Slay(Dungeon.LevelData.FindBossActor()!);
        Play("wait .2");
        // Its followers fall with it, shortly after and without being slain one by one.
        Assert.DoesNotContain(Dungeon.AllEnemyList, foe => foe.AmIAlive);
        Assert.True(FightToTheEnd());
        TakeReward();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARebirthLeadsToTheVictoryAlsoWhenTheBossFellWithTheParty(bool withTheBoss)
    {
        run.Enter("Cave_Easy_06");
        if (withTheBoss) SlayAllWaves();
        Dungeon.AllFriendList.FindAll(hero => hero.AmIAlive).ForEach(Slay);
        // The fight counts as lost even when the boss fell too, because the whole party is dead.
        Assert.False(FightToTheEnd());
        Play("wait 40");
        // While the offer of a rebirth stands open, no end of the run may be reported, however
        // long the player waits.
        Assert.Equal(0, run.Played.Proxy.Count(Return));

        Play("tap RebirthButton", "tap UiWinSimpleConfirmUseGem/OK");
        Until(() => !Dungeon.AllPartyDied);
        // Runs in both cases, whether the boss is still standing or has fallen already.
        SlayAllWaves();
        Assert.True(FightToTheEnd());
        TakeReward();
    }

    [Fact]
    public void ABlowThatLandsAfterTheVictoryHurtsNobody()
    {
        run.Enter(Stage);
        // Foe and skill are noted while the foe lives, since SlayAllWaves comes before the blows.
        HeroActor foe = Foes[0];
        SkillSpec shot = foe.HeroData.FindMainAttackSkill()!;
        SlayAllWaves();
        // The cheering shows that the victory has reached the whole party.
        Until(() => Dungeon.AllFriendList.TrueForAll(friend => friend.actorState.type == HeroActorStateType.BattleCry));
        foreach (HeroActor friend in Dungeon.AllFriendList)
        {
            // With 1 health left, a single one of the twenty blows would be enough to kill if it
            // still did harm.
            friend.HeroData.Parameters.CurHP = 1;
            for (int shots = 0; shots < 20; shots++) BattleProcedure.CalculateDamageTo(foe, friend, shot, useCarpet: false);
        }

        Assert.True(FightToTheEnd());
        TakeReward();
    }

    [Fact]
    public void AClearOfARunThatTheServerHasClosedCountsForNothing()
    {
        run.Enter(Stage);
        // The client goes on fighting a run that the server no longer has, so its victory finds
        // nothing to belong to.
        run.Played.OnServer((realm, player) => realm.Runs.Drop(player));
        SlayAllWaves();
        Until(() => !IsRunning);
        Assert.False(Game.StageClearInfoManager.IsCleared(Game.ScenarioDungeonStageSpec[Stage]));
    }

    [Fact]
    public void TheOpeningFightWaitsForItsTutorialAndIsNeverReported()
    {
        // This fight stays on the client, so the two sides may differ afterwards.
        run.Played.AllowDrift();
        ScenarioDungeonController dungeon = Game.ScenarioDungeonController;
        dungeon.UseFakeClearForTutorial = true;
        PartyData party = FormPartyOffline(PartyType.ScenarioDungeon, Game.ScenarioDungeonStageSpec[Stage]);
        ModuleDungeonControllerBase.IntroBattleData battle = new();
        // The two halves have to finish in this order: the first builds the dungeon, the second
        // goes with the battle data that BattleStart needs.
        Finish(dungeon.CreateDungeonAndAssignHeroesForIntroBattleOnly_A(party));
        Finish(dungeon.CreateDungeonAndAssignHeroesForIntroBattleOnly_B(party, battle));
        Play("wait 1");
        // Everything is in place, yet the fight must wait for the call below.
        Assert.False(IsInBattle);

        dungeon.BattleStart(battle.spawnedMonsters, battle.hasBoss, isInvokedFromTutorial: false);
        Slay(dungeon.AllFriendList[0]);
        SlayAllWaves();
        Assert.True(FightToTheEnd());
        dungeon.ClearTutorialDungeon();
        // Matches any path containing the word, so neither the death nor the victory may have been
        // sent.
        Assert.Equal(0, run.Played.Proxy.Count("dungeon"));

        void Finish(IEnumerator<Wait> half)
        {
            FrameTask task = dungeon.Run(half);
            Until(() => task.IsDone);
        }
    }

    [Fact]
    public void APartyThatLeavesAfterADefeatIsFreeAndNoRicher()
    {
        run.Played.ExpectCounted(DeadHeroCount);
        long gold = PlayedGame.Account.GoldCount;
        run.Enter(Stage);
        // Slays from a copy, so the loop does not depend on the list staying unchanged.
        Dungeon.AllFriendList.ToList().ForEach(Slay);
        Play("tap ReturnToInnButton");
        Until(() => !IsRunning);
        Assert.Equal(gold, PlayedGame.Account.GoldCount);
        Assert.False(Game.StageClearInfoManager.IsCleared(Game.ScenarioDungeonStageSpec[Stage]));
        run.Enter(Stage);
        // Entering again with all 4 alive shows that the defeat has neither kept the heroes bound
        // nor left them dead.
        Assert.Equal(4, Dungeon.LevelData.LiveFriendCount);
    }

    [Fact]
    public void AHeroWhoFallsAtMidnightCountsForTheSameDayOnBothSides()
    {
        run.Played.ExpectCounted(DeadHeroCount);
        // Two minutes short of midnight, so the 3 minutes added below end one minute into the next
        // day.
        Play("skip 13h58m");
        run.Enter(Stage);
        // Holds the report back: the hero falls before midnight, but the server hears of it only
        // after release, on the next day.
        Action release = run.Played.Proxy.Hold("/dungeonherodeath");
        Slay(Dungeon.AllFriendList[0]);
        Play("wait 1");
        run.Played.Clock.Now += TimeSpan.FromMinutes(3);
        Play("wait 1");
        release();
        Play("wait 1");
    }

    /// <summary>How far the hero is from its place in the formation.</summary>
    private static float WayBack(HeroActor hero) =>
        Vector3.Distance(hero.Position, Dungeon.LevelData.LvRendering!.BoxConnector.PcPositions[hero.FormationIndex].Position);
}
