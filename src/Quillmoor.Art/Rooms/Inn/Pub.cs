namespace Quillmoor.Art.Rooms.Inn;

/// <summary>Casks up to the ceiling, and tables for two.</summary>
internal static class Pub
{
    private static readonly RoomStyle Style = new((Pattern.Planks, 0xC88552), (Pattern.Plaster, 0xF2C98A), (Pattern.Panels, 0x8C5142), 0x6A3B34, 0x86709C);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        room.Box(new(-1.95f, 1.96f, -4.9f), new(3.7f, .12f, 1), Palette.Walnut, .04f);
        for (int i = 0; i < 3; i++) room.Cask(-3.1f + i * 1.15f, 2, -4.85f, 1.1f);
        for (int i = 0; i < 2; i++) room.Cask(-2.53f + i * 1.15f, 2.95f, -4.85f, 1.1f);
        using (room.Toy(1, Movement.Hop, new(-1.95f, 3.9f, -4.85f), new(-1.95f, 4.35f, -4.5f), new(1.1f, 1, 1))) room.Cask(-1.95f, 3.9f, -4.85f, 1.1f);

        room.Counter(-1.9f, -4, 3.4f, 0x8C5142);
        for (int i = 0; i < 4; i++) room.Food(new(-3.2f + i * .8f, 1.01f, -3.9f), (Dish)(i % 3));
        room.Next("SpawnNpc_", -1.9f, -4.85f);

        using (room.Toy(2, Movement.Wobble, new(2.3f, 0, -4.9f), new(2.3f, .9f, -4.7f), new(1.9f, 1.8f, 1.1f))) room.Piano(2.3f, -4.95f);
        room.Shelf(2.3f, 2.75f, 2.8f, Goods.Jars);
        room.Shelf(2.3f, 3.65f, 2.8f, Goods.Potions);
        room.Painting(2.3f, 4.95f, 1.6f);
        room.TableForTwo(-3, -2.4f);
        room.TableForTwo(.1f, -2.3f);
        room.TableForTwo(3.1f, -2.4f, Palette.Coral);
        room.Lantern(-3.1f, 4.9f, -1.9f);
        room.Lantern(3.4f, 4.7f, -1.9f);
        room.Bunting();
        for (int i = 0; i < 3; i++) room.Next("Line_", .4f + i * .8f, -3.6f, 180);
        room.LayGrid();
    }
}
