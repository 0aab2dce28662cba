using System.Numerics;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>Four machines that blink, below a star of lamps.</summary>
internal static class GameRoom
{
    private const float MachineZ = -4.85f;
    private static readonly RoomStyle Style = new((Pattern.Checker, 0xD98AA8), (Pattern.Stars, 0x4F9CA8), (Pattern.Panels, 0x7E3F68), 0x5A3157, 0x8070A8);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        uint[] colors = [Palette.Coral, Palette.Violet, Palette.Teal, Palette.Brass];
        for (int i = 0; i < colors.Length; i++)
        {
            float x = -3 + i * 2;
            // The third and the fourth seat play with the toys 3 and 2.
            if (i < 2) Machine(room, x, colors[i]);
            else
                using (room.Toy(5 - i, Movement.Hop, new(x, 0, MachineZ), new(x, 1.1f, MachineZ), new(1.2f, 2.2f, .9f))) Machine(room, x, colors[i]);
            room.Lamp(x, 2.3f, -3.5f, Palette.Light(colors[i], .3f), .6f);
            room.Stool(x, -3.3f, i % 2 == 0 ? 165 : 195, .55f);
        }

        Star(room);
        room.Next("SpawnNpc_", 0, -2.2f);
        room.Lantern(-3.6f, 4.9f, -1.6f);
        room.Lantern(3.6f, 4.9f, -1.6f);
        room.Rug(0, -1.9f, 7, 2, Palette.Rose);
        for (int i = 0; i < 3; i++) room.Next("Line_", -2 + i * 2, -2.4f, 180);
        room.LayGrid();
    }

    private static void Machine(RoomKit room, float x, uint color)
    {
        const float Z = MachineZ;
        room.Box(new(x, .5f, Z + .1f), new(1.15f, 1, .95f), Palette.Dark(color, .2f), .1f, color);
        room.Box(new(x, 1.52f, Z), new(1.25f, 1.12f, .7f), color, .14f, Palette.Light(color, .3f));
        room.Glow = 1.6f;
        for (int i = -1; i <= 1; i++) room.Box(new(x + i * .32f, 1.52f, Z + .36f), new(.28f, .48f, .06f), Palette.Paper, .04f);
        room.Ball(new(x, 2.22f, Z), new Vector3(.46f, .26f, .22f), Palette.Lamp, 12, 6);
        room.Glow = 1;
        uint[] fruits = [Palette.Coral, Palette.Leaf, Palette.Violet];
        for (int i = -1; i <= 1; i++) room.Ball(new(x + i * .32f, 1.52f, Z + .41f), new Vector3(.1f, .11f, .04f), fruits[i + 1], 8, 5);
        room.Rod(new(x + .66f, 1.1f, Z + .1f), new(x + .74f, 1.7f, Z + .25f), .045f, .045f, Palette.Steel, 6);
        room.Ball(new(x + .74f, 1.76f, Z + .25f), .11f, Palette.Coral, 8, 6);
    }

    private static void Star(RoomKit room)
    {
        const float Y = 4.4f, Wall = RoomKit.Back;
        using (room.Toy(1, Movement.Spin, new(0, Y, Wall + .2f), new(0, Y, Wall + .4f), new(1.8f, 1.8f, .6f)))
        {
            room.Glow = 1.9f;
            for (int i = 0; i < 5; i++)
                using (room.At(new(0, Y, Wall + .2f), new(0, 0, i * MathF.Tau / 5))) room.Rod(new(0, .1f, 0), new(0, .8f, 0), .28f, .01f, Palette.Lamp, 4);
        }

        for (int i = 0; i < 17; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 16);
            room.Ball(new(cos * 2.7f, 3.5f + sin * 1.95f, Wall + .2f), .12f, i % 2 == 0 ? Palette.Lamp : Palette.Rose, 7, 5);
        }

        room.Glow = 1;
        room.Lamp(0, 4.3f, Wall + 1.6f, 0xFFB0C0, 1.3f);
    }
}
