namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UIWinPopUpDungeonEventPartyControl
{
    public static void DungeonEnter(PartyData party) { }
}
