/*
 * Builds rocks, plants and clouds out of simple shapes. Each public method places itself, by a
 * scope that moves, turns or scales what follows or by adding to the given point, and then stacks
 * its shapes there. Boulder, Crystal and Dripstone give a profile to Faceted, which makes the
 * flat-sided body and shades it through Deep. Several methods roll the room's shared dice, so a
 * call that is added, dropped or moved changes what later ones roll.
 */
namespace Quillmoor.Art.Rooms;

internal sealed partial class RoomKit
{
    /// <summary>A rock cut in facets, standing on its foot.</summary>
    public void Boulder(Vector3 foot, Vector3 size, uint color, uint? top = null)
    {
        using Scope scope = Within(Matrix4x4.CreateRotationY(dice.Roll(0, 6)) * Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(foot));
        // The profile is one unit high and gets its size from the scope. The turn comes before the
        // scale there, so the size holds along the outer axes however the rock is turned.
        Faceted([new(.42f, 0), new(.55f, .42f), new(.34f, .88f), new(0, 1)], 6, Palette.Dark(color, .1f), top ?? Palette.Light(color, .22f), .13f);
    }

    /// <summary>A pointed prism; it leans to the left by a positive angle.</summary>
    public void Crystal(Vector3 foot, float height, float radius, uint color, float lean = 0)
    {
        using Scope tilted = Tilted(foot, lean), turned = At(0, 0, 0, dice.Roll(0, 6));
        Faceted([new(radius * .7f, 0), new(radius, height * .72f), new(0, height)], 5, Deep(color, .3f), Palette.Mix(color, Palette.White, .7f), 0);
    }

    /// <summary>A stone tooth that hangs from its root, or stands on it if its length is negative.</summary>
    public void Dripstone(Vector3 root, float length, float radius, uint color)
    {
        using Scope scope = Tilted(root, length > 0 ? MathF.PI : 0);
        // The sign of the length only chooses the direction: the tooth is built upwards either
        // way, and half a turn makes it hang.
        float high = MathF.Abs(length);
        Faceted([new(radius, 0), new(radius * .5f, high * .5f), new(0, high)], 5, color, Palette.Mix(color, Palette.White, .3f), 0);
    }

    /// <summary>About a unit high, with a cap that shines.</summary>
    public void Toadstool(Vector3 foot, float scale, uint cap, float lean = 0)
    {
        using Scope scope = Tilted(foot, lean, scale);
        Turned([new(.16f, 0), new(.11f, .18f), new(.085f, .68f)], 0xD8BCB8, 10, Palette.Paper);
        using LightScope light = Shining(1.05f);
        Turned([new(.42f, .62f), new(.44f, .68f), new(.36f, .84f), new(.2f, .95f), new(0, .99f)], Palette.Dark(cap, .28f), 18,
            Palette.Light(cap, .4f));
        for (int i = 0; i < (scale > 1.5f ? 7 : 3); i++)
        {
            (float round, bool isLow) = (ByTurns(i) * .52f, ByTurns(i) % 2 == 0);
            // The first scope goes around the cap, the second lays the dot on its slope. The low
            // dots lie where the profile goes in by .08 over a rise of .16, and atan(.08 / .16) is
            // the tilt of .46; the high ones get atan(.16 / .11), or .97. A new cap profile needs
            // new places and tilts.
            using (At(0, 0, 0, round))
            using (At(isLow ? V(0, .76f, .412f) : V(0, .9f, .295f), V(isLow ? -.46f : -.97f, 0, 0))) Oval(default, .13f, .11f, Palette.Paper, 7);
        }
    }

    /// <summary>A trunk below a cloud of leaves, some four units high.</summary>
    public void Tree(Vector3 foot, float scale, uint leaves, uint bark = 0x9A6258)
    {
        using Scope scope = At(foot, default, scale);
        Turned([new(.45f, 0), new(.26f, .4f), new(.2f, 2.4f)], bark, 7, Palette.Light(bark, .15f));
        using LightScope light = Airy();
        for (int i = 0; i < 4; i++)
        {
            // Three balls stand in a row, the middle one nearer to the viewer, and the fourth sits
            // on top without a roll for its height.
            Vector3 at = i == 3 ? V(0, 3.45f, 0) : V((i - 1) * .72f, 2.65f + dice.Roll(-.15f, .15f), i == 1 ? .4f : 0);
            Ball(at, new Vector3(dice.Roll(.75f, .92f)), Palette.Dark(leaves, .25f), 8, 5, top: Palette.Light(leaves, .1f + .06f * i));
        }
    }

