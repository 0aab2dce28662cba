namespace Quillmoor.Art.Rooms.Inn;

/// <summary>Five soft beds below two windows with the moon in them.</summary>
internal static class Bedroom
{
    private static readonly RoomStyle Style = new((Pattern.Planks, 0xD9A878), (Pattern.Stripes, 0x8FC4C9), (Pattern.Panels, 0xE9D3B2), 0x8A5240, 0x8088B8);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        room.Bed(-2.75f, -4.85f, Palette.Coral);
        room.Bed(0, -4.85f, Palette.Teal);
        room.Bed(2.75f, -4.85f, Palette.Violet, headLeft: false);
        room.Bed(-1.5f, -2.5f, Palette.Sky);
        room.Bed(1.5f, -2.5f, Palette.Rose, headLeft: false);

        room.Window(-2.2f, 4, 1.4f, 1.5f, Palette.Rose);
        room.Window(2.2f, 4, 1.4f, 1.5f, Palette.Rose);
        room.Painting(0, 3.1f);
        room.Shelf(0, 4.3f, 1.8f, Goods.Books);
        room.Lantern(0, 5.35f, -1.5f, 0xFFB08A, 1);
        room.Bunting(6.2f);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            room.Box(new(side * 3.5f, 2.75f, RoomKit.Back + .3f), new(.16f, .16f, .5f), Palette.BrassDark);
            room.Turned(new(side * 3.5f, 2.8f, RoomKit.Back + .55f), [new(0, 0), new(.16f, .02f), new(.2f, .16f)], Palette.Brass, 9);
            room.Spot("BedroomFire", side * 3.5f, 2.95f, RoomKit.Back + .55f, scale: .45f);
            room.Lamp(side * 3.5f, 3.3f, RoomKit.Back + 1, 0xFFB070, .6f);
        }

        using (room.Toy(1, Movement.Wobble, new(-3.7f, 0, -2.7f), new(-3.7f, .6f, -2.7f), new(.8f, 1.2f, .8f))) room.Plant(-3.7f, 0, -2.7f, .9f);
        using (room.Toy(2, Movement.Hop, new(3.6f, 0, -2.6f), new(3.6f, .5f, -2.6f), new(.9f, 1, .9f))) room.Chest(3.6f, -2.6f, Palette.Teal);
        room.LayGrid();
    }
}
