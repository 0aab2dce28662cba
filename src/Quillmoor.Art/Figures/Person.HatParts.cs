using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>What hats are put together from.</summary>
internal partial class Person
{
    protected const float HaloGap = .1f;

    /// <summary>A hat turned in one piece; heights count from the head's middle.</summary>
    private void Crown(Mount on, ReadOnlySpan<Vector2> profile, float lean, uint color, uint? top = null) =>
        Ribbon(on, profile, lean, Palette.Dark(color, top is null ? .16f : 0), top ?? color);

    /// <summary>Like <see cref="FigureKit.OnHead"/>, but on the hair, if there is any, for hats that leave it free.</summary>
    private Vector3 OnHair(float yaw, float pitch, float lift = 0)
    {
        Vector3 skin = OnHead(yaw, pitch), way = Vector3.Normalize(skin - HeadMiddle);
        return HeadMiddle + way * (HairAt(way) ?? (skin - HeadMiddle).Length()) + way * lift;
    }

    /// <summary>How far from the middle of the head its hair or skin ends in a direction; nothing if this is a hat for a monster.</summary>
    private float? HairAt(Vector3 way)
    {
        // not along the seam behind
        Vector3 aside = new(1e-4f, 0, 0), middle = Vector3.Transform(HeadMiddle, Place);
        Vector3 there = Vector3.Normalize(Vector3.TransformNormal(way + aside, Place));
        return Outside(middle, there, Bone.Head, bareTriangles) is { } hair ? (hair.At - middle).Length() : null;
    }

    /// <summary>The place, or one nearer to the head if a thing of that radius would hang in the air there.</summary>
    private Vector3 Touching(Vector3 at, float radius)
    {
        const float Gap = .03f;
        Vector3 way = Vector3.Normalize(at - HeadMiddle);
        return HairAt(way) is { } hair && (at - HeadMiddle).Length() > hair + radius + Gap ? HeadMiddle + way * (hair + .7f * radius) : at;
    }

    /// <summary>Around a crown. It has as many corners from afar, or one would show through the other.</summary>
    protected virtual void Ribbon(Mount on, ReadOnlySpan<Vector2> profile, float lean, uint color, uint? top = null)
    {
        const int CornersFromAfar = 10;
        int usual = FewestSegments;
        if (IsFar) FewestSegments = CornersFromAfar;
        Ring(on, profile, lean, color, IsFar ? CornersFromAfar : 18, top);
        FewestSegments = usual;
    }

    private void Pointed(float brim, uint color, uint band, float bend = .32f)
    {
        Crown(Bone.Head, [new(.31f, .17f), new(brim, .12f), new(brim + .01f, .15f), new(.34f, .23f), new(.28f, .34f), new(.19f, .52f)], 10, color);
        Ribbon(Bone.Head.Satin, [new(.32f, .22f), new(.36f, .23f), new(.325f, .3f), new(.3f, .3f)], 10, band);
        Vector3 top = new(bend * .12f, 1.8f, -.2f), end = new(bend * .6f, 1.9f - bend * .1f, -.34f - bend * .1f);
        Rod(Bone.Tip, new(0, 1.6f, -.09f), top, .2f, .1f, color, 10);
        Rod(Bone.Tip, top, end, .1f, .03f, Palette.Light(color, .14f), 9);
        Ball(Bone.Tip.Glowing, end, .052f, Starlight, 8, 6);
    }

    private void Tricorn(int corners = 12)
    {
        Crown(Bone.Head, [new(.34f, .12f), new(.352f, .2f), new(.3f, .36f), new(.17f, .44f), new(0, .46f)], 8, hatColor,
            Palette.Light(hatColor, .1f));
        UpturnedBrim(.33f, .9f, hatColor, corners);
        UpturnedBrim(.9f, 1, hatOther, corners);
    }

    /// <summary>A ring of a brim that is turned up between its three corners. It runs from a part of the way out to another.</summary>
    private void UpturnedBrim(float from, float to, uint color, int corners)
    {
        using Scope scope = At(HeadMiddle, new(-.14f, 0, 0));
        Cloth(Bone.Head, 2, corners, Palette.Dark(color, .16f), (row, column) =>
        {
            (float sin, float cos) = MathF.SinCos(column * MathF.Tau / corners);
            float corner = .5f + .5f * MathF.Cos(column * 3 * MathF.Tau / corners), part = row == 0 ? to : from;
            float reach = part * (.47f + .18f * corner), height = .13f + part * part * (.19f - .13f * corner);
            return (new(sin * reach, height, cos * reach), color);
        });
    }

