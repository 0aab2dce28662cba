using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Makes parts that hang on bones, and things pressed on a round head.</summary>
internal abstract partial class FigureKit
{
    /// <summary>Finishes of a surface; between dull and glossy all steps are possible.</summary>
    public const float Dull = 0, Satin = .3f, Glossy = .9f, Glowing = 2;

    protected const uint Pupil = 0x33203C;

    /// <summary>Cream linen, gilding, and what shines by magic.</summary>
    protected const uint Linen = 0xFFF1DC, Gilt = 0xFFD263, Starlight = 0xFFE48C;

    protected static readonly Vector3 UsualHeadMiddle = new(0, 1.12f, 0), UsualHeadSize = new(.36f, .335f, .335f);

    /// <summary>The figure's left, then its right.</summary>
    protected static readonly int[] Sides = [1, -1];

    private readonly List<(Bone Bone, Matrix4x4 ToBall, float From)> covers = [];
    private readonly bool isClose;

    /// <param name="isClose">For a portrait, where every edge is seen.</param>
    protected FigureKit(bool isFar, bool isClose = false)
    {
        (IsFar, this.isClose) = (isFar, isClose);
        if (isClose) (mesh.Detail, mesh.FewestSegments) = (2.4f, 10);
        if (isFar) (mesh.Roundness, mesh.Smallest, mesh.SharpBelow, mesh.FewestSegments) = (13.5f, .066f, .35f, 3);
    }

    public bool IsFar { get; }

    public Vector3[] Pivots { get; } = Bones.Person();

    /// <summary>How the parts are moved at the end.</summary>
    public Build Build { get; protected set; } = Build.All["normal"];

    /// <summary>Units of the finished body for one of the plan; figures read better in the rooms when they are a little larger.</summary>
    public float Scale { get; protected set; } = 1.2f;

    /// <summary>The middle and the radii of the head in the plan.</summary>
    public Vector3 HeadMiddle { get; protected set; } = UsualHeadMiddle;

    public Vector3 HeadSize { get; protected set; } = UsualHeadSize;

    /// <summary>What is painted on the head of a portrait; other bodies have their faces in the mesh.</summary>
    public Features? Features { get; protected set; }

    /// <summary>The shapes that the face lies on, first and last.</summary>
    public (int First, int Last) FaceShapes { get; private set; }

    /// <summary>What the face icon shows of the plan.</summary>
    public (Vector3 Middle, float Radius) Portrait { get; protected set; } = (new(0, 1.2f, 0), .51f);

    /// <summary>Of the body in the plan, without what sticks out.</summary>
    public float Width { get; protected set; } = .56f;

    /// <summary>How far the root's pivot is above a seat, and above the floor when the figure lies.</summary>
    public float Underside { get; protected set; } = .08f;

    public float Backside { get; protected set; } = .2f;

    /// <summary>How thick the cloth is that lies between the back and what hangs on it.</summary>
    public float Padding { get; protected set; }

    /// <summary>How much of the legs is under cloth, from 0 to 1: a skirt hides all, a coat what is behind.</summary>
    public virtual float LegCover => 0;

    public Manner Manner { get; protected set; }

    /// <summary>Says that nothing of the same bone shows inside this ball, from a height of -1 to 1 upwards.</summary>
    protected void Covers(Bone bone, Vector3 middle, Vector3 radii, float from = -1)
    {
        Matrix4x4.Invert(Matrix4x4.CreateScale(radii) * Matrix4x4.CreateTranslation(middle) * Place, out Matrix4x4 toBall);
        covers.Add((bone, toBall, from));
    }

    /// <summary>A bit for each cover that a corner lies under.</summary>
    private ulong CoversOver(in MeshVertex vertex)
    {
        ulong bits = 0;
        for (int i = 0; i < covers.Count; i++)
        {
            (Bone bone, Matrix4x4 toBall, float from) = covers[i];
            if ((int)vertex.Coordinate.X != (int)bone) continue;
            Vector3 at = Vector3.Transform(vertex.Position, toBall);
            if (at.Y > from && at.LengthSquared() < 1) bits |= 1ul << i;
        }

        return bits;
    }

