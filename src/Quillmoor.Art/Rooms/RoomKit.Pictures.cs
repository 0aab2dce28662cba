/*
 * Makes the flat decorations of the back wall: paintings, portraits, portholes and coats of arms.
 * Each is a stack of thin shapes that face the viewer, and small steps in z decide which one
 * covers which, so a new layer needs a z of its own. The methods for whole pieces take x and y and
 * hang them at OnWall, while Sword, Shield and Skyline draw where their caller puts them. Scopes
 * place and scale a piece and set its light until the method ends.
 */
namespace Quillmoor.Art.Rooms;

/// <summary>What a painting shows.</summary>
internal enum Motif
{
    Moor,
    Ship,
    Sheep,
}

// What hangs flat on the back wall.
internal sealed partial class RoomKit
{
    /// <summary>
    /// Clears the panels of the lower wall, which lie .02 before it, but not the rails, which reach
    /// out to .17.
    /// </summary>
    private const float OnWall = Back + .06f;

    /// <summary>Five wide to four high.</summary>
    public void Painting(float x, float y, float width, Motif motif)
    {
        using LightScope light = Shining(.95f);
        using Scope scope = At(V(x, y, OnWall), default, width);
        // All measures from here on are shares of the width, as the scope scales by it. The frame
        // is wider than the picture: a width of 2 takes up 2.32 of the wall.
        Plate(V(.02f, -.03f, 0), 1.18f, .98f, Palette.Dark(Palette.BrassDark));
        Plate(V(0, 0, .02f), 1.16f, .96f, Palette.Brass, Palette.Lamp);
        Plate(V(0, 0, .03f), 1.04f, .84f, Palette.BrassDark);
        (uint low, uint high) = motif switch
        {
            Motif.Moor => (0xFFD9A0u, 0xE88CA8u),
            Motif.Ship => (0xE8F4F0u, 0x6FC0F0u),
            _ => (0x8C8CE0u, 0x3E4898u)
        };
        Plate(V(0, 0, .035f), 1, .8f, low, high);
        Oval(V(motif == Motif.Moor ? -.2f : .32f, motif == Motif.Moor ? .05f : .24f, .04f), .2f, .2f, Palette.Paper, 10, Palette.Butter);
        for (int i = 0; i < 2; i++) Slope(i, motif == Motif.Ship ? 0x3F8FD0u : 0x5FA868u, motif == Motif.Ship ? 19 : 5);
        // The sheep is the default here and in the choice of the sky, so a new motif without cases
        // of its own would show it too.
        switch (motif)
        {
            case Motif.Moor:
                Plate(V(.2f, -.06f, .06f), .2f, .24f, Palette.Paper);
                Peak(V(.2f, .05f, .065f), .3f, .16f, 0xC94B63);
                Plate(V(.2f, -.08f, .065f), .07f, .1f, Palette.Honey);
                break;
            case Motif.Ship:
                Patch(V(-.05f, -.14f, .06f), [new(.28f, .06f), new(-.28f, .06f), new(-.18f, -.08f), new(.18f, -.08f)], Palette.Oak);
                Peak(V(-.16f, -.06f, .06f), .24f, .4f, Palette.Paper, lean: .12f);
                Peak(V(.08f, -.06f, .06f), .2f, .32f, Palette.Coral, lean: -.1f);
                break;
            default:
                // The legs end behind the fleece, which lies .005 nearer, and the head lies nearer
                // still.
                foreach (int side in Sides) Plate(V(-.08f + side * .09f, -.14f, .06f), .04f, .16f, Palette.Ink);
                Star(V(-.08f, 0, .065f), .21f, Palette.White, 9, .82f);
                Oval(V(.11f, .04f, .07f), .15f, .13f, Palette.Plum, 8);
                break;
        }

        // The height of the waves is divided by their number: 5 gives slow hills of .05 up and
        // down, 19 a sea with ripples of about .013. Row 1 is .12 lower, nearer and shifted, so
        // that row 0 shows above it.
        void Slope(int row, uint color, float waves) => Skyline(V(0, -.4f, .045f + row * .005f), 1, 12,
            at => .3f - row * .12f + MathF.Sin(at * waves + row * 2.5f) * .25f / waves, Palette.Dark(color, .1f), Palette.Light(color, row * .2f));
    }

