/*
 * Builds the dungeon entrance by laying shapes, moving parts and named spots into the RoomKit it
 * is handed, and keeps no state of its own. Build raises the shell, then calls the helpers, which
 * share Middle and Front so that ring, whirls, arms and runes have one centre. Larger z lies
 * nearer to the viewer, so small offsets from Front decide what covers what. The whirl that shows
 * is chosen later by the game, which is why names and their numbers matter as much as shapes.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>A ring of stone around a whirl that leads into the dungeons.</summary>
internal static class DungeonGate
{
    private const uint Stone = 0x8A86B4, Lit = 0xA6A2CC;
    /// <summary>
    /// PortalWidth sizes both the whirls and the touch box in Build, so a tap lands on what is
    /// seen.
    /// </summary>
    private const float Middle = 2.5f, Front = -4.55f, PortalWidth = 3.6f;
    private static readonly RoomStyle Style =
        new((Pattern.Flags, 0x9A90B0), (Pattern.Blocks, 0x8A86B4), (Pattern.Blocks, 0x7A7298), 0x4E4468, 0x6E70B0, 0xD8C0E0);

    /// <summary>For dungeons, the endless dungeon and raids.</summary>
    private static readonly (uint Rim, uint Core)[] Whirls = [(0x7A3FC8, 0xE070F0), (0x2E8A5A, 0x8CF08A), (0x2E6FC8, 0x7FC8FF)];

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        Ring(room);
        for (int i = 0; i < Whirls.Length; i++) Whirl(room, i);
        Arms(room);
        Runes(room);
        Bat(room, V(-3.9f, 4.1f, -2.6f), 1.5f);
        Bat(room, V(2.3f, 4.6f, -2.6f), 1.4f);
        room.Box(new(0, .12f, -4.2f), new(4.6f, .24f, 1.6f), Stone, .06f, Lit);
        // The upper step spans .2 to .4 in height and so sinks .04 into the lower one, whose top
        // lies at .24; no gap shows between them.
        room.Box(new(0, .3f, -4.45f), new(3.8f, .2f, 1.2f), 0x9A96C4, .06f, 0xB6B2DC);
        room.Lamp(0, 2.6f, -3, 0xB48CFF, 1.1f);
        room.Lamp(0, 1, -2.6f, 0x6FD8FF, .6f);
        foreach (int side in Sides) Brazier(room, side);
        room.Touch("UIButton1", V(0, Middle, Front), V(PortalWidth, PortalWidth, 1));
        room.Spot("Dummy_Portal_Com", 0, Middle, Front + .1f);
        // Counts from 1 to match the names of the whirls: index 0 there is WormHole_01, and its
        // glow here is DungeonGateGlow_01. The glows share one place.
        for (int i = 1; i <= Whirls.Length; i++) room.Spot($"DungeonGateGlow_0{i}", 0, .05f, -2.6f);

        room.Spot("EventDoorInit_3", 0, 0, -2.9f, 180);
        room.Spot("EventDoorMain_3", 0, 0, Back - .6f, 180);
        room.Spot("EventPortalInit_01", 0, 0, -2.6f);
        room.Spot("EventPortalMain_01", 0, 1.2f, Front);
        room.Next("SpawnNpc_", -2.3f, -2.8f, 30);
        foreach (int side in Sides) room.Stool(side * 4.2f, -2.6f, Palette.Violet, -side * 15);
        room.Queue((-1.1f, -2.2f), (1.1f, -2.2f), (2.1f, -2.2f), (3.1f, -2.2f), (-3.3f, -2.2f));
        room.LayGrid();
    }

    private static void Ring(RoomKit room)
    {
        const int Stones = 13;
        Vector3 middle = V(0, Middle, Front);
        using (room.Part("Portal_01", middle))
        using (room.Shining(1.6f)) room.Hoop(middle + V(0, 0, .7f), 1.62f, .14f, Palette.White, 28);   // the game gives it its colour
        using (room.Shining()) room.Hoop(middle + V(0, 0, .2f), 2.02f, .86f, 0x3E3870, 24);
        for (int i = 0; i < Stones; i++)
        {
            // Spreads the stones evenly over half a turn plus .95 at either end, about .42 apart.
            // Stone 0 lies at -.95, stone 6 at exactly half of pi, stone 12 at pi + .95. An odd
            // number of stones is needed for one to fall in the middle as the keystone.
            float angle = -.95f + i * (MathF.PI + 1.9f) / (Stones - 1);
            bool isKey = i == Stones / 2;
            using (room.Tilted(middle + new Vector3(Around(angle) * 2.02f, .2f), angle))
                room.Box(default, V(isKey ? .98f : .72f, .68f, .96f), isKey ? Palette.Light(Lit) : i % 2 == 0 ? 0x7C74B0u : Lit, .1f);
        }

        using (room.Shining()) room.Jewel(middle + V(0, 2.05f, .72f), .5f, Palette.Brass);

        foreach (int side in Sides)
            using (room.Shining(1.08f))
                for (int i = 0; i < 3; i++) room.Crystal(V(side * (1.85f + i * .2f), .2f, -3.9f), 1.05f - i * .22f, .17f, 0x6FD0F8, -side * i * .45f);
    }

    /// <summary>Flutters to and fro below the ceiling.</summary>
    private static void Bat(RoomKit room, Vector3 at, float way)
    {
        using LightScope light = room.Shining();
        using PieceScope flight = room.Alive(at, Movement.Pace(way, .12f));
        // This scope closes after the wings, so they flap and fly, while ears, body and eyes only
        // follow the flight. The offset of .005 keeps the two leaves of a wing out of one plane.
        using (room.Alive(at, Movement.Flap))
            foreach (int side in Sides)
                for (int i = 0; i < 2; i++)
                    room.Leaf(at + V(0, 0, i * .005f), MathF.PI / 2 - side * (1.05f + i * .45f), .66f - i * .1f, Palette.Rose);
        foreach (int side in Sides) room.Peak(at + V(side * .12f, .1f, .01f), .16f, .22f, Palette.Plum, lean: side * .05f);
        room.Blob(at + V(0, 0, .03f), .42f, .38f, 0xE8C0E0, 10);
        room.Eyes(at + V(.03f, .02f, .04f), .18f, .11f);
    }

    /// <summary>The game shows one of them at a time; until it chooses, the first hides the others.</summary>
    private static void Whirl(RoomKit room, int kind)
    {
        // Kinds 0, 1 and 2 lie at -4.65, -4.71 and -4.77. The order of Whirls thus sets both the
        // name and which one is in front.
        Vector3 middle = V(0, Middle, Front - .1f - kind * .06f);
        using (room.Part($"WormHole_0{kind + 1}", middle))
        using (room.Shining(1.15f)) room.Oval(middle, PortalWidth, PortalWidth, Whirls[kind].Core, 24, Whirls[kind].Rim);
    }

    private static void Arms(RoomKit room)
    {
        Vector3 middle = V(0, Middle, Front - .05f);
        using PieceScope part = room.Alive(middle, Movement.Turn(2));
        using LightScope light = room.Shining(1.3f);
        // Five starts a fifth of a turn apart. For u from 0 to 1 an arm winds 3.4 radians outward,
        // from radius .1 to 1.7, which stays inside the whirl's 1.8.
        foreach (float start in (ReadOnlySpan<float>)[0, 1.257f, 2.513f, 3.77f, 5.027f])
            room.Ribbon(middle, u => Around(start + u * 3.4f) * (.1f + 1.6f * u), 14, .24f, Palette.White, .05f, 0xC8C0F8);
        room.Oval(middle + V(0, 0, .01f), .6f, .6f, Palette.White);
        room.Effect("Glitter", 0, Middle, Front + .8f, 1.5f);
    }

    /// <summary>Signs that run around when somebody walks through.</summary>
    private static void Runes(RoomKit room)
    {
        using PieceScope part = room.Part("Gate", new(0, Middle, Front + .7f));
        using LightScope light = room.Shining(1.9f);
        room.Moves("Gate_OpenStart_01", Movement.Spin);
        room.Moves("Gate_OpenEnd_01", Movement.Spin);
        // The half step puts the first sign at 22.5 degrees. The circle's centre is the pivot of
        // the part, so spinning keeps the signs on their ring.
        for (int i = 0; i < 8; i++)
            room.Star(new(Around((i + .5f) * MathF.Tau / 8) * 2 + new Vector2(0, Middle), Front + .7f), .2f, 0x7FE0FF, 4, .4f);
    }

    private static void Brazier(RoomKit room, int side)
    {
        Vector3 foot = V(side * 3.3f, 0, -3.6f);
        using (room.Toy(side < 0 ? 1 : 2, Movement.Wobble, foot, V(.9f, 2.2f, .9f))) room.Brazier(foot, Lit, isCold: true);
        room.YieldFire(side < 0 ? "Fire_01" : "Fire_02");
        room.Banner(side * 3.2f, 6.1f, Palette.Violet, 2.4f);
        room.Arms(side * 5.35f, 5.3f, Palette.Violet);
    }
}
