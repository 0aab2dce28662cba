/*
 * Builds a snowy lair whose gate is a giant snow globe, with a snowflake turning above the throne
 * and smaller globes along the sides. Wing lets Frost dress the place first and then adds either a
 * Keepsake or shards. The painters make the matching flat scenery: PaintFar hangs the lights
 * before the peaks that stand in front of them, and PaintMiddle cuts a six-armed flake into the
 * floor.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>The doorstep of the winter's house, where the stolen snow globes stand.</summary>
internal sealed class WintersDoorstep() : Frost(new(0xBCC0E8, 0x6C74C4, 0x7478B8, 0xE8E0FF, 0xC8A8FF, (0x6478D0, 0x1C1C50)))
{
    /// <summary>The largest of the stolen globes have lodgers by now.</summary>
    public override void Gate(RoomKit room, int number)
    {
        // Gate 0 gets a red foot and any other number a blue one.
        uint wood = number == 0 ? 0xC85870u : 0x5868C8u;
        using LightScope aside = room.Aside();
        room.Turned(V(0, 0, -.75f), [new(1.6f, 0), new(1.66f, .22f), new(1.4f, .5f), new(1.2f, .6f)], wood, 14, Palette.Light(wood, .4f));
        room.Ball(V(0, 1.95f, 0), V(1.55f, 1.52f, .85f), 0x88B0F0, 18, 11, top: 0xE8F4FF);
        using LightScope light = room.Shining();
        foreach (int side in Sides)
        {
            // Three tiers make a small fir: widths .6, .47 and .34, each .3 higher and a little
            // further back than the one below.
            for (int i = 0; i < 3; i++) room.Peak(V(side * 1.02f, 1.35f + i * .3f, .78f - i * .04f), .6f - i * .13f, .5f, 0x4F98A8, Snow);
            room.Star(V(side * .75f, 2.75f, .75f), .13f, Snow, 6, .4f);
        }

        // From here depth decides what shows: the brass frame stands at 1, the smaller dark
        // opening at 1.02 and the eyes at 1.06, so none is swallowed by the one behind.
        room.Hoop(V(0, 1.95f, .8f), 1.22f, .13f, Palette.White, 7, .28f, .42f);
        room.Doorway(V(0, 0, 1), 1.72f, 2.05f, Palette.Brass, Palette.Butter);
        room.Doorway(V(0, 0, 1.02f), 1.42f, 1.86f, 0x3A4088, 0x1C1E50);
        Eyes(room, 1.05f, 1.06f);
    }

    /// <summary>A seat below a snowflake that never melts.</summary>
    public override void Landmark(RoomKit room)
    {
        using (room.At(0, .4f, -.55f)) Fan(room, 3.4f);
        Dais(room, Snow);
        Throne(room, 0xA8D4FF, Palette.Violet);
        Vector3 middle = V(0, 3.05f, -.4f);
        using PieceScope flake = room.Alive(middle, Movement.Turn(1));
        using LightScope light = room.Shining(1.2f);
        // Six arms share one middle and are turned by a sixth of a full circle each. Tilted takes
        // radians, whereas the brush in PaintMiddle is turned in degrees.
        for (int i = 0; i < 6; i++)
            using (room.Tilted(middle, i * MathF.Tau / 6))
            {
                room.Stroke(default, 0, .72f, .1f, Snow);
                foreach (int side in Sides) room.Stroke(V(0, .36f, 0), side * .2f, .2f, .08f, Snow);
            }
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        base.Wing(room, side, place);
        // Place 0 gets shards even where IsEven holds, so a globe needs both an even spot and a
        // place further in.
        if (IsEven(side, place) && place > 0) Keepsake(room, side, place);
        else Shards(room, side);
    }

    protected override void PaintFar(Brush brush, ref Dice dice)
    {
        // The strips are .11 wide but only .1 apart, so they overlap and no gaps show. Sines of
        // different pace move foot, height and colour independently, and the last value stays
        // between .3 and .8.
        for (int i = 0; i < 160; i++)
        {
            // northern lights hang in folds
            float x = -8 + i * .1f, foot = -2.2f + .5f * MathF.Sin(x * .9f) + .2f * MathF.Sin(x * 2.3f), tall = 2.6f + .5f * MathF.Sin(x * 1.7f);
            brush.Veil(x, foot - tall, .11f, tall, Palette.Mix(0x7FF0C8, 0xB8A8FF, .5f + .5f * MathF.Sin(x * .8f)), 0,
                .55f + .25f * MathF.Sin(x * 5));
        }

        PaintPeaks(brush, ref dice, 0x98A0F0);
    }

    /// <summary>A snowflake as wide as the doorstep.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint groove = Palette.Mix(Colors.Floor, Colors.Wall, .75f);
        // The ring goes first, then the arms and the heart on top. Groove is a local function that
        // reads the groove colour above, so that has to be set before this first call.
        using (SKPath ring = Shapes.Disc(0, -7, 4.25f, 3.95f)) Groove(ring);
        for (int i = 0; i < 6; i++)
            using (brush.At(0, -7, 1, i * 60))
            {
                using SKPath arm = Shapes.Svg("M-.1 -.5L-.1 -1.4L-.75 -2L-.6 -2.2L-.1 -1.75L-.1 -2.6L-.6 -3.05L-.45 -3.25L0 -2.85"
                    + "L.45 -3.25L.6 -3.05L.1 -2.6L.1 -1.75L.6 -2.2L.75 -2L.1 -1.4L.1 -.5Z");
                Groove(arm);
            }

        using SKPath heart = Shapes.Star(0, -7, .8f, .55f, 6);
        Groove(heart);

        void Groove(SKPath path)
        {
            // The light outline is drawn before the fill, so the fill covers its inner half and
            // leaves a rim.
            brush.Outline(path, Snow, .09f, .8f);
            brush.Shape(path, groove, .75f);
        }
    }

    /// <summary>One of the globes, on its way to a shelf.</summary>
    private static void Keepsake(RoomKit room, int side, int place)
    {
        // Halving first keeps two neighbouring places on one colour: place 2 gives 1, place 4
        // gives 2, and place 6 comes round to 0.
        uint wood = (place / 2 % 3) switch { 0 => 0xB85068u, 1 => 0x5868B8u, _ => 0x4F98A0u };
        using Scope scope = room.At(V(-side * .16f, .15f, .25f), default, 1.15f);
        room.Turned([new(.68f, 0), new(.72f, .13f), new(.56f, .32f), new(.45f, .36f)], wood, 12, Palette.Light(wood, .4f));
        room.Ball(V(0, .98f, 0), new Vector3(.7f), 0x88B0F0, 14, 9, top: 0xE8F4FF);
        using LightScope light = room.Shining();
        using Scope front = room.At(V(0, .98f, 0), V(-.5f, 0, 0));
        // The frame sits at the centre of the glass and leans by .5, so depths from .69 to .73 put
        // the picture at about the ball's own .7, facing a viewer above.
        room.Oval(V(0, -.2f, .7f), .86f, .34f, Snow, 10);
        // The rest after division by 4 chooses the lodger: place 4 leaves 0 and gets a fir, place
        // 2 leaves 2 and gets a little house.
        if (place % 4 < 2)
            for (int i = 0; i < 3; i++) room.Peak(V(0, -.18f + i * .17f, .71f + i * .01f), .5f - i * .12f, .32f, 0x3E8A98, 0x7FC8B8);
        else
        {
            room.Plate(V(0, -.02f, .71f), .36f, .3f, Palette.Coral);
            room.Peak(V(0, .12f, .72f), .54f, .28f, Snow);
            room.Plate(V(0, -.06f, .73f), .12f, .2f, Palette.Lamp);
        }

        room.Hoop(V(0, 0, .69f), .5f, .07f, Palette.White, 5, .3f, .43f);
    }
}
