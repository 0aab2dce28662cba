using System.Numerics;
using Quillmoor.Art.Interface;
using SkiaSharp;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A dungeon's battlefield, like a toy theatre: the party comes from the front, monsters out of tunnels in the back wall.</summary>
internal static class Stage
{
    public const float Wide = 21;
    public const float Far = -16;
    public const float TunnelPlace = 4.6f;
    private const float Field = 14, Tall = 1.14f;
    private static readonly Vector3 LeftPool = V(-4.7f, 0, -8.8f), RightPool = V(4.6f, 0, -1.2f);

    /// <summary>The camera follows the party to either end of the field, and must see neither over the wall nor past the ground.</summary>
    private const float Apron = 10, High = 18;

    /// <summary>What a painting shows of the ground and of the backcloth above it.</summary>
    private const float PaintedHalf = 8, Near = 8, PaintedHigh = 10;

    private const int PaintedWidth = 1024, PaintedCloth = 512, PaintedGround = 1024;

    private delegate void Strokes(Brush brush, ref Dice dice);

    public static void Build(RoomKit room, Theme theme)
    {
        bool hasGate = theme.Variant == Variant.Gate;
        if (hasGate && theme is Vault) Vault.Door(room, V(0, 0, Far));
        if (theme.IsPainted)
        {
            BuildPainted(room, theme);
            return;
        }

        Mood mood = theme.Mood;
        Ground(room, mood, theme.Floor, theme.Variant is Variant.Road or Variant.Gate);
        if (mood.Sky is null) Wall(room, theme);
        else
            using (Sky(room, mood)) theme.Horizon(room, Wide);

        float[] tunnels = hasGate ? [0] : [-TunnelPlace, TunnelPlace];
        foreach (float x in tunnels)
            using (room.At(x, 0, Far + .2f, 0, hasGate ? 1.6f : 1.3f)) Mouth(room, theme);
        TallPieces(room, theme);
        Flanks(room, theme);
        FloorWork(room, theme);
        foreach (float z in (ReadOnlySpan<float>)[-4, -12]) room.Effect(theme.Weather, 0, 3.4f, z);
        Entrance(room, theme);
        Places(room, tunnels);
    }

    /// <summary>How far aside things stand that line the stage: half in the picture, and clear of those who fight.</summary>
    public static float WingAt(float z) => 3.85f - z * .1f;

    private static void BuildPainted(RoomKit room, Theme theme)
    {
        Mood mood = theme.Mood;
        room.IsSeenFromAbove = true;
        room.Shaded(mood.Shade, .8f);
        room.Dust = mood.Dust;
        room.OwnPainting = new(PaintedWidth,
            new(PaintedCloth, canvas => Paint(canvas, theme.PaintBackcloth, room.Name, -PaintedHigh, 0)),
            new(PaintedGround, canvas => Paint(canvas, theme.PaintGround, room.Name, Far, Near)));
        using (room.Part("Ground", default, isPainted: true))
            room.PaintedSheet(V(-Wide / 2, 0, Apron), V(Wide, 0, 0), V(0, 0, Far - Apron), 1,
                at => InPainting(at.X, PaintedCloth + (at.Z - Far) / (Near - Far) * PaintedGround));
        using (room.Part("Backcloth", default, isPainted: true))
        using (room.Shining())
            room.PaintedSheet(V(-Wide / 2, 0, Far), V(Wide, 0, 0), V(0, High, 0), 1.5f,
                at => InPainting(at.X, (1 - at.Y / PaintedHigh) * PaintedCloth));
        room.Fill(0, 5, -7, mood.Light, .62f, 3);
        foreach (int side in Sides) room.Fill(side * 3.5f, 4.5f, 3, Palette.Light(mood.Light), .24f, 2.6f);
        for (int i = 0; i < theme.Gates.Length; i++)
            using (room.At(theme.Gates[i], 0, Far + .2f)) theme.Gate(room, i);
        theme.Dress(room);
        foreach (float z in (ReadOnlySpan<float>)[-4, -12]) room.Effect(theme.Weather, 0, 3.4f, z);
        Entrance(room, theme);
        Places(room, theme.Gates);
    }

