using System.Numerics;
using Quillmoor.Art.Meshes;

namespace Quillmoor.Art.Figures;

/// <summary>What hats are put together from.</summary>
internal sealed partial class Person
{
    /// <summary>A hat turned in one piece; heights count from the head's middle.</summary>
    private void Crown(ReadOnlySpan<Vector2> profile, float lean, uint color, uint? top = null) =>
        Ribbon(profile, lean, Palette.Dark(color, top is null ? .16f : 0), top ?? color);

    /// <summary>Around a crown. It has as many corners from afar, or one would show through the other.</summary>
    private void Ribbon(ReadOnlySpan<Vector2> profile, float lean, uint color, uint? top = null)
    {
        const int CornersFromAfar = 10;
        int usual = FewestSegments;
        if (IsFar) FewestSegments = CornersFromAfar;
        if (IsClose) profile = Rounded(profile);
        Ring(profile, lean, color, IsFar ? CornersFromAfar : 18, top);
        FewestSegments = usual;
    }

    /// <summary>A profile without corners; twice each is cut.</summary>
    private static Vector2[] Rounded(ReadOnlySpan<Vector2> profile)
    {
        Vector2[] line = [.. profile];
        for (int time = 0; time < 2; time++)
            line = [line[0], .. line.Skip(1).SelectMany((to, i) => Inner(line[i], to)), line[^1]];
        return line;

        static Vector2[] Inner(Vector2 from, Vector2 to) => [Vector2.Lerp(from, to, .2f), Vector2.Lerp(from, to, .8f)];
    }

    private void Pointed(float brim, uint color, uint band, float bend = .32f)
    {
        Crown([new(.31f, .17f), new(brim, .12f), new(brim + .01f, .15f), new(.34f, .23f), new(.28f, .34f), new(.19f, .52f)], 10, color);
        On(Bone.Head, Satin);
        Ribbon([new(.32f, .22f), new(.36f, .23f), new(.325f, .3f), new(.3f, .3f)], 10, band);
        On(Bone.Tip);
        Vector3 top = new(bend * .12f, 1.8f, -.2f), end = new(bend * .6f, 1.9f - bend * .1f, -.34f - bend * .1f);
        Rod(new(0, 1.6f, -.09f), top, .2f, .1f, color, 10);
        Rod(top, end, .1f, .03f, Palette.Light(color, .14f), 9);
        On(Bone.Tip, Glowing);
        Ball(end, .052f, Starlight, 8, 6);
    }

    /// <summary>A ring of a brim that is turned up between its three corners. It runs from a part of the way out to another.</summary>
    private void Tricorn(float from, float to, uint color)
    {
        int corners = IsClose ? 48 : 12;
        using Scope scope = At(HeadMiddle, new(-.14f, 0, 0));
        Cloth(2, corners, Palette.Dark(color, .16f), (row, column) =>
        {
            (float sin, float cos) = MathF.SinCos(column * MathF.Tau / corners);
            float corner = .5f + .5f * MathF.Cos(column * 3 * MathF.Tau / corners), part = row == 0 ? to : from;
            float reach = part * (.47f + .18f * corner), height = .13f + part * part * (.19f - .13f * corner);
            return (new(sin * reach, height, cos * reach), color);
        });
    }

    private void Hood(uint color, uint edge)
    {
        float lean = IsClose ? 64 : 48;
        Shell(1.17f, lean, .35f, Palette.Dark(color, .12f), color);
        On(Bone.Head, Satin);
        // plush that leaves no gap beside the face
        ReadOnlySpan<Vector2> plush =
            [new(.29f, -.13f), new(.318f, -.18f), new(.36f, -.21f), new(.405f, -.18f), new(.41f, -.115f), new(.38f, -.1f)];
        if (IsClose) Ribbon(plush, lean, edge);
        else Ring([new(.36f, -.17f), new(.392f, -.17f), new(.4f, -.13f), new(.365f, -.12f)], lean, edge);
        On(Bone.Torso);
        // the plush ends under the collar
        float low = IsClose ? .7f : .74f, wide = IsClose ? .25f : .235f;
        Turned([new(.16f, low), new(wide, low + .02f), new(.225f, .84f), new(.15f, .87f)], color, 14);
        On(Bone.Head);
    }

    /// <summary>A line down the back of a hat, so much above the head; points are as in <see cref="FigureKit.Stroke"/>.</summary>
    private void Seams(uint color, float lift, ReadOnlySpan<Vector2> through) => Stroke(through, 5, color, lift);

    private void Visor(float height, uint color)
    {
        using Scope scope = At(new(0, 1.12f + height, .2f), new(.2f, 0, 0));
        Oval(new(0, 0, .12f), new(.27f, .028f, .2f), color, 12, 5);
    }

