/*
 * Brings a party into a new stage and up to its first battle. EnterUpToFirstBattle chains the
 * steps: build the level, make and place the heroes, load the early waves, set up the HUD, play
 * entrance and story, and present the first wave; StartFirstBattle then hands that wave to
 * BattleStart. The steps share stage, waveList and waveControl: BuildStageForParty has to set the
 * first before CreateWaveControl can fill the other two, and what reads the first wave comes after
 * both. The two methods for the opening fight run the same steps in two halves.
 */
using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

// From a party in play to its first battle. The steps are apart, because modes and the opening fight put others between them.
public abstract partial class ModuleDungeonControllerBase
{
    /// <summary>A story is being told; entering waits for its end.</summary>
    public bool InStoryMode;

    /// <summary>
    /// Asked of the wave control anew at each use, and empty if that has no list. It needs
    /// CreateWaveControl to have run and a wave group with at least one wave, as waveList[0] throws
    /// on an empty list.
    /// </summary>
    protected List<HeroActor> FirstWaveMonsters => waveControl!.MonsterActorLoadControl.GetWaveMonsterList(waveList[0]) ?? [];

    /// <summary>
    /// Clears what the last run left behind, except IsStageCleared and AllPartyDied. Those belong
    /// to ResetDeathFlag, so an entry calls both.
    /// </summary>
    public void Init()
    {
        IsStageReady = false;
        finalBossAppeared = false;
        IsBossDefeated = false;
        cameraMoveControl.Reset();
        View.TurnOnCamera();
    }

    /// <summary>The whole entry, up to the start of the first battle.</summary>
    public virtual IEnumerator<Wait> CreateDungeonAndAssignHeroes(PartyData partyData, bool isInvokedFromTutorial)
    {
        yield return Wait.For(EnterUpToFirstBattle(partyData));
        // Gives back the lock that PlayEntrance took. After SkipEntrance there is none: the count
        // stays at 0 and the call just shows the HUD.
        UnlockScreen();
        StartFirstBattle(isInvokedFromTutorial);
    }

    /// <summary>The opening fight's first half, played behind the loading screen.</summary>
    public IEnumerator<Wait> CreateDungeonAndAssignHeroesForIntroBattleOnly_A(PartyData partyData)
    {
        long[] heroIds = [.. partyData.HeroInstanceIdList];
        Init();
        ResetDeathFlag(fromRebirth: false);
        // Awaited before GenHeroActorsOfParty, so that the old bodies of these heroes are dealt
        // with before new ones are made for the same ids.
        yield return Wait.For(HeroProcedure.RemoveHeroActorsOfParty(heroIds));
        yield return Wait.For(BuildStageForParty(partyData.TargetStageSpec));
        RevealStage();
        List<HeroData> heroes = HeroProcedure.GenHeroActorsOfParty(heroIds);
        List<WaveData> earlyWaves = CreateWaveControl().PrepareWaveThatShouldBePreloaded(skipWave: 0, skipTime: 0);
        yield return Wait.For(PlaceParty(heroes, partyData));
        MainUiConnector.Instance.LoadingScreen.AddCurrentLoadingValue(1);
        yield return Wait.For(waveControl!.WaitForWaveMonsterPreloading(earlyWaves));
        Game.TutorialManager.CurrentSequenceActionCompleted();
    }

    /// <summary>The opening fight's second half. The tutorial starts the battle itself, with what this leaves in the result.</summary>
    public IEnumerator<Wait> CreateDungeonAndAssignHeroesForIntroBattleOnly_B(PartyData partyData, IntroBattleData result)
    {
        InitStageAndHud();
        PlayingUI.BattleUIController.HideAutoBattleMark();
        if (IsDungeonShown)
        {
            yield return Wait.For(PlayEntrance());
            // The opening fight unlocks before its story. The normal entry keeps the lock through
            // the story until the first wave stands.
            UnlockScreen();
            yield return Wait.For(PlayBeginningStory(partyData));
        }
        else
        {
            SkipEntrance();
        }

        // A list of its own, so later changes to the wave's list do not reach the tutorial.
        result.spawnedMonsters = [.. FirstWaveMonsters];
        result.hasBoss = WaveMonsterCountProcedure.HasBoss(waveList[0]);
        yield return Wait.For(PresentFirstWave());
        Game.TutorialManager.CurrentSequenceActionCompleted();
        ShowChatBar();
    }

    public IEnumerator<Wait> BuildStageForParty(StageSpec targetStageSpec)
    {
        stage = new();
        yield return Wait.For(Game.PlayerData.StageManager.CreateStage(targetStageSpec, stage));
        // LevelData is read through stage, so the handlers can be added only after CreateStage is
        // done. From here on, deaths in the level reach this controller.
        LevelData.OnPartyMemberDiedEvent += OnPartyMemberDied;
        LevelData.OnAllPartyMemberDiedEvent += OnAllPartyMemberDied;
        LevelData.OnAllWaveEnemyDiedEvent += OnAllWaveEnemyDied;
        LevelData.OnBossEnemyDiedEvent += OnBossEnemyDied;
        LevelData.OnDungeonClearedEvent += OnDungeonCleared;
        LevelData.OnEnemyDiedEvent += OnEnemyDied;
        LevelData.LvRendering?.CreateDungeonDustControl();
    }

