/*
 * Builds the last throne as an open wardrobe on a dais and paints the carpet that leads to it.
 * Landmark works from the solid case outwards: seat, doors, lit lining and coats, then the crown
 * and the clouds. PaintMiddle lays flat shapes over one another, so its order decides what stays
 * visible. Both take their tones from the Colors handed to the Vault constructor, mixed with fixed
 * ones.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>The throne of the depths, which is a wardrobe.</summary>
internal sealed class WardrobeThrone() : Vault(new(0xA87090, 0x784080, 0x6C5098, 0xFFC098, 0xF2577B))
{
    /// <summary>Both doors are open, and coats hang above the seat.</summary>
    public override void Landmark(RoomKit room)
    {
        uint wood = 0x9A4A5C, light = Palette.Light(wood, .3f);
        Dais(room, Colors.Wall);
        room.Box(V(0, 2.1f, -.5f), V(2.3f, 3.2f, .5f), wood, .08f, light);
        room.Box(V(0, 3.75f, -.35f), V(2.8f, .3f, 1), light, .1f, Palette.Lamp);
        room.Box(V(0, .8f, 0), V(2.4f, .5f, 1), wood, .08f, light);
        room.Box(V(0, 1.1f, .05f), V(1.9f, .2f, .85f), Colors.Accent, .09f, Palette.Light(Colors.Accent, .25f));
        foreach (int side in Sides)
        {
            room.Gold(V(side * 1.7f, .28f, .7f), 1, .6f);
            using Scope hinge = room.At(V(side * 1.15f, 2.1f, -.1f), V(0, -side * .6f, 0));
            // The door is 1 wide and centred .5 from the hinge, so its edge lies on the hinge and
            // it swings there, not about its middle.
            room.Box(V(side * .5f, 0, 0), V(1, 3.1f, .14f), wood, .05f, light);
            using LightScope face = room.Shining(.95f);
            foreach (int half in Sides) room.Plate(V(side * .5f, half * .75f, .08f), .7f, 1.2f, Palette.Light(wood, .12f), light);
            room.Oval(V(side * .88f, 0, .1f), .18f, .18f, Palette.Lamp, 8);
        }

        using (room.Shining(.95f))
        {
            room.Plate(V(0, 2.3f, -.24f), 2, 2.6f, 0x4A2450, 0x2E1840);
            room.Plate(V(0, 3.35f, -.2f), 2, .08f, Palette.Lamp);
            // The index i + 4 picks cloths 2 to 6. In C# a negative odd i leaves -1, so coat -1
            // hangs at 2.25 and coat 1 at 2.45, with depths of -.2 and -.16 that keep neighbours
            // apart.
            for (int i = -2; i <= 2; i++)
            {
                uint cloth = Palette.Cloth[i + 4];
                room.Peak(V(i * .4f, 2.85f, -.18f + i % 2 * .02f), .5f, .42f, Palette.Light(cloth, .2f));
                room.Plate(V(i * .4f, 2.35f + i % 2 * .1f, -.18f + i % 2 * .02f), .42f, 1.05f, Palette.Dark(cloth, .1f), Palette.Light(cloth, .15f));
            }
        }

        using (room.Alive(V(0, 1.3f, .1f), Movement.Bob(.07f, 3)))
        using (room.At(0, 1.25f, .55f)) Crown(room, .6f, 0);
        room.Fill(0, 2.8f, 2, Palette.Lamp, 1, 1.3f);
        using PieceScope clouds = room.Part("Clouds", default);
        using LightScope soft = room.Shining(.9f);
        room.Moves("Basic_Cloud_01", Movement.Drift);
        foreach (int side in Sides) room.Cloud(V(side * 2.1f, 4.5f + side * .2f, -.5f), .45f, 0xA888C8);
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        const float Y = -7;
        uint red = Palette.Mix(0xB83A5C, Colors.Floor, .2f), gold = Palette.Mix(Palette.Lamp, red, .25f);
        brush.Block(-1.5f, -14.4f, 3, 24, .1f, gold);
        brush.Block(-1.3f, -14.4f, 2.6f, 24, 0, red);
        // From here each disc is smaller than the last, which leaves rings: gold from 3.4 to 3.6,
        // red from 2.7 to 3.4, and a thin gold one around the dark middle.
        brush.Disc(.03f, Y + .14f, 3.65f, Palette.Dark(Colors.Floor, .5f), .5f);
        brush.Disc(0, Y, 3.6f, gold);
        brush.Disc(0, Y, 3.4f, red);
        brush.Disc(0, Y, 2.7f, gold, .8f);
        brush.Disc(0, Y, 2.6f, Palette.Dark(red, .12f));
        // Sixteen studs, 22.5 degrees apart, close the circle. Their 3.05 is halfway between 2.7
        // and 3.4, the middle of the red ring.
        for (int i = 0; i < 16; i++)
            using (brush.At(0, Y, 1, i * 22.5f)) brush.Disc(0, -3.05f, .16f, gold);
    }
}
