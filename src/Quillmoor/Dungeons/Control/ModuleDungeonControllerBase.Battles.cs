namespace Quillmoor;

// Battles begin, waves are won, heroes fall and rise again.
public abstract partial class ModuleDungeonControllerBase
{
    private const string FirstStageStory = "Tutorial_Scenario_19";

    protected bool finalBossAppeared;

    /// <summary>Those for whom the latest battle was started.</summary>
    private List<HeroActor> latestMonsters = [];

    /// <summary>The battle begins in the next frame, or after the tutorial's story.</summary>
    public void BattleStart(List<HeroActor> waveMonsters, bool hasBoss, bool isInvokedFromTutorial)
    {
        if (isInvokedFromTutorial && Game.TutorialManager.CurrentTutorialName == TutorialNames.ScenarioDungeonTutorial)
        {
            List<StoryScriptSpec> scripts = Game.StoryScriptManager.GetScriptList(FirstStageStory, StoryEntryPoint.Beginning);
            UiWinStoryPlayer story = UiWinStoryPlayer.Create(scripts, () => BattleStart(waveMonsters, hasBoss, isInvokedFromTutorial: false));
            story.Raise(TutorialSteps.HeightOfSkills);
            return;
        }

        latestMonsters = waveMonsters;
        CreateMonstersHeadEvents(waveMonsters);
        Game.BattleEventManager.Add(new EventDungeonStartBattle(stage!, waveMonsters));
        finalBossAppeared |= hasBoss;
    }

    public void OnWaveCleared(HeroData? lastEnemy)
    {
        // A wave that has arrived in this very frame does not count as in battle yet.
        if (latestMonsters.Exists(monster => monster.Exists() && monster.AmIAlive)) return;
        if (finalBossAppeared) BeginClearEnding(lastEnemy);
        else Game.BattleEventManager.Add(EventDungeonWaitBattle.Create(stage!));
    }

    /// <summary>All other monsters fall with their boss.</summary>
    public virtual void OnBossEnemyDied() => Run(SweepEnemies());

    public void ResetDeathFlag(bool fromRebirth)
    {
        IsStageCleared = false;
        AllPartyDied = false;
        if (fromRebirth) Run(PlayRebirth());
    }

    public void CreateHeroesHeadEvents()
    {
        foreach (HeroActor friend in AllFriendList) friend.CombatHeadEvent.MoveInToDungeon();
    }

    public void CreateMonstersHeadEvents(List<HeroActor> enemies)
    {
        foreach (HeroActor enemy in enemies.Where(enemy => enemy.Exists() && enemy.AmIAlive))
        {
            if (!enemy.HeroData.HeroSpec.IsBoss)
            {
                enemy.CombatHeadEvent.MoveInToDungeon();
                continue;
            }

            PlayingUI.ShowBossLifeMeter(enemy.HeroData);
            if (stage!.StageSpec.Type == StageType.Scenario)
                MainQuestDialogProcedure.ShowDialogInScenarioDungeon(MainQuestDescType.FindBoss, stage.StageSpec.UniqueName, null);
        }
    }

    public void TurnOffHPGaugeOfHeroes()
    {
        foreach (HeroActor friend in AllFriendList.Where(friend => friend.AmIAlive)) friend.CombatHeadEvent.HPGaugeManager.Clear();
    }

    /// <summary>With a blow from nowhere.</summary>
    protected static void Slay(HeroActor fighter)
    {
        fighter.CheckAsDead();
        Vector3 blowFrom = Game.User?.Actor?.Position ?? default;
        fighter.actionControl.boxConnector.HitBoxes[0].PowerfulHit(blowFrom, byActiveSkill: false, byKilled: true);
        HeroProcedure.DamageTo(fighter.HeroData, fighter.HeroData.Parameters.MaxHP(heroOnly: false));
    }

    protected void ReportDeath(HeroData hero)
    {
        if (IsStageCleared || Game.PlayerData.PartyManager.FindByID(hero.OwnerPartyID) is not { HasGivenUp: false } party) return;
        DungeonHeroDeathInfo death = new() { PartyType = party.TargetDungeonType, PartyID = party.InstanceID, HeroID = hero.InstanceID };
        Game.Network.DungeonHeroDeath.HeroDeath(death, CountDeath, Game.NetworkEnvironment.FailOverInsistingThen(refused: null));

        // The server may count it for the next day.
        static void CountDeath() => Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.DeadHeroCount, 1);
    }

    /// <summary>Waits until the last hero has come to rest. A clear that is registered meanwhile wins.</summary>
    protected IEnumerator<Wait> ShowFailureOnceFallen(LevelData lvData, HeroData lastHero)
    {
        CloseWindowsIfDungeonShown();
        while (lastHero.Actor is { isKilled: false }) yield return Wait.Frame;
        if (IsStageCleared) yield break;
        AllPartyDied = true;
        PlayingUI.ShowFailUI(lvData);
        PlayingUI.CloseWaveGauge();
        PlayingUI.BattleUIController.DisableSkillButtons();
        yield return Wait.For(cameraMoveControl.PlayDeathCamera());
    }

    /// <summary>A party that fell together with the last enemy has nobody left to fight: it gets its ending now.</summary>
    private IEnumerator<Wait> PlayRebirth()
    {
        yield return Wait.For(cameraMoveControl.PlayRebirthCamera());
        if (IsBossDefeated) BeginClearEnding(lastEnemy: null);
    }

    /// <summary>One a frame. The list changes meanwhile, so it is searched anew.</summary>
    private IEnumerator<Wait> SweepEnemies()
    {
        while (AllEnemyList.Find(enemy => enemy.AmIAlive) is { } enemy)
        {
            yield return Wait.Frame;
            if (enemy.Exists() && enemy.AmIAlive) Slay(enemy);
        }

        // A boss that was slain on its way in has never been in a battle that could be won.
        yield return Wait.Frame;
        if (!IsBossDefeated) BeginClearEnding(lastEnemy: null);
    }
}
