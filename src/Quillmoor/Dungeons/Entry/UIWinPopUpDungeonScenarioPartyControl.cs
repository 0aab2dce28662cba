namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UIWinPopUpDungeonScenarioPartyControl
{
    public static void DungeonEnter(PartyData party, bool isInvokedFromTutorial) { }
}
