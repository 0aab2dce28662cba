namespace Quillmoor;

/// <summary>Keeps a list in the middle of its place, with its scroll bar while there is one.</summary>
public sealed class BarRoom : SceneComponent
{
    public SceneObject List;
    public ScrollBar Bar;
    public float Room;

    protected override void LateFrame() => List.LocalPosition = List.LocalPosition with { X = Bar.Alpha > 0 ? -Room : 0 };
}
