namespace Quillmoor;

/// <summary>Carries a hero for a component or out of a task.</summary>
public sealed class HeroDataContainer
{
    public HeroData? Data { get; private set; }

    public void Set(HeroData? data) => Data = data;
}
