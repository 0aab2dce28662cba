/*
 * Plays a scripted battle as a chain of steps, which Steps hands to the tutorial manager in order.
 * A step ends when the manager's completion is called: at once, after some seconds, when a
 * condition turns false, or from the callback of a talk; some steps leave that to a routine they
 * start. The instance carries what passes between steps: the temporary ids, the party, the battle
 * data and the request that holds the time. So an instance serves one run, and a step can't be
 * moved without checking what it needs from those before it.
 */
namespace Quillmoor;

/// <summary>One run of the first tutorial: down through the dark inn, into a fight with borrowed heroes, and out of it by another door.</summary>
internal sealed class OpeningFight
{
    private const int StageIndex = 1001, FormationId = 101;
    private const float KnockBackSpeed = 12;

    /// <summary>
    /// The position is the key in the formation, so it must be unique: a second hero on the same
    /// one makes ToDictionary throw. The order decides which temporary id a hero gets.
    /// </summary>
    private static readonly (string Name, int Position)[] Cast =
    [
        ("39_Tutorial_Archer", 1), ("44_TheLittleMatchGirl_01", 2), ("48_IronMaskKnight_01", 3), ("54_Alice_01", 5), ("78_NoNameYet1", 8),
    ];

    /// <summary>In the middle of the stage's far wall: whoever flies there stays in the picture.</summary>
    private static readonly Vector3 Vault = LevelActorManager.DungeonPlace + new Vector3(0, 0, 14);

    private static readonly Vector3 CloseUp = new(0, -1, InnEventCameraControl.UsualZoom);

    /// <summary>Of game time, for either half of the fight.</summary>
    private const float LongestFightSeconds = 120;

    /// <summary>Unknown to the server: those of the heroes, of their party and of its formation.</summary>
    private readonly long[] temporaryIds = [.. Enumerable.Range(0, Cast.Length + 2).Select(_ => ClientConstants.GenerateTempID())];

    /// <summary>
    /// Given to the dungeon in EnterStage and read when the battle starts.
    /// </summary>
    private readonly ModuleDungeonControllerBase.IntroBattleData battle = new();
    /// <summary>
    /// Null until BuildStage has run.
    /// </summary>
    private PartyData? party;
    /// <summary>
    /// The last request of StopTime. Another StopTime overwrites it, so LetTimeGoOn must come in
    /// between, or the earlier request can't be removed any more.
    /// </summary>
    private TimeScaleController.Request? pause;

    public TutorialData Steps => new(
        FlyDown, LookCloser, MeetTheHouse, BuildStage, EnterStage, MeetTheFoe, ExplainSkills, FightUntilManaIsFull, AnnounceSkill, FireFirstSkill,
        HearTheFoe, HearTheThreat, AwaitBossSkill, FeelIt, FightOn, LetTheWizardIn, KnockFoesBack, MeetTheWizard, FindTheDoor,
        WhiteOut, GoHome, Finish);

    private static TutorialManager Manager => Game.TutorialManager;

    private static ScenarioDungeonController Dungeon => Game.ScenarioDungeonController;

    private static InnEventCameraControl EventCamera => Game.GlobalObjects.InnEventCameraControl;

    private static MenuControl InnMenu => Game.GlobalObjects.InnBottomMenu;

    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    /// <summary>
    /// Needs the dungeon's PlayingUI, so it is first read in ExplainSkills, after the stage has
    /// been entered.
    /// </summary>
    private static ModuleDungeonHeroSkillControlUI SkillBar => Dungeon.GetUIController().PlayingUI!.BattleUIController;

