namespace Quillmoor;

[Awaits("Tutorials")]
public sealed class TutorialManager : SceneComponent
{
    private SceneObject? clickShield;

    /// <summary>The layer that tutorials draw on; scenes lie just above it.</summary>
    public Panel? TutorialPanel => null;

    public bool IsPlayingTutorial => false;

    /// <summary>Empty while none runs.</summary>
    public string CurrentTutorialName => "";

    /// <summary>The opening fight runs, with borrowed heroes and a boss that follows its script.</summary>
    public bool IsPlayingIntroBattleTutorial => false;

    /// <summary>While the special skill of the opening fight's boss lands.</summary>
    public bool IsIntroBossSkillLogicalHit { get; set; }

    /// <summary>A step waits until a hero's mana is full.</summary>
    public bool CheckFullMana { get; set; }

    public static void ActivateTutorialObjectAndStart(string? tutorialName, Action? callback) => callback?.Invoke();

    public static void ActivateTutorialObjectAndStartAfterSeconds(string tutorialName, float seconds) { }

    public void Init() { }

    public bool IsIntroBattleBossSpecialSkillProcessed { get; set; }

    /// <summary>The opening fight waits for its boss's special skill.</summary>
    public bool CheckIntroBossSkillActivated { get; set; }

    public bool IsIntroBattleBossSpecialSkill(HeroActor actor, SkillSpec skill) =>
        IsIntroBossActor(actor) && skill.UiNameId == "Tutorial_Boss_01_Skill_01";

    public bool IsIntroBossActor(HeroActor actor) => actor.HeroData.HeroSpec.UniqueName == "Tutorial_Boss_01";

    public void CurrentSequenceActionCompleted() { }

    /// <summary>While it is on, no touch reaches anything but the popups of errors.</summary>
    public void SetEnabledClickShield(bool on) => (clickShield ??= BuildClickShield()).Active = on;

    private static SceneObject BuildClickShield()
    {
        SceneObject shield = new("ClickShield", MainUiConnector.Instance.UiRoot);
        shield.Add(new Panel { Depth = MainUiConnector.Instance.WindowStack.AboveEverythingPanelDepth - 1 });
        shield.Add(new TouchBox { Width = InterfaceRoot.ReferenceWidth, Height = InterfaceRoot.ReferenceHeight, AlwaysBlocks = true });
        return shield;
    }
}
