namespace Quillmoor.Art.Rooms.Inn;

/// <summary>Where guests arrive: the front desk under a wheel of candles.</summary>
internal static class Lobby
{
    private static readonly RoomStyle Style = new((Pattern.Planks, 0xD99A62), (Pattern.Damask, 0xE8897A), (Pattern.Panels, 0xA8644A), 0x7A4438, 0x8A7AA8);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        room.Rug(0, -2.2f, 5, 2.6f, Palette.Coral);
        room.Counter(0, -4.2f, 3.4f, 0xB8605A);
        room.Ball(new(.9f, 1.08f, -4), new System.Numerics.Vector3(.12f, .09f, .12f), Palette.Brass, 8, 5);
        room.Box(new(-.6f, 1.05f, -4), new(.5f, .08f, .36f), Palette.Paper, .02f);
        room.Food(new(1.4f, 1.01f, -4.1f), Dish.Candle);
        room.Next("SpawnNpc_", 0, -5);

        room.KeyBoard(0, 2.75f);
        room.Shelf(0, 4, 2.6f, Goods.Books);
        room.Banner(-2.9f, 5.8f, Palette.Teal, 2.3f);
        room.Banner(2.9f, 5.8f, Palette.Teal, 2.3f);
        room.Chandelier(0, 5.05f, -1.9f);

        using (room.Toy(1, Movement.Wobble, new(-3.5f, 0, -4.6f), new(-3.5f, .9f, -4.6f), new(1.1f, 1.8f, 1))) room.Plant(-3.5f, 0, -4.6f, 1.25f);
        using (room.Toy(2, Movement.Hop, new(3.45f, 0, -4.7f), new(3.45f, 1.3f, -4.7f), new(1.1f, 2.6f, 1))) room.Clock(3.45f, -4.7f);
        room.Armchair(-3.1f, -3.1f, Palette.Teal, 25);
        room.Armchair(3.1f, -3.1f, Palette.Teal, -25);
        for (int i = 0; i < 4; i++) room.Next("Line_", -1.2f + i * .8f, -3, 180);
        room.LayGrid();
    }
}