    /// <summary>Leaves out what is covered, and moves all corners and pivots to where the build has them.</summary>
    protected void Finish()
    {
        ulong[] hidden = new ulong[Vertices.Length];
        for (int i = 0; i < hidden.Length; i++) hidden[i] = CoversOver(Vertices[i]);
        mesh.Keep((a, b, c) => (hidden[a] & hidden[b] & hidden[c]) == 0);

        foreach (ref MeshVertex vertex in Vertices)
        {
            Bone bone = (Bone)(int)vertex.Coordinate.X;
            Vector3 at = vertex.Position, placed = Build.Place(bone, at);
            const float Step = .01f;
            Vector3 stretch = new(
                Build.Place(bone, at + new Vector3(Step, 0, 0)).X - placed.X,
                Build.Place(bone, at + new Vector3(0, Step, 0)).Y - placed.Y,
                Build.Place(bone, at + new Vector3(0, 0, Step)).Z - placed.Z);
            vertex.Normal = Vector3.Normalize(vertex.Normal / stretch);
            vertex.Position = placed * Scale;
        }

        for (int i = 0; i < Pivots.Length; i++) Pivots[i] = Build.Place((Bone)i, Pivots[i]) * Scale;
    }

    /// <summary>A point of the head's surface. Degrees: to the viewer's right, and up.</summary>
    protected Vector3 OnHead(float yaw, float pitch, float lift = 0) => OnBall(HeadMiddle, HeadSize, yaw, pitch, lift);

    protected static Vector3 OnBall(Vector3 middle, Vector3 size, float yaw, float pitch, float lift = 0)
    {
        (float sinYaw, float cosYaw) = MathF.SinCos(yaw * MathF.PI / 180);
        (float sin, float cos) = MathF.SinCos(pitch * MathF.PI / 180);
        Vector3 way = new(sinYaw * cos, sin, cosYaw * cos);
        return middle + size * way + way * lift;
    }

    /// <summary>A space whose axes point there.</summary>
    protected static Matrix4x4 Space(Vector3 x, Vector3 y, Vector3 z, Vector3 at = default, float size = 1) =>
        new(x.X * size, x.Y * size, x.Z * size, 0, y.X * size, y.Y * size, y.Z * size, 0, z.X * size, z.Y * size, z.Z * size, 0, at.X, at.Y, at.Z, 1);

    /// <summary>Says that the last shapes are the head's skin.</summary>
    protected void BearsFace(int shapes = 1) => FaceShapes = (ShapeCount - shapes + 1, ShapeCount);

    /// <summary>A painted spot that follows the head's curve: eyes, cheeks. Sizes in degrees.</summary>
    protected void Spot(Mount on, float yaw, float pitch, float wide, float high, uint color, float lift = .006f, float turn = 0, uint? below = null,
        int corners = 14)
    {
        if (IsFar)
        {
            if (MathF.Max(wide, high) < 5) return;
            corners /= 2;
            lift += .012f;
        }

        ShapeCount++;
        (float sinTurn, float cosTurn) = MathF.SinCos(turn * MathF.PI / 180);
        Vector3 normal = Vector3.Normalize((OnHead(yaw, pitch) - HeadMiddle) / HeadSize);
        uint bottom = below ?? color;
        int middle = Corner(on, OnHead(yaw, pitch, lift + .004f), normal, Palette.Mix(color, bottom, .4f));
        for (int i = 0; i < corners; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / corners);
            (float x, float y) = (sin * wide, cos * high);
            Corner(on, OnHead(yaw + x * cosTurn - y * sinTurn, pitch + x * sinTurn + y * cosTurn, lift), normal,
                Palette.Mix(bottom, color, cos * .5f + .5f));
        }