    /// <summary>
    /// Three cones start at .55, 1.4 and 2.25, each 1.5 high, so each reaches .65 into the next and
    /// the tip is at 3.75 times the scale.
    /// </summary>
    public void Fir(Vector3 foot, float scale, uint needles, uint tips)
    {
        using Scope scope = At(foot, default, scale);
        Turned([new(.2f, 0), new(.16f, .7f)], Palette.Oak, 6);
        for (int i = 0; i < 3; i++)
            Turned(V(0, .55f + i * .85f, 0), [new(1.05f - i * .24f, 0), new(.55f - i * .14f, .6f), new(0, 1.5f)], needles, 8, tips);
    }

    public void Cloud(Vector3 at, float size, uint color)
    {
        // The third number is the width of a puff, not its depth. Depth comes from x below, which
        // keeps overlapping puffs out of one plane.
        ReadOnlySpan<Vector3> puffs = [V(0, 0, 4.4f), V(-.5f, .42f, 2.4f), V(.7f, .3f, 2), V(-1.4f, -.2f, 2.2f), V(1.3f, -.22f, 2.6f)];
        foreach (Vector3 puff in puffs) Oval(at + V(puff.X, puff.Y, .01f * puff.X) * size, puff.Z * size, .82f * size, color, 14);
    }

    public void Tuft(Vector3 foot, float height, uint color)
    {
        // A remainder keeps its sign in C#, so blade -1 stands a little behind the others and
        // blade 1 before them.
        for (int i = -2; i <= 2; i++)
            Peak(foot + V(i * height * .12f, 0, i % 2 * .02f), height * .22f, height * (1 - MathF.Abs(i) * .18f), color, Palette.Light(color),
                i * height * .2f);
    }

    /// <summary>Leaves on a string that hangs down.</summary>
    public void Vine(Vector3 root, float length, uint color = 0x62AE5C)
    {
        // A length of 1 gives five leaves, the last at -.96. Leaves shrink by .008 each, which
        // leaves them a size for lengths up to 10.8.
        for (int i = 0; i < length / .24f; i++)
        {
            Vector3 at = root + V(MathF.Sin(i * .9f + root.X) * .07f, -i * .24f, i * .004f);
            Leaf(at, -MathF.PI / 2 + (i % 2 * 2 - 1) * .85f, .36f - i * .008f, i % 3 == 0 ? Palette.Light(color, .25f) : color, .36f);
        }
    }

    /// <summary>Darker and richer at once, as in the depth of a gem; ink would make ice look grey.</summary>
    private static uint Deep(uint color, float share)
    {
        // With channels from 0 to 1, a full one becomes 215 and a half one 26: weak channels fade
        // faster, which makes the colour richer, and each still fits its byte.
        Vector3 deep = Rgb(color) * Rgb(color) * Rgb(color) * 215;
        return Palette.Mix(color, (uint)deep.X << 16 | (uint)deep.Y << 8 | (uint)deep.Z, share);
    }

    /// <summary>A turned part with flat sides, each of its own shade.</summary>
    private void Faceted(ReadOnlySpan<Vector2> profile, int sides, uint color, uint top, float rough)
    {
        (float widest, float height) = (MathF.Max(profile[0].X, profile[1].X) * .75f, profile[^1].Y);
        // Only the first two rings count for the width, so a profile needs at least two.
        Note(V(0, height / 2, 0), V(widest, height / 2, widest));
        Span<Vector3> points = stackalloc Vector3[profile.Length * sides];
        for (int i = 0; i < points.Length; i++)
        {
            // The angle runs backwards so that the points go to the right as seen from outside,
            // which turns the normals below outwards.
            Vector2 ring = profile[i / sides], way = Around(-i * MathF.Tau / sides) * ring.X * (1 + dice.Roll(-rough, rough));
            // The foot ring stays level to stand flat. Points of a ring without radius must stay
            // exactly equal, as the test for a triangle below relies on it.
            points[i] = V(way.X, ring.Y + (i < sides || ring.X == 0 ? 0 : dice.Roll(-rough, rough) * .7f), way.Y);
        }

        for (int i = 0; i < points.Length - sides; i++)
        {
            // Wraps within the ring: with six sides, point 5 is followed by 0 and point 11 by 6.
            int next = i - i % sides + (i + 1) % sides;
            (Vector3 a, Vector3 b, Vector3 c, Vector3 d) = (points[i], points[next], points[next + sides], points[i + sides]);
            // The cross product of the diagonals also holds where c and d are one point. Each
            // facet makes its own corners with this normal, so edges stay sharp.
            Vector3 normal = Vector3.Cross(c - a, d - b);
            float shade = i % sides % 3 * .08f;
            int first = Facet(a), second = Facet(b), third = Facet(c);
            if (c == d) Triangle(first, second, third);
            else Quad(first, second, third, Facet(d));

            int Facet(Vector3 at) => Corner(at, normal, Deep(Palette.Mix(color, top, at.Y / height), shade * 1.5f));
        }
    }
}