    /// <summary>
    /// A scenario party on a stage not yet cleared gets the full story, if there is a script, and
    /// InStoryMode stays true until the player window calls back. Otherwise a scenario or event
    /// stage gets a dialog and other types get nothing; a scenario stage that is played again thus
    /// shows only its dialog.
    /// </summary>
    public void ShowDungeonBeginningStory(PartyData partyData)
    {
        InStoryMode = true;
        StageSpec spec = partyData.TargetStageSpec;
        if (partyData.TargetDungeonType == PartyType.ScenarioDungeon && !Game.StageClearInfoManager.IsCleared(spec)
            && Game.StoryScriptManager.GetScriptList(spec.UniqueName, StoryEntryPoint.Beginning) is [_, ..] scripts)
        {
            UiWinStoryPlayer.Create(scripts, () => InStoryMode = false);
            return;
        }

        if (spec.Type == StageType.Scenario)
            MainQuestDialogProcedure.ShowDialogInScenarioDungeon(MainQuestDescType.QuestStageStart, spec.UniqueName, null);
        else if (spec.Type == StageType.Event)
            EventQuestDialogProcedure.ShowDialogInEventDungeon(MainQuestDescType.QuestStageStart, spec.UniqueName, null);
        // A dialog does not hold up the entry: with the flag down again, PlayBeginningStory leaves
        // its loop without waiting a frame.
        InStoryMode = false;
    }

    /// <summary>
    /// Bodies are made for these ids. An override may return more than the party's own, and
    /// StartsOnField then decides who of them enters the level at once.
    /// </summary>
    protected virtual long[] GetHeroInstanceIdArray(PartyData partyData) => [.. partyData.HeroInstanceIdList];

    /// <summary>False for somebody who gets a body, but no place in the level yet.</summary>
    protected virtual bool StartsOnField(PartyData partyData, HeroData hero) => partyData.HeroInstanceIdList.Contains(hero.InstanceID);

    /// <summary>Ends with both sides in their places and the screen still locked.</summary>
    protected IEnumerator<Wait> EnterUpToFirstBattle(PartyData partyData)
    {
        yield return Wait.For(BuildStageAndPlaceParty(partyData));
        InitStageAndHud();
        ApplyAutoSkillSetting();
        yield return Wait.For(PlayEntranceAndStory(partyData));
        yield return Wait.For(PresentFirstWave());
    }

    protected void StartFirstBattle(bool isInvokedFromTutorial)
    {
        OnWaveStarted();
        BombGoblinActorControl.MarkGoblins(FirstWaveMonsters);
        // The boss flag decides how the run goes on: if this first wave has the boss, BattleStart
        // sets finalBossAppeared and winning the wave begins the clear ending instead of the wait
        // for another.
        BattleStart(FirstWaveMonsters, WaveMonsterCountProcedure.HasBoss(waveList[0]), isInvokedFromTutorial);
        ShowChatBar();
    }

    /// <param name="skipWave">So many waves are left out.</param>
    /// <param name="skipTime">The seconds that those would have taken.</param>
    protected IEnumerator<Wait> BuildStageAndPlaceParty(PartyData partyData, int skipWave = 0, float skipTime = 0)
    {
        Game.GlobalEffectSoundManager.PlayDungeonEnterSound();
        Init();
        ResetDeathFlag(fromRebirth: false);
        yield return Wait.For(BuildStageForParty(partyData.TargetStageSpec));
        RevealStage();
        long[] heroIds = GetHeroInstanceIdArray(partyData);
        yield return Wait.For(HeroProcedure.RemoveHeroActorsOfParty(heroIds));
        List<HeroData> heroes = HeroProcedure.GenHeroActorsOfParty(heroIds);
        // The waves are prepared before the party's bodies are awaited, but their monsters are
        // awaited last. The method therefore ends only when both sides are there.
        List<WaveData> earlyWaves = CreateWaveControl().PrepareWaveThatShouldBePreloaded(skipWave, skipTime);
        yield return Wait.For(PlaceParty(heroes, partyData));
        yield return Wait.For(waveControl!.WaitForWaveMonsterPreloading(earlyWaves));
    }

    /// <summary>
    /// Comes after the wave control is made, for it counts the monsters of waveList[0]. PlayingUI
    /// is used only once InitUI has been given the stage.
    /// </summary>
    protected void InitStageAndHud()
    {
        BeginCameraPositionUpdator();
        OnStageInit();
        UIController.InitUI(stage!);
        int firstMonsters = WaveMonsterCountProcedure.GetMonsterCountInWave(waveList[0]);
        PlayingUI.SetWaveMonsterCount(firstMonsters, WaveMonsterCountProcedure.GetMaxMonsterCount(stage!));
    }

