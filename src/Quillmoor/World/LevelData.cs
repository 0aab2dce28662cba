namespace Quillmoor;

public sealed class LevelData
{
    public LevelActorSpec Spec;

    public void OnFirstAppeared(ScreenType screen) { }
}
