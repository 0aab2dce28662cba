/*
 * Carries the auto skill mark; its four switches have empty bodies and change nothing.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class ModuleDungeonHeroSkillControlUI : SceneComponent
{
    public SceneComponent AutoSkillMark;

    public void EnableSkillButtons() { }

    public void DisableSkillButtons() { }

    public void EnableAutoBattle() { }

    public void DisableAutoBattle() { }
}
