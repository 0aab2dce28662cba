/*
 * Builds the tavern: a bar with a pile of casks on the wall behind it, a piano, a dartboard and
 * two tables. Build places everything in the RoomKit it is given, with CaskWall and Darts for the
 * two pieces made of many shapes. BarX anchors counter, drinks, keeper, stools and casks, so the
 * whole bar moves with it, while the rest has fixed places.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>A wall of casks behind the bar, a piano, and tables for two.</summary>
internal static class Pub
{
    private const float BarX = -2.15f, BarZ = -4.2f;
    private static readonly RoomStyle Style =
        new((Pattern.Planks, 0xD0905A), (Pattern.Plaster, 0xF2C98A), (Pattern.Panels, 0x5A9C88), 0x7A4438, 0x8A78A0);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        CaskWall(room);
        room.Counter(BarX, BarZ, 3.3f, 0xC87A44);
        // Two mugs stand left and a mug and the bottle right, at -3.5, -3.02, -1.29 and -.81. The
        // gap is left for the keeper at -2.55, who would otherwise be behind them.
        for (int i = 0; i < 4; i++) room.Food(V(BarX + (i < 2 ? -1.35f : -.1f) + i * .48f, CounterTop, BarZ + .1f), i == 3 ? Dish.Bottle : Dish.Mug);
        room.KeeperOnStep(BarX - .4f);
        foreach (int side in Sides) room.Stool(BarX - .4f + side * .85f, -3.2f, Palette.Coral, -side * 20);

        using (room.Toy(2, Movement.Wobble, V(2.75f, 0, -5.05f), V(2.2f, 2, 1.1f))) room.Piano(2.75f, -5.1f, 1.25f);
        // Drawn outside the toy's scope, so the cat does not belong to the piano that wobbles
        // beneath it.
        room.SleepingCat(V(3.1f, 1.98f, -4.95f), 0xFFF0DC, .95f);
        room.Shelf(2.65f, 3.2f, 2.3f, Goods.Potions);
        room.Painting(2.85f, 4.6f, 1.35f, Motif.Ship);
        room.Larder(.62f, 4.6f, 3);
        Darts(room, .62f, 2.65f);
        room.TableForTwo(.35f, -2.25f, Palette.Coral);
        room.TableForTwo(3.3f, -2.6f, Palette.Honey);
        room.Lantern(-3.85f, 5.2f, -2.4f);
        room.Lantern(4.05f, 4.6f, -2.4f);
        foreach (int side in Sides) room.Porthole(side * 5.35f, 4.95f);
        room.Bunting();
        room.Queue((-.1f, -3.75f), (.8f, -3.75f), (1.7f, -3.75f));
        room.LayGrid();
    }

    private static void CaskWall(RoomKit room)
    {
        const float Foot = 1.95f, Size = 1.15f, Step = 1.06f;
        uint[] marks = [Palette.Coral, Palette.Teal, Palette.Violet, Palette.Leaf, Palette.Sky];
        using (room.Airy())
        {
            room.Box(V(BarX, Foot - .07f, -5), V(3.5f, .16f, 1), Palette.Oak, .04f, Palette.Maple);
            using (room.Shining(.8f))
            {
                // Two arches, the inner one narrower and .01 nearer, so that the outer shows as a
                // frame around the dark niche.
                room.Doorway(V(BarX, Foot, Back + .03f), 3.6f, 3.45f, Palette.Oak, Palette.Maple);
                room.Doorway(V(BarX, Foot, Back + .04f), 3.3f, 3.3f, 0x5A3147, 0x8A4A50);
            }
        }

        for (int i = 0; i < marks.Length; i++)
            room.Cask(BarX + InPile(i).X * Step, Foot + InPile(i).Y * .9f, -5, Size, marks[i]);
        // The sixth cask is laid apart from the pile because it is the one that hops. Its height
        // of 1.8 is two rows of .9, so change it with the row height in the loop.
        using (room.Toy(1, Movement.Hop, V(BarX, Foot + 1.8f, -5), V(1.1f, 1.1f, 1.2f))) room.Cask(BarX, Foot + 1.8f, -5, Size, Palette.Rose);
        // The mouse rests at -5.1, a little behind the middle of the top cask, and its movement
        // brings it out.
        using (room.Alive(V(BarX + .8f, Foot + 1.85f, -5), Movement.Peek(.62f, 2))) room.Mouse(V(BarX + .42f, Foot + 1.78f, -5.1f), 1.05f);
    }

    private static void Darts(RoomKit room, float x, float y)
    {
        using LightScope light = room.Shining(.95f);
        room.Blob(V(x, y, Back + .06f), 1, 1, 0x3E8E5A, 14);
        room.Star(V(x, y, Back + .07f), .42f, Palette.Paper, 8, .55f);
        room.Oval(V(x, y, Back + .08f), .26f, .26f, Palette.Coral, 8);
        // The dart starts .65 from the centre of a board .5 in radius, so it sticks in the wall
        // beside it.
        room.Stroke(V(x + .42f, y + .5f, Back + .09f), .22f, .16f, .04f, Palette.Ink);
        room.Leaf(V(x + .6f, y + .63f, Back + .1f), .6f, .22f, Palette.Coral);
    }
}
