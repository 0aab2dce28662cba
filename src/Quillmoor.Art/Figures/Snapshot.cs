/*
 * Rasterizes meshes on the processor into a buffer of three by three samples per pixel. Add moves
 * each vertex by its bone, turns it to the viewer and lays it on the picture without perspective;
 * Draw then picks triangles by the way they face, Fill tests them against the depths and Paint
 * colours what is nearest. All added bodies share the depths and pixels, so they hide one another
 * by depth. Develop comes last and once: it averages the samples and gives both buffers back.
 */
using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Figures;

/// <summary>
/// Draws posed bodies into a picture without a graphics card, shaded like on screen: for face icons and contact sheets.
/// </summary>
public sealed class Snapshot
{
    /// <summary>The way to the light as it is on screen.</summary>
    public static readonly Vector3 Lamp = Vector3.Normalize(new(-.38f, .66f, .65f));

    /// <summary>Samples along each side of a pixel.</summary>
    private const int Fine = 3;

    /// <summary>How far the outline lies behind its body.</summary>
    private const float Behind = .09f;

    private static readonly Vector3 Shade = new(.60f, .47f, .66f);
    private static readonly Vector3 Light = new(1.07f, 1.04f, .98f);
    private static readonly Vector3 Edge = new(.50f, .36f, .52f);
    private static readonly Vector3 Rim = new(1, .86f, .6f);
    private static readonly Vector3 Floor = new(.72f, .66f, .78f);
    private static readonly Vector3 Ink = MeshKit.Rgb(Palette.Ink);
    private static readonly Vector3 Half = Vector3.Normalize(Lamp + Vector3.UnitZ);
    private readonly Vector3 toLight;
    private readonly int width, height;
    private readonly Scratch<float> depths;
    private readonly Scratch<uint> pixels;

    /// <summary>
    /// A vertex ready to fill. Place counts samples across and down, but its z stays in the body's
    /// units and grows toward the viewer.
    /// </summary>
    private struct Point
    {
        public Vector3 Place, Normal, Color;
        public float Finish, Height;
    }

    public Snapshot(int width, int height, Vector3 toLight)
    {
        this.toLight = toLight;
        (this.width, this.height) = (width * Fine, height * Fine);
        int size = this.width * this.height;
        (depths, pixels) = (new(size), new(size));
        depths.All.Fill(float.NegativeInfinity);
    }

    /// <summary>
    /// Adds a body with its feet at a place of the picture, one unit being <paramref name="scale"/> pixels. Radians: turned to the
    /// viewer's right, and seen from above.
    /// </summary>
    public void Add(Mesh mesh, Matrix4x4[]? bones, Vector2 feet, float scale, float yaw = 0, float fromAbove = 0, float outline = .016f)
    {
        // Yaw comes first, so the tilt is about the viewer's own horizontal axis, whichever way
        // the body is turned.
        Matrix4x4 turn = Matrix4x4.CreateRotationY(yaw) * Matrix4x4.CreateRotationX(fromAbove);
        int count = mesh.Positions.Length;
        using Scratch<Point> points = new(count), edge = new(outline > 0 ? count : 0);
        for (int i = 0; i < count; i++)
        {
            // Each vertex follows a single bone, whose number lies in X of its coordinates;
            // without bones the mesh stands as it was made.
            Matrix4x4 bone = bones is null ? Matrix4x4.Identity : bones[(int)mesh.Coordinates[i].X];
            Vector3 place = MeshKit.ToGame(Vector3.Transform(mesh.Positions[i], bone)),
                normal = MeshKit.ToGame(Vector3.TransformNormal(mesh.Normals[i], bone));
            uint color = mesh.Colors[i];
            // Height is taken before the turn, so the tint near the floor stays at the feet when
            // the body is seen from above.
            points[i] = new()
            {
                Place = OnPicture(Vector3.Transform(place, turn)),
                Normal = Vector3.TransformNormal(normal, turn),
                Color = new((color & 255) / 255f, (color >> 8 & 255) / 255f, (color >> 16 & 255) / 255f),
                Finish = mesh.Coordinates[i].Y,
                Height = place.Y,
            };
            if (outline <= 0) continue;
            // The tiny step up keeps a zero normal from becoming NaN when it is normalized.
            Vector3 pushed = place + Vector3.Normalize(normal + new Vector3(0, 1e-5f, 0)) * outline;
            edge[i].Place = OnPicture(Vector3.Transform(pushed, turn)) - new Vector3(0, 0, Behind);
        }

        // The outline is the far side of a swollen copy, set back by Behind, so it shows mainly
        // around the body. Its points have only a Place, which is enough because Fill gives edges
        // plain ink.
        if (outline > 0) Draw(mesh.Indices, edge.All, isEdge: true);
        Draw(mesh.Indices, points.All, isEdge: false);

        Vector3 OnPicture(Vector3 at) => new((feet.X + at.X * scale) * Fine, (feet.Y - at.Y * scale) * Fine, at.Z);
    }

