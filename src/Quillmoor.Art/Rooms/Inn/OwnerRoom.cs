/*
 * Builds the keeper's parlour and, on top of it, the roof of the house. Build places furniture and
 * guests' places at fixed coordinates, with the larger pieces drawn by private helpers, and hands
 * the same RoomKit to Roof at the end. Several things rest on others by height alone, so a change
 * to a helper's size must be carried over to the numbers in Build.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>The keeper's own parlour below the roof: fire, books, and gold on the desk.</summary>
internal static class OwnerRoom
{
    private static readonly RoomStyle Style =
        new((Pattern.Planks, 0xC07A58), (Pattern.Stars, 0x6E7CC8), (Pattern.Panels, 0xE0C0A4), 0x7A4438, 0x8A7AB4);

    public static void Build(RoomKit room)
    {
        room.Shell(Style, isUnderEaves: true);
        room.Fireplace(0);
        Mantelpiece(room);
        BookCase(room, -2.6f);
        // Owl and flowers stand at 4.3 on the bookcase, whose top board ends at 4.31. They would
        // float or sink if High changed there.
        room.Owl(V(-3.2f, 4.3f, Back + .4f));
        room.Flowers(V(-2.1f, 4.3f, Back + .4f));
        Desk(room, 2.7f, -4.15f);
        room.Window(2.7f, 3.55f, 1.4f, 1.6f);
        room.KeeperOnStep(2.7f);
        room.Armchair(-1.75f, -3, Palette.Coral, 30);
        room.Armchair(1.55f, -2.5f, Palette.Teal, -30);
        room.Rug(-.1f, -2.2f, 4.4f, 2.6f, Palette.Violet);
        using (room.Toy(1, Movement.Wobble, V(4.1f, 0, -3.3f), V(.9f, 1.6f, .9f))) room.Plant(4.1f, 0, -3.3f);
        // The box is 1.3 high, since the toy holds the safe and the cat asleep on it; both hop
        // together.
        using (room.Toy(2, Movement.Hop, V(-3.5f, 0, -3.2f), V(1.1f, 1.3f, .9f))) Safe(room, -3.5f, -3.2f);
        foreach (int side in Sides) room.Lantern(side * 4.1f, 5.1f, -2);
        room.Arms(-5.35f, 5.3f, Palette.Coral);
        room.Portrait(5.35f, 5.3f, Palette.Teal, isLady: true);
        room.Spot("GatePoint", 3, 0, -2.1f);
        room.Queue((3.7f, -2.3f), (.3f, -2.2f), (4.6f, -2.2f));
        room.LayGrid();
        // Comes after the grid: the tiles lie above the ceiling, where nobody walks.
        Roof.Build(room);
    }

    private static void Mantelpiece(RoomKit room)
    {
        room.FishBowl(V(0, 2.08f, Back + .7f));
        foreach (int side in Sides) room.Food(V(side * .95f, 2.08f, Back + .7f), Dish.Candle);
        // Brings the painting .42 forward from the wall at the back, over the fireplace.
        using (room.At(0, 0, .42f)) room.Painting(0, 3.85f, 1.25f, Motif.Moor);
    }

    private static void BookCase(RoomKit room, float x)
    {
        const float High = 4.2f;
        // One sheet painted with books stands for the shelves. It lies at Back + .5 while the
        // boards reach Back + .6, so the frame stands out by .1 and hides the sheet's edges.
        room.Sheet(V(x - 1.1f, 0, Back + .5f), V(2.2f, 0, 0), V(0, High, 0), Pattern.Books, Palette.White, 2.8f, 4);
        room.Box(V(x, High + .02f, Back + .3f), V(2.5f, .18f, .62f), Palette.Maple, .04f, Palette.Sand);
        foreach (int side in Sides) room.Box(V(x + side * 1.13f, High / 2, Back + .3f), V(.14f, High, .6f), Palette.Maple, 0);
    }

    private static void Desk(RoomKit room, float x, float z)
    {
        room.Counter(x, z, 2.2f, 0xC87A44);
        room.Gold(V(x - .7f, CounterTop, z), .75f, .38f);
        using LightScope light = room.Shining();
        room.Blob(V(x + .75f, CounterTop + .09f, z + .1f), .2f, .18f, Palette.Dusk, 7);
        room.Leaf(V(x + .75f, CounterTop + .14f, z + .08f), 1.2f, .7f, Palette.Paper, .16f);
    }

    private static void Safe(RoomKit room, float x, float z)
    {
        room.Box(new(x, .5f, z), new(1, 1, .8f), Palette.Iron, .08f, 0x8C92AC);
        room.Box(new(x, .5f, z + .41f), new(.78f, .78f, .06f), 0x7E86A4, .05f, 0xA0A8C4);
        room.Ball(new(x, .5f, z + .46f), new Vector3(.17f, .17f, .06f), Palette.Brass, 10, 6);
        // The cat lies at height 1, the top of a box 1 high centred at .5.
        room.SleepingCat(V(x, 1, z + .2f), 0xF5A040, .95f);
    }
}
