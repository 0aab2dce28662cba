/*
 * Builds three vaulted bays side by side, furnished either as the inn's cellar or as its bedrock.
 * Both public methods hand a callback to the private Build, which sets the shade, lifts the origin
 * to the cellar's floor, and puts up the shared Shell. It then opens a scope for each bay, builds
 * the Vault and calls back with -1, 0 or 1. The furnishing code can therefore treat the middle of
 * its own bay as x 0 and the floor as y 0.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>
/// The foot of the house: three vaults with wine, cheese and somebody who should not be there. It fills the upper half of its floor.
/// </summary>
internal static class Cellar
{
    private const float Floor = 3.55f;
    /// <summary>
    /// Measured from Floor, so the vaults end at 3.55 + 3.45 = 7.
    /// </summary>
    private const float High = 3.45f;
    private const float Deep = 2.6f;
    private const float Half = Width / 2;
    private const float Bay = 4.35f;
    private const uint Stone = 0xB49CC0, Lit = 0xD8C0CC;

    public static void Build(RoomKit room) => Build(room, bay =>
    {
        if (bay < 0) Wine(room);
        else if (bay == 0) Larder(room);
        else Cheese(room);
    });

    /// <summary>The same vaults far down, where the first keeper hid his savings and mushrooms have moved in.</summary>
    public static void BuildBedrock(RoomKit room) => Build(room, bay =>
    {
        if (bay == 0)
        {
            room.Gold(V(-.4f, 0, -1.6f), 2.2f, 1.1f);
            room.Chest(V(1, 0, -1), Palette.Coral);
            return;
        }

        // The middle toadstool has size 1.7 and stands in front; the square of i makes its
        // neighbours 1.1 and puts them .4 further back.
        for (int i = -1; i <= 1; i++)
            room.Toadstool(V(i * .95f, 0, -1.3f - i * i * .4f), 1.7f - i * i * .6f, bay < 0 ? Palette.Teal : Palette.Rose, -i * .2f);
        room.Spider(V(bay * 1.1f, 1.9f, -.8f), 1);
    });

    private static void Build(RoomKit room, Action<int> fill)
    {
        // A plain assignment and not a scope, so it stays in force after this method returns.
        room.Shade = new Vector3(.42f, .36f, .5f);
        using Meshes.MeshKit.Scope floor = room.At(0, Floor, 0);
        Shell(room);
        // The scope closes on each turn, so the offsets do not add up: the bays stand at -4.35, 0
        // and 4.35.
        for (int bay = -1; bay <= 1; bay++)
            using (room.At(bay * Bay, 0, 0))
            {
                Vault(room);
                fill(bay);
            }
    }

    private static void Shell(RoomKit room)
    {
        // A sheet is a corner and two edges. In all four, the first edge crossed with the second
        // points into the cellar, which is why the right wall starts at the back; swapping two
        // edges would turn a sheet round.
        room.Sheet(new(-Half, 0, 0), new(Width, 0, 0), new(0, 0, -Deep), Pattern.Flags, 0xB8988C, 2.2f, 3);
        room.Sheet(new(-Half, 0, -Deep), new(Width, 0, 0), new(0, High, 0), Pattern.Bricks, 0xA86E64, 2.4f, 4);
        room.Sheet(new(-Half, 0, 0), new(0, 0, -Deep), new(0, High, 0), Pattern.Bricks, 0xA86E64, 2.4f, 3);
        room.Sheet(new(Half, 0, -Deep), new(0, 0, Deep), new(0, High, 0), Pattern.Bricks, 0xA86E64, 2.4f, 3);
        using LightScope light = room.Shining(.8f);
        // Stones .9 wide at steps of .95 leave narrow joints, and the varying heights make an
        // uneven upper edge. The u suffix is needed because a choice between two int literals does
        // not convert to uint.
        for (int i = 0; i < 15; i++)
            room.Box(new((i - 7) * .95f, -.28f - i % 2 * .04f, .12f), new(.9f, .55f + i % 3 * .08f, .4f), i % 2 == 0 ? 0x8670A0u : 0x745E90u, .1f,
                Stone);
        foreach (int side in Sides) room.Box(V(side * (Half + .28f), High / 2, -.1f), V(.5f, High, .5f), 0x8670A0, .08f, Stone);
    }

    /// <summary>A round arch of stones in the front wall, with a lantern below its key.</summary>
    private static void Vault(RoomKit room)
    {
        const float Reach = 2, Spring = 1.15f, Rise = 1.85f;
        // The wall above the arch is a skyline hung upside down from High, so its function
        // measures downwards: .45 at x 0, which leaves the opening 3 high, and 2.3 at the sides,
        // down to Spring. A bay is 2.175 wide on each side but the arch just 2, so without Max the
        // root would be NaN at the edges.
        using (room.Shining(.72f))
        using (room.Tilted(V(0, High, 0), MathF.PI))
            room.Skyline(default, Bay, 12, x => High - Spring - Rise * MathF.Sqrt(MathF.Max(0, 1 - x * x / (Reach * Reach))), 0x6E5A8C, 0x8C74A4);
        using (room.Shining(.82f))
        {
            foreach (int side in Sides) room.Pebble(V(side * 1.8f, 2.95f - side * .12f, .02f), .27f, 0xA088B4);
            foreach (int side in Sides) room.Box(V(side * Reach, Spring / 2, 0), V(.36f, Spring, .4f), 0x9A84B0, .06f, Stone);
            for (int i = 0; i < 11; i++)
            {
                // The half step centres each stone in its share of the arch, and with eleven of
                // them number 5 falls on a quarter turn, the very top. It becomes the key:
                // lighter, and .52 instead of .36 along the side that the tilt turns upright.
                float angle = (i + .5f) * MathF.PI / 11;
                using (room.Tilted(new(Around(angle) * new Vector2(Reach, Rise) + new Vector2(0, Spring), i % 2 * .03f), angle))
                    room.Box(default, V(i == 5 ? .52f : .36f, .52f, .4f), i == 5 ? Palette.Light(Lit) : i % 2 == 0 ? Stone : Lit);
            }

            // The key's face is at .03 + .2 = .23, so the jewel at .24 sits just in front of it.
            room.Jewel(V(0, Spring + Rise, .24f), .3f, Palette.Lamp);
        }

        room.LanternBody(V(1.2f, 1.95f, -.6f));
        using (room.Shining()) room.Stroke(V(1.2f, 2.3f, -.6f), 0, .6f, .05f, Palette.Walnut);
        room.Lamp(1, 1.8f, -1, 0xFFB868, 1);
        room.Fill(-.5f, 1.4f, .8f, 0xFFD2A0, .5f, 1.2f);
    }

    private static void Wine(RoomKit room)
    {
        for (int i = 0; i < 4; i++) Cask(i);
        // The fifth cask can be played with. Its hop point repeats the placement in Cask below, so
        // change both together.
        using (room.Toy(3, Movement.Hop, V(InPile(4).X * .92f - .35f, InPile(4).Y * .78f, -1.7f), V(.9f, .9f, 1))) Cask(4);
        using (room.Toy(2, Movement.Wobble, V(1.4f, 0, -.8f), V(.7f, .8f, .5f)))
            for (int i = 0; i < 2; i++) room.Food(V(1.25f + i * .28f, 0, -.8f), Dish.Bottle);

        void Cask(int i) => room.Cask(InPile(i).X * .92f - .35f, InPile(i).Y * .78f, -1.7f, 1, Palette.Cloth[i]);
    }

    private static void Larder(RoomKit room)
    {
        room.Shelf(-.3f, .85f, 2.6f, Goods.Jars, -Deep);
        room.Larder(-.45f, 2.35f, 4, -1.2f);
        for (int i = 0; i < 2; i++) room.Sack(1.4f - i * .6f, 0, -1.1f + i * .2f, 1 - i * .25f);
        // Scope and mouse name the same starting point; the pacing carries the mouse from there.
        using (room.Alive(V(-1.3f, 0, -.3f), Movement.Pace(2.3f, .08f))) room.Mouse(V(-1.3f, 0, -.3f), 1.1f, hasCheese: true);
    }

    private static void Cheese(RoomKit room)
    {
        foreach (int side in Sides) room.Crate(-.5f + side * .45f, 0, -1.9f, .85f);
        // Whole-number division makes the layers: i / 2 gives 0, 0, 1, 1, 2, so the cheeses lie at
        // .85, 1.14 and 1.43, two, two and one. The second pair is shifted a little to look
        // carelessly stacked.
        for (int i = 0; i < 5; i++)
            room.Turned(V(-.5f + (i < 2 ? i - .5f : i < 4 ? i - 2.4f : 0) * .84f, .85f + i / 2 * .29f, -1.9f),
                [new(.38f, 0), new(.41f, .14f), new(.38f, .28f), new(0, .28f)], i == 3 ? Palette.Coral : Palette.Honey, 10, Palette.Lamp);
        using (room.Toy(1, Movement.Hop, V(.9f, 0, -.7f), V(1.1f, .7f, .7f))) room.SleepingCat(V(.9f, 0, -.7f), 0xB8A8D8, 1.05f);
        // The top cheese ends at 1.43 + .28 = 1.71, so the mouse at 1.7 stands on it. Toy numbers
        // 1 and 4 here and 2 and 3 in Wine do not repeat within the cellar.
        using (room.Toy(4, Movement.Hop, V(-.5f, 1.7f, -1.9f), V(.8f, .7f, .7f)))
        using (room.Alive(V(-.5f, 1.7f, -1.9f), Movement.Sway(7, 9))) room.Mouse(V(-.55f, 1.7f, -1.8f));
    }
}