    /// <summary>Some ancestor of the house, in an oval frame.</summary>
    public void Portrait(float x, float y, uint coat, bool isLady)
    {
        using LightScope light = Shining(.95f);
        using Scope scope = At(x, y, OnWall);
        Blob(default, 1.15f, 1.45f, Palette.Brass, 14);
        Oval(V(0, 0, .01f), .92f, 1.2f, 0x8FC4C9, 14, 0x4F7C98);
        // The shape of a doorway serves as shoulders. It ends at -.12 and the face reaches down to
        // -.18 before it, so no gap shows at the neck.
        Doorway(V(0, -.5f, .02f), .54f, .38f, coat);
        if (isLady) Oval(V(0, .42f, .02f), .28f, .26f, 0xE0D8F0, 8);
        // Larger than the face and set higher, so that hair shows above and beside it but leaves
        // the chin free.
        Oval(V(0, .14f, .025f), .62f, .52f, isLady ? 0xE0D8F0 : Palette.Walnut, 10);
        Oval(V(0, .05f, .03f), .52f, .46f, Palette.Skin[0], 10);
        Eyes(V(0, .08f, .04f), .22f, .1f);
        // A lady gets cheeks, a gentleman a moustache: 3.3 is half a turn and .16, which mirrors
        // the other half at -.16, and both droop a little.
        foreach (int side in Sides)
            if (isLady) Oval(V(side * .16f, -.03f, .04f), .1f, .07f, Palette.Rose, 6);
            else Leaf(V(0, -.04f, .04f), side < 0 ? 3.3f : -.16f, .26f, Palette.Walnut, .24f);
    }

    /// <summary>A small round window with the night behind it.</summary>
    public void Porthole(float x, float y, float size = 1.1f)
    {
        using LightScope light = Shining(.95f);
        using Scope scope = At(V(x, y, OnWall), default, size);
        Blob(default, 1.1f, 1.1f, Palette.Maple, 14);
        Oval(V(0, 0, .01f), .86f, .86f, 0x7F8CE0, 14, 0x44509E);
        // The two stars lie on a rising diagonal in the middle and to the right of the wall, and
        // on a falling one further left. The right star is the larger.
        foreach (int side in Sides) Star(V(side * .19f, side * .18f * MathF.Sign(x + .1f), .02f), .11f + side * .02f, Palette.Butter, 4, .35f);
        Plate(V(0, 0, .03f), .9f, .06f, Palette.Sand);
        Plate(V(0, 0, .03f), .06f, .9f, Palette.Sand);
    }

    /// <summary>A shield on two crossed swords.</summary>
    public void Arms(float x, float y, uint color)
    {
        using LightScope light = Shining(.95f);
        // Both swords turn about the middle of the shield, .02 apart in depth so that their blades
        // can cross without sharing a plane.
        foreach (int side in Sides)
            using (Tilted(V(x, y, OnWall + .01f * side), side * .72f)) Sword(V(0, -.62f, 0), 1.45f);
        // Three shields, each smaller and nearer than the last, leave a dark outline and a bright
        // rim around the field.
        Shield(V(x, y, OnWall + .06f), 1.1f, Palette.Ink);
        Shield(V(x, y, OnWall + .07f), 1, Palette.Lamp);
        Shield(V(x, y, OnWall + .08f), .82f, color);
        Star(V(x, y + .03f, OnWall + .09f), .21f, Palette.Paper);
    }

    /// <summary>Point upwards, from its guard on.</summary>
    public void Sword(Vector3 guard, float length)
    {
        // The length counts from the guard to the point, with .2 of it for the tip, so it must be
        // more than that. Grip and pommel add .39 below.
        Plate(guard + V(0, length / 2 - .1f, 0), .17f, length - .2f, Palette.Steel, Palette.White);
        Peak(guard + V(0, length - .2f, 0), .17f, .2f, Palette.White);
        Plate(guard - V(0, .15f, 0), .09f, .3f, Palette.Leather);
        Plate(guard + V(0, 0, .005f), .4f, .09f, Palette.Brass, Palette.Lamp);
        Oval(guard - V(0, .32f, -.005f), .14f, .14f, Palette.Lamp, 6);
    }

    /// <summary>All below a line, whose height is asked for from left to right.</summary>
    public void Skyline(Vector3 foot, float width, int steps, Func<float, float> heightAt, uint color, uint top)
    {
        for (int i = 0; i <= steps; i++)
        {
            // Runs from minus half the width to plus half, and the height is asked for at this x,
            // not at a share of the width. There must be at least one step.
            float x = ((float)i / steps - .5f) * width;
            int made = Corner(foot + V(x, 0, 0), Vector3.UnitZ, color);
            Corner(foot + V(x, heightAt(x), 0), Vector3.UnitZ, top);
            // Each step adds a foot corner and then a top one, so the pair before is at made - 2
            // and made - 1. The quad goes against the clock and relies on nothing else adding
            // corners in between, heightAt included.
            if (i > 0) Quad(made - 2, made, made + 1, made - 1);
        }
    }

    /// <summary>
    /// At size 1 it is .8 wide and reaches from -.52 to .46, so the middle is not quite half way
    /// up. The outline must go against the clock, as Patch expects.
    /// </summary>
    private void Shield(Vector3 middle, float size, uint color)
    {
        using Scope scope = At(middle, default, size);
        Patch(default, [new(.4f, .38f), new(0, .46f), new(-.4f, .38f), new(-.37f, -.12f), new(0, -.52f), new(.37f, -.12f)],
            Palette.Light(color, .15f), color);
    }
}