    /// <summary>Half a pixel from the rim, so that what lies beyond goes on in its colours.</summary>
    private static Vector2 InPainting(float x, float row) => new(
        Math.Clamp((x / PaintedHalf + 1) / 2, .5f / PaintedWidth, 1 - .5f / PaintedWidth),
        Math.Clamp(row, .5f, PaintedCloth + PaintedGround - .5f) / (PaintedCloth + PaintedGround));

    private static void Paint(SKCanvas canvas, Strokes strokes, string name, float top, float foot)
    {
        using Brush brush = new(canvas);
        Dice dice = new(name);
        canvas.GetDeviceClipBounds(out SKRectI pixels);
        canvas.Translate(PaintedWidth / 2, 0);
        canvas.Scale(PaintedWidth / 2 / PaintedHalf, pixels.Height / (foot - top));
        canvas.Translate(0, -top);
        strokes(brush, ref dice);
    }

    /// <summary>The floor, and the light on it: bright where the fight is, dim at the rim.</summary>
    public static void Ground(RoomKit room, Mood mood, Pattern pattern, bool hasRoad)
    {
        room.IsSeenFromAbove = true;
        room.Shaded(mood.Shade, .8f);
        room.Dust = mood.Dust;
        int first = room.Vertices.Length;
        room.Sheet(V(-Wide / 2, 0, Apron), V(Wide, 0, 0), V(0, 0, Far - Apron), pattern, mood.Floor, 3.6f, 4);
        room.Repaint(first, at =>
        {
            float mottle = MathF.Sin(at.X * 1.1f + MathF.Sin(at.Z * .7f) * 2) * MathF.Sin(at.Z * .9f + at.X * .3f);
            float road = hasRoad ? Math.Clamp(2.6f - MathF.Abs(at.X), 0, 1) : 0;
            return Palette.Mix(Palette.Mix(mood.Floor, mood.Wall, .16f + .16f * mottle), Palette.Light(mood.Floor, .55f), road * .4f);
        });
        room.Fill(0, 5, -7, mood.Light, .62f, 3);
        foreach (int side in Sides) room.Fill(side * 3.5f, 4.5f, 3, Palette.Light(mood.Light), .24f, 2.6f);
    }

    /// <summary>How far from the middle the sides are lined; they close in towards the viewer, as his view does.</summary>
    public static float EdgeAt(float z) => 5.75f - z * .075f - MathF.Max(0, z) * .25f;

    /// <summary>Paints the sky; until the result is disposed, what is painted before it stands on the far edge of the ground.</summary>
    public static Backdrop Sky(RoomKit room, Mood mood)
    {
        (uint low, uint high) = mood.Sky!.Value;
        Backdrop backdrop = new(room.Shining(), room.At(0, 0, Far));
        room.Plate(V(0, 2, -.2f), Wide, 4, low);
        room.Plate(V(0, 7.5f, -.2f), Wide, 7, low, high);
        room.Plate(V(0, 9 + High / 2, -.2f), Wide, High - 4, high);
        for (int i = 0; i < 26; i++)
            room.Star(V(room.Chance.Roll(-9, 9), room.Chance.Roll(7.5f, 13), -.19f), room.Chance.Roll(.07f, .2f), Palette.Butter, 4, .35f);
        float side = room.Chance.OneIn(2) ? -1 : 1;
        room.Oval(V(side * 4.4f, 8.4f, -.18f), 2, 2.3f, Palette.White, 20, Palette.Butter);
        room.Cloud(V(side * 5.4f, 7.7f, -.15f), .75f, Palette.Mix(Palette.Light(low), high, .4f));
        room.Cloud(V(-side * 4.6f, 9, -.15f), .9f, Palette.Mix(Palette.Light(low), high, .55f));
        return backdrop;
    }

