namespace Quillmoor;

[Awaits("Combat")]
public sealed class HeroActorSkillHandler : SceneComponent
{
    public void Init(HeroActor actor) { }

    /// <summary>The moment in which the current skill lands.</summary>
    public void HeroActor_SkillHandler() { }

    public void ShowSkillMiss() { }

    public void ShowSkillBuffIgnored() { }
}
