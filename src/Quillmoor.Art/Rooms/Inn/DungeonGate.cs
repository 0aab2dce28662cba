using System.Numerics;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>A ring of stone around a whirl that leads into the dungeons.</summary>
internal static class DungeonGate
{
    private const uint Stone = 0x8A86B4, Lit = 0xA6A2CC;
    private const float Middle = 2.5f, Front = -4.55f;
    private static readonly RoomStyle Style = new((Pattern.Flags, 0x9A90B0), (Pattern.Blocks, 0x8A86B4), (Pattern.Blocks, 0x7A7298), 0x4E4468, 0x6E70B0);

    /// <summary>For dungeons, the endless dungeon and raids.</summary>
    private static readonly (uint Rim, uint Core)[] Whirls = [(0x7A3FC8, 0xE070F0), (0x2E8A5A, 0x8CF08A), (0x2E6FC8, 0x7FC8FF)];

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        Ring(room);
        for (int i = 0; i < Whirls.Length; i++) Whirl(room, i);
        Runes(room);
        room.Box(new(0, .12f, -4.2f), new(4.6f, .24f, 1.6f), Stone, .06f, Lit);
        room.Box(new(0, .3f, -4.45f), new(3.8f, .2f, 1.2f), 0x9A96C4, .06f, 0xB6B2DC);
        room.Lamp(0, 2.6f, -3, 0xB48CFF, 2.6f);
        room.Lamp(0, 1, -2.6f, 0x6FD8FF, 1);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1]) Brazier(room, side);
        room.Spot("Dummy_Portal_Com", 0, Middle, Front + .1f);
        for (int i = 1; i <= Whirls.Length; i++) room.Spot($"DungeonGateGlow_0{i}", 0, .05f, -2.6f);

        room.Spot("EventDoorInit_3", 0, 0, -3.1f, 180);
        room.Spot("EventDoorMain_3", 0, 0, RoomKit.Back - .6f, 180);
        room.Spot("EventPortalInit_01", 0, 0, -2.6f);
        room.Spot("EventPortalMain_01", 0, 1.2f, Front);
        room.Next("SpawnNpc_", -2.2f, -3.2f, 30);
        for (int i = 0; i < 5; i++) room.Next("Line_", -2 + i, -2.2f, 180);
        room.LayGrid();
    }

    private static void Ring(RoomKit room)
    {
        using (room.Part("Portal_01", new(0, Middle, Front)))
            for (int i = 0; i < 13; i++)
            {
                float angle = -.35f + i * (MathF.PI + .7f) / 12;
                (float sin, float cos) = MathF.SinCos(angle);
                using (room.At(new(cos * 2, Middle + sin * 2, Front + .15f), new(0, 0, angle))) room.Box(default, new(.75f, 1.02f, .9f), i % 2 == 0 ? Stone : Lit, .12f);
            }
    }

    private static void Whirl(RoomKit room, int kind)
    {
        float z = Front - .1f - kind * .06f;
        using (room.Part($"WormHole_0{kind + 1}", new(0, Middle, z)))
        {
            room.Glow = 1.8f;
            room.Ball(new(0, Middle, z), new Vector3(1.75f, 1.75f, .08f), Whirls[kind].Rim, 26, 10);
            for (int arm = 0; arm < 4; arm++)
                for (int i = 0; i < 9; i++)
                {
                    (float sin, float cos) = MathF.SinCos(arm * MathF.PI / 2 + i * .34f);
                    float far = .18f + i * .16f, size = .16f + .012f * i;
                    room.Ball(new(cos * far, Middle + sin * far, z + .07f), new Vector3(size, size, .04f), Palette.Mix(Palette.White, Whirls[kind].Core, .35f + i * .08f), 8, 5);
                }

            room.Glow = 1;
        }
    }

    /// <summary>Signs that run around when somebody walks through.</summary>
    private static void Runes(RoomKit room)
    {
        using (room.Part("Gate", new(0, Middle, Front + .65f)))
        {
            room.Moves("Gate_OpenStart_01", Movement.Spin);
            room.Moves("Gate_OpenEnd_01", Movement.Spin);
            room.Glow = 1.9f;
            for (int i = 0; i < 8; i++)
            {
                float angle = i * MathF.Tau / 8;
                (float sin, float cos) = MathF.SinCos(angle);
                using (room.At(new(cos * 1.92f, Middle + sin * 1.92f, Front + .65f), new(0, 0, angle + MathF.PI / 4))) room.Box(default, new(.17f, .17f, .05f), 0xBFF0FF, 0);
            }

            room.Glow = 1;
        }
    }

    private static void Brazier(RoomKit room, int side)
    {
        float x = side * 3.2f, z = -3.6f;
        using (room.Toy(side < 0 ? 1 : 2, Movement.Wobble, new(x, 0, z), new(x, .9f, z), new(.9f, 1.8f, .9f)))
        {
            room.Turned(new(x, 0, z), [new(0, 0), new(.35f, 0), new(.3f, .2f), new(.14f, .35f), new(.14f, 1.1f), new(.4f, 1.35f), new(.42f, 1.5f), new(0, 1.4f)], 0x7A7298, 11,
                Lit);
            room.Flame(new(x, 1.55f, z), new(.28f, .18f, .28f), 0x7FE0FF, 2);
        }

        room.Spot(side < 0 ? "Fire_01" : "Fire_02", x, 1.6f, z);
        room.Lamp(x, 2.1f, z + .5f, 0x7FD8FF, .8f);
        room.Banner(side * 3.1f, 6.1f, Palette.Violet, 2.6f);
    }
}
