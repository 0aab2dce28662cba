namespace Quillmoor;

/// <summary>Which foes have angered a body, and how much.</summary>
[Awaits("Combat")]
public sealed class AggroPointControl(HeroActor actor)
{
    public HeroActor Actor { get; } = actor;

    public void Clear() { }
}
