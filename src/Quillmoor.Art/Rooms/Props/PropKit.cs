using System.Numerics;
using Quillmoor.Art.Figures;
using Quillmoor.Art.Meshes;

namespace Quillmoor.Art.Rooms.Props;

/// <summary>Builds one prop, painted like a figure. It has two bones: the whole, and one part that moves on it.</summary>
internal sealed class PropKit : MeshKit
{
    public const int Whole = 0, Part = 1;

    public PropKit() => (Roundness, SharpBelow) = (30, .2f);

    public Vector3 Hinge { get; private set; }

    /// <summary>What follows is dull, satin, glossy or glowing, as in <see cref="FigureKit"/>.</summary>
    public void Finish(float finish) => Coordinate = Coordinate with { Y = finish };

    /// <summary>What follows belongs to the part that moves about the hinge.</summary>
    public void Hinged(Vector3 hinge)
    {
        Hinge = hinge;
        Coordinate = Coordinate with { X = Part };
    }

    /// <summary>A ring that stands upright and looks at the viewer.</summary>
    public void Hoop(Vector3 middle, float radius, float thick, uint color, int segments = 12)
    {
        using Scope scope = Upright(middle);
        Turned([new(radius - thick, 0), new(radius, -thick), new(radius + thick, 0), new(radius, thick), new(radius - thick, 0)], color, segments);
    }

    /// <summary>A thick disc that looks at the viewer.</summary>
    public void Disc(Vector3 middle, float radius, float thick, uint color, int segments = 14)
    {
        using Scope scope = Upright(middle);
        float half = thick / 2;
        Turned([new(0, -half), new(radius * .88f, -half), new(radius, 0), new(radius * .88f, half), new(0, half)], color, segments);
    }

    /// <summary>A star that shows on both sides of a flat thing.</summary>
    public void Star(Vector3 middle, float radius, float thick, uint color)
    {
        for (int i = 0; i < 5; i++)
            using (At(middle, new(0, 0, i * MathF.Tau / 5)))
                Ball(new(0, radius * .45f, 0), new Vector3(radius * .3f, radius * .55f, thick / 2), color, 5, 4);
    }

    private Scope Upright(Vector3 middle) => At(middle, new(MathF.PI / 2, 0, 0));
}
