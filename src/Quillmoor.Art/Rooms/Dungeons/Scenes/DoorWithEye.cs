/*
 * Builds a vault whose round door opens in two leaves below a watching eye. Door creates three
 * named parts and gives them their clips through the shared helper Clips, so that leaves and eye
 * answer to the same clip names. FlankGate and PaintWall furnish the surroundings, and PaintMiddle
 * paints a great dial on the floor.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>An old door that looks back.</summary>
internal sealed class DoorWithEye() : Vault(new(0x9C90C0, 0x6C68B0, 0x6864A8, 0xFFD8B0, 0x6FD8FF))
{
    protected override bool LeadsDeep => true;

    /// <summary>Two leaves that slide into the wall, and an eye for a keystone. The game finds the eye as the fourth model of the level.</summary>
    public override void Door(RoomKit room)
    {
        // The round top is a half circle of radius Half around height Middle, so the crown is at
        // 3.25.
        const float Half = 1.5f, Middle = 1.75f, High = Middle + Half;
        using Scope scope = room.At(V(0, 0, Stage.Far + .75f));
        using LightScope light = room.Shining(.9f);
        foreach (int side in Sides)
        {
            using PieceScope leaf = room.Part(side < 0 ? "Leaf_L" : "Leaf_R", V(side * Half, 0, 0));
            // A leaf rests while waiting and folds only to open or close; the eye below does the
            // reverse.
            Clips(room, Movement.Still, Movement.Fold(true), Movement.Fold(false));
            // x counts from the leaf's own middle, and adding side * Half / 2 turns it into the
            // distance from the door's middle. For the right leaf x = 0 gives .75 and a height of
            // 1.75 + 1.30 = 3.05. Max keeps rounding at the outer edge from asking for the root of
            // a negative number.
            room.Skyline(V(side * Half / 2, 0, 0), Half - .04f, 8,
                x => Middle + MathF.Sqrt(MathF.Max(0, Half * Half - MathF.Pow(x + side * Half / 2, 2))), Palette.Oak, Palette.Maple);
            for (int i = 0; i < 3; i++) room.Plate(V(side * Half / 2, .45f + i * .85f, .01f), Half - .04f, .24f, Palette.BrassDark, Palette.Lamp);
            // i % 2 picks the column and i / 2 the strap, at the same heights as the plates, with
            // the studs .01 in front.
            for (int i = 0; i < 6; i++) room.Oval(V(side * (.35f + i % 2 * .8f), .45f + i / 2 * .85f, .02f), .13f, .13f, Palette.Butter, 6);
            room.Hoop(V(side * .42f, 1.72f, .03f), .26f, .1f, Palette.Butter, 12);
        }

        // Drawn before the eye's part opens, so the white of the keystone stays put while the eye
        // pulses.
        room.Blob(V(0, High + .2f, .3f), 1.7f, 1.05f, Palette.Paper, 16);
        using PieceScope eye = room.Part("HeadEye", V(0, High + .2f, .3f));
        Clips(room, Movement.Pulse(.15f, 8), Movement.Still, Movement.Still);
        room.Oval(V(0, High + .2f, .32f), .86f, .86f, Palette.White, 14, Palette.Sky);
        room.Oval(V(0, High + .2f, .33f), .32f, .58f, Palette.Ink, 10);
    }

    protected override void FlankGate(RoomKit room)
    {
        foreach (int side in Sides)
        {
            using (room.At(side * 3.7f, 0, Stage.Far + 1.2f)) Strongbox(room, side, 3.1f);
            room.Brazier(V(side * 2.5f, 0, Stage.Far + 2.2f), Colors.Wall, isCold: false);
        }
    }

    protected override void PaintWall(Brush brush, ref Dice dice, uint dark) => PaintBoxes(brush, ref dice);

    /// <summary>A lock so large that one stands on it.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        const float Y = -7, Radius = 3.3f;
        const int Marks = 12;
        uint metal = Palette.Mix(Palette.Brass, Colors.Floor, .45f), face = Palette.Mix(Colors.Floor, Colors.Wall, .5f);
        brush.Disc(.04f, Y + .14f, Radius + .42f, Palette.Dark(Colors.Floor, .5f), .6f);
        brush.Disc(0, Y, Radius + .45f, metal);
        brush.Disc(0, Y, Radius + .25f, face);
        // 48 ticks stand 90 / 12 = 7.5 degrees apart and close the circle; every fourth, at 30
        // degrees, is a long one.
        for (int i = 0; i < Marks * 4; i++)
            using (brush.At(0, Y, 1, i * 90f / Marks))
                brush.Block(-.05f, -Radius - .1f, .1f, i % 4 == 0 ? .7f : .32f, .04f, Palette.Light(metal, .4f));
        // A metal disc with a slightly smaller face on top leaves a ring of .05 of the radius.
        brush.Disc(0, Y, Radius * .66f, metal);
        brush.Disc(0, Y, Radius * .61f, Palette.Light(face, .12f));
        using SKPath pointer = Shapes.Of($"M-.28 {Y - Radius * .45f}L0 {Y - Radius * .82f}L.28 {Y - Radius * .45f}Z");
        // The tip reaches .82 of the radius, about 2.7, right where the long ticks end.
        brush.Shape(pointer, Palette.Coral, .9f);
    }

    /// <summary>
    /// Must be called straight after the part is opened, since the clips belong to that part.
    /// Closed stands still for leaves and eye alike.
    /// </summary>
    private static void Clips(RoomKit room, Movement waiting, Movement opening, Movement closing)
    {
        room.MovesIn("Closed", Movement.Still);
        // The copy forces one shared length and a loop on whatever is passed, even on Still, and
        // leaves the argument as it was.
        room.MovesIn("Wating", waiting with { Length = Movement.Round, Loops = true });
        room.MovesIn("Opening", opening);
        room.MovesIn("Closing", closing);
    }
}
