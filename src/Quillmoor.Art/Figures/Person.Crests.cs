using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>
/// What a hero's head shows of his growing, as large as a list's icon needs it. Each tells of the one hero who wears it: something small on the
/// second form, and on the last one so much more of it that his outline changes.
/// </summary>
internal partial class Person
{
    private static readonly Lazy<Dictionary<string, Crest>> Crests =
        new(() => new([.. Creatures!, .. Plants!, .. Marvels!, .. Keepsakes!], StringComparer.Ordinal));

    /// <summary>The size of what stands alone on the second form.</summary>
    private const float Early = 1.3f;

    /// <summary>All that was there before the hat, and then before the crest.</summary>
    private int bareTriangles;

    protected bool IsGrand => design.Form > 1;

    /// <summary>Places from left to right: the middle, and on the last form also its neighbours.</summary>
    private int[] OneOrThree => IsGrand ? [-1, 0, 1] : [0];

    private void DrawCrest()
    {
        bareTriangles = Triangles;
        Make(crest, design.Crest);
    }

    /// <summary>Where hat or hair end in a direction, and how they slope there. Degrees: to the viewer's right, and up.</summary>
    private (Vector3 At, Vector3 Slope) Seat(float yaw, float pitch)
    {
        Vector3 way = Vector3.Normalize(OnHead(yaw, pitch) - HeadMiddle);
        (Vector3 at, Vector3 slope) = Outside(HeadMiddle, way, Bone.Head, bareTriangles) ?? (OnHead(yaw, pitch), way);
        return (at, Vector3.Normalize(slope + way));
    }

    /// <summary>For what stands upright there and looks away from the head.</summary>
    private Scope Perch(float yaw, float pitch, float grand = 1.6f, float early = Early) =>
        At(Seat(yaw, pitch).At, new(0, yaw * MathF.PI / 180, 0), IsGrand ? grand : early);

    /// <summary>For what lies flat there: z points away from the hat, y up along it.</summary>
    private Scope Pin(float yaw, float pitch, float grand = 1.6f, float early = Early)
    {
        (Vector3 at, Vector3 z) = Seat(yaw, pitch);
        Vector3 x = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, z)), y = Vector3.Cross(z, x);
        return Within(Space(x, y, z, at, IsGrand ? grand : early));
    }

    /// <summary>One on the second form, and a row of them around the brow on the last.</summary>
    private void Row(int many, float apart, float pitch, Action<int> make, float grand = 1.3f)
    {
        int count = IsGrand ? many : 1;
        for (int i = 0; i < count; i++)
        {
            float place = i - (count - 1) / 2f;
            using Scope scope = Pin(place * apart, pitch - 3 * place * place, grand);
            make(i);
        }
    }

    /// <summary>As many as the form has earned, spread like the sticks of a fan; each is made along y.</summary>
    private void Fan(int few, int many, float spread, Action<int> make)
    {
        int count = IsGrand ? many : few;
        for (int i = 0; i < count; i++)
        {
            using Scope scope = At(default, new(0, 0, count > 1 ? spread * (.5f - i / (count - 1f)) : -.3f));
            make(i);
        }
    }

    protected void Bloom(float size, uint petals, uint heart, int count = 6)
    {
        if (IsFar) Oval(Bone.Head, new(0, 0, .02f), new(size, size, size * .3f), petals, 8, 4);
        else
            for (int i = 0; i < count; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / count);
                Oval(Bone.Head, new(sin * size * .6f, cos * size * .6f, .02f), new(size * .42f, size * .42f, size * .24f), petals, 8, 5,
                    top: Palette.Light(petals, .2f));
            }

        Oval(Bone.Head, new(0, 0, .03f), new(size * .36f, size * .36f, size * .36f), heart, 8, 5);
    }

    /// <summary>A round thing that faces the viewer.</summary>
    private void Disc(Mount on, Vector3 middle, float size, uint color, float thick = .02f)
    {
        using Scope scope = At(middle, new(MathF.PI / 2, 0, 0));
        Turned(on, [new(0, -thick), new(size, -thick), new(size, thick * .5f), new(size * .84f, thick), new(0, thick)], color, 16);
    }

    private void Cone(Mount on, Vector3 at, float radius, float height, uint color, uint? top = null) =>
        Rod(on, at, at + new Vector3(0, height, 0), radius, .006f, color, 9, top, false);

    /// <summary>Two dark dots with a gap between them.</summary>
    private void Peepers(Vector3 middle, float apart, float size = .02f)
    {
        if (IsFar) return;
        foreach (int side in Sides) Ball(Bone.Head, middle + new Vector3(side * apart, 0, 0), size, Pupil, 6, 4);
    }
}
