/*
 * Furnishes the inn's shop, which LevelArt builds under the name Shop_02. Build puts up the shell
 * first, then the goods, the counter with its awning and the loose pieces, and lays the grid last.
 * The helpers draw into the same RoomKit and return nothing; what they set, such as shine or a
 * local origin, lasts only as long as its using scope.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>A wall of goods, a counter under a striped awning, and scales that never come to rest.</summary>
internal static class Store
{
    /// <summary>
    /// The counter, the shelf behind it and the awning follow these. The scales at 3, the gold at
    /// .75 and the queue carry their own x, so a moved counter needs those changed by hand.
    /// </summary>
    private const float CounterX = 1.9f, CounterZ = -4.2f;
    private static readonly RoomStyle Style =
        new((Pattern.Planks, 0xD9A066), (Pattern.Damask, 0x8CC08A), (Pattern.Panels, 0xE8CCA4), 0x7A4438, 0x8A80A4);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        GoodsWall(room, -2.2f);
        room.Counter(CounterX, CounterZ, 3.4f, 0xD8705A);
        room.KeeperOnStep(CounterX);
        room.Shelf(CounterX, 2.45f, 3.2f, Goods.Potions);
        Awning(room, 3.45f);
        using (room.Toy(1, Movement.Wobble, V(3, CounterTop, CounterZ), V(1.2f, 1, .6f))) Scales(room, 3);
        room.Gold(V(.75f, CounterTop, CounterZ), .7f, .3f);
        using (room.Toy(2, Movement.Hop, V(-3.6f, 0, -3.2f), V(1, 1, .9f))) room.Chest(V(-3.6f, 0, -3.2f), Palette.Violet);
        // The first pile stands at -2.4 in coral, the second at -2.4 + .95 = -1.45 in the lamp
        // colour.
        for (int i = 0; i < 2; i++) Fruit(room, -2.4f + i * .95f, -4, i == 0 ? Palette.Coral : Palette.Lamp);
        room.Sack(-.5f, 0, -4.5f);
        room.Stool(3.6f, -2.6f, Palette.Teal, -25);
        room.Bird(V(3.2f, 4.55f, Back + .4f), Palette.Sky, 1.4f);
        room.Rug(0, -1.9f, 5, 1.9f, Palette.Honey);
        foreach (int side in Sides)
        {
            room.Lantern(side * 4.05f, 5, -2.2f);
            room.Ivy(side * 5.45f, 5.4f);
        }

        room.Bunting();
        room.Queue((.8f, -3.25f), (2.9f, -3.25f), (-.2f, -3), (-1.2f, -3));
        room.LayGrid();
    }

    private static void GoodsWall(RoomKit room, float x)
    {
        using (room.Shining(.8f))
        {
            room.Plate(V(x, 2.75f, Back + .2f), 3.3f, 5.5f, Palette.Oak, Palette.Maple);
            // Lies .01 in front of the larger board, so that the two surfaces do not coincide and
            // the outer one shows as a frame.
            room.Plate(V(x, 2.75f, Back + .21f), 3, 5.2f, Palette.Walnut, 0x8A5048);
        }

        Goods[] goods = [Goods.Jars, Goods.Gifts, Goods.Books, Goods.Jars, Goods.Gifts];
        // Five shelves, .86 apart, run from 1.05 up to 4.49 and so stay on the 5.5 high board. A
        // sixth would be at 5.35, almost at its edge.
        for (int i = 0; i < goods.Length; i++) room.Shelf(x, 1.05f + i * .86f, 3, goods[i], Back + .1f);
    }

    private static void Awning(RoomKit room, float y)
    {
        // Subtracting 3.5 centres the eight stripes on the counter: their middles run from 1.9 -
        // 1.68 = .22 to 3.58. Together they are 3.84 wide, a little more than the counter's 3.4.
        const float Stripe = .48f;
        using LightScope light = room.Shining(.95f);
        for (int i = 0; i < 8; i++)
        {
            (float x, uint color) = (CounterX + (i - 3.5f) * Stripe, i % 2 == 0 ? Palette.Coral : Palette.Paper);
            using (room.At(V(x, y + .6f, Back + .65f), V(-.8f, 0, 0))) room.Plate(default, Stripe, 1.5f, color, Palette.Dark(color, .25f));
            room.Oval(V(x, y + .06f, Back + 1.2f), Stripe, Stripe, color, 10);
        }
    }

    private static void Scales(RoomKit room, float x)
    {
        using LightScope light = room.Shining();
        using Meshes.MeshKit.Scope scope = room.At(x, CounterTop, CounterZ + .1f);
        // Drawn before the swaying scope opens, so the stand keeps still while the beam and both
        // pans move.
        room.Peak(default, .3f, .85f, Palette.BrassDark, Palette.Lamp);
        using PieceScope beam = room.Alive(V(0, .75f, 0), Movement.Sway(7, 4));
        room.Plate(V(0, .75f, .01f), .9f, .06f, Palette.Lamp);
        foreach (int side in Sides)
        {
            room.Stroke(V(side * .42f, .75f, .01f), 0, -.36f, .03f, Palette.Brass);
            room.Blob(V(side * .42f, .44f, .02f), .18f, .18f, side < 0 ? Palette.Coral : Palette.Leaf, 7);
            room.Blob(V(side * .42f, .34f, .03f), .38f, .09f, Palette.Brass, 8);
        }
    }

    private static void Fruit(RoomKit room, float x, float z, uint color)
    {
        room.Barrel(x, 0, z, .75f);
        using LightScope light = room.Shining();
        for (int i = 0; i < 5; i++) room.Blob(V(x + InPile(i).X * .2f, .8f + InPile(i).Y * .15f, z + .2f - i * .01f), .22f, .22f, color, 7);
    }
}
