/*
 * Builds a crypt on top of the Abbey base: three stone listeners, knights and braziers by the
 * gate, coffins along the walls, and a floor of grave slabs. FlankGate places Knight inside a
 * moved scope, so that Knight can build around its own origin. Wing gives half of the places back
 * to the base class and sends the rest to Coffin. PaintWall and Flag only steer what gets painted,
 * while PaintMiddle lays the slabs first, then the cracks and the glow over them.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>Skulls and candles in the wall, and one great portal.</summary>
internal sealed class Crypt() : Abbey(new(0xB49CB0, 0xA084AC, 0x7864A4, 0xFFD8B8, 0xF48FB0))
{
    protected override bool LeadsDeep => true;

    /// <summary>They have turned to stone from listening.</summary>
    public override void Milestone(RoomKit room)
    {
        // The middle figure is larger (1.15 against .92) and stands .4 further back. Both scopes
        // end with each turn of the loop, the light before the place, so no figure inherits the
        // scale of the last.
        for (int i = -1; i <= 1; i++)
        {
            using Scope scope = room.At(i * 1.45f, 0, i == 0 ? -.1f : .3f, 0, i == 0 ? 1.15f : .92f);
            room.Box(V(0, .3f, 0), V(1.25f, .6f, 1), Colors.Wall, .07f, Stone);
            room.Turned(V(0, .6f, 0), [new(.56f, 0), new(.4f, .9f), new(.46f, 1.35f), new(.16f, 1.62f)], Colors.Wall, 12, Palette.Light(Stone, .3f));
            room.Ball(V(0, 2.45f, .05f), V(.32f, .36f, .32f), Stone, 12, 8, top: Palette.Light(Stone, .4f));
            // The arms run from shoulders .42 out to hands .05 out at z .55, so they meet in front
            // of the chest.
            foreach (int side in Sides) room.Rod(V(side * .42f, 1.75f, .15f), V(side * .05f, 1.7f, .55f), .13f, .11f, Palette.Light(Stone, .1f), 7);
            using LightScope light = room.Shining(1.15f);
            using (room.Alive(V(0, 2.5f, -.28f), Movement.Bob(.06f, 4, i * .3f))) room.Hoop(V(0, 2.5f, -.28f), .55f, .12f, Palette.Lamp, 18);
            // A lid is .16 long and starts .08 left of its eye, which centres it; the sine lowers
            // its middle by .05, so the eyes look closed.
            foreach (int side in Sides) room.Ribbon(V(side * .13f - .08f, 2.45f, .38f), u => new(.16f * u, -.05f * MathF.Sin(u * MathF.PI)), 4, .04f,
                Palette.Ink);
        }

        // i * 5 % 3 runs 0, 2, 1 and repeats, giving sizes .3, .54 and .42, so neighbours differ
        // without a roll.
        for (int i = 0; i < 8; i++) room.Candle(V((i - 3.5f) * .55f, 0, 1.1f + i % 2 * .2f), .3f + i * 5 % 3 * .12f);
        room.Fill(0, 2.4f, 2.2f, Colors.Accent, 1, 1.3f);
    }

    protected override void FlankGate(RoomKit room)
    {
        foreach (int side in Sides)
        {
            // The knight is built in the moved scope; the brazier comes after it closes and needs
            // its full position.
            using (room.At(side * 3.6f, 0, Stage.Far + 1.4f)) Knight(room, side);
            room.Brazier(V(side * 2.2f, 0, Stage.Far + 2), Colors.Wall, isCold: true);
        }
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (IsEven(side, place)) base.Wing(room, side, place);
        else Coffin(room, side);
    }

    protected override void PaintWall(Brush brush, ref Dice dice, uint dark) => PaintNiches(brush, ref dice, dark);

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint slab = Palette.Light(Colors.Floor, .35f);
        for (int i = 0; i < 6; i++)
        {
            // i % 2 picks the side and the whole-number i / 2 the row: i = 3 gives x 2.65 and y
            // -11.2 + 4.3 = -6.9.
            float x = (i % 2 * 2 - 1) * 2.65f, y = -11.2f + i / 2 * 4.3f;
            // The shadow goes first and peeps out .03 to the right and .15 below the slab.
            brush.Block(x - .82f, y - 1.4f, 1.7f, 2.95f, .12f, Palette.Dark(slab, .55f));
            brush.Block(x - .85f, y - 1.5f, 1.7f, 2.9f, .1f, Palette.Light(slab, .4f), slab);
            brush.Line(x - .72f, y - 1.36f, 1.44f, 2.62f, .08f, Palette.Dark(slab, .3f), .06f, .8f);
            PaintSkull(brush, x, y - .75f);
            brush.Segment(x, y - .2f, x, y + 1, Palette.Dark(slab, .3f), .12f, .8f);
            brush.Segment(x - .35f, y + .1f, x + .35f, y + .1f, Palette.Dark(slab, .3f), .12f, .8f);
        }

        // Each crack falls 1.4 while the next starts 2.3 further on, so their spans never overlap.
        // They may cross the slabs.
        for (int i = 0; i < 7; i++)
            brush.Crack(ref dice, new(dice.Roll(-4, 4), -15 + i * 2.3f), new(dice.Roll(-4, 4), -13.6f + i * 2.3f), .09f, 0x3A2450, Colors.Accent);
        brush.Glow(0, -14, 4.5f, Colors.Accent, .45f);
    }

    protected override uint Flag(uint color, int number) => number % 2 == 0 ? Palette.Mix(color, Palette.Plum, .3f) : color;

    private void Coffin(RoomKit room, int side)
    {
        room.Box(V(side * .25f, .35f, 0), V(1.3f, .7f, 2.3f), Colors.Wall, .06f, Stone);
        // The lid rests on the box at .7 and is turned and shifted a little, so it looks pushed
        // aside. Its top is at .94, where the candles stand.
        using (room.At(V(side * .32f, .82f, 0), V(0, side * .14f, 0))) room.Box(default, V(1.45f, .24f, 2.45f), Stone, .07f, Palette.Light(Stone));
        for (int i = 0; i < 3; i++) room.Candle(V(-side * .1f + i * side * .25f, .94f, .85f - i * .1f), .5f - i * .1f);
    }

    /// <summary>He has stood here since he was alive.</summary>
    private void Knight(RoomKit room, int side)
    {
        room.Box(V(0, .4f, 0), V(1.5f, .8f, 1.3f), Colors.Wall, .07f, Stone);
        room.Turned(V(0, .8f, 0), [new(.52f, 0), new(.42f, .9f), new(.56f, 1.35f), new(.2f, 1.6f)], Colors.Wall, 9, Palette.Light(Stone));
        room.Ball(V(0, 2.6f, .02f), V(.36f, .38f, .36f), Stone, 10, 7, top: Palette.Light(Stone));
        // The visor at z .4 lies just in front of the head, which reaches .02 + .36 = .38.
        room.Plate(V(0, 2.58f, .4f), .44f, .09f, Palette.Ink);
        room.Rod(V(side * .1f, .85f, .62f), V(side * .1f, 2.2f, .6f), .09f, .09f, Palette.Light(Stone), 5);
        room.Box(V(side * .1f, 2.05f, .62f), V(.6f, .12f, .14f), Palette.Light(Stone), .02f);
    }
}
