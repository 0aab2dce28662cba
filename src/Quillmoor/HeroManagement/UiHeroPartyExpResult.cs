namespace Quillmoor;

/// <summary>The experience of a party's heroes in a result window.</summary>
[Awaits("Dungeons")]
public sealed class UiHeroPartyExpResult : SceneComponent
{
    public void Init(List<long> partyMember) { }
}