    /// <summary>Where everybody stands, and the grid that they walk on.</summary>
    public static void Places(RoomKit room, float[] tunnels)
    {
        for (int i = 0; i < 9; i++)
        {
            int row = i / 3;
            float x = (i % 3 - 1) * 2.3f + (row % 2 - .3f);   // the middle row looks through the gaps
            room.Next("SpawnPc_", x, -5.4f + row * 2, 180);
            room.Next("SpawnEnemy_", -x, -8.6f - row * 1.7f);
            room.Next("SpawnEnemyMain_", tunnels[i % tunnels.Length], Far - 1.5f - i / tunnels.Length * 1.2f);
            float arc = (i > 4 ? (i - 3) / 2 - .5f : (i + 1) / 2) * (i % 2 * 2 - 1) * 1.4f;
            room.Next("VictoryPc_", arc, -7.6f + MathF.Abs(arc) * .55f - (i > 4 ? 2.6f : 0), -8 * arc);
        }

        foreach (float x in tunnels) room.Next("SpawnEnemyInit_", x, Far + 1.4f);
        room.Spot("StageCenter", 0, 0, -7.2f);
        room.Spot("Treasure", 0, 0, -3.4f);
        room.Spot("BG_Aura_1", 0, 0, -10);
        room.Spot("EventSectionEndInit_01", tunnels[0], 0, Far + 3, 180);
        room.Spot("EventSectionEndMain_01", tunnels[0], 0, Far + 1.4f, 180);
        room.Spot("EventPortalInit_01", 0, 0, -1.2f, 180);
        room.Spot("EventPortalMain_01", 0, 0, 3, 180);
        room.Spots.Add(new("Camera", V(0, 21, 26.2f), 180) { Pitch = 31 });
        room.LayGrid(Field, -Far, lane: 11.5f, margin: 4);
    }

    private static void Wall(RoomKit room, Theme theme)
    {
        int first = room.Vertices.Length;
        room.Sheet(V(-Wide / 2, 0, Far), V(Wide, 0, 0), V(0, High, 0), theme.Wall, theme.Mood.Wall, 3.8f, 4);
        room.Repaint(first, at => Palette.Dark(theme.Mood.Wall, Math.Clamp((at.Y - 6) / 14, 0, .6f)));
        room.Fill(0, 5.5f, Far + 4, theme.Mood.Light, .5f, 2.6f);
        using LightScope light = room.Airy();
        for (int i = 0; i < 12; i++)
            using (room.At((i - 5.5f) * 1.55f + room.Chance.Roll(-.3f, .3f), 12 - MathF.Abs(i - 5.5f) * .25f, Far + .3f, 0, 1.6f))
                theme.Hanging(room);
        for (int i = 0; i < 13; i++)
            room.Boulder(V((i - 6) * 1.6f, 11.6f - MathF.Abs(i - 6) * .25f, Far + .2f), V(2.6f, 2, 1.6f), Palette.Dark(theme.Mood.Wall, .25f));
    }

    private static void Mouth(RoomKit room, Theme theme)
    {
        uint stone = theme.Mood.Sky is null ? Palette.Light(theme.Mood.Wall, .18f) : 0xB4A4BC;
        if (theme.Mood.Sky is not null)
            using (room.Airy())
                for (int i = 0; i < 9; i++)
                {
                    Vector2 at = Around(i * MathF.PI / 8) * new Vector2(1.2f, 2.55f);
                    using (room.At(at.X, at.Y - .1f, -.2f)) theme.Overgrowth(room);
                }

        room.Tunnel(stone, theme.Mood.Accent);
        if (theme.Variant == Variant.Gate) return;
        if (theme.Mood.Sky is null) room.Torch(V(0, 3.85f, 0), theme.HasColdFire);
        using (room.Alive(V(0, 1.2f, 0), Movement.Blink))
        using (room.Shining(1.4f))
            foreach (int side in Sides) room.Oval(V(side * .17f, 1.2f, .08f), .16f, .22f, Palette.Lamp, 6);
    }

