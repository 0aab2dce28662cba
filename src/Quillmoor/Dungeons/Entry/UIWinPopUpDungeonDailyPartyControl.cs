namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UIWinPopUpDungeonDailyPartyControl
{
    public static void DungeonEnter(PartyData party) { }
}
