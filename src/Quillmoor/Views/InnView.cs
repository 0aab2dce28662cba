namespace Quillmoor;

public sealed class InnView : ViewBase
{
    public MainSceneCameraDragHandler DragHandler;

    public LevelsSoundManager LevelsSoundManager;
}
