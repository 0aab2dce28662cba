namespace Quillmoor;

// Who plays along: heroes that only this client knows, the opening fight's boss, and the wizard.
public sealed partial class TutorialManager
{
    private const string BossName = "Tutorial_Boss_01", BossSkillName = "Tutorial_Boss_01_Skill_01";
    private const string EnteringTactics = "TutorialDuvozororiScene7", LeavingTactics = "TutorialDuvozororiLeavingScene7";

    /// <summary>Whoever has not arrived after this many seconds has met with something on the way, and the scene goes on.</summary>
    private const double LongestWalk = 20;

    /// <summary>The inn's doors lead to the back. From here on the wall hides the wizard.</summary>
    private const float BehindDoorZ = 7;

    /// <summary>The opening fight runs, with borrowed heroes and a boss that follows its script.</summary>
    public bool IsPlayingIntroBattleTutorial { get; set; }

    public bool IsIntroBattleBossSpecialSkillProcessed { get; set; }

    /// <summary>While the special skill of the opening fight's boss lands.</summary>
    public bool IsIntroBossSkillLogicalHit { get; set; }

    /// <summary>A step waits until a hero's mana is full.</summary>
    public bool CheckFullMana { get; set; }

    /// <summary>The opening fight waits for its boss's special skill.</summary>
    public bool CheckIntroBossSkillActivated { get; set; }

    /// <param name="instanceID">One that the server does not know.</param>
    public static HeroData CreateIntroHero(string uniqueName, long instanceID)
    {
        SkillInfo skills = new();
        InitHeroSkill(skills, Game.HeroSpec.FindByName(uniqueName));
        return Game.PlayerData.HeroManager.CreateHeroDataWithoutActor(uniqueName, instanceID, level: 1, skillInfo: skills,
            explorationPoint: 0, blacksmithPoint: 0, cookPoint: 0, alchemyPoint: 0, buildPoint: 0, forTutorial: true);
    }

    /// <summary>Skills as the kind begins with them.</summary>
    public static void InitHeroSkill(SkillInfo skill, HeroSpec spec)
    {
        SkillInfo first = new HeroSkill(Game.SkillSpec, Game.PassiveSkillSpec, spec, skillInfo: null).GenSkillInfo();
        skill.SkillLevel = first.SkillLevel;
        skill.ActiveSkillNames = first.ActiveSkillNames.FindAll(name => Game.SkillSpec.FindByNameAndLevel(name, first.SkillLevel) is not null);
        skill.PassiveSkillIDs = first.PassiveSkillIDs;
    }

    /// <summary>The signs with the names of the floors.</summary>
    public static void SetVisibleInnNameUI(bool visible) =>
        Game.PlayerData.LevelManager.ForEachLevelData(level => level.LevelUi?.Owner.Active = visible);

    public bool IsIntroBossActor(HeroActor actor) => actor.HeroData.HeroSpec.UniqueName == BossName;

    public bool IsIntroBattleBossSpecialSkill(HeroActor actor, SkillSpec skill) => IsIntroBossActor(actor) && skill.UiNameId == BossSkillName;

    /// <summary>The wizard comes into the pub and sits down. Completes the step.</summary>
    public void TutorialScene7(HeroData npc) => Run(EnterPub(npc));

    /// <summary>The wizard walks away. Completes the step, at a tap even before he is out of sight.</summary>
    public void TutorialScene7_CheckDuvozororiLeaving()
    {
        if (duvozororiForTutorial is { Actor: { } body } wizard && body.Exists()) Run(LeavePub(wizard, body));
        else CurrentSequenceActionCompleted();
    }

    /// <summary>Only the body: the record stays.</summary>
    public void RemoveDuvozorori() => HeroProcedure.RemoveHeroActorOnly(duvozororiForTutorial);

    private IEnumerator<Wait> EnterPub(HeroData npc)
    {
        TutorialData? run = currentTutorial;
        yield return Wait.For(Game.PlayerData.HeroManager.CreateActor(npc));
        if (Game.PlayerData.LevelManager.FindLevel(LevelType.Pub) is { } pub && npc.Actor is { } body)
        {
            pub.AddEnteringHeroFromDoor(npc, ActorFoeType.NPC, EnteringTactics, doorIndex: 0);
            Run(Game.GlobalObjects.InnEventCameraControl.SetCameraZoomForActorForTutorialScene7(npc));
            double latest = GameTime.Now + LongestWalk;
            yield return Wait.Until(() => !body.Exists() || body.actorState.IsSat || GameTime.Now > latest);
        }
        else
        {
            DebugPellix.LogError("Failed to create Duvozorori Actor");
        }

        CompleteStepOf(run);
    }

    private IEnumerator<Wait> LeavePub(HeroData wizard, HeroActor body)
    {
        TutorialData? run = currentTutorial;
        bool isTapped = false;
        DragHandler.OnClickedEventAction = _ => isTapped = true;
        wizard.StartTactics(LeavingTactics);
        double latest = GameTime.Now + LongestWalk;
        yield return Wait.Until(() => isTapped || HasLeft());
        CompleteStepOf(run);
        yield return Wait.Until(HasLeft);
        if (body.Exists())
        {
            wizard.StopTactics();
            body.moveControl.Stop();
        }

        bool HasLeft() => !body.Exists() || body.Position.Z > BehindDoorZ || GameTime.Now > latest;
    }
}
