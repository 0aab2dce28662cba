namespace Quillmoor;

/// <summary>Takes the taps of a skill button in a fight that stands still.</summary>
public sealed class TutorialHeroSkillActivator : SceneComponent
{
    public void ShowSkillActivator(ModuleDungeonHeroSkillButton skillButton, Action callback) { }
}
