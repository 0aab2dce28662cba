namespace Quillmoor;

[Awaits("Inn world")]
public sealed class PickingArrowForObjectControl(SceneObject target, LevelData? level)
{
    public SceneObject Target => target;

    public LevelData? Level => level;

    public void Show(Vector3 posOffset) { }

    public void Hide() { }
}
