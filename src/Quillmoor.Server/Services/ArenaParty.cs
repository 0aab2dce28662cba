namespace Quillmoor.Server.Services;

/// <summary>Heroes in their formation, as an arena shows them to others.</summary>
internal sealed class ArenaParty
{
    public PartyInfo Formation { get; set; } = new();

    public HeroInfo[] Heroes { get; set; } = [];

    public int Power { get; set; }
}