    protected void ApplyAutoSkillSetting()
    {
        // The setting is kept for each stage type, so the mark is set both ways here: the last run
        // may have been of another type.
        bool isAutomatic = Game.PlayerData.AccountData.AutoSkillFlagManager.GetUseAutoSkillFlagByType(stage!.StageSpec.Type);
        if (isAutomatic) PlayingUI.BattleUIController.EnableAutoBattle();
        else PlayingUI.BattleUIController.DisableAutoBattle();
    }

    /// <summary>Locks the screen, if it is the dungeon's.</summary>
    protected IEnumerator<Wait> PlayEntranceAndStory(PartyData partyData)
    {
        if (!IsDungeonShown)
        {
            // Off the screen there is neither lock nor story, and the entry goes straight on to
            // the first wave.
            SkipEntrance();
            yield break;
        }

        yield return Wait.For(PlayEntrance());
        yield return Wait.For(PlayBeginningStory(partyData));
    }

    /// <summary>Lets the wave that opens the fight appear, and starts the clock of those after it.</summary>
    protected IEnumerator<Wait> PresentFirstWave()
    {
        yield return Wait.For(stage!.PositioningAndSetEffectOnMonster(FirstWaveMonsters, offset: 0));
        // Wave 0 has just been placed by hand, so the wave control begins with wave 1, the next
        // one. Starting it at 0 would count the opening wave twice.
        waveControl!.BeginWave(startWave: 1, skipTime: 0);
        CreateHeroesHeadEvents();
        yield return Wait.For(PlayingUI.ShowAndHideEngage());
    }

    protected static void ShowChatBar() => Game.GlobalObjects.MainTopPanel.SetShowChatBar(isShown: true);

    protected void RevealStage()
    {
        ShowDungeonWallBG();
        DragHandler.CheckVisibleLevelsForMainCamera(isForced: true);
    }

    /// <summary>
    /// Replaces waveList and waveControl together, so that both belong to the stage now being
    /// entered. Needs stage to be set.
    /// </summary>
    private WaveControl CreateWaveControl()
    {
        waveList = Game.WaveSpec.GetWaveData(stage!.StageSpec.WaveGroupName);
        return waveControl = new(this, waveList, stage);
    }

    /// <summary>Of the heroes whose bodies are being made, those of the party take their places.</summary>
    private IEnumerator<Wait> PlaceParty(List<HeroData> heroes, PartyData partyData)
    {
        List<HeroActor> bodies = [];
        yield return Wait.For(HeroProcedure.WaitCreatingHeroActorsOfParty(heroes, bodies));
        // The wait above has filled the list. With bodies for heroes 1, 2 and 3 and a party of 1
        // and 2, all three exist, but only two are assigned to the level and take their stand.
        bodies.RemoveAll(body => !StartsOnField(partyData, body.HeroData));
        HeroProcedure.AssignActorsTo(LevelData, bodies, ActorFoeType.Friend, LevelActorConnectorType.SpawnPc);
        TakeStand(bodies);
    }

    /// <summary>For a party that has been put into the level.</summary>
    protected void TakeStand(List<HeroActor> bodies)
    {
        // Each call adds another collision manager and crowd spread to the scenery, so call this
        // once for a stage.
        if (LevelData.LvRendering is { } scenery)
        {
            scenery.Owner.Add(scenery.CollisionManager = new() { levelActor = scenery });
            scenery.Owner.Add(new CrowdSpread { levelActor = scenery });
        }

        foreach (HeroActor body in bodies)
        {
            body.ChangeState(HeroActorStateType.BStand);
            body.Status.SetIsActiveSkillUsable(true);
        }
    }

    /// <summary>
    /// Takes one screen lock and does not return it: the caller must unlock, at the moment that
    /// suits its own entry. The chat bar, too, stays hidden until ShowChatBar.
    /// </summary>
    protected IEnumerator<Wait> PlayEntrance()
    {
        LockScreen();
        IsStageReady = true;
        Game.GlobalObjects.MainTopPanel.SetShowChatBar(isShown: false);
        yield return Wait.Frame;
        ShowDungeonWallFG();
        yield return Wait.For(cameraMoveControl.PlayDungeonEnterCamera());
        HideDungeonWallFG();
    }

    /// <summary>Leaves the state that the entrance would: the waiting popup and the clear ending both wait for it.</summary>
    protected void SkipEntrance()
    {
        IsStageReady = true;
        cameraMoveControl.Follow();
    }

    private IEnumerator<Wait> PlayBeginningStory(PartyData partyData)
    {
        Game.SoundControl.dungeonLevelManager.AdjustSoundsExplicitly();
        ShowDungeonBeginningStory(partyData);
        while (InStoryMode) yield return Wait.Frame;
    }

    /// <summary>
    /// Passed in by the caller and filled by the second half, since an iterator can neither return
    /// a value of its own nor take an out parameter.
    /// </summary>
    public sealed class IntroBattleData
    {
        public List<HeroActor> spawnedMonsters = [];
        public bool hasBoss;
    }
}
