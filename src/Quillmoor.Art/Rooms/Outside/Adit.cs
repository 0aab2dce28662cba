/*
 * Draws a long mine gallery into the kit it is given: rock and light first, then timbers, beam and
 * rails, and last the cart, mice, pick and crystals. Timbers and Cart run inside scopes that move
 * the origin, while Pick opens one of its own, so each helper counts from its own foot. Larger z
 * lies nearer the viewer and decides what covers what, so a changed z can bring a hidden end into
 * sight.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Outside;

/// <summary>A gallery of the old mine, where mice have taken up the trade. Its rails lie at y 0.</summary>
internal static class Adit
{
    /// <summary>
    /// Wide should stay five times Bay (5 * 4.4 = 22), because Build sets five bays around x 0 and
    /// their props have to end at the wall's edge.
    /// </summary>
    private const float Wide = 22, High = 3, Bay = 4.4f;
    private const uint Rim = 0x4A2A4A;

    public static void Build(RoomKit room)
    {
        room.Skyline(V(0, -.45f, 0), Wide, 44, x => High + .75f + .12f * MathF.Sin(x * 2.3f), Rim, Rim);
        int first = room.Vertices.Length;
        room.Sheet(V(-Wide / 2, 0, .02f), V(Wide, 0, 0), V(0, High, 0), Pattern.Rock, 0, Bay, 4);
        // The light is full at x 0 and every 4.4 from it, where the lanterns hang, and gone at
        // 2.2, where the props stand. Starting at first leaves the rim's colour alone.
        room.Repaint(first, at => Palette.Mix(0x8A5466, 0xF5B46A, .5f + .5f * MathF.Cos(at.X * MathF.Tau / Bay)));
        for (int bay = -2; bay <= 2; bay++)
            using (room.At(bay * Bay, 0, .06f)) Timbers(room);
        room.Plate(V(0, High - .1f, .12f), Wide, .32f, Palette.Walnut, Palette.Oak);
        for (int i = -14; i <= 14; i++) room.Plate(V(i * .7f, -.12f, .12f), .4f, .2f, Palette.Walnut, Palette.Oak);
        // The rail's top lies at .04 + .06 = .1, the height at which cart, mice and pick are set.
        room.Plate(V(0, .04f, .14f), Wide, .12f, Palette.Iron, Palette.Steel);
        using (room.At(-.5f, .1f, .2f)) Cart(room);
        room.Mouse(V(-2.1f, .1f, .3f), 1.9f);
        room.Mouse(V(3.7f, .1f, .3f), 1.7f, hasCheese: true);
        Pick(room, V(5.2f, .1f, .2f));
        for (int i = 0; i < 5; i++)
            room.Crystal(V(-5.7f + i * .45f, .05f, .2f), 1.5f - MathF.Abs(i - 2) * .38f, .2f, i % 2 == 0 ? Palette.Sky : Palette.Teal, (2 - i) * .2f);
        room.Effect("Glitter", -.5f, 1.7f, .6f);
    }

    /// <summary>A prop with its braces, and a lantern in the bay beside it.</summary>
    private static void Timbers(RoomKit room)
    {
        room.Plate(V(Bay / 2, High / 2, .02f), .36f, High, Palette.Walnut, Palette.Oak);
        foreach (int side in Sides) room.Stroke(V(Bay / 2, High - .95f, 0), side * .8f, .8f, .2f, Palette.Walnut);
        room.Stroke(V(0, High - .5f, 0), 0, .4f, .05f, Palette.Ink);
        room.LanternBody(V(0, High - .75f, .1f));
    }

    private static void Cart(RoomKit room)
    {
        // The crystals' feet at .9 are hidden by the body in front, which reaches up to 1.12.
        for (int i = 0; i < 5; i++) room.Crystal(V((i - 2) * .3f, .9f, 0), .95f - MathF.Abs(i - 2) * .12f, .17f, Palette.Cloth[i], (2 - i) * .25f);
        room.Patch(V(0, .7f, .25f), [new(.78f, -.45f), new(1, .42f), new(-1, .42f), new(-.78f, -.45f)], Palette.Coral, 0xB8485A);
        room.Plate(V(0, 1.12f, .27f), 2.15f, .18f, Palette.Iron, Palette.Steel);
        room.Star(V(0, .68f, .27f), .24f, Palette.Butter);
        foreach (int side in Sides)
        {
            room.Blob(V(side * .52f, .25f, .3f), .5f, .5f, Palette.Iron, 10);
            room.Oval(V(side * .52f, .25f, .32f), .16f, .16f, Palette.Brass, 6);
        }
    }

    private static void Pick(RoomKit room, Vector3 foot)
    {
        using Meshes.MeshKit.Scope leaning = room.Tilted(foot, -.3f);
        room.Stroke(default, 0, 1.5f, .12f, Palette.Maple);
        foreach (int side in Sides) room.Ribbon(V(0, 1.45f, .02f), u => new(side * .62f * u, -.24f * u * u), 4, .22f, Palette.Steel, .03f);
    }
}
