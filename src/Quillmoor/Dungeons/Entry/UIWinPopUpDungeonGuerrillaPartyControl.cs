namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UIWinPopUpDungeonGuerrillaPartyControl
{
    public static void DungeonEnter(PartyData party) { }
}
