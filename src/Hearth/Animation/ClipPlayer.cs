using System.Numerics;

namespace Hearth;

/// <summary>Plays named clips on a body or a room.</summary>
public sealed class ClipPlayer : SceneComponent
{
    public Skeleton? Skeleton { get; set; }

    internal static void StepAll() { }

    /// <summary>Matrices of the bones in the body's own space, posed now.</summary>
    public Matrix4x4[]? BoneMatrices() => null;
}
