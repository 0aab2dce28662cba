using System.Numerics;
using Hearth;

namespace Quillmoor.Art.Figures;

/// <summary>A finished figure: its mesh, its bones and what clips need to know of its measures.</summary>
internal sealed class FigureModel
{
    public FigureModel(FigureKit kit)
    {
        Mesh = kit.ToMesh();
        Skeleton = Bones.Skeleton(kit.Pivots);
        HipHeight = kit.Build.HipHeight * kit.Scale;
        ShadowWidth = kit.Width * kit.Scale;
        Face = kit.Build.Place(Bone.Head, kit.HeadMiddle + new Vector3(0, kit.HeadSize.Y * .22f, 0)) * kit.Scale;
        FaceSize = kit.HeadSize.X * kit.Build.Head * kit.Build.Size * kit.Scale;
    }

    public Mesh Mesh { get; }

    public Skeleton Skeleton { get; }

    /// <summary>The middle of head and hat, as the viewer sees it, and half the head's width.</summary>
    public Vector3 Face { get; }

    public float FaceSize { get; }

    public float HipHeight { get; }

    public float ShadowWidth { get; }
}
