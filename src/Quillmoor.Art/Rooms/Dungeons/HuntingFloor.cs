using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A cave below the inn, cut open like its rooms. Heroes come by the left gate, monsters by the right one.</summary>
internal static class HuntingFloor
{
    private const float High = 7.6f;
    private const float Half = Width / 2;
    private const float GatePlace = 5.2f;

    public static void Build(RoomKit room, Theme theme)
    {
        ThemeColors colors = theme.Colors;
        room.Shaded(colors.Shade, .82f);
        room.Dust = colors.Dust;
        room.Sheet(V(-Half, 0, 0), V(Width, 0, 0), V(0, 0, Back), theme.Floor, colors.Floor, 2.6f, 4);
        room.Sheet(V(-Half, 0, Back), V(Width, 0, 0), V(0, High, 0), theme.Wall, colors.Wall, 2.6f, 4);
        room.Sheet(V(-Half, 0, 0), V(0, 0, Back), V(0, High, 0), theme.Wall, colors.Wall, 2.6f, 3);
        room.Sheet(V(Half, 0, Back), V(0, 0, Depth), V(0, High, 0), theme.Wall, colors.Wall, 2.6f, 3);
        room.Fill(0, 2.4f, .2f, colors.Light, .8f, 1.9f);
        using (room.At(0, 0, Back + .85f, 0, .9f)) theme.Landmark(room);
        foreach (int side in Sides)
        {
            Gate(room, colors, side);
            room.Torch(V(side * 3.4f, 3.2f, Back), theme.HasColdFire);
            for (int i = 0; i < 2; i++)
                using (room.At(side * (2.5f + i * 1.1f), 0, Back + .6f + i * .2f, 0, 1.1f - i * .25f)) theme.Clump(room);
        }

        using (room.Airy())
            for (int i = 0; i < 10; i++)
                using (room.At((i - 4.5f) * 1.3f, High - .2f, Back + .3f, 0, 1.25f)) theme.Hanging(room);
        Rim(room, colors.Wall);
        room.Sign(6.75f);
        room.Effect(theme.Weather, 0, 3.4f, -2);
        Places(room);
    }

    private static void Gate(RoomKit room, ThemeColors colors, int side)
    {
        const float Top = 2.6f;
        room.DoorSpots(side, side * GatePlace);
        using Scope scope = room.At(side * GatePlace, 0, Back);
        room.Tunnel(Palette.Light(colors.Wall, .2f), colors.Accent);
        using PieceScope bars = room.DoorPart(side, V(0, Top, 0), Movement.Lift, Movement.Lower);
        using LightScope light = room.Shining(.8f);
        for (int i = 0; i < 4; i++) room.Plate(V((i - 1.5f) * .34f, Top / 2, .08f), .08f, Top, 0x8C84B0, 0x5A5080);
        for (int i = 0; i < 3; i++) room.Plate(V(0, .45f + i * .7f, .09f), 1.4f, .09f, 0x8C84B0);
    }

    /// <summary>The cut edge of the rock.</summary>
    private static void Rim(RoomKit room, uint rock)
    {
        using PieceScope part = room.Part(room.Name + "_Frame", default);
        using LightScope light = room.Shining(.92f);
        uint dark = Palette.Mix(rock, 0x5A3C98, .4f);
        for (int i = 0; i < 14; i++) room.Boulder(V(i - 6.5f, -.6f, .1f), V(1.3f, .66f, .7f), dark);
        for (int i = 0; i < 16; i++) room.Boulder(V((i % 2 * 2 - 1) * (Half + .25f), i / 2 * .92f - .2f, 0), new Vector3(1.05f, 1.3f, .8f), dark);
    }

    private static void Places(RoomKit room)
    {
        for (int i = 0; i < 9; i++)
        {
            (float x, float z) = (1.3f + i / 3 * 1.3f + i % 3 * .35f, -1.1f - i % 3 * .95f);
            room.Next("SpawnPc_", -x, z, 60);
            room.Next("SpawnEnemy_", x, z, -60);
            room.Next("SpawnEnemyMain_", GatePlace, Back - .8f - i * .2f);
            room.Next("VictoryPc_", ByTurns(i) * 1.15f, -2.2f);
        }

        room.Next("SpawnEnemyInit_", GatePlace, Back + 1.2f);
        room.Spot("StageCenter", 0, 0, -2.2f);
        room.Spot("Treasure", 0, 0, -1.1f);
        room.LayGrid();
    }
}
