namespace Quillmoor;

/// <summary>Where an object takes touches, so that a tutorial can point at it.</summary>
public sealed class ColliderTransform
{
    public Vector3 Center, Size;
    public SceneObject? ColliderObject;
}
