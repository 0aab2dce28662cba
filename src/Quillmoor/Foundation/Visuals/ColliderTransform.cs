namespace Quillmoor;

/// <summary>Where an object takes touches, so that a tutorial can point at it.</summary>
public sealed class ColliderTransform
{
    /// <summary>In the collider's own units.</summary>
    public Vector3 Center, Size;
    public SceneObject? ColliderObject;

    /// <summary>The middle, in the world.</summary>
    public Vector3 Place => Vector3.Transform(Center, ColliderObject!.Matrix);
}
