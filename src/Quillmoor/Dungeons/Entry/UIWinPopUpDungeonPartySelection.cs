namespace Quillmoor;

[Awaits("Dungeons")]
public class UIWinPopUpDungeonPartySelection : UiWindow
{
    public static UIWinPopUpDungeonPartySelection Create(StageSpec stageSpec) => throw new NotImplementedException();
}
