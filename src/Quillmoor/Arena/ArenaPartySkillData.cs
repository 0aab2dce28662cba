namespace Quillmoor;

/// <summary>The skill slots that were chosen for one saved party.</summary>
public sealed class ArenaPartySkillData
{
    public int PartyIndex { get; set; }

    public long[] HeroInstanceIDList { get; set; } = [];

    public int[] SkillSlot1 { get; set; } = [];

    public int[] SkillSlot2 { get; set; } = [];
}