    private static void FlyDown()
    {
        if (MainUiConnector.Instance.CurrentView != ScreenType.Inn) Views.ChangeViewTo(ScreenType.Inn);
        MenuPanel.Instance!.Owner.Active = false;
        MenuPanel.Instance.SetShowInnMenu(isShown: false);
        InnMenu.Owner.Active = false;
        MainTopPanel.Instance.SetShowChatBar(isShown: false);
        Manager.IsPlayingIntroBattleTutorial = true;
        // A value left from an earlier run would let AwaitBossSkill end at once.
        Manager.IsIntroBattleBossSpecialSkillProcessed = false;
        TutorialIntroBuilder.SetCameraPosToLevel(LevelType.InnOwnerRoom, offsetY: 30);

        LevelDataManager levels = Game.PlayerData.LevelManager;
        LevelData? goal = levels.FindLevel(LevelType.Pub);
        if (goal is null)
        {
            DebugPellix.LogWarning("Failed to find Pub level for Tutorial Scene.1");
            goal = levels.FindLevel(LevelType.Lobby);
        }

        // The flight completes the step when it arrives. With neither Pub nor Lobby the step is
        // completed below without one, so the tutorial doesn't hang.
        if (goal is not null)
        {
            Manager.Run(FlyOnceSeen(goal));
            return;
        }

        DebugPellix.LogError("Failed to find Lobby for Tutorial Scene.1");
        Manager.CurrentSequenceActionCompleted();
    }

    private static IEnumerator<Wait> FlyOnceSeen(LevelData goal)
    {
        // The flight would be hidden behind the loading screen if it began sooner.
        yield return Wait.Until(() => !MainUiConnector.Instance.LoadingScreen.Contents.Active);
        yield return Wait.Seconds(.5f);
        Views.InnView.DragHandler.TriggerViewChangeToLevel(goal, Manager.CurrentSequenceActionCompleted, tweenDuration: 3);
    }

    private static void LookCloser()
    {
        EventCamera.ReadyForEvent(skipCallback: null, needToBlockUIBlur: false);
        if (Game.PlayerData.LevelManager.FindLevel(LevelType.Pub) is { } pub) EventCamera.AimAt(pub);
        EventCamera.MoveCameraIn(CloseUp, duration: 1.5f, callback: null);
        // The camera moves for 1.5 seconds, which leaves one second on the close-up.
        Manager.CurrentSequenceActionCompleteAfterSeconds(2.5f);
    }

    /// <summary>The popup stays until the next steps have built the stage.</summary>
    private static void MeetTheHouse()
    {
        EventCamera.CloseEventForTutorial();
        InnMenu.Owner.Active = true;
        TutorialIntroBuilder.Play("Tutorial_Scenario_01", () =>
        {
            // The popup waits for IsStageReady, but the step is completed right after opening it.
            // Waiting here for the popup to close would never end, since the stage is built by the
            // steps that follow.
            WinPopUp2C1.CreateC1WithoutTimer(
                ConstString.UI_ScenarioDungeon_EnterWaitTitle, ConstString.UI_ScenarioDungeon_EnterWatingMsg,
                ConstString.UI_ScenarioDungeon_EnterWatingDoneMsg, () => Dungeon.IsStageReady, onCompletedCallback: null, minWaitTime: .5f);
            Manager.CurrentSequenceActionCompleted();
        }, stopsTime: false, fades: false);
    }

    private void BuildStage()
    {
        List<HeroData> heroes = [.. Cast.Select((role, i) => TutorialManager.CreateIntroHero(role.Name, temporaryIds[i]))];
        // With five in the cast there are seven ids: 0 to 4 for the heroes, 5 for the party and 6,
        // the last, for its formation.
        party = Game.PlayerData.PartyManager.CreateParty(
            temporaryIds[Cast.Length], PartyType.ScenarioDungeon, heroes, Game.ScenarioDungeonStageSpec.IndexMap[StageIndex],
            dungeonTrackIndex: 0, formationInstanceID: 0, itemBaseSpec: null, isInfiniteParty: false)!;
        // Pairs each hero with the cast entry of the same index and files it under that entry's
        // position: the fourth hero stands at 5.
        party.Form = new(temporaryIds[^1], heroes.Zip(Cast).ToDictionary(hero => hero.Second.Position, hero => hero.First), FormationId);
        MainUiConnector.Instance.LoadingScreen.AddCurrentLoadingValue(1);
        Dungeon.Run(Dungeon.CreateDungeonAndAssignHeroesForIntroBattleOnly_A(party));
    }

