/*
 * Registers a template whose Layout puts together four objects: wall, table, book and magic. The
 * meshes are built once, at the first layout, and shared by later ones, while the ClipPlayer and
 * the scene objects are made anew each time. Table and Wall each fill a PropKit of their own,
 * where a finish is chosen before the shapes that are to wear it, so the order of the calls
 * matters.
 */
using Quillmoor.Art.Effects;
using Quillmoor.Art.Rooms.Props;
using static Quillmoor.Art.Figures.FigureKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Summoning;

/// <summary>The corner of a library at night, with the <see cref="SummoningBook"/> on its table. The table's top is the origin.</summary>
internal static class SummoningRoom
{
    private const string Template = "Gacha/Book";
    private const float WallZ = -3, ShelfPitch = 1.25f;

    private static readonly Material Lit = new() { OutlineWidth = .016f, Light = new(.96f, .92f, .88f) };
    private static readonly Material Dim = new() { Light = new(.5f, .42f, .66f), Rim = Color.Clear };
    /// <summary>
    /// Built when first asked for and then kept. An exception from one of the builders is kept too,
    /// and thrown again at every later use.
    /// </summary>
    private static readonly Lazy<(Mesh Book, Mesh Table, Mesh Wall)> Meshes = new(() => (SummoningBook.Build(), Table(), Wall()));

    /// <summary>
    /// Hands over Layout itself and not its result, so registering builds no mesh.
    /// </summary>
    public static void Register() => Templates.Register(Template, Layout);

    private static SceneObject Layout()
    {
        (Mesh book, Mesh table, Mesh wall) = Meshes.Value;
        // The player and the magic both run on Clock.Real; with different clocks the opening book
        // and its effect would drift apart.
        ClipPlayer player = new() { Skeleton = SummoningBook.Skeleton, Clock = Clock.Real };
        player.Add(SummoningBook.Opening);
        return new("Library")
        {
            new SceneObject("Wall") { new MeshBody { Mesh = wall, SharedMaterial = Dim, IsScenery = true } },
            new SceneObject("Table") { new MeshBody { Mesh = table, SharedMaterial = Lit, IsScenery = true } },
            new SceneObject("Book") { player, new MeshBody { Mesh = book, SharedMaterial = Lit } },
            new SceneObject("Magic") { new Effect { Recipe = EffectBook.Find("SummoningBook"), Clock = Clock.Real } },
        };
    }

    private static Mesh Table()
    {
        const float radius = 2.15f;
        PropKit kit = new();
        // The outline goes from the floor at -3 up to the middle of the top at height 0, which
        // puts the origin on the table's surface.
        kit.Turned([new(radius + .2f, -3), new(radius, -.12f), new(radius - .08f, -.01f), new(radius - .2f, 0), new(0, 0)], 0x4A3A8C, 32, 0x5B4CB0);
        kit.Finish(Glossy);
        // A quarter turn about X lays the hoop flat around the edge.
        using (kit.At(default, V(MathF.PI / 2, 0, 0))) kit.Hoop(V(0, 0, .06f), radius, .06f, Palette.Brass, 32);
        // Nine stars, .3 radians apart, cover the front from -1.2 to 1.2. Odd ones hang .3 lower;
        // the bit test also works for negative i, where a remainder would give -1. At 2.21 from
        // the axis they sit just outside the cloth, which is about 2.18 wide at the upper row and
        // 2.20 at the lower.
        for (int i = -4; i <= 4; i++)
            using (kit.At(default, V(0, i * .3f, 0)))
                kit.Star(V(0, -.5f - (i & 1) * .3f, radius + .06f), .14f, .06f, Palette.Lamp);
        foreach (int side in Sides) Candle(kit, V(side * 1.6f, 0, .75f));
        return kit.ToMesh();
    }

    private static void Candle(PropKit kit, Vector3 foot)
    {
        // Chosen again for each candle, because the one before leaves the kit on Glowing.
        kit.Finish(Glossy);
        kit.Turned(foot, [new(0, 0), new(.22f, 0), new(.07f, .1f), new(.07f, .22f), new(.17f, .3f), new(0, .3f)], Palette.Brass);
        kit.Finish(Glowing);
        kit.Rod(foot + V(0, .3f, 0), foot + V(0, .62f, 0), .09f, .085f, Palette.Parch, 10, Palette.Paper, isRound: false);
        kit.Ball(foot + V(0, .76f, 0), V(.06f, .13f, .06f), Palette.Honey, top: Palette.Butter);
    }

    private static Mesh Wall()
    {
        const float halfWidth = 3.4f, windowHeight = 4.1f, windowRadius = 1.05f;
        PropKit kit = new() { SharpBelow = 1 };
        // A fixed seed, so the shelves hold the same books at every build.
        Dice dice = new("library");
        kit.Box(V(0, 2, WallZ - .5f), V(halfWidth * 2, 12, .1f), Palette.Plum, 0, top: Palette.Dusk);
        // Seven boards, from -1.25 up to 6.25. The tallest book, .95, stays below the next board,
        // whose underside is 1.25 - .13 = 1.12 above the height its books stand on.
        for (int shelf = -1; shelf < 6; shelf++)
        {
            float y = shelf * ShelfPitch;
            kit.Box(V(0, y - .06f, WallZ), V(halfWidth * 2, .14f, .7f), Palette.Oak);
            for (float x = -halfWidth; x < halfWidth;)
            {
                Vector3 size = V(dice.Roll(.16f, .3f), dice.Roll(.62f, .95f), .45f);
                // The .01 keeps the index below the length even for the highest roll: with 8
                // colours it ends at 7.99, which is cut to 7.
                uint color = Palette.Cloth[(int)dice.Roll(0, Palette.Cloth.Length - .01f)];
                kit.Box(V(x + size.X / 2, y + size.Y / 2, WallZ), size, color);
                // The band has the book's own width and depth but sits .02 further forward, so it
                // shows on the spine.
                kit.Box(V(x + size.X / 2, y + size.Y * .75f, WallZ + .02f), size with { Y = .06f }, Palette.Lamp);
                x += size.X + .025f;
            }
        }

        Vector3 window = V(0, windowHeight, WallZ + .5f);
        kit.Hoop(window, windowRadius, .13f, Palette.Maple, 28);
        kit.Finish(Glowing);
        kit.Disc(window, windowRadius, .04f, Palette.Night, 28);
        kit.Disc(window + V(.25f, .25f, .04f), .42f, .02f, Palette.Butter, 20);
        // A disc in the colour of the night, slightly in front of the moon and to its upper right,
        // leaves a crescent of it.
        kit.Disc(window + V(.42f, .36f, .07f), .36f, .02f, Palette.Night, 20);
        foreach (Vector3 star in (Vector3[])[V(-.55f, .35f, .04f), V(-.3f, -.3f, .04f), V(.45f, -.55f, .04f)])
            kit.Star(window + star, .1f, .04f, Palette.Butter);
        return kit.ToMesh();
    }
}