    protected virtual void Hood(uint color, uint edge)
    {
        const float lean = 48;
        Shell(Bone.Head, 1.17f, lean, .35f, Palette.Dark(color, .12f), color);
        Ring(Bone.Head.Satin, [new(.36f, -.17f), new(.392f, -.17f), new(.4f, -.13f), new(.365f, -.12f)], lean, edge);
        Turned(Bone.Torso, [new(.16f, .74f), new(.235f, .76f), new(.225f, .84f), new(.15f, .87f)], color, 14);
    }

    /// <summary>A line down the back of a hat, so much above the head; points are as in <see cref="FigureKit.Stroke"/>.</summary>
    private void Seams(Mount on, uint color, float lift, ReadOnlySpan<Vector2> through) => Stroke(on, through, 5, color, lift);

    private void Visor(float height, uint color)
    {
        using Scope scope = At(new(0, 1.12f + height, .2f), new(.2f, 0, 0));
        Oval(Bone.Head, new(0, 0, .12f), new(.27f, .028f, .2f), color, 12, 5);
    }

    protected virtual void Feather(Mount on, Vector3 from, Vector3 to, uint color)
    {
        Rod(on, from, Vector3.Lerp(from, to, .6f), .03f, .062f, color, 7, Palette.Light(color, .2f));
        Rod(on, Vector3.Lerp(from, to, .6f), to, .062f, .012f, Palette.Light(color, .2f), 7, Palette.Light(color, .45f));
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
            Vector3 size = new Vector3(.072f, .062f, .072f) * (1 + .4f * behind);
            at = Touching(at, size.X);
            if (isMain) Blossom(at, turn, size, color);
            else Oval(Bone.Head, at, size, leaves ?? Palette.Light(color, .3f), 8, 5);
        }
    }

    /// <summary>One of a wreath.</summary>
    protected virtual void Blossom(Vector3 at, float turn, Vector3 size, uint color)
    {
        Oval(Bone.Head, at, size, color, 8, 5);
        (float sin, float cos) = MathF.SinCos(turn);
        if (!IsFar) Ball(Bone.Head, at + new Vector3(sin, .1f, cos) * .06f, .026f, Palette.Lamp, 7, 5);
    }

    private void Goggles()
    {
        Ring(Bone.Head, [new(.37f, .12f), new(.392f, .125f), new(.388f, .175f), new(.36f, .18f)], 8, Palette.Leather);
        foreach (int side in Sides)
        {
            using Scope scope = At(new(side * .13f, 1.33f, .33f), new(1.2f, side * .2f, 0));
            Turned(Bone.Head.Glossy, [new(.07f, -.03f), new(.105f, -.02f), new(.105f, .04f), new(.08f, .05f)], hatOther, 14);
            Turned(Bone.Head.Glossy, [new(.085f, .03f), new(.05f, .055f), new(0, .062f)], hatColor, 12);
        }
    }

    private void Dots(uint color)
    {
        for (int i = 0; i < 6; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 1.05f + .3f);
            using Scope scope = At(new(sin * .43f, 1.46f, cos * .43f), new(0, i * 1.05f + .3f, 0));
            Oval(Bone.Head, default, new(.07f, .06f, .035f), color, 8, 5);
        }

        Oval(Bone.Head, new(0, 1.59f, 0), new(.09f, .03f, .09f), color, 9, 5);
    }

    private void Nightcap(uint color)
    {
        Shell(Bone.Head, 1.12f, 24, .52f, Palette.Dark(color, .1f), color);
        Ring(Bone.Head, [new(.37f, 0), new(.42f, .02f), new(.41f, .09f), new(.37f, .1f)], 24, Palette.White);
        Rod(Bone.Tip, new(0, 1.42f, -.16f), new(.16f, 1.56f, -.3f), .2f, .09f, color, 9);
        Rod(Bone.Tip, new(.16f, 1.56f, -.3f), new(.36f, 1.44f, -.36f), .09f, .03f, Palette.Light(color, .15f), 8);
        Ball(Bone.Tip, new(.4f, 1.4f, -.36f), .075f, Palette.White, 9, 6);
    }

    private void Halo(float size)
    {
        (Vector3 at, float tilt) = OverAll(size);
        using Scope scope = At(at, new(tilt, 0, 0));
        Hoop(Bone.Tip.Glowing, size - .03f, size + .03f, Starlight);
    }

    /// <summary>Where a halo floats over hair and hat, however tall they are. Level, as fights show it from behind.</summary>
    protected virtual (Vector3 At, float Tilt) OverAll(float size)
    {
        const float Usual = 1.74f;
        float top = Usual - HaloGap;
        foreach (MeshVertex vertex in Vertices)
            if (vertex.Coordinate.X is (int)Bone.Head or (int)Bone.Tip && new Vector2(vertex.Position.X, vertex.Position.Z).Length() < size + .16f)
                top = MathF.Max(top, vertex.Position.Y);
        return (new(0, top + HaloGap, -.04f), 0);
    }

    /// <summary>Rounder from afar than other parts, as it stands free.</summary>
    private void Hoop(Mount on, float inner, float outer, uint color)
    {
        float usual = Roundness;
        Roundness *= 1.6f;
        Turned(on, [new(inner, 0), new(outer, -.018f), new(outer, .018f), new(inner, 0)], color, 20);
        Roundness = usual;
    }

    /// <summary>A steel cap with a rim and a crest.</summary>
    private void Dome(uint steel)
    {
        Shell(Bone.Head.Glossy, 1.13f, 28, .41f, Palette.Dark(steel, .12f), Palette.Light(steel, .3f), 18, 8);
        DrawLining();
        Ring(Bone.Head.Glossy, [new(.375f, -.11f), new(.408f, -.11f), new(.408f, -.05f), new(.375f, -.04f)], 28, trim);
        if (!IsFar) Rod(Bone.Head.Glossy, new(0, 1.46f, .2f), new(0, 1.46f, -.24f), .035f, .035f, trim, 7);
        for (int i = -1; i <= 1; i++)
            Seams(Bone.Head.Glossy, Palette.Dark(steel, .22f), .062f, [new(180 + i * 34, 58), new(180 + i * 44, 24), new(180 + i * 46, -12)]);
        foreach (int side in Sides) Oval(Bone.Head.Glossy, new(side * .385f, 1.12f, .02f), new(.045f, .085f, .085f), trim, 9, 6);
    }

    /// <summary>What only those see who look up at it.</summary>
    protected virtual void DrawLining() { }

    private void Tiara(float lift)
    {
        for (int i = -2; i <= 2; i++)
            Rod(Bone.Head.Glossy, OnHead(i * 16, 44, .06f + lift), OnHead(i * 16, 52, .22f + lift - MathF.Abs(i) * .04f), .042f, .012f, hatColor, 7);
        Oval(Bone.Head.Glossy, OnHead(0, 42, .105f + lift), new(.048f, .058f, .03f), hatOther, 8, 6);
    }

    private void Icicles(uint tip)
    {
        for (int i = 0; i < 9; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 9);
            float high = i % 2 == 0 ? .34f : .2f;
            Rod(Bone.Head.Glossy, new(sin * .3f, 1.32f, cos * .29f - .03f), new(sin * .42f, 1.38f + high, cos * .4f - .05f), .07f, .008f,
                i % 2 == 0 ? hatColor : Palette.Light(hatColor, .4f), 5, tip, false);
        }
    }

    protected virtual void Plume(uint color)
    {
        Rod(Bone.Tip, new(0, 1.5f, .02f), new(0, 1.69f, -.14f), .05f, .105f, color, 9);
        Rod(Bone.Tip, new(0, 1.69f, -.14f), new(0, 1.48f, -.44f), .105f, .02f, Palette.Light(color, .2f), 9);
    }

    /// <summary>A ring that goes under the hair behind, if there is any; a wide one is filled with it.</summary>
    protected virtual void Circlet(Mount on, ReadOnlySpan<Vector2> profile, float lean, uint color, bool isWide = false)
    {
        int first = Vertices.Length;
        Ring(on, profile, lean, color);
        if (!hidesRings) return;
        if (isWide) Ring(on, [profile[^1], new(.2f, .262f)], lean, Palette.Dark(hair, .15f), top: hair);
        foreach (ref MeshVertex vertex in Vertices[first..])
            if (vertex.Position.Z < 0) vertex.Position.Z *= .72f;
    }

    private void Zigzag(uint color, float wide, float low, int points, float high)
    {
        Circlet(Bone.Head.Glossy, [new(wide - .02f, low), new(wide + .04f, low), new(wide + .05f, low + .08f), new(wide - .01f, low + .085f)], 5,
            color, isWide: true);
        for (int i = 0; i < points; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / points);
            Vector3 at = new(sin * (wide + .02f), 1.12f + low + .06f, cos * (wide + .02f) - .03f);
            Rod(Bone.Head.Glossy, at, at + new Vector3(sin * .04f, high, cos * .04f), .055f, .016f, color, 6);
            if (!IsFar) Ball(Bone.Head.Glossy, at + new Vector3(sin * .045f, high + .02f, cos * .045f), .028f, hatOther, 7, 5);
        }
    }
}