    /// <summary>A rough mouth in the air, through which the entering camera flies in. The game shows it for that flight only.</summary>
    private static void Entrance(RoomKit room, Theme theme)
    {
        const int Pieces = 18;
        const float LineOfSight = -.56f, Wide = 1.2f, High = 2.2f;
        using PieceScope part = room.Part(room.Name + "_FG", default);
        using LightScope light = room.Shining(.8f);
        using Scope before = room.At(V(0, 22.5f, 22.9f), V(LineOfSight, 0, 0));
        for (int ring = 0; ring < 2; ring++)
            for (int i = 0; i < Pieces; i++)
            {
                Vector2 at = Around((i + ring * .5f) * MathF.Tau / Pieces) * new Vector2(Wide, High) * (1 + ring * .35f);
                using (room.At(at.X, at.Y - .35f, -ring * .2f, 0, .7f + ring * .35f)) theme.Overgrowth(room);
            }
    }

    private static void TallPieces(RoomKit room, Theme theme)
    {
        if (theme.Variant == Variant.Gate)
        {
            using (Before(-4.7f, 1.15f)) theme.Landmark(room);
            using (Before(4.7f, 1.15f)) theme.Curio(room);
            foreach (int side in Sides) room.Brazier(V(side * 2.3f, 0, Far + 2.2f), theme.Mood.Wall, theme.HasColdFire);
            return;
        }

        using Scope middle = Before(0, Tall);
        if (theme.Variant == Variant.Road) theme.Landmark(room);
        else if (theme.Variant == Variant.Pools) theme.Curio(room);
        else theme.Lair(room);

        Scope Before(float x, float scale) => room.At(x, 0, Far + .9f * scale + .05f, 0, scale);
    }

    private static void Flanks(RoomKit room, Theme theme)
    {
        foreach (int side in Sides)
            for (int i = 0; i < 7; i++)
            {
                float z = Far + 3.4f + i * 3.1f + room.Chance.Roll(-.5f, .5f);
                bool isWet = theme.Variant == Variant.Pools && i - (side < 0 ? 1 : 3) is >= -1 and <= 0;
                using (room.At(side * (EdgeAt(z) + room.Chance.Roll(.35f, .7f)), 0, z, 0, room.Chance.Roll(.8f, 1))) theme.Border(room);
                if (isWet) continue;
                using (room.At(side * (EdgeAt(z + 1.5f) - room.Chance.Roll(.4f, .8f)), 0, z + 1.5f, 0, room.Chance.Roll(1.05f, 1.45f)))
                    theme.Clump(room);
            }
    }

    private static void FloorWork(RoomKit room, Theme theme)
    {
        for (int i = 0; i < 34; i++)
            using (room.Lying(room.Chance.Roll(-5.8f, 5.8f), room.Chance.Roll(Far + 2, 5), 1, room.Chance.Roll(-.5f, .5f))) theme.Litter(room);
        if (theme.Variant is Variant.Road or Variant.Gate)
            using (room.Lying(0, Apron, 2)) theme.Road(room, Apron - Far - (theme.Variant == Variant.Gate ? .5f : 2.8f));
        if (theme.Variant == Variant.Pools)
        {
            if (theme.HasBrook) Brook(room, theme);
            Pool(room, theme, LeftPool.X, LeftPool.Z);
            Pool(room, theme, RightPool.X, RightPool.Z);
        }

        if (theme.Variant != Variant.Lair) return;
        Ring(room, Palette.Mix(theme.Mood.Accent, theme.Mood.Floor, .3f), Palette.Dark(theme.Mood.Floor, .25f));
        for (int i = 0; i < 4; i++) room.Brazier(V((i % 2 * 2 - 1) * 4.5f, 0, -10.8f + i / 2 * 7.4f), theme.Mood.Wall, theme.HasColdFire);
    }

