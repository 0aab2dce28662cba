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
    }

    public Mesh Mesh { get; }

    public Skeleton Skeleton { get; }

    public float HipHeight { get; }

    public float ShadowWidth { get; }
}