    private void EnterStage()
    {
        EventCamera.CloseEvent();
        Views.ChangeToNextRightView(usingTransition: false);
        MainUiConnector.Instance.LoadingScreen.Hide();
        Manager.StopFadeOut();
        Game.GlobalObjects.DungeonBottomMenu.HideBottomMenu();
        MainUiConnector.Instance.LoadingScreen.AddCurrentLoadingValue(1);
        // Relies on the party from BuildStage. Nothing here completes the step.
        Dungeon.Run(Dungeon.CreateDungeonAndAssignHeroesForIntroBattleOnly_B(party!, battle));
    }

    private void MeetTheFoe()
    {
        // Swiping stays blocked until GoHome, and the time stands through the next step until the
        // fight begins.
        Views.BlockSwipe();
        StopTime();
        Tell("Tutorial_Scenario_02");
    }

    private static void ExplainSkills()
    {
        UiWinStoryPlayer scene = TutorialIntroBuilder.Play("Tutorial_Scenario_03", () =>
        {
            // The box around the skill buttons must go before the next step, which is the fight
            // itself.
            Manager.SimpleBoxDescController.HideBox();
            Manager.CurrentSequenceActionCompleted();
        });
        SceneObject contents = scene.PanelContents;
        contents.LocalPosition = contents.LocalPosition with { Y = 215 };
        Manager.SimpleBoxDescController.ShowOnlyBox(SkillBar.SkillButtonBase, width: 660, height: 176);
    }

    /// <summary>The time stands from here until the first skill, so that one must be usable by then.</summary>
    private void FightUntilManaIsFull()
    {
        LetTimeGoOn();
        Dungeon.BattleStart(battle.spawnedMonsters, battle.hasBoss, isInvokedFromTutorial: false);
        // The flag must be up before the condition is first asked, or the wait could end at once.
        Manager.CheckFullMana = true;
        // The fight goes on while the flag is up or the first button has no usable skill. Full
        // mana alone is therefore not enough: FireFirstSkill needs a skill to fire. The limit of
        // 120 seconds ends the wait otherwise.
        Manager.CurrentSequenceActionCompleteWhenFalse(
            () => Manager.CheckFullMana || !SkillBar.SkillButtons[0].HasUsableSkill, LongestFightSeconds);
    }

    private static void AnnounceSkill() => Tell("Tutorial_Scenario_04").Raise(TutorialSteps.HeightOfSkills);

    private void FireFirstSkill()
    {
        // Time stands until the player uses the skill; the callback lets it go on and gives the
        // blow two seconds before the next talk.
        StopTime();
        Manager.CreateFirstSkillActivatorWithClickShield(SkillBar.SkillButtons[0], () =>
        {
            LetTimeGoOn();
            Manager.HeroSkillActivator.Owner.Active = false;
            MainTopPanel.Instance.LockButtons = true;
            Manager.SetEnabledClickShield(on: false);
            Manager.CurrentSequenceActionCompleteAfterSeconds(2);
        });
    }

    private static void HearTheFoe() => Tell("Tutorial_Scenario_05", secondsAfter: 1);

    private static void HearTheThreat() => Tell("Tutorial_Scenario_06");

    /// <summary>Until the great blow has landed, or the player has broken it.</summary>
    private static void AwaitBossSkill()
    {
        DebugPellix.Log("Waiting for boss skill");
        // The blow may have been dealt during the talks before this step, and then there is
        // nothing left to wait for.
        if (Manager.IsIntroBattleBossSpecialSkillProcessed)
        {
            Manager.CurrentSequenceActionCompleted();
            return;
        }

        Dungeon.UseFakeClearForTutorial = true;
        Manager.CheckIntroBossSkillActivated = true;
        bool windsUp = false;
        Manager.CurrentSequenceActionCompleteWhenFalse(() => Manager.CheckIntroBossSkillActivated && !IsBroken(), LongestFightSeconds);

        // Compares this call with the one before, so it is true only when a wind-up has just
        // ended: for no, yes, yes, no it answers false, false, false, true. Before the first
        // wind-up it stays false. Each call changes windsUp, so it must be called only once per
        // check.
        bool IsBroken()
        {
            bool didWindUp = windsUp;
            windsUp = Dungeon.AllEnemyList.Exists(foe => foe.actorState is HeroActorStateAttackWithWarmUp);
            return didWindUp && !windsUp;
        }
    }

