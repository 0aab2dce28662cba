namespace Quillmoor;

/// <summary>A saved party.</summary>
[Awaits("Dungeons")]
public sealed class Party
{
    /// <summary>By position in the formation, from 1.</summary>
    public Dictionary<int, HeroData> Heroes { get; } = [];
}
