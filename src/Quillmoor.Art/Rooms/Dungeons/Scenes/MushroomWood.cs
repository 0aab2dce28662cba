/*
 * Builds and paints a cave scene of giant toadstools by overriding hooks of Cave. Milestone,
 * FlankGate and Wing place solid props in a RoomKit, while PaintMiddle and PaintGrowth draw flat
 * pictures with a Brush. Colours come from the palette given to the base constructor, and Accent
 * and Rose are played against each other throughout. Random sizes come from room.Chance in the
 * props and from the caller's dice in the paintings, so the number and order of rolls shape the
 * result.
 */
using Quillmoor.Art.Rooms.Dungeons.Lairs;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>Mushrooms as tall as trees, around one great gate.</summary>
internal sealed class MushroomWood() : Cave(new(0xB890A0, 0x8C6CAC, 0x7860A8, 0xFFC0B8, 0xFFA84A))
{
    /// <summary>
    /// A colour, not a distance: Milestone hands it to room.Fill as the tint of its light.
    /// </summary>
    protected override uint Depth => 0xF0A0D8;

    protected override float HallWidth => 2.6f;

    protected override bool LeadsDeep => true;

    public override void Milestone(RoomKit room)
    {
        using (room.Shining()) Parlor.Web(room, V(0, 2.6f, Behind + .1f), 1.9f);
        // Seven steps climb away from the viewer. Each rises .27 but is .28 thick, so neighbours
        // overlap by .01 and no gap shows; the width shrinks from 2.9 to 2.06.
        for (int i = 0; i < 7; i++)
            room.Box(V(0, .14f + i * .27f, .95f - i * .24f), V(2.9f - i * .14f, .28f, .5f), Rock, .05f, Palette.Light(Rock, .4f));
        foreach (int side in Sides)
        {
            room.Dripstone(V(side * 1.95f, 0, .3f), -3.2f, .6f, Rock);
            room.Dripstone(V(side * 1.6f, 0, .9f), -1.5f, .42f, Rock);
            room.Spider(V(side * .9f, 2.35f + side * .25f, .3f), 3, 1.1f);
            // Two steps rise .54 and go back .48, so the candles stand on steps 0, 2 and 4. Change
            // these numbers together with the steps above, or the candles will float or sink.
            for (int i = 0; i < 3; i++) room.Candle(V(side * (1.3f - i * .06f), .28f + i * .54f, .95f - i * .48f), .35f);
        }

        room.Fill(0, 2.2f, 1.6f, Depth, .9f, 1.2f);
    }

    protected override void FlankGate(RoomKit room)
    {
        foreach (int side in Sides)
        {
            // The big and the small toadstool swap Rose and Accent from side to side, and the
            // light below takes the colour of the big one.
            room.Toadstool(V(side * 3.8f, 0, Stage.Far + 1.2f), 4.2f + side * .1f, side < 0 ? Palette.Rose : Colors.Accent, side * .06f);
            room.Toadstool(V(side * 2.5f, 0, Stage.Far + 1.7f), 1.8f, side < 0 ? Colors.Accent : Palette.Rose, -side * .2f);
            room.Fill(side * 3.4f, 2, Stage.Far + 3, side < 0 ? Palette.Rose : Colors.Accent, .7f, 1.1f);
            room.Spider(V(side * 1.6f - .15f, 2.4f + side * .4f, Stage.Far + 2), 5, 1.2f);
        }
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        // Odd places get a great toadstool; the others keep what Cave puts there.
        if (place % 2 == 1) GreatToadstool(room, side);
        else base.Wing(room, side, place);
    }

    /// <summary>All mushrooms are one, below the ground; and where its threads surface, they shine.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        for (int i = 0; i < 16; i++)
        {
            // Threads start a sixteenth of a turn (about .39) apart and stray by at most .1 each,
            // so neighbours keep their order. One roll of far scales the later points of a thread,
            // and even at 5 the second point (5 * .55 = 2.75) lies beyond the start at 2.7.
            float turn = i * MathF.Tau / 16 + dice.Roll(-.1f, .1f), far = dice.Roll(5, 8);
            (float sin, float cos) = MathF.SinCos(turn);
            using SKPath thread = Soft(false, [new(cos * 2.7f, -7.2f + sin * 3), new(cos * far * .55f + dice.Roll(-.5f, .5f),
                -7.2f + sin * far * .7f),
                new(cos * far * .8f + dice.Roll(-.6f, .6f), -7.2f + sin * far), new(cos * far * 1.1f, -7.2f + sin * far * 1.4f)]);
            uint color = i % 2 == 0 ? Colors.Accent : Palette.Rose;
            // A wide faint trace goes down first as the shine, then a thin light one as the thread
            // itself.
            brush.Trace(thread, color, .3f, .16f);
            brush.Trace(thread, Palette.Light(color, .4f), .07f, .8f);
        }

        // This ring, 2.75 by 3.05, lies just outside the thread starts at 2.7 by 3, and is painted
        // after them so that it covers where they begin.
        for (int i = 0; i < 30; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 30);
            float x = cos * 2.75f + dice.Roll(-.12f, .12f), y = -7.2f + sin * 3.05f + dice.Roll(-.12f, .12f), size = dice.Roll(.1f, .2f);
            uint color = i % 3 == 0 ? Palette.Rose : Colors.Accent;
            // Back to front: glow, shadow, cap, highlight. Brush y grows downward, so the shadow
            // falls below the cap and the highlight sits to its upper left.
            brush.Glow(x, y, size * 3, color, .5f);
            brush.Disc(x + .03f, y + size * .5f, size, Palette.Dark(Colors.Floor, .5f), .6f);
            brush.Disc(x, y, size, color);
            brush.Disc(x - size * .3f, y - size * .3f, size * .3f, Palette.Paper);
        }
    }

    /// <summary>
    /// Later rows are shorter: row 0 gives 1.6 to 3.9, row 1 gives .8 to 3.1.
    /// </summary>
    protected override void PaintGrowth(Brush brush, ref Dice dice, float x, int row, uint color) =>
        PaintToadstool(brush, x, .2f, dice.Roll(1.6f, 3.9f) - row * .8f, color);

    private static void PaintToadstool(Brush brush, float x, float foot, float height, uint color)
    {
        // Everything scales with height. The stalk reaches .8 of it, past the middle of the hat's
        // underside at .74, and the hat is painted last to hide that end.
        float cap = height * .34f, stalk = height * .07f;
        brush.Block(x - stalk, foot - height * .8f, stalk * 2, height * .8f, stalk, color);
        using SKPath hat = Soft(true, [new(x - cap * 1.2f, foot - height * .66f), new(x - cap * .9f, foot - height * 1.02f),
            new(x, foot - height * 1.12f),
            new(x + cap * .9f, foot - height * 1.02f), new(x + cap * 1.2f, foot - height * .66f), new(x, foot - height * .74f)]);
        brush.Shape(hat, Palette.Light(color, .25f), color, 0);
    }

    private void GreatToadstool(RoomKit room, int side)
    {
        // Chosen once, so that both toadstools and the light agree; the small one only leans 40%
        // toward violet.
        uint cap = room.Chance.OneIn(2) ? Colors.Accent : Palette.Rose;
        room.Toadstool(V(side * .7f, 0, 0), room.Chance.Roll(3.2f, 4), cap, side * .06f);
        room.Toadstool(V(-side * .1f, 0, .8f), room.Chance.Roll(1.1f, 1.6f), Palette.Mix(cap, Palette.Violet, .4f), -side * .15f);
        room.Fill(side * .2f, 1.6f, 1, cap, .4f, .8f);
    }
}