    /// <summary>A great star in a ring, laid into the middle of the field.</summary>
    public static void Ring(RoomKit room, uint line, uint ground)
    {
        const int Corners = 72;
        using Scope scope = room.Lying(0, -7.2f, 2);
        room.Oval(default, 8.6f, 8.6f, ground, Corners);
        room.Star(V(0, 0, .01f), 3.5f, Palette.Mix(ground, line, .55f), 8, .42f, Palette.Mix(ground, line, .25f));
        room.Hoop(V(0, 0, .02f), 4.3f, .22f, line, Corners);
        room.Hoop(V(0, 0, .02f), 3.75f, .08f, line, Corners);
    }

    /// <summary>It runs from one pool to the other, shallow enough to fight in.</summary>
    private static void Brook(RoomKit room, Theme theme)
    {
        const int Steps = 20;
        const float Wide = 1.3f;
        Vector3 middle = (LeftPool + RightPool) / 2, half = (RightPool - LeftPool) / 2;
        Vector2 Way(float u) => new Vector2(half.X, -half.Z) * (2 * u - 1) + new Vector2(0, .8f * MathF.Sin(u * MathF.Tau));
        Vector2 Bank(float u, float side) => Way(u) + new Vector2(0, side * (Wide * .55f + .1f * MathF.Sin(u * 31 + side)));
        using Scope lying = room.Lying(middle.X, middle.Z, 2);
        uint foam = Palette.Light(theme.Water, .7f);
        using (room.Shining())
        {
            room.Ribbon(default, Way, Steps, Wide, Palette.Light(theme.Water, .2f));
            room.Ribbon(V(0, 0, .01f), Way, Steps, Wide * .5f, Palette.Light(theme.Water, .4f));
            foreach (int side in Sides) room.Ribbon(V(0, 0, .02f), u => Bank(u, side), Steps * 2, .16f, foam);
            for (int i = 0; i < 7; i++)
                room.Hoop(V(0, 0, .03f) + new Vector3(Way(.1f + i * .13f), 0), .22f, .06f, foam, 5, .55f, .95f);
        }

        for (int i = 0; i < 16; i++)
        {
            Vector2 at = Bank(.08f + i / 2 * .12f + room.Chance.Roll(-.03f, .03f), (i % 2 * 2 - 1) * 1.25f);
            room.Pebble(new(at, .04f), room.Chance.Roll(.14f, .26f), Palette.Mix(theme.Mood.Wall, 0xB4A4BC, .5f));
        }
    }

    private static void Pool(RoomKit room, Theme theme, float x, float z)
    {
        using (room.Lying(x, z, 2))
        using (room.Shining())
        {
            room.Blot(default, 3, 4.2f, Palette.Light(theme.Water, .4f), 14, Palette.Dark(theme.Water, .1f));
            for (int i = 0; i < 2; i++)
                room.Hoop(V(0, 0, .01f), .35f + i * .45f, .06f, Palette.Light(theme.Water, .7f), 8, .5f - i * .15f, 1.1f - i * .2f);
        }

        room.Block(V(x, .5f, z), V(2.6f, 1, 3.6f));
        room.Fill(x, 1.2f, z, theme.Water, .5f, 1.2f);
        using LightScope light = room.Airy();
        for (int i = 0; i < 11; i++)
        {
            Vector2 rim = Around(i * MathF.Tau / 11) * new Vector2(1.5f, 2.05f);
            room.Boulder(V(x + rim.X, 0, z + rim.Y), V(.8f, .4f, .8f) * room.Chance.Roll(.6f, 1.1f), Palette.Mix(theme.Mood.Wall, 0xB4A4BC, .5f));
        }
    }

    public readonly struct Backdrop(LightScope light, Scope place) : IDisposable
    {
        public void Dispose()
        {
            place.Dispose();
            light.Dispose();
        }
    }
}