    private void Feather(Vector3 from, Vector3 to, uint color)
    {
        if (IsClose)
        {
            Vector3 rise = (to - from) * new Vector3(1, 1.25f, .3f), curl = new(.1f * MathF.Sign(rise.X), 0, 0);
            Vector3 middle = from + rise * .55f - curl * .4f, tip = from + rise * 1.2f + curl;
            Vector4[] quill = [new(from - rise * .05f, .012f), new(middle, .01f), new(from + rise, .006f), new(tip, .003f)];
            Vector3 aside = Vector3.Normalize(Vector3.Cross(rise, Vector3.UnitZ));
            // barbs that part here and there
            IsSeamless = true;
            for (int i = 8; i >= 0; i--)
                foreach (int side in Sides)
                {
                    float part = .12f + i * .095f, wide = .085f * MathF.Sin(MathF.PI * MathF.Min(.92f, part * .8f + .16f));
                    Vector3 root = Curves.Through(quill, part - .08f).AsVector3(), end = Curves.Through(quill, MathF.Min(1, part + .12f)).AsVector3();
                    Strand(.034f, .014f, i % 4 == 1 ? Palette.Dark(color, .08f) : color, 2.4f,
                        [root, Vector3.Lerp(root, end, .5f) + aside * (side * wide * .6f), end + aside * (side * wide)]);
                }

            IsSeamless = false;
            uint line = Palette.Light(color, .5f);
            Bent(line, line, [.. quill.Select(at => at + new Vector4(0, 0, .022f, 0))]);
            return;
        }

        Rod(from, Vector3.Lerp(from, to, .6f), .03f, .062f, color, 7, Palette.Light(color, .2f));
        Rod(Vector3.Lerp(from, to, .6f), to, .062f, .012f, Palette.Light(color, .2f), 7, Palette.Light(color, .45f));
    }

    private void Wreath(uint color, float wide, uint? leaves = null)
    {
        int count = IsFar ? 7 : 10;
        for (int i = 0; i < count; i++) Leaf(i * MathF.Tau / count, i % 2 == 0);
        // an even row behind, or two lonely leaves would look like eyes
        if (IsFar) Leaf(MathF.PI, isMain: true);

        void Leaf(float turn, bool isMain)
        {
            (float sin, float cos) = MathF.SinCos(turn);
            float behind = MathF.Max(0, -2 * cos - 1);
            Vector3 at = new(sin * wide, 1.3f - cos * .05f, cos * (wide - .03f) - .02f - .045f * behind);
            if (IsClose && isMain)
            {
                using Scope scope = At(at + new Vector3(sin, 0, cos) * .03f, new(-.2f, turn, 0));
                Bloom(.105f, color, Palette.Lamp, 5);
                return;
            }

            Oval(at, new Vector3(.072f, .062f, .072f) * (1 + .4f * behind), isMain ? color : leaves ?? Palette.Light(color, .3f), 8, 5);
            if (!IsFar && isMain) Ball(at + new Vector3(sin, .1f, cos) * .06f, .026f, Palette.Lamp, 7, 5);
        }
    }

    private void Dots(uint color)
    {
        for (int i = 0; i < 6; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 1.05f + .3f);
            using Scope scope = At(new(sin * .43f, 1.46f, cos * .43f), new(0, i * 1.05f + .3f, 0));
            Oval(default, new(.07f, .06f, .035f), color, 8, 5);
        }

        Oval(new(0, 1.59f, 0), new(.09f, .03f, .09f), color, 9, 5);
    }

    private void Nightcap(uint color)
    {
        Shell(1.12f, 24, .52f, Palette.Dark(color, .1f), color);
        Ring([new(.37f, 0), new(.42f, .02f), new(.41f, .09f), new(.37f, .1f)], 24, Palette.White);
        On(Bone.Tip);
        Rod(new(0, 1.42f, -.16f), new(.16f, 1.56f, -.3f), .2f, .09f, color, 9);
        Rod(new(.16f, 1.56f, -.3f), new(.36f, 1.44f, -.36f), .09f, .03f, Palette.Light(color, .15f), 8);
        Ball(new(.4f, 1.4f, -.36f), .075f, Palette.White, 9, 6);
    }

    /// <summary>It floats over hair and hat, however tall they are. Level, as fights show it from behind.</summary>
    private void Halo(float size)
    {
        const float Usual = 1.74f, Gap = .1f;
        float top = Usual - Gap;
        foreach (MeshVertex vertex in Vertices)
            if (vertex.Coordinate.X is (int)Bone.Head or (int)Bone.Tip && new Vector2(vertex.Position.X, vertex.Position.Z).Length() < size + .16f)
                top = MathF.Max(top, vertex.Position.Y);
        Vector3 at = new(0, top + Gap, -.04f);
        // seen from close by, it would be around a tip that leans back, not over it
        if (IsClose)
            foreach (MeshVertex vertex in Vertices)
                if (vertex.Coordinate.X == (int)Bone.Head && vertex.Position.Y + Gap > at.Y) at = new(0, vertex.Position.Y + Gap, vertex.Position.Z);
        On(Bone.Tip, Glowing);
        // nor may it be seen from its edge, however the head is held
        using Scope scope = At(at, new(IsClose ? -.35f : 0, 0, 0));
        Hoop(size - .03f, size + .03f, Starlight);
        On(Bone.Head);
    }

    /// <summary>Rounder from afar than other parts, as it stands free.</summary>
    private void Hoop(float inner, float outer, uint color)
    {
        float usual = Roundness;
        Roundness *= 1.6f;
        Turned([new(inner, 0), new(outer, -.018f), new(outer, .018f), new(inner, 0)], color, 20);
        Roundness = usual;
    }
}
