namespace Quillmoor;

/// <summary>A party in a run.</summary>
[Awaits("Dungeons")]
public sealed class PartyData
{
    public Party? Form { get; set; }
}
