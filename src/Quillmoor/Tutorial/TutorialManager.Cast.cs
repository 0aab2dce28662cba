namespace Quillmoor;

// Who plays along: heroes that only this client knows, the opening fight's boss, and the wizard.
public sealed partial class TutorialManager
{
    /// <summary>The opening fight runs, with borrowed heroes and a boss that follows its script.</summary>
    public bool IsPlayingIntroBattleTutorial { get; set; }

    public bool IsIntroBattleBossSpecialSkillProcessed { get; set; }

    /// <summary>While the special skill of the opening fight's boss lands.</summary>
    public bool IsIntroBossSkillLogicalHit { get; set; }

    /// <summary>A step waits until a hero's mana is full.</summary>
    public bool CheckFullMana { get; set; }

    /// <summary>The opening fight waits for its boss's special skill.</summary>
    public bool CheckIntroBossSkillActivated { get; set; }

    public static HeroData CreateIntroHero(string uniqueName, long instanceID) => throw new NotImplementedException();

    public static void InitHeroSkill(SkillInfo skill, HeroSpec spec) { }

    public bool IsIntroBossActor(HeroActor actor) => actor.HeroData.HeroSpec.UniqueName == "Tutorial_Boss_01";

    public bool IsIntroBattleBossSpecialSkill(HeroActor actor, SkillSpec skill) =>
        IsIntroBossActor(actor) && skill.UiNameId == "Tutorial_Boss_01_Skill_01";

    /// <summary>The signs with the names of the floors.</summary>
    public static void SetVisibleInnNameUI(bool visible) { }

    /// <summary>The wizard comes into the pub and sits down. Completes the step.</summary>
    public void TutorialScene7(HeroData npc) { }

    /// <summary>The wizard walks away. Completes the step.</summary>
    public void TutorialScene7_CheckDuvozororiLeaving() { }

    public void RemoveDuvozorori() { }
}
