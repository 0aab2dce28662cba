using Quillmoor.Art.Figures;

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

    /// <summary>A star with a ridge along each arm, which shows on both sides of a flat thing.</summary>
    public void Star(Vector3 middle, float radius, float thick, uint color)
    {
        const int corners = 10;
        const float waist = .5f, edge = .3f;
        ShapeCount++;
        for (int i = 0; i < corners; i++)
        {
            Vector3 from = Rim(i), to = Rim(i + 1);
            uint shade = i % 2 == 0 ? color : Palette.Dark(color, .16f);
            int ridge = Corner(middle + Vector3.UnitZ * thick / 2, Vector3.UnitZ, shade);
            int back = Corner(middle - Vector3.UnitZ * thick / 2, -Vector3.UnitZ, shade);
            int a = OnEdge(from, 1), b = OnEdge(to, 1), c = OnEdge(to, -1), d = OnEdge(from, -1);
            Triangle(ridge, a, b);
            Triangle(back, c, d);
            Quad(a, d, c, b);

            int OnEdge(Vector3 at, int side) => Corner(middle + at * radius + Vector3.UnitZ * side * thick * edge, at + Vector3.UnitZ * side, shade);
        }

        static Vector3 Rim(int number)
        {
            (float sin, float cos) = MathF.SinCos(number * MathF.Tau / corners);
            return new Vector3(-sin, cos, 0) * (number % 2 == 0 ? 1 : waist);
        }
    }

    private Scope Upright(Vector3 middle) => At(middle, new(MathF.PI / 2, 0, 0));
}
