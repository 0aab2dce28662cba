namespace Quillmoor;

/// <summary>Steps that teach the two ways to press a skill button. The other way is explained, and the button is pointed at again.</summary>
public static class TutorialScenarioDungeonBuilder
{
    public static void CreateIndicatorWithClickShieldUntilLongPressForSkillButton(
        TutorialManager manager, ModuleDungeonHeroSkillButton firstHeroSkillButton) =>
        Teach(manager, firstHeroSkillButton, isLongWanted: true, "Tutorial_Scenario_15");

    public static void CreateIndicatorWithClickShieldUntilShortPressForSkillButton(
        TutorialManager manager, ModuleDungeonHeroSkillButton firstHeroSkillButton) =>
        Teach(manager, firstHeroSkillButton, isLongWanted: false, "Tutorial_Scenario_17_Sub");

    private static void Teach(TutorialManager manager, ModuleDungeonHeroSkillButton button, bool isLongWanted, string explanation) =>
        manager.CreateIndicatorWithClickShield(button.Owner, isLong =>
        {
            if (isLong == isLongWanted) manager.CurrentSequenceActionCompleted();
            else TutorialIntroBuilder.Play(explanation, () => Teach(manager, button, isLongWanted, explanation));
        }, tween: true);
}
