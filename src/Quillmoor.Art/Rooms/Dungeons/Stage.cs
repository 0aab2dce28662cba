using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A dungeon's battlefield, like a toy theatre: the party comes from the front, monsters out of tunnels in the back wall.</summary>
internal static class Stage
{
    public const float Far = -16;
    private const float Wide = 21, Field = 14;

    /// <summary>The camera follows the party to either end of the field, and must see neither over the wall nor past the ground.</summary>
    private const float Apron = 10, High = 18;

    /// <summary>What a painting shows of the ground and of the backcloth above it.</summary>
    private const float PaintedHalf = 8, Near = 8, PaintedHigh = 10;

    private const int PaintedWidth = 1024, PaintedCloth = 512, PaintedGround = 1024;

    private delegate void Strokes(Brush brush, ref Dice dice);

    public static void Build(RoomKit room, Theme theme)
    {
        theme.Door(room);
        ThemeColors colors = theme.Colors;
        room.IsSeenFromAbove = true;
        room.Shaded(colors.Shade, .8f);
        room.Dust = colors.Dust;
        room.OwnPainting = new(PaintedWidth,
            new(PaintedCloth, canvas => Paint(canvas, (theme.Beyond ?? theme).PaintBackcloth, room.Name, -PaintedHigh, 0)),
            new(PaintedGround, canvas => Paint(canvas, theme.PaintGround, room.Name, Far, Near)));
        using (room.Part("Ground", default, isPainted: true))
            room.PaintedSheet(V(-Wide / 2, 0, Apron), V(Wide, 0, 0), V(0, 0, Far - Apron), 1,
                at => InPainting(at.X, PaintedCloth + (at.Z - Far) / (Near - Far) * PaintedGround));
        using (room.Part("Backcloth", default, isPainted: true))
        using (room.Shining())
            room.PaintedSheet(V(-Wide / 2, 0, Far), V(Wide, 0, 0), V(0, High, 0), 1.5f,
                at => InPainting(at.X, (1 - at.Y / PaintedHigh) * PaintedCloth));
        room.Fill(0, 5, -7, colors.Light, .62f, 3);
        foreach (int side in Sides) room.Fill(side * 3.5f, 4.5f, 3, Palette.Light(colors.Light), .24f, 2.6f);
        for (int i = 0; i < theme.Gates.Length; i++)
            using (room.At(theme.Gates[i], 0, Far + .2f)) theme.Gate(room, i);
        theme.Dress(room);
        if (theme.IsTaken) RedMarch.Banners(room);
        foreach (float z in (ReadOnlySpan<float>)[-4, -12]) room.Effect(theme.Weather, 0, 3.4f, z);
        Places(room, theme.Gates);
        Entrance(room, theme);
    }

    /// <summary>How far aside things stand that line the stage: half in the picture, and clear of those who fight.</summary>
    public static float WingAt(float z) => 3.85f - z * .1f;

    /// <param name="corner">How far the near right ones stand back, where healers and archers keep to, and the left ones half as far.</param>
    public static float WingAt(float z, int side, float corner = .7f) => WingAt(z) + (z is < -6 or > 1.5f ? 0 : side > 0 ? corner : corner / 2);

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

    /// <summary>Where everybody stands, and the grid that they walk on.</summary>
    private static void Places(RoomKit room, float[] tunnels)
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
        Vector3 eye = V(0, 21, 26.2f);
        room.Spots.Add(new("Camera", eye, 180) { Pitch = 31 });
        BlockWings(room);
        room.LayGrid(Field, -Far, lane: 11.5f, margin: 4, eye);
    }

    /// <summary>What lies beyond the things that line the stage is out of the picture.</summary>
    private static void BlockWings(RoomKit room)
    {
        for (float z = -.5f; z > Far; z--)
        {
            float wing = WingAt(z), behind = Field / 2 - wing;
            foreach (int side in Sides) room.Block(V(side * (wing + behind / 2), .6f, z), V(behind, 1, 1));
        }
    }

    /// <summary>
    /// Dark leaves or stones around the picture, through which the entering camera flies in. The game shows them for that flight only. They have left
    /// the picture on all sides before the camera comes so near that it would cut into them.
    /// </summary>
    private static void Entrance(RoomKit room, Theme theme)
    {
        const int Rows = 10, Across = 3, Corners = 13;
        const float LineOfSight = -.56f, Aside = 1.2f, Foot = -3.2f, Top = 1.3f;
        using PieceScope part = room.Part(room.Name + "_FG", default);
        using LightScope light = room.Shining();
        using Scope before = room.At(V(0, 22.5f, 22.9f), V(LineOfSight, 0, 0));
        for (int layer = 0; layer < 2; layer++)
        {
            uint color = Palette.Mix(theme.Colors.Wall, Palette.Ink, .6f + layer * .22f);
            float back = layer * .14f;
            foreach (int side in Sides)
                for (int i = 0; i < Rows; i++)
                    Grow(side * (Aside + back + .05f * MathF.Sin(i * 2.4f + side + layer)), float.Lerp(Foot, Top, i / (Rows - 1f)), i + layer);
            for (int i = -Across; i <= Across; i++) Grow(i * .36f, Top + back + .04f * i, i + Across + layer);

            void Grow(float x, float y, int turn) => room.Oval(V(x, y, layer * .05f), .84f + turn % 3 * .06f, .8f - turn % 2 * .1f, color, Corners);
        }
    }
}
