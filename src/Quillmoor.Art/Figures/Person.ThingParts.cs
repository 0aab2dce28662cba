/*
 * Builds the meshes of what a figure holds and puts them into its hands. DrawHands looks up a
 * Thing for each hand and passes it to Hold, which opens a scaled space at that hand, runs the
 * recipe there and then assigns the new vertices to the hand's bone. The other methods are parts
 * for recipes to share: they add to the same mesh, within whichever scope is open, with z running
 * along the thing.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>What weapons, tools and shields are put together from, and how they get into the hands.</summary>
internal partial class Person
{
    /// <summary>
    /// Past form 1 the colour follows the grade, with the index capped at 5, so grade 7 looks like
    /// grade 5.
    /// </summary>
    private uint Blade => design.Form > 1 ? Palette.Light(Palette.Rarity[Math.Min(5, design.Grade)], .25f) : Palette.Light(Palette.Steel, .3f);

    /// <summary>For blades and heads of weapons; that of the last form glows.</summary>
    protected Mount Steel => design.Form > 1 ? Bone.Main.Glowing : Bone.Main.Glossy;

    protected virtual void DrawHands()
    {
        Thing? main = Thing.Of(design.Main), off = Thing.Of(design.Off);
        Hold(Bone.Main, main?.Turn ?? default, main, design.Main);
        Hold(Bone.Off, off?.Turn ?? default, off, design.Off);
    }

    protected virtual void Hold(Bone hand, Matrix4x4 grip, Recipe? recipe, Piece piece)
    {
        using Scope scope = Held(hand, grip);
        // Has to be read before Make, as it marks where this thing's vertices begin. The loop then
        // overwrites the bone in X for those alone, which is why parts can name Bone.Main even for
        // the other hand.
        int first = Vertices.Length;
        Make(recipe, piece);
        foreach (ref MeshVertex vertex in Vertices[first..]) vertex.Coordinate.X = (int)hand;
    }

    /// <summary>Weapons grow with their owner.</summary>
    private Scope Held(Bone hand, Matrix4x4 grip) =>
        Within(grip * Matrix4x4.CreateScale(1.08f + .1f * design.Form) * Matrix4x4.CreateTranslation(Pivots[(int)hand]));

    private void Shaft(float below, float above, uint color) => Rod(Bone.Main, new(0, 0, -below), new(0, 0, above), .027f, .027f, color, 7);

    private void Jewel(float at, float size, uint? color)
    {
        Rod(Bone.Main.Satin, new(0, 0, at - .15f), new(0, 0, at - .06f), .045f, .08f, trim, 8);
        Ball(Bone.Main.Glowing, new(0, 0, at), size, color ?? 0x8FE3FF, 10, 7);
    }

    private void Star(float at, float size, float reach, int points, uint color)
    {
        Vector3 middle = new(0, 0, at);
        Oval(Bone.Main.Glowing, middle, new(size * .7f, size, size), color, 9, 6);
        for (int i = 0; i < points; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / points);
            // Rays start at .7 of size, inside the oval, so no gap shows: with size .09 and reach
            // .2 they run from .063 to .2. The first points along z.
            Rod(Bone.Main.Glowing, middle + new Vector3(0, sin, cos) * size * .7f, middle + new Vector3(0, sin, cos) * reach, size * .5f, .008f,
                Palette.Light(color, .25f), 6);
        }
    }

    private void Sword(float length, float wide, uint color)
    {
        Rod(Bone.Main, new(0, 0, -.09f), new(0, 0, .08f), .027f, .027f, Palette.Leather, 7);
        Ball(Bone.Main.Glossy, new(0, 0, -.115f), .038f, trim, 8, 5);
        // Spans .0725 to .1175 along z, so it hides both the end of the grip at .08 and the open
        // start of the blade at .1.
        Box(Bone.Main.Glossy, new(0, 0, .095f), new(.055f, .12f + wide, .045f), trim, .014f);
        Blades(.1f, length, wide, color);
    }

    /// <summary>
    /// The side, 1 or -1, picks where the edge points. The scale flattens round rods and stretches
    /// them along y, so the edge ends at .22 * 1.25 = .275. Both rods have radius .1 where they
    /// meet.
    /// </summary>
    private void AxeHead(float at, int side, uint color)
    {
        using Scope flat = Within(Matrix4x4.CreateScale(.3f, 1.25f, 1));
        Vector3 eye = new(0, side * .02f, at);
        Rod(Steel, eye, eye + new Vector3(0, side * .1f, 0), .06f, .1f, Palette.Dark(color, .14f), 8, isRound: false);
        Rod(Steel, eye + new Vector3(0, side * .1f, 0), eye + new Vector3(0, side * .2f, 0), .1f, .17f, color, 10, Palette.Light(color, .3f), false);
    }

    /// <summary>A flat blade with a ridge, ending in a point.</summary>
    private void Blades(float from, float length, float wide, uint color)
    {
        // The length has to exceed the width, or neck falls below from and the facets fold over. A
        // sword (.1, .5, .088) gets end .6 and neck .512; its thickness of .021 is raised to .024.
        float half = wide / 2, thick = MathF.Max(.024f, wide * .24f), end = from + length, neck = end - wide;
        ReadOnlySpan<(float Y, float Z)> rim = [(half * .8f, from), (half, neck), (0, end), (-half, neck), (-half * .8f, from)];
        foreach (int side in Sides)
        {
            Vector3 normal = new(side, 0, 0);
            int ridge = Corner(Steel, new(side * thick, 0, from), normal, Palette.Light(color, .2f));
            // The facets count on the five rim corners following the shoulder without a break,
            // first + 2 being the tip. Each side adds its own corners, since the normals differ.
            int shoulder = Corner(Steel, new(side * thick, 0, neck), normal, Palette.Light(color, .45f)), first = shoulder + 1;
            foreach ((float y, float z) in rim)
                Corner(Steel, new(0, y, z), Vector3.Normalize(normal + new Vector3(0, MathF.Sign(y) * .7f, 0)), color);
            Facet(side, ridge, first, first + 1);
            Facet(side, ridge, first + 1, shoulder);
            Facet(side, shoulder, first + 1, first + 2);
            Facet(side, shoulder, first + 2, first + 3);
            Facet(side, shoulder, first + 3, ridge);
            Facet(side, ridge, first + 3, first + 4);
        }
    }

    /// <summary>
    /// Mirroring a face in x reverses its winding, so two corners swap on the negative side to keep
    /// it facing outwards.
    /// </summary>
    private void Facet(int side, int a, int b, int c)
    {
        if (side > 0) Triangle(a, b, c);
        else Triangle(a, c, b);
    }

    private void RoundShield(float size, uint color, uint rim)
    {
        using Scope scope = At(new(.075f, .03f, .02f), new(0, 0, -MathF.PI / 2));
        Turned(Bone.Main.Satin, [new(0, 0), new(size, 0), new(size, .035f), new(size * .8f, .055f)], rim, 16);
        Turned(Bone.Main.Satin, [new(size * .8f, .05f), new(size * .4f, .078f), new(0, .088f)], color, 16, Palette.Light(color, .2f));
        Oval(Bone.Main.Glossy, new(0, .088f, 0), new(size * .26f, .04f, size * .26f), rim, 9, 5);
    }

    /// <summary>A shield of any outline, given from its top with the clock: (along z, along y).</summary>
    private void Board(Piece it, ReadOnlySpan<(float Z, float Y)> outline)
    {
        (uint color, uint rim) = (it.Color ?? main, it.Other ?? trim);
        using Scope scope = At(new(.07f, .05f, .02f));
        // The second plate is smaller and lies .02 further out, which leaves the first visible as
        // a border.
        foreach ((float grow, float x, uint shade) in ((float, float, uint)[])[(1, .015f, rim), (.82f, .035f, color)])
        {
            using Scope layer = At(new(x, 0, 0));
            Plate(Bone.Main.Satin, outline, shade, .045f, grow);
        }

        Back(outline, rim, .01f);
        if (!IsFar)
        {
            Back(outline, Palette.Oak, -.01f, .84f);
            Box(Bone.Main.Satin, new(-.03f, .04f, 0), new(.03f, .06f, .3f), Palette.Leather, .01f);
        }

        Ball(Bone.Main.Glossy, new(.075f, .04f, 0), .05f, rim, 9, 6);
    }

    /// <summary>A plate that bulges towards x.</summary>
    private void Plate(Mount on, ReadOnlySpan<(float Z, float Y)> outline, uint color, float bulge, float grow = 1)
    {
        int middle = Corner(on, new(bulge, 0, 0), Vector3.UnitX, Palette.Light(color, .22f));
        foreach ((float z, float y) in outline) Corner(on, new(0, y * grow, z * grow), Vector3.Normalize(new(1, y * 1.2f, z * 1.6f)), color);
        // The modulo closes the fan: with 8 points the last triangle is middle, middle + 8, middle
        // + 1. An outline may have dents, as long as the middle still sees each edge.
        for (int i = 0; i < outline.Length; i++) Triangle(middle, middle + 1 + i, middle + 1 + (i + 1) % outline.Length);
    }

    /// <summary>What the bearer sees of his shield.</summary>
    private void Back(ReadOnlySpan<(float Z, float Y)> outline, uint color, float x, float grow = 1)
    {
        int middle = Corner(Bone.Main.Satin, new(x - .02f, 0, 0), -Vector3.UnitX, Palette.Oak);
        foreach ((float z, float y) in outline) Corner(Bone.Main.Satin, new(x, y * grow, z * grow), -Vector3.UnitX, color);
        // Seen from behind, the outline runs the other way, so the corners are swapped compared
        // with Plate.
        for (int i = 0; i < outline.Length; i++) Triangle(middle, middle + 1 + (i + 1) % outline.Length, middle + 1 + i);
    }

    private void Bow(float half, uint wood, uint grip)
    {
        Vector3[] curve = [new(0, -.06f, -half), new(0, .09f, -half * .55f), new(0, .05f, 0), new(0, .09f, half * .55f), new(0, -.06f, half)];
        for (int i = 0; i < 4; i++)
            Rod(Bone.Main, curve[i], curve[i + 1], i is 0 ? .018f : .03f, i is 3 ? .018f : .03f, i is 1 or 2 ? grip : wood, 7);
        Rod(Bone.Main, curve[0], curve[4], .0075f, .0075f, Palette.White, 4);
    }
}
