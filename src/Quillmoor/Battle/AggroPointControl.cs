namespace Quillmoor;

/// <summary>Which foes have angered a body, and how much.</summary>
[Awaits("Combat")]
public sealed class AggroPointControl(HeroActor actor)
{
    public HeroActor Actor { get; } = actor;

    public void Clear() { }

    /// <summary>Forgets a foe that has left the fight alive.</summary>
    public void Remove(HeroActor foe) { }
}
