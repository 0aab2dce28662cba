/*
 * Builds the whole backdrop from back to front: sky at z -9, stars, three ranges of hills, then
 * the earth at z -7 with Burrow, Adit and Grotto set into it. Build gives one kit to every helper,
 * so its settings, its vertices and the rolls of room.Chance are shared. An added or dropped roll
 * therefore changes what is scattered after it. The yard comes last, inside the Night scope.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Outside;

/// <summary>
/// What lies around the inn: the evening sky and the hills above the ground, stones and lost things in the earth below. The ground is at y 0.
/// </summary>
internal static class Evening
{
    private const float Wide = 44;
    private const float Far = -9;
    private const float EarthZ = -7;
    private const float Deepest = -130;
    private const float Highest = 260;

    /// <summary>
    /// Heights must rise, since each pair of neighbours becomes one plate: (-2, 4) gives a plate 6
    /// high around y 1. Neighbouring plates share the colour at their common edge, so no seam
    /// shows.
    /// </summary>
    private static readonly (float Height, uint Color)[] Sky =
        [(-2, 0xF5A488), (4, 0xE08C92), (10, 0xB0699C), (20, 0x6A4F98), (34, 0x3E3B7E), (52, 0x282B62), (80, 0x1A1D48), (Highest, 0x171A40)];

    public static void Build(RoomKit room)
    {
        room.Solids = null;
        room.Glow = 1.01f;
        SkySheet(room);
        Stars(room);
        Hills(room, 8.5f, 0x8A5C9E, 1, Far + .5f);
        Hills(room, 5.4f, 0x5E4A8C, 4, Far + .9f);
        Hills(room, 3, 0x3E3E74, 7, Far + 1.3f);
        Earth(room);
        using (room.At(0, -7.3f, EarthZ + .3f, 0, 1.15f)) Burrow.Build(room);
        using (room.At(0, -12.5f, EarthZ + .3f)) Adit.Build(room);
        using (room.At(0, -21.4f, EarthZ + .3f)) Grotto.Build(room);
        using (room.Night()) Yard(room);
    }

    private static void SkySheet(RoomKit room)
    {
        for (int i = 1; i < Sky.Length; i++)
        {
            (float low, uint from) = Sky[i - 1];
            (float high, uint to) = Sky[i];
            room.Plate(new(0, (low + high) / 2, Far), Wide, high - low, from, to);
        }
    }

    private static void Stars(RoomKit room)
    {
        for (int i = 0; i < 420; i++)
        {
            bool isBright = i % 9 == 0;
            float y = room.Chance.Roll(14, 180), size = room.Chance.Roll(.05f, .13f) * (isBright ? 2.4f : 1);
            Vector3 at = new(room.Chance.Roll(-.5f, .5f) * 30, y, Far + .1f);
            // Stars grow brighter with height: the share is .35 at y 14, .5 at y 20, and stays at
            // .95 from y 38 upwards.
            room.Star(at, size, Palette.Mix(0x4A4A86, 0xFFF2D8, Math.Clamp(y / 40, .3f, .95f)), 4, isBright ? .16f : .5f);
        }
    }

    private static void Hills(RoomKit room, float height, uint color, float seed, float z)
    {
        float Top(float x) => height + MathF.Sin(x * .3f + seed) * height * .28f + MathF.Sin(x * .85f + seed * 3) * height * .1f;
        // The outline starts at y -3, so 3 is added to bring its crest to Top(x), the height from
        // which the trees below are placed.
        room.Skyline(new(0, -3, z), Wide, 44, x => Top(x) + 3, Palette.Light(color, .12f), color);
        // Only the farthest range, 8.5 high, stops here and stays bare.
        if (height > 8) return;
        for (int i = 0; i < 30; i++)
        {
            float x = room.Chance.Roll(-.5f, .5f) * 34, tall = room.Chance.Roll(.9f, 1.9f), foot = Top(x) - .15f;
            for (int k = 0; k < 3; k++)
            {
                // Three tiers overlap into one fir. Counted in shares of tall above the foot, they
                // span .05 to .6, .3 to .85 and .55 to 1.1, while their widths shrink from .62 to
                // .48 and .34.
                float half = tall * (.17f + .07f * (2 - k)), at = foot + tall * (.2f + .25f * k);
                room.Peak(new(x, at - .15f * tall, z + .02f), half * 2, .55f * tall, Palette.Dark(color, .14f));
            }
        }
    }

    private static void Earth(RoomKit room)
    {
        // Both branches give the same colour at y -30, so the ground has no visible step there.
        // The second is half mixed at -65 and stays at its darkest from -100 down.
        static uint ColorAt(float y) =>
            y > -30 ? Palette.Mix(0x8A5652, 0x66405C, -y / 30) : Palette.Mix(0x66405C, 0x3E2A55, MathF.Min(1, (-y - 30) / 70));
        // Taken before the sheet is added, so that the repainting begins with the sheet's own
        // vertices.
        int first = room.Vertices.Length;
        room.Sheet(new(-Wide / 2, Deepest, EarthZ), new(Wide, 0, 0), new(0, -Deepest + .1f, 0), Pattern.Rock, 0, 5.5f, 1);
        room.Repaint(first, at => ColorAt(at.Y));
        // Rows begin at -1.2 because the scatter of up to 1 must not lift anything above the
        // ground: the highest middle is at -.2.
        for (float y = -1.2f; y > Deepest + 4; y -= 2.3f)
        {
            uint ground = ColorAt(y);
            for (int i = 0; i < 7; i++)
            {
                Vector3 at = new((i - 3) * 2.5f + room.Chance.Roll(-1, 1), y + room.Chance.Roll(-1, 1), EarthZ + .1f);
                // The band covers the dens' rims, which reach up to about -5.6, and the lake's
                // rim, which reaches down to -21.4 + 1.5 - 2.9 = -22.8. Move or enlarge one of the
                // three places and these limits have to follow.
                if (at.Y is > -23.4f and < -5) continue;   // burrow, adit and grotto lie there
                // Of nine kinds, 0 is a gem, 1 a bone, 2 a shell, 3 to 5 are pebbles and 6 to 8
                // leave the spot empty. In odd columns kind 2 falls through to the last test and
                // becomes a pebble too.
                int kind = room.Chance.Below(9);
                if (kind == 0) Gem(room, at, room.Chance.Pick(Palette.Cloth));
                else if (kind == 1) Bone(room, at, ground);
                else if (kind == 2 && i % 2 == 0) Shell(room, at, ground);
                else if (kind < 6) room.Pebble(at, room.Chance.Roll(.22f, .62f), Palette.Mix(ground, 0xB08CA0, .5f));
            }
        }
    }

    private static void Gem(RoomKit room, Vector3 at, uint color)
    {
        float size = room.Chance.Roll(.2f, .38f);
        for (int i = -1; i <= 1; i++) room.Crystal(at + V(i * size * .5f, 0, .2f), size * (i == 0 ? 2.6f : 1.8f), size * .5f, color, -i * .5f);
        room.Pebble(at + V(0, -.05f, .45f), size * .9f, 0x8A6478);
    }

    private static void Bone(RoomKit room, Vector3 at, uint ground)
    {
        uint color = Palette.Mix(Palette.Bone, ground, .3f);
        using (room.At(at, new(0, 0, room.Chance.Roll(-1, 1))))
        {
            room.Plate(default, .84f, .16f, color);
            foreach (int side in Sides)
                foreach (int end in Sides) room.Oval(new(side * .44f, end * .09f, .01f), .22f, .2f, color, 9);
        }
    }

    /// <summary>A creature of an older sea.</summary>
    private static void Shell(RoomKit room, Vector3 at, uint ground)
    {
        uint color = Palette.Mix(0xE8C8B0, ground, .45f);
        // Thirteen discs wind outwards a little more than once around (12 * .62 = 7.44 radians).
        // Distance grows from .06 to .48 and size from .1 to .39, and the rising z lets each disc
        // overlap the one before.
        for (int i = 0; i < 13; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * .62f);
            float far = .06f + .035f * i, size = .1f + .024f * i;
            room.Oval(at + new Vector3(cos * far, sin * far, .002f * i), size, size, i % 2 == 0 ? color : Palette.Dark(color, .14f), 9);
        }
    }

    private static void Yard(RoomKit room)
    {
        foreach (int side in Sides)
        {
            // The lawn's top is at -.35 + .35 = 0, and its inner edge at 14.6 - 7.5 = 7.1 leaves
            // the middle free.
            room.Box(new(side * 14.6f, -.35f, -3), new(15, .7f, 7.2f), 0x3E6A5E, .12f, 0x5F9A66);
            for (int i = 0; i < 4; i++) room.Tree(V(side * (8.6f + i * 2.9f), 0, -4 - i % 2), room.Chance.Roll(.95f, 1.3f), 0x62A470);
            room.Effect("Glow", side * 8.3f, 2.95f, -.4f);
            for (int i = 0; i < 9; i++) room.Box(new(side * (7.8f + i * 1.1f), .45f, .2f), new(.2f, .9f, .12f), 0x9A6A5E, .04f, 0xD8A886);
            room.Box(new(side * 12.4f, .6f, .16f), new(9.8f, .12f, .06f), 0xB8866E, .02f);
            room.Rod(new(side * 8.3f, 0, -.8f), new(side * 8.3f, 2.7f, -.8f), .09f, .07f, 0x5A4468, 6);
            room.Flame(new(side * 8.3f, 2.95f, -.8f), new(.25f, .3f, .25f), Palette.Butter);
            room.Turned(new(side * 8.3f, 3.15f, -.8f), [new(.38f, 0), new(.2f, .2f), new(0, .32f)], 0x5A4468, 8);
        }
    }
}
