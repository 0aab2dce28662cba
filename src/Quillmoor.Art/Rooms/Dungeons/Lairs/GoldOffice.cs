/*
 * Furnishes a mine chamber as a counting office. Landmark sets the desk, throne, scales and money
 * at the center; Wing puts either a pit prop or Takings at the sides, and Coins stacks money for
 * both. PaintWall and PaintMiddle are flat drawings in which later shapes cover earlier ones, so
 * the order of their calls is part of the picture. Their random details come from dice passed by
 * reference, and adding or dropping a roll shifts those that follow.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>The office that counts what has come in.</summary>
internal sealed class GoldOffice() : Mine(new(0xB8845C, 0x84506C, 0x785C98, 0xFFC868, Palette.Lamp))
{
    /// <summary>A desk with a seat far too high, scales that lean to one side, and a stamp.</summary>
    public override void Landmark(RoomKit room)
    {
        uint cloth = 0x3E8E6A;
        using (room.At(0, .5f, -.45f, 0, .95f)) Throne(room, Beam, Palette.Coral);
        HatAndNose.Hang(room, V(0, 3.45f, -.35f), .85f);
        // The desk is centered at height .6 and is 1.2 tall, so it stands on the floor with its
        // front at z 1. The cloth top above it ends at 1.34, the height from which the coin stacks
        // start.
        room.Box(V(0, .6f, .6f), V(3.5f, 1.2f, .8f), Beam, .08f, Palette.Light(Beam, .15f));
        room.Box(V(0, 1.25f, .6f), V(3.8f, .18f, 1), cloth, .06f, Palette.Light(cloth, .25f));
        using (room.Shining(.95f))
            for (int i = -1; i <= 1; i++)
            {
                // Drawer fronts are flat layers stepping forward from the desk's face at z 1:
                // frame at 1.02, panel at 1.03, knob at 1.05. At equal depths they would flicker
                // through one another.
                room.Plate(V(i * 1.1f, .62f, 1.02f), .86f, .8f, Palette.Dark(Beam, .3f));
                room.Plate(V(i * 1.1f, .62f, 1.03f), .72f, .66f, Palette.Light(Beam, .25f), Palette.Light(Beam, .1f));
                room.Oval(V(i * 1.1f, .66f, 1.05f), .2f, .2f, Palette.Lamp, 8, Palette.BrassDark);
            }

        room.Rod(V(1.3f, 1.3f, .6f), V(1.3f, 2.6f, .6f), .07f, .05f, Palette.Brass, 6, Palette.Lamp);
        // Sway and tilt share one pivot near the head of the post, so the beam rocks around its
        // resting lean. Tilted also moves the origin there, which is why the beam is placed at
        // default and the pans by offsets from it.
        using (room.Alive(V(1.3f, 2.5f, .7f), Movement.Sway(5, 2)))
        using (room.Tilted(V(1.3f, 2.5f, .7f), -.22f))
        using (room.Shining())
        {
            room.Plate(default, 1.5f, .09f, Palette.Lamp);
            foreach (int side in Sides)
            {
                for (int line = -1; line <= 1; line += 2) room.Stroke(V(side * .7f, 0, 0), line * .22f, -.6f, .03f, Palette.Brass);
                room.Oval(V(side * .7f, -.64f, .02f), .62f, .2f, Palette.Brass, 10);
                room.Oval(V(side * .7f, -.54f, .01f), side > 0 ? .5f : .2f, side > 0 ? .42f : .2f, Palette.Butter, 8, Palette.Lamp);
            }
        }

        // Odd books take Palette.Cloth[1] and Palette.Cloth[3], so that list needs at least four
        // entries. The lowest book is centered at 1.4 and .12 thick, which rests it on the desk
        // top at 1.34.
        for (int i = 0; i < 4; i++)
            room.Box(V(-1.25f + i % 2 * .07f, 1.4f + i * .13f, .6f), V(.75f, .12f, .55f), i % 2 == 0 ? Palette.Paper : Palette.Cloth[i], .02f);
        Coins(room, V(-.5f, 1.34f, .7f), .2f, 5);
        Coins(room, V(-.1f, 1.34f, .8f), .2f, 3);
        foreach (int side in Sides) room.Gold(V(side * 2.1f, 0, .9f), 1.2f, .8f);
        room.Fill(0, 3, 2.2f, Palette.Lamp, 1, 1.4f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (Turn(side, place) == 0) PitProp(room, side);
        else Takings(room, side, place);
    }

    /// <summary>Pigeonholes up to the ceiling, one for everybody who has ever owned a purse.</summary>
    protected override void PaintWall(Brush brush, ref Dice dice)
    {
        uint wood = Palette.Dark(Beam, .35f);
        brush.Block(-8, -5.4f, 16, 5.6f, 0, Palette.Dark(wood, .3f), wood);
        // Rows climb, since y falls as the row number rises: the last one reaches -5.38, just
        // inside the backing that starts at -5.4.
        for (int row = 0; row < 6; row++)
            for (int i = -7; i <= 7; i++)
            {
                float x = i * .84f, y = -.9f * row - .1f;
                brush.Block(x - .37f, y - .78f, .74f, .76f, .05f, Palette.Dark(wood, .6f));
                int rolls = dice.Below(4);
                for (int k = 0; k < rolls; k++)
                {
                    // Rolls lie at -.2, 0 and .2 with the middle one raised by .17, as in a small
                    // pile. A fourth would be centered at .4, past the hole's half width of .37.
                    brush.Disc(x - .2f + k * .2f, y - .16f - k % 2 * .17f, .115f, Palette.Mix(Palette.Parch, wood, .25f));
                    brush.Disc(x - .2f + k * .2f, y - .16f - k % 2 * .17f, .045f, Palette.Dark(wood, .2f));
                }

                brush.Block(x - .4f, y - .04f, .8f, .08f, 0, Palette.Light(wood, .25f));
            }
    }

    /// <summary>Boards over the rock, a carpet for those who pay, and a line behind which they wait.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint wood = Palette.Mix(Beam, Colors.Floor, .4f), red = Palette.Mix(0xC94B63, Colors.Floor, .25f);
        // Rows start at -4.6, -3.9 or -3.2 in rotation, a third of a board apart, so joints don't
        // line up between neighboring rows. Stopping at 4.2 keeps the widths positive, because the
        // ragged right edge can come in as far as 4.5 - .3.
        for (int row = 0; row < 26; row++)
            for (float x = -4.6f + row % 3 * .7f; x < 4.2f; x += 2.1f)
            {
                float y = -15.7f + row * .86f;
                (float from, float end) = (MathF.Max(x, -4.5f + dice.Roll(-.3f, .3f)), MathF.Min(x + 2.06f, 4.5f + dice.Roll(-.3f, .3f)));
                uint board = Palette.Mix(wood, Palette.Light(wood, .3f), dice.Roll());
                brush.Block(from, y, end - from, .86f, .05f, Palette.Dark(wood, .5f));
                brush.Block(from, y, end - from, .79f, .05f, Palette.Light(board, .22f), board);
                foreach (float nail in (ReadOnlySpan<float>)[from + .12f, end - .14f]) brush.Disc(nail, y + .4f, .045f, Palette.Dark(wood, .5f));
            }

        brush.Block(-4.3f, -3.1f, 8.6f, .2f, .1f, Palette.Butter, .75f);
        // The carpet goes over the waiting line painted just before it. Its trim is 2.9 wide and
        // the red 2.5, which leaves .2 on either side.
        brush.Block(-1.45f, -14, 2.95f, 23, .1f, Palette.Dark(wood, .5f), .5f);
        brush.Block(-1.45f, -14.1f, 2.9f, 23, .1f, Palette.Mix(Palette.Lamp, red, .3f));
        brush.Block(-1.25f, -14.1f, 2.5f, 23, 0, red, Palette.Light(red, .1f));
        for (int i = 0; i < 26; i++)
        {
            // receipts, in case anybody should ask
            using Brush.Scope scope = brush.At((3.1f + dice.Roll(0, 1.8f)) * (i % 2 * 2 - 1), -14.5f + i * .78f, 1, dice.Roll(-50, 50));
            brush.Block(-.2f, -.24f, .44f, .58f, .03f, Palette.Dark(wood, .5f), .6f);
            brush.Block(-.22f, -.28f, .44f, .56f, .03f, Palette.Paper);
            for (int line = 0; line < 3; line++) brush.Block(-.14f, -.18f + line * .13f, .28f - line * .06f, .04f, 0, Palette.Mauve);
        }
    }

    /// <summary>Sorted, counted, and none of it given back.</summary>
    private static void Takings(RoomKit room, int side, int place)
    {
        // Stacks of 9, 7, 5 and 3 coins: i % 2 picks the column and the whole-number i / 2 the
        // row, so the short ones stand in front and don't hide the tall.
        for (int i = 0; i < 4; i++) Coins(room, V(side * (.8f - i % 2 * .75f), 0, i / 2 * .9f - .2f), .42f, 9 - i * 2);
        if (place % 2 == 0) room.Sack(-side * .45f, 0, 1.3f, 1.2f);
        else room.Chest(V(-side * .2f, 0, 1.5f), Palette.Coral, 1.1f);
    }

    private static void Coins(RoomKit room, Vector3 foot, float radius, int count)
    {
        // A coin is .34 of the radius thick but the next one starts .42 higher, which leaves a
        // thin gap between them; odd coins also shift sideways by .12 of the radius.
        for (int i = 0; i < count; i++)
            room.Turned(foot + V(i % 2 * radius * .12f, i * radius * .42f, 0), [new(radius, 0), new(radius, radius * .34f), new(0, radius * .34f)],
                i % 2 == 0 ? Palette.Brass : Palette.Honey, 10, Palette.Butter);
    }
}