    private static void FeelIt() => Manager.CurrentSequenceActionCompleteAfterSeconds(1);

    private static void FightOn()
    {
        Manager.IsIntroBossSkillLogicalHit = false;
        Tell("Tutorial_Scenario_07", secondsAfter: 3);
    }

    /// <summary>The player has had the fight to play with, and may have opened something.</summary>
    private static void LetTheWizardIn()
    {
        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
        // FireFirstSkill took the shield away for the fight; from here on the scene plays by
        // itself.
        Manager.SetEnabledClickShield(on: true);
        Manager.RepeatFlashForRovuvirodAppearance();
    }

    private static void KnockFoesBack()
    {
        Manager.StopGenHitEffectCoroutines();
        foreach (HeroActor foe in Dungeon.AllEnemyList)
        {
            // The script is stopped before the blow, so that it doesn't start another action over
            // it.
            foe.HeroData.StopTactics();
            // A body flies backwards from where it looks.
            Vector3 blow = 2 * foe.Position - Vault;
            // The point mirrors Vault in the foe: one standing 10 before the vault looks at a
            // point 20 before it, and so flies back towards the vault.
            foe.moveControl.ImmediateRotate(blow);
            foe.actionControl.StartPowerfullyHit(blow, KnockBackSpeed, byActiveSkill: false, byKilled: false);
        }

        // The heroes stop as well, so neither side's scripts run on through the talks that follow,
        // which don't stop the time.
        Dungeon.AllFriendList.ForEach(hero => hero.HeroData.StopTactics());
        Manager.CurrentSequenceActionCompleteAfterSeconds(2);
    }

    private static void MeetTheWizard() => Tell("Tutorial_Scenario_08", stopsTime: false);

    private static void FindTheDoor() => Tell("Tutorial_Scenario_09", stopsTime: false);

    private static void WhiteOut() => Manager.RepeatFlashForScene06();

    private void GoHome()
    {
        Views.UnblockSwipe();
        Dungeon.ClearTutorialDungeon();
        // The ids of the party and the formation go through the same call as those of the heroes.
        foreach (long id in temporaryIds) Game.PlayerData.HeroManager.RemoveHeroData(id);
        // The camera is back at the Pub before the flash is taken away, so the jump isn't seen.
        TutorialIntroBuilder.SetCameraPosToLevel(LevelType.Pub, offsetY: 4);
        Manager.RepeatFlashForScene06_RemoveFlash();
        EventCamera.ReadyForEvent(skipCallback: null, needToBlockUIBlur: false);
    }

    /// <summary>The next tutorial takes the place of this one.</summary>
    private static void Finish()
    {
        // Cleared before the request, so it doesn't depend on the answer. The reply names the
        // tutorial to start next; a failure leads to GiveUp.
        Manager.IsPlayingIntroBattleTutorial = false;
        Game.Network.Tutorial.FinishIntroTutorial(
            TutorialNames.IntroTutorial,
            reply => TutorialManager.ActivateTutorialObjectAndStart(reply.NewTutorialName, null),
            Game.NetworkEnvironment.FailOverThen(() => Manager.GiveUp("The server refuses its end.")));
    }

    /// <summary>
    /// Plays a talk and completes the step at its end, or the given seconds later. The player is
    /// returned so that a caller can move its panel, as AnnounceSkill does.
    /// </summary>
    private static UiWinStoryPlayer Tell(string scriptName, float secondsAfter = 0, bool stopsTime = true) =>
        TutorialIntroBuilder.Play(scriptName, () =>
        {
            if (secondsAfter > 0) Manager.CurrentSequenceActionCompleteAfterSeconds(secondsAfter);
            else Manager.CurrentSequenceActionCompleted();
        }, stopsTime);

    /// <summary>
    /// A scale of 0 without an end: the game stands until LetTimeGoOn removes this very request.
    /// </summary>
    private void StopTime() => pause = Game.TimeScaler.InsertExclusiveAtFirst(0, float.PositiveInfinity);

    private void LetTimeGoOn() => Game.TimeScaler.Remove(pause);
}
