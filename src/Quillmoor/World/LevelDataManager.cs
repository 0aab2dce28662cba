namespace Quillmoor;

public sealed class LevelDataManager : SceneComponent
{
    public void ForEachLevelData(Action<LevelData> functor) { }
}