    /// <summary>The finished picture with a clear ground. Nothing can be added afterwards.</summary>
    public Picture Develop()
    {
        Picture picture = new(width / Fine, height / Fine);
        Span<byte> to = picture.Pixels;
        ReadOnlySpan<uint> pixels = this.pixels.All;
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
            {
                (uint r, uint g, uint b, uint a) = (0, 0, 0, 0);
                for (int i = 0; i < Fine * Fine; i++)
                {
                    // Here i runs through the block row by row: 5 is the second row, third sample.
                    uint pixel = pixels[(y * Fine + i / Fine) * width + x * Fine + i % Fine];
                    r += pixel & 255;
                    g += pixel >> 8 & 255;
                    b += pixel >> 16 & 255;
                    a += pixel >> 24;
                }

                int at = (y * picture.Width + x) * 4;
                const int All = Fine * Fine;
                // Dividing by all nine, covered or not, leaves the colour premultiplied by alpha:
                // white on three samples, with the rest zero, gives 765 / 9 = 85 in all four
                // bytes.
                to[at] = (byte)(r / All);
                to[at + 1] = (byte)(g / All);
                to[at + 2] = (byte)(b / All);
                to[at + 3] = (byte)(a / All);
            }

        depths.Dispose();
        this.pixels.Dispose();
        return picture;
    }

    private void Draw(ushort[] indices, Span<Point> points, bool isEdge)
    {
        for (int i = 0; i < indices.Length; i += 3)
        {
            ref Point a = ref points[indices[i]], b = ref points[indices[i + 1]], c = ref points[indices[i + 2]];
            // Twice the area, with a sign: y grows downward, so it is positive for corners that
            // run clockwise on the picture. The body keeps those, the outline the others. Both
            // drop zero, which spares Fill a division by it.
            float area = (b.Place.X - a.Place.X) * (c.Place.Y - a.Place.Y) - (b.Place.Y - a.Place.Y) * (c.Place.X - a.Place.X);
            if (isEdge ? area >= 0 : area <= 0) continue;
            Fill(a, b, c, area, isEdge);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Fill(in Point a, in Point b, in Point c, float area, bool isEdge)
    {
        int left = (int)MathF.Max(0, MathF.Min(a.Place.X, MathF.Min(b.Place.X, c.Place.X))),
            right = (int)MathF.Min(width - 1, MathF.Max(a.Place.X, MathF.Max(b.Place.X, c.Place.X)));
        int top = (int)MathF.Max(0, MathF.Min(a.Place.Y, MathF.Min(b.Place.Y, c.Place.Y))),
            bottom = (int)MathF.Min(height - 1, MathF.Max(a.Place.Y, MathF.Max(b.Place.Y, c.Place.Y)));
        Span<float> depths = this.depths.All;
        Span<uint> pixels = this.pixels.All;
        for (int y = top; y <= bottom; y++)
            for (int x = left; x <= right; x++)
            {
                (float px, float py) = (x + .5f, y + .5f);
                // Weights of the corners at the middle of the sample. Dividing by the signed area
                // makes them positive inside for either winding, so one test serves body and
                // outline.
                float u = ((b.Place.X - px) * (c.Place.Y - py) - (b.Place.Y - py) * (c.Place.X - px)) / area;
                float v = ((c.Place.X - px) * (a.Place.Y - py) - (c.Place.Y - py) * (a.Place.X - px)) / area, w = 1 - u - v;
                if (u < 0 || v < 0 || w < 0) continue;
                float depth = a.Place.Z * u + b.Place.Z * v + c.Place.Z * w;
                ref float known = ref depths[y * width + x];
                if (depth <= known) continue;
                known = depth;
                Vector3 color = isEdge ? Ink : Paint(a.Color * u + b.Color * v + c.Color * w, a.Normal * u + b.Normal * v + c.Normal * w,
                    a.Finish * u + b.Finish * v + c.Finish * w, a.Height * u + b.Height * v + c.Height * w);
                // The half is there to round, as the casts cut off: 254.6 becomes 255, and the
                // most there can be, 255.5, still fits its byte.
                color = Vector3.Clamp(color, Vector3.Zero, Vector3.One) * 255 + new Vector3(.5f);
                pixels[y * width + x] = (uint)color.X | (uint)color.Y << 8 | (uint)color.Z << 16 | 255u << 24;
            }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private Vector3 Paint(Vector3 color, Vector3 normal, float finish, float height)
    {
        // Such a finish takes no light or shade, only a little more brightness; Fill clamps what
        // goes beyond 1.
        if (finish >= 1.5f) return color * 1.15f;
        normal = Vector3.Normalize(normal);
        color *= Vector3.Lerp(Shade, Light, Curves.Step(.30f, .66f, Vector3.Dot(normal, toLight) * .5f + .5f));
        color *= Vector3.Lerp(Floor, Vector3.One, Curves.Step(-.05f, .75f, height));
        // The edge is 0 where a surface faces the viewer and 1 where it is seen from the side.
        float edge = 1 - MathF.Max(normal.Z, 0), shine = MathF.Max(Vector3.Dot(normal, Half), 0);
        color += new Vector3(finish * (MathF.Pow(shine, 24) * .75f + Curves.Step(.55f, .8f, shine) * .12f));
        color = Vector3.Lerp(color, color * Edge, Curves.Step(.62f, .95f, edge) * .55f);
        // The rim favours surfaces that face up and to the right, while Lamp stands to the left.
        return color + Rim * (.35f * Curves.Step(.45f, .9f, edge) * Curves.Step(-.2f, .7f, normal.Y + .35f * normal.X));
    }
}
