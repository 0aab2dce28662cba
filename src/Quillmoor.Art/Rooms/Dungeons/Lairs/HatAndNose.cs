/*
 * Hangs a sign of a big-nosed face under a hat, built around one point and scaled as a whole. Hang
 * moves the origin to the given middle, so the face falls mostly below it and the hat mostly
 * above; GoldOffice hangs one behind its desk.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>Boss Grabnose hangs his own likeness over whatever he has taken.</summary>
internal static class HatAndNose
{
    private const uint Wine = 0x8A3050, Skin = 0x7CCB5A, Shadow = 0x4F9A4A;

    /// <summary>Three wide and a good one high.</summary>
    public static void Hang(RoomKit room, Vector3 middle, float scale = 1)
    {
        using Scope scope = room.At(middle, default, scale);
        using (room.Shining())
        {
            // Flat layers step toward the viewer by hundredths, from -.01 to .06, so a new one
            // needs a depth of its own.
            room.Oval(V(0, -.38f, 0), 1.5f, 1, Skin, 14, Shadow);
            foreach (int side in Sides)
            {
                room.Peak(V(side * .6f, -.35f, -.01f), .5f, .3f, Shadow, lean: side * .9f);
                room.Oval(V(side * .3f, -.38f, .02f), .32f, .34f, Palette.Butter, 9);
                room.Oval(V(side * .27f, -.4f, .03f), .15f, .17f, Palette.Ink, 7);
            }

            room.Patch(V(0, 0, .05f), [new(1.15f, -.2f), new(1.5f, .35f), new(.7f, .28f), new(0, .75f), new(-.7f, .28f), new(-1.5f, .35f),
                new(-1.15f, -.2f), new(0, -.36f)], Palette.Lamp);
            room.Patch(V(0, .02f, .06f), [new(1.05f, -.14f), new(1.3f, .22f), new(.65f, .18f), new(0, .62f), new(-.65f, .18f), new(-1.3f, .22f),
                new(-1.05f, -.14f), new(0, -.27f)], Wine, 0xB8506C);
        }

        // The nose alone has real depth, from z .05 to .65, and is placed after the lit scope has
        // closed.
        room.Bent(Shadow, Skin, new(0, -.44f, .05f, .12f), new(0, -.52f, .4f, .15f), new(0, -.7f, .65f, .21f));
    }
}
