/*
 * Paints and builds a moonlit churchyard in two ways: flat pictures through Brush (sky, church,
 * ground, mounds) and solid models through RoomKit (tomb, fountain, graves, railings). The
 * overrides don't call one another; they share the Colors of the base class, and the two ground
 * painters also share Grass. Wing hands its work to Grave or Railing. In the pictures a later
 * stroke covers an earlier one, so the order of calls sets what lies in front. Dice travels by
 * ref, so a roll added or removed shifts the rolls that follow it.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>The graveyard of a drowned church, by moonlight.</summary>
internal class Churchyard() : Abbey(new(0x9C94B4, 0x8C86B0, 0x7068A8, 0xC0F0D8, 0x5FE0A0))
{
    /// <summary>
    /// Mixed anew on each read from the floor colour, so it follows the scheme. Both painters copy
    /// it to a local before their loops.
    /// </summary>
    private uint Grass => Palette.Mix(Colors.Floor, 0x4FA080, .62f);

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        brush.Block(-8, -10, 16, 10, 0, 0x2A2A62, 0x7C84C0);
        // Up is negative here: the sky block runs from y -10 to 0. The stars come before the
        // church, so walls and towers hide those behind them.
        for (int i = 0; i < 40; i++) brush.Disc(dice.Roll(-8, 8), dice.Roll(-9.5f, -3), dice.Roll(.02f, .05f), Palette.Butter, .8f);
        brush.Glow(3.4f, -4.6f, 3.6f, Palette.Butter, .6f);
        brush.Disc(3.4f, -4.6f, 1.05f, 0xFFF1C4);
        uint wall = 0x4A4A86;
        // The wall starts at y -4.6 and the gable's foot lies at -4.5, so the two overlap by .1
        // and no sky shows between them.
        brush.Block(-3.1f, -4.6f, 6.2f, 5, 0, Palette.Light(wall, .12f), Palette.Light(wall, .24f));
        using (SKPath gable = Shapes.Of($"M-3.3 -4.5L0 -7.6L3.3 -4.5Z")) brush.Shape(gable, wall);
        foreach (int side in Sides)
        {
            // The left tower stands whole at 7.4 and carries a spire; the right one is broken off
            // at 5.2.
            float tall = side < 0 ? 7.4f : 5.2f;
            brush.Block(side * 3.6f - .8f, -tall, 1.6f, tall + .3f, 0, wall, Palette.Light(wall, .2f));
            // The spire starts .1 below the tower's top to close the joint. On the ruin, four
            // stumps 1 high rise .1 to .7 above the top, so even the tallest still reaches .3 down
            // into the wall.
            if (side < 0)
                using (SKPath spire = Shapes.Of($"M-4.6 -7.3L-3.6 -9.9L-2.6 -7.3Z")) brush.Shape(spire, Palette.Dark(wall, .2f));
            else
                for (int i = 0; i < 4; i++) brush.Block(2.8f + i * .42f, -tall - dice.Roll(.1f, .7f), .4f, 1, .05f, wall);
            using SKPath window = Pointed(side * 3.6f, -2.4f, .6f, 1.6f);
            brush.Shape(window, Colors.Accent, Palette.Lamp, 0);
        }

        PaintRose(brush, 0, -4.3f, 1.25f, 1);
        // Row 1 is painted over row 0, with lower bushes and with stones set .35 further down,
        // which makes it the nearer row. The random step gives a varying number of pieces, and so
        // of rolls.
        for (int row = 0; row < 2; row++)
            for (float x = -8; x < 8.5f; x += dice.Roll(.5f, .9f))
            {
                // With a weight of 0 or 1 the mix gives one of its two end colours, one to a row.
                uint color = Palette.Mix(0x3A4A78, 0x3F6A78, row);
                if (dice.OneIn(2))
                {
                    using SKPath bush = Lump(ref dice, x, .1f, .8f, .8f - row * .2f);
                    brush.Shape(bush, Palette.Light(color, .12f), color, 0);
                }
                else
                {
                    brush.Block(x - .22f, -1.15f + row * .35f, .44f, 1.6f, .2f, Palette.Light(color, .25f), color);
                }
            }
    }

    public override void Landmark(RoomKit room)
    {
        // Boxes are placed by their centre: this step fills heights 0 to .36, and the chamber
        // begins at .3, sunk .06 into it.
        room.Box(V(0, .18f, .1f), V(3.6f, .36f, 2), Stone, .06f);
        room.Box(V(0, 1.35f, -.3f), V(2.7f, 2.1f, 1.2f), Colors.Wall, .06f, Stone);
        foreach (int side in Sides)
        {
            // Points are radius and height above the foot. The shaft ends at .36 + 2 = 2.36, just
            // inside the roof slab, whose underside is at 2.35.
            room.Turned(V(side * 1.3f, .36f, .55f), [new(.26f, 0), new(.2f, .15f), new(.18f, 1.8f), new(.28f, 2)], Stone, 8, Palette.Light(Stone));
            room.Fire(V(side * 1.9f, .1f, 1), .75f, isCold: true);
        }

        room.Box(V(0, 2.5f, .05f), V(3.3f, .3f, 1.7f), Stone, .06f, Palette.Light(Stone));
        // The flat pieces are layered by depth: gable .9, dark disc .93, star .95. The doorway at
        // .32 clears the chamber's front, at -.3 + .6 = .3, by .02. Equal depths would make them
        // flicker or vanish.
        using (room.Shining(.95f))
        {
            room.Peak(V(0, 2.65f, .9f), 3.3f, 1.15f, Stone, Palette.Light(Stone));
            room.Oval(V(0, 3, .93f), .5f, .5f, Palette.Dark(Colors.Wall, .4f), 10);
            PointedPatch(room, V(0, .36f, .32f), .55f, .9f, 0x3A6A78, 0x1A1234);
            room.Star(V(0, 3, .95f), .22f, Colors.Accent, 4, .4f);
        }

        room.Fill(0, 1.6f, 2, Colors.Accent, .9f, 1.2f);
    }

    /// <summary>Where all the water comes from. Nobody has found the tap.</summary>
    public override void Milestone(RoomKit room)
    {
        room.Turned([new(2, 0), new(2.05f, .5f), new(1.95f, .65f), new(1.8f, .5f)], Colors.Wall, 20, Stone);
        // The profile climbs the stem, turns over the rim at 1.95 and ends inside the bowl at
        // radius 1.05, where the water's edge at 1.08 hides its end.
        room.Turned([new(.42f, 0), new(.26f, .8f), new(.3f, 1.5f), new(1.15f, 1.8f), new(1.2f, 1.95f), new(1.05f, 1.85f)], Colors.Wall, 16, Stone);
        room.Turned([new(.2f, 1.8f), new(.16f, 2.6f), new(.6f, 2.8f), new(.62f, 2.92f), new(.5f, 2.86f)], Colors.Wall, 12, Stone);
        using LightScope light = room.Shining(1.1f);
        room.Ball(V(0, .5f, 0), V(1.85f, .08f, 1.85f), Water, 18, 4, top: 0xB8F4F0);
        room.Ball(V(0, 1.86f, 0), V(1.08f, .08f, 1.08f), Water, 14, 4, top: 0xB8F4F0);
        // Five turns of .62 radians reach about 71 degrees to either side, so water falls over the
        // front only.
        for (int i = -2; i <= 2; i++)
            using (room.At(0, 0, 0, i * .62f))
            {
                // Starts just outside the bowl's rim (1.22 against 1.2) and drops 1.35, from 1.9
                // to .55, which is the surface of the lower basin.
                room.Ribbon(V(0, 1.9f, 1.22f), u => new(.05f * MathF.Sin(u * 5), -1.35f * u), 4, .3f, 0xC8F8F8, .2f, Water);
                // The same from the top bowl: 2.88 less 1 is 1.88, at the water of the middle
                // bowl. A change to a bowl's height must be carried into these drops.
                room.Ribbon(V(0, 2.88f, .64f), u => new(0, -1 * u), 3, .2f, 0xC8F8F8, .12f, Water);
            }

        foreach (int side in Sides)
            using (room.Alive(V(side * .7f, .55f, 1.4f), Movement.Pulse(.14f, 11, side))) room.Oval(V(side * .7f, .58f, 1.4f), .6f, .3f,
                Palette.White, 9);
        room.Fill(0, 2.2f, 2.2f, Colors.Accent, .9f, 1.3f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (IsEven(side, place)) Grave(room, side, place);
        else Railing(room, side);
    }

    protected override void PaintFloor(Brush brush, ref Dice dice)
    {
        uint grass = Grass;
        brush.Earth(ref dice, Palette.Dark(grass, .2f), grass, Palette.Light(grass, .4f), Palette.Dark(grass, .5f));
        // The function sways between 1.8 and 2.4, which keeps the edge of the flags from being a
        // straight line.
        PaintFlags(brush, ref dice, x => 2.1f + .3f * MathF.Sin(x * 9));
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint grass = Grass;
        for (int i = 0; i < 12; i++)
        {
            // Even i gives side -1 and odd i gives 1, so the mounds alternate; on one side they
            // lie 3 apart, from y -13.4 onward.
            float side = i % 2 * 2 - 1, x = side * dice.Roll(3.4f, 4), y = -13.4f + i * 1.5f;
            using SKPath mound = Lump(ref dice, x, y, .62f, .95f, .07f, 10);
            // Outlined before it is filled, so the fill covers the inner half of the dark line.
            brush.Outline(mound, Palette.Dark(grass, .5f), .08f, .6f);
            brush.Shape(mound, 0xA08C98, 0x7C6C88, 0);
            for (int k = 0; k < 3; k++) brush.Disc(x + (k - 1) * .22f, y + .2f, .08f, k == 1 ? Palette.Rose : Palette.Paper);
        }

        for (int i = 0; i < 130; i++)
        {
            // Tufts keep at least 2.3 from the middle, which leaves the path open, and advance
            // evenly from y -15.5 to about 5.8.
            float y = -15.5f + i * .165f, x = (2.3f + dice.Roll(0, 3.4f)) * (i % 2 * 2 - 1);
            brush.Blades(ref dice, x, y, dice.Roll(.25f, .5f), Palette.Mix(grass, Colors.Accent, .25f), 3);
        }

        brush.Glow(0, -12, 5, Colors.Light, .35f);
    }

    private void Grave(RoomKit room, int side, int place)
    {
        // The cross returns early: it takes no roll from Chance and gets neither candle nor tuft.
        if (place % 3 == 0)
        {
            // a cross of stone
            room.Box(V(0, .2f, 0), V(1.1f, .4f, .7f), Colors.Wall, .06f, Stone);
            room.Box(V(0, 1.3f, 0), V(.34f, 2.2f, .3f), Colors.Wall, .05f, Palette.Light(Stone, .2f));
            room.Box(V(0, 1.75f, 0), V(1.1f, .32f, .3f), Colors.Wall, .05f, Palette.Light(Stone, .2f));
            return;
        }

        // Multiplying by side mirrors the lean. The range is lopsided, so most stones tip the same
        // way relative to their side. Candle and tuft come after this scope and stay upright.
        using (room.Tilted(default, side * room.Chance.Roll(-.04f, .12f)))
        {
            room.Box(V(0, .65f, 0), V(1.15f, 1.3f, .34f), Colors.Wall, .06f, Stone);
            // A disc laid on its side rounds off the top: its radius .575 is half the stone's
            // width and its length .34 the stone's thickness. The lower half is hidden in the box.
            using (room.At(V(0, 1.28f, -.17f), V(MathF.PI / 2, 0, 0))) room.Turned([new(.575f, 0), new(.575f, .34f), new(0, .34f)], Stone, 12);
            using (room.Shining(.9f)) room.Star(V(0, 1.15f, .2f), .26f, Palette.Dark(Colors.Wall, .3f), 4, .4f);
        }

        room.Candle(V(-side * .75f, 0, .45f), .4f);
        room.Tuft(V(.2f * side, 0, .4f), .6f, 0x5FB890);
    }

    /// <summary>An iron fence along the path.</summary>
    private static void Railing(RoomKit room, int side)
    {
        // Six bars stand from z 1.4 to -1.35, so the rails, which run from 1.6 to -1.6, stick out
        // past both end bars.
        for (int i = 0; i < 6; i++)
        {
            float z = 1.4f - i * .55f;
            room.Rod(V(-side * .2f, 0, z), V(-side * .2f, 1.35f, z), .055f, .05f, Palette.Iron, 5);
            room.Turned(V(-side * .2f, 1.35f, z), [new(.12f, 0), new(0, .34f)], Palette.Iron, 4, Palette.Steel);
        }

        foreach (float y in (ReadOnlySpan<float>)[.35f, 1.1f]) room.Rod(V(-side * .2f, y, 1.6f), V(-side * .2f, y, -1.6f), .045f, .045f, Palette.Iron,
            4);
    }
}
