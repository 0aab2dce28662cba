/*
 * Shows a tiled floor that breaks up towards a mushroom with a door, on top of what the Cave base
 * class provides. Wing swaps the base's side pieces for CellarGoods at places above 2 and leaves
 * the rest to the base. PaintMiddle lays tiles, stepping stones, moss and paw prints in that
 * order, each over the last. The tiles decide by dice whether they are there at all, and since the
 * Dice is shared by ref, a change there alters the moss and stones too.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>The cellar's last barrels and tiles, before a mushroom with a door.</summary>
internal sealed class CellarsEnd() : Cave(new(0xB89484, 0x9A7C9C, 0x7868A8, 0xFFC890, 0x4FD0C0))
{
    private const uint Tile = 0xC09A94;

    protected override uint Depth => 0xFFC07A;

    public override void Landmark(RoomKit room)
    {
        room.Toadstool(V(0, 0, .1f), 3.9f, Colors.Accent, .04f);
        foreach (int side in Sides) room.Toadstool(V(side * 1.05f, 0, .5f), 1.7f + side * .35f, Palette.Rose, -side * .25f);
        using (room.Shining(.95f))
        {
            room.Doorway(V(0, 0, .88f), .62f, .95f, Palette.Oak, Palette.Maple);
            room.Blob(V(-.05f, 1.6f, .66f), .36f, .36f, Palette.Lamp, 9);
        }

        room.Fill(0, 2.2f, 1.6f, Colors.Accent, .8f, 1.2f);
    }

    /// <summary>The last that the inn ever put down here.</summary>
    public override void Milestone(RoomKit room)
    {
        const float Size = 1.3f, Apart = 1.24f;
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 3 - row; i++)
                room.Cask((i - (2 - row) / 2f) * Apart, row * 1.04f, -row * .12f, Size, (i + row) % 3 == 0 ? Palette.Coral : Palette.Leaf);
        // The heights of this mouse and of the candle are set by hand to suit the pile, so they
        // must follow if Size or the row height of 1.04 changes.
        room.Mouse(V(.9f, 2.15f, .3f), 1.2f);
        room.Mouse(V(-1.65f, 0, 1), 1.4f, hasCheese: true);
        room.Candle(V(-.75f, 2.18f, .35f), .4f);
        room.Fill(0, 2.4f, 2, Palette.Lamp, .8f, 1.2f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (place > 2) CellarGoods(room, side, place);
        else base.Wing(room, side, place);
    }

    /// <summary>The cellar's floor ends here, tile by tile, and paws have carried its flour to the dens.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        for (int row = 0; row < 17; row++)
            for (int i = -4; i <= 4; i++)
            {
                // Odd rows shift by half a tile, .625, as in brickwork. lost grows with the row
                // and, more slowly, towards the sides.
                float y = 7.3f - row * 1.02f, x = (i + row % 2 * .5f) * 1.25f, lost = row / 15f + MathF.Abs(x) * .05f;
                // The chance to lose a tile grows with the square of lost. In the middle of row 0
                // the limit is 0 and the tile stays; in row 8 it is (8 / 15)² * 1.2, about .34. A
                // lost tile makes no further rolls.
                if (dice.Roll() < lost * lost * 1.2f) continue;
                // Tiles that remain lie looser the farther they are: in row 10 loose is .12, so a
                // tile may shift .24 across and .12 along, and turn by 7.2.
                float loose = row * .012f;
                using (brush.At(x + dice.Roll(-loose, loose) * 2, y + dice.Roll(-loose, loose), 1, dice.Roll(-60, 60) * loose))
                {
                    uint color = Palette.Mix(Tile, Palette.Mix(Palette.Sand, Palette.Mauve, .5f), dice.Roll(0, .6f));
                    // Three blocks make one tile: a dark one that shows below, a light one .07
                    // higher, and a smaller face that leaves the light one as a rim. At 1.16 wide
                    // they leave a joint of .09, as tiles lie 1.25 apart.
                    brush.Block(-.56f, -.4f, 1.16f, .94f, .12f, Palette.Dark(color, .5f), .8f);
                    brush.Block(-.58f, -.47f, 1.16f, .92f, .1f, Palette.Light(color, .35f), color);
                    brush.Block(-.5f, -.38f, 1.02f, .8f, .08f, color, .8f);
                    if (dice.OneIn(4)) brush.Crack(ref dice, new(-.5f, dice.Roll(-.3f, .3f)), new(.5f, dice.Roll(-.3f, .3f)), .035f,
                        Palette.Dark(color), Palette.Paper);
                }
            }

        // from its door the mushroom's owner has laid a way of his own, as far as the tiles
        for (int i = 0; i < 13; i++)
            brush.Slab(ref dice, MathF.Sin(i * .8f) * .3f, -14.3f + i * .82f, .34f, .24f, Palette.Mix(Colors.Accent, Tile, .62f), 8);
        for (int i = 0; i < 16; i++)
        {
            float x = dice.Roll(2.7f, 4.6f) * (i % 2 * 2 - 1), y = -15 + i * .95f;
            using SKPath moss = Lump(ref dice, x, y, dice.Roll(.4f, .9f), dice.Roll(.25f, .5f), .25f);
            brush.Shape(moss, Palette.Mix(Colors.Accent, Colors.Floor, .45f), .55f);
            for (int k = 0; k < 3; k++) brush.Disc(x + dice.Roll(-.4f, .4f), y + dice.Roll(-.2f, .2f), .07f, Palette.Light(Colors.Accent, .5f), .9f);
        }

        foreach (int side in Sides)
        {
            // Both trails start near the flour that is painted next and end far back at y = -14.6.
            Paws(brush, side * 1.2f, -.5f, side * 3.5f, -14.6f, Palette.Paper);
            brush.Glow(side * 1.3f, -.3f, .9f, Palette.Paper, .7f);
        }
    }

    private static void Paws(Brush brush, float x, float y, float toX, float toY, uint color)
    {
        const int Steps = 26;
        for (int i = 0; i < Steps; i++)
        {
            // way puts the prints .17 to either side of the path by turns, as left and right feet.
            // u stops at 25 / 26, short of the end, and fade sinks from .85 to about .27 as the
            // flour wears off.
            float u = i / (float)Steps, way = (i % 2 - .5f) * .34f, fade = .85f - .6f * u;
            float at = x + (toX - x) * u + .7f * MathF.Sin(u * 6) + way, up = y + (toY - y) * u;
            brush.Disc(at, up, .1f, color, fade);
            // toe * toe sets the outer toes .04 back from the middle one. The toes lie towards
            // smaller y, so the prints point forwards only if toY is less than y.
            for (int toe = -1; toe <= 1; toe++) brush.Disc(at + toe * .09f, up - .17f + toe * toe * .04f, .045f, color, fade);
        }
    }

    /// <summary>Seen from above and half outside the picture, only what shows its face is known for what it is.</summary>
    private static void CellarGoods(RoomKit room, int side, int place)
    {
        if (place % 2 == 0)
        {
            for (int i = 0; i < 2; i++) room.Cask(side * (i * 1.3f - .35f), 0, 0, 1.4f, i == 0 ? Palette.Leaf : Palette.Coral);
            // The two casks below stand at side * -.35 and side * .95, so side * .3 is midway
            // between them.
            room.Cask(side * .3f, 1.12f, -.1f, 1.4f, Palette.Honey);
            return;
        }

        room.Crate(-side * .1f, 0, 0, 1.25f);
        room.Sack(-side * .45f, 0, 1.15f, 1.2f);
        // The peeping mouse belongs to place 3 alone; other odd places get just the crate and
        // sack.
        if (place != 3) return;
        using (room.Alive(V(side * .2f, 1.5f, .1f), Movement.Peek(.6f, 3, side * .2f))) room.Mouse(V(side * .2f, 1.5f, .1f), 1.2f);
    }
}
