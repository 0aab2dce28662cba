namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiWinPopupScenarioDungeonPartySelection : UIWinPopUpDungeonPartySelection
{
    public static UiWinPopupScenarioDungeonPartySelection Create(StageSpec sSpec, bool fromTutorial) => throw new NotImplementedException();
}
