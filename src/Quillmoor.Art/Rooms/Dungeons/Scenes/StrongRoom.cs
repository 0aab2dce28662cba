/*
 * Fills a vault with an hourglass and heaps of coins by overriding hooks of Vault. Landmark builds
 * the hourglass from back to front, with glass, sand and falling grains in thin layers. Riches
 * buries a chest between two heaps, both made by its local function Heap, and the wall painting is
 * passed on to PaintBoxes.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>A strong-room full of coins, around an hourglass that never runs out.</summary>
internal sealed class StrongRoom() : Vault(new(0x5CB07C, 0x3C8884, 0x6068A4, 0xE8F0C0, 0x8CF08A))
{
    protected override bool IsDeep => true;

    public override void Landmark(RoomKit room)
    {
        using Scope low = room.At(0, 0, 0, 0, .72f);
        // The numbers in this method are those before the scope above shrinks everything to .72;
        // the upper board at 5.1 ends up at about 3.7.
        foreach (float y in (ReadOnlySpan<float>)[.2f, 5.1f]) room.Box(V(0, y, .1f), V(3.1f, .4f, .9f), Palette.Maple, .1f, Palette.Sand);
        room.Fill(0, 6.5f, 1, Palette.Lamp, .6f);
        foreach (int side in Sides) room.Rod(V(side * 1.3f, .4f, .1f), V(side * 1.3f, 4.9f, .1f), .14f, .14f, Palette.Brass, 7, Palette.Lamp);
        foreach (int side in Sides) room.Gold(V(side * 1.7f, 0, .7f), 1.9f, .9f);
        room.Fill(0, 2.6f, 2, Colors.Accent, .9f, 1.3f);
        using LightScope light = room.Shining();
        // Two bulbs, 2.3 high, are centred 1.12 above and below 2.65. They overlap by .06 there,
        // which makes the neck.
        foreach (int end in Sides) room.Blob(V(0, 2.65f + end * 1.12f, .2f), 2.1f, 2.3f, 0xA8DCF0, 16);
        room.Peak(V(0, .75f, .22f), 1.5f, .9f, Palette.Brass, Palette.Butter);
        // The negative height turns the peak over: it hangs from 3.7 down to 2.65, so the upper
        // sand ends right at the neck.
        room.Peak(V(0, 3.7f, .22f), 1.8f, -1.05f, Palette.Butter, Palette.Brass);
        // Two grains run the same stream with offsets 0 and .5, so one is on its way while the
        // other starts again.
        for (int i = 0; i < 2; i++)
            using (room.Alive(V(0, 2.6f, .23f), Movement.Stream(-1, 10, i * .5f))) room.Oval(V(0, 2.6f, .23f), .13f, .4f, Palette.Lamp, 6);
    }

    /// <summary>So many coins that a chest has gone under.</summary>
    protected override void Riches(RoomKit room, int side)
    {
        Heap(V(side * .4f, .1f, 0), V(1.7f, 1.7f, 1.4f));
        using (room.Tilted(V(-side * .35f, .55f, 1), side * .3f)) room.Chest(default, Lids[1], 1.3f);
        // The small heap comes further forward than the chest, at 1.7 against 1, and so hides part
        // of it.
        Heap(V(-side * .2f, 0, 1.7f), V(1.05f, .6f, .8f));

        void Heap(Vector3 foot, Vector3 size)
        {
            using LightScope light = room.Shining(.97f);
            room.Ball(foot, size, 0xD8902E, 14, 8, top: Palette.Lamp);
            for (int i = 0; i < 16; i++)
            {
                (Vector2 way, float up) = (Around(room.Chance.Roll(.3f, 2.8f)), room.Chance.Roll(.1f, .9f));
                // Gives the direction a length of 1: for up = .6 it is .8. Scaled by the heap's
                // size and 1.07, each coin then lies just outside the surface instead of being
                // swallowed by it.
                float far = MathF.Sqrt(1 - up * up);
                room.Oval(foot + V(way.X * far, up, way.Y * far) * size * 1.07f, .24f, .17f, Palette.Butter, 7,
                    i % 2 == 0 ? Palette.Lamp : Palette.Brass);
            }

            room.Effect("Glitter", foot.X, size.Y * .7f, foot.Z + size.Z, size.X);
        }
    }

    protected override void PaintWall(Brush brush, ref Dice dice, uint dark) => PaintBoxes(brush, ref dice);
}
