namespace Quillmoor;

public sealed class MainSceneCameraDragHandler : SceneComponent
{
    public void CheckVisibleLevelsForMainCamera(bool isForced) { }
}