        for (int i = 0; i < corners; i++) Triangle(middle, middle + 1 + (i + 1) % corners, middle + 1 + i);
    }

    /// <summary>A laughing mouth: a half moon that hangs from a pitch. Sizes in degrees.</summary>
    protected void Grin(Mount on, float pitch, float wide, float high, uint color, bool showsTeeth = false)
    {
        Vector3 normal = Vector3.Normalize((OnHead(0, pitch) - HeadMiddle) / HeadSize);
        ShapeCount++;
        int corners = IsFar ? 4 : 10, middle = Corner(on, OnHead(0, pitch - high * .12f, IsFar ? .02f : .01f), normal, color);
        for (int i = 0; i <= corners; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / corners);
            Corner(on, OnHead(-cos * wide, pitch - sin * high, IsFar ? .02f : .008f), normal, Palette.Mix(color, 0xE77F8E, sin * sin * .7f));
        }

        for (int i = 1; i <= corners; i++) Triangle(middle, middle + i, middle + i + 1);
        float teeth = pitch - high * .22f;
        if (showsTeeth) Stroke(on, [new(-wide * .8f, teeth + .6f), new(0, teeth - .3f), new(wide * .8f, teeth + .6f)], high * .36f, 0xE8DCCC, .013f);
    }

    /// <summary>A painted line over the head through points of (yaw, pitch); it thins out at both ends.</summary>
    protected void Stroke(Mount on, ReadOnlySpan<Vector2> through, float width, uint color, float lift = .008f)
    {
        if (IsFar) lift += .012f;
        ShapeCount++;
        int first = 0;
        for (int i = 0; i < through.Length; i++)
        {
            Vector2 along = Vector2.Normalize(through[Math.Min(i + 1, through.Length - 1)] - through[Math.Max(i - 1, 0)]);
            float half = width / 2 * (i == 0 || i == through.Length - 1 ? .55f : 1);
            Vector2 side = new Vector2(-along.Y, along.X) * half, at = through[i];
            Vector3 normal = Vector3.Normalize((OnHead(at.X, at.Y) - HeadMiddle) / HeadSize);
            int above = Corner(on, OnHead(at.X + side.X, at.Y + side.Y, lift), normal, color);
            Corner(on, OnHead(at.X - side.X, at.Y - side.Y, lift), normal, color);
            if (i > 0) mesh.Quad(first + 1, above + 1, above, first);
            first = above;
        }
    }

    /// <summary>A part of a ball around the head: hair, hoods, helmets. It leans back by degrees, from low (0) to the top (1).</summary>
    protected void Shell(Mount on, float size, float lean, float from, uint color, uint? top = null, int segments = 18, int rings = 8)
    {
        using Scope scope = At(HeadMiddle, new(-lean * MathF.PI / 180, 0, 0));
        Ball(on, default, HeadSize * size, color, segments, rings, from, 1, top);
        // close up one sees some way in
        Covers(on.Bone, default, HeadSize * (size - .02f), -MathF.Cos((isClose ? from + .12f : from) * MathF.PI));
    }

    /// <summary>A ring around the head, leaning back by degrees; the points are (distance, height) from the head's middle.</summary>
    protected void Ring(Mount on, ReadOnlySpan<Vector2> profile, float lean, uint color, int segments = 18, uint? top = null)
    {
        using Scope scope = At(HeadMiddle, new(-lean * MathF.PI / 180, 0, 0));
        Turned(on, profile, color, segments, top);
    }

    /// <summary>A ring that faces the viewer.</summary>
    protected void Loop(Mount on, Vector3 middle, float size, float thick, uint color)
    {
        const int Steps = 8;
        using Scope scope = At(middle, new(MathF.PI / 2, 0, 0));
        if (isClose) Turned(on, [.. Enumerable.Range(0, Steps + 1).Select(Round)], color, 14);
        else Turned(on, [new(size + thick, 0), new(size, thick), new(size - thick, 0), new(size, -thick), new(size + thick, 0)], color, 14);

        Vector2 Round(int step)
        {
            (float sin, float cos) = MathF.SinCos(step * MathF.Tau / Steps);
            return new(size + thick * cos, thick * sin);
        }
    }
}
