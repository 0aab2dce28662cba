namespace Quillmoor;

/// <summary>Stays with another object for as long as that exists, without turning with it.</summary>
public sealed class TrailingEffect : SceneComponent
{
    private SceneObject? targetObject;

    public void Init(SceneObject target) => targetObject = target;

    protected override void LateFrame()
    {
        if (targetObject.Exists()) Owner.Position = targetObject.Position;
    }
}
