/*
 * Gives the treasure cellars their common land: a backcloth of stacked chests, a tiled floor with
 * coins heaped along its sides, round steel gates, and wings of chests, ledgers and safes.
 * Stage.Build has the two pictures painted and calls Gate for each entry in Gates; Theme.Dress
 * then reaches Wing once for each place along the sides. Scenes vary it by overriding PaintWall,
 * Riches or IsDeep, and may call PaintBoxes and Strongbox themselves. The pictures draw their
 * chance from the dice, where the order of rolls matters; what is built here varies by side and
 * place instead.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>The mimics' cellar: whatever has a lid may look back.</summary>
internal abstract class Vault(ThemeColors colors) : Theme(colors)
{
    /// <summary>
    /// Indices into this are taken modulo its length or rolled below it, so colours may be added or
    /// removed.
    /// </summary>
    protected static readonly uint[] Lids = [0xC8743C, 0xB8505C, 0x3F8C94, 0x7C5CB0, 0xC8904A];

    public override string Weather => "Fireflies";

    /// <summary>Close enough to the middle that their doors have room to stand open.</summary>
    public override float[] Gates => HasGreatGate ? [0] : [-3.15f, 3.15f];

    /// <summary>The coins lie far into the room.</summary>
    protected virtual bool IsDeep => false;

    /// <summary>
    /// Theme.Dress scales the tall piece by this about its foot, be it landmark, milestone or
    /// tents.
    /// </summary>
    protected override float LandmarkSize => .93f;

    /// <summary>
    /// Worked out at each reading, because Before and AtWar replace Colors after construction; a
    /// stored value would keep the old wall colour.
    /// </summary>
    private uint Metal => Palette.Mix(Colors.Wall, 0xC8C0E0, .55f);

    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        uint dark = Palette.Dark(Colors.Wall, .65f);
        brush.Block(-8, -10, 16, 10, 0, Palette.Dark(Colors.Wall, .75f), Palette.Dark(Colors.Wall, .3f));
        brush.Glow(0, -2.4f, 5.5f, Colors.Light, .4f);
        // Painted over the glow but under the veils, so an override is darkened at head and foot
        // without doing it itself.
        PaintWall(brush, ref dice, dark);
        // Solid at the top and almost gone at y -4.4. It hides that the chests stop at about -5.
        brush.Veil(-8, -10, 16, 5.6f, Palette.Dark(Colors.Wall, .8f), 1, .1f);
        brush.Veil(-8, -1.2f, 16, 1.2f, dark, 0, .5f);
    }

    protected virtual void PaintWall(Brush brush, ref Dice dice, uint dark)
    {
        // From the top row down, for a chest is 1.08 high and the rows are 1.02 apart: each lid
        // must overlap the foot of the chest above it.
        for (int row = 4; row >= 0; row--)
            for (int i = -6; i <= 6; i++)
            {
                // Odd rows move by half a chest, as bricks do. The lowest row stands at .1, just
                // below the picture's foot, so no gap shows there.
                float x = (i + row % 2 * .5f) * 1.12f + dice.Roll(-.06f, .06f), y = row * -1.02f + .1f;
                uint color = Palette.Mix(Palette.Mix(Lids[dice.Below(Lids.Length)], Colors.Wall, .38f), dark, row * .1f);
                PaintChest(brush, x, y, dice.Roll(.98f, 1.08f), color, looks: dice.OneIn(5));
            }
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint floor = Colors.Floor, deep = Palette.Dark(floor, .45f);
        brush.Block(-8, Stage.Far, 16, 24, 0, Palette.Mix(floor, deep, .3f), Palette.Light(floor, .35f));
        PaintTiles(brush, ref dice);
        // What a scene paints in the middle covers the tiles, but drifts and loose coins still
        // fall on top of it.
        PaintMiddle(brush, ref dice);
        foreach (int side in Sides) Drift(brush, ref dice, side);
        // Only x and size are rolled; y advances evenly from -15 to 5.25, so the coins don't
        // gather in one spot.
        for (int i = 0; i < 46; i++) Coin(brush, dice.Roll(-4.4f, 4.4f), -15 + i * .45f, dice.Roll(.09f, .14f));
        brush.Glow(0, -9, 5.4f, Colors.Light, .26f);
        brush.Veil(-8, -16, 16, 1.1f, deep, .7f, 0);
    }

    /// <summary>A round strong-room, its door thrown open.</summary>
    public override void Gate(RoomKit room, int number)
    {
        // The great gate is larger and stands open, with neither door nor eyes. Either size has
        // its ring reach a little below the ground: 1.35 - 1.08 - .42 is -.15.
        bool isOld = HasGreatGate;
        float middle = isOld ? 1.75f : 1.35f, radius = isOld ? 1.55f : 1.08f;
        using (room.Shining())
        {
            // Slightly wider than the opening, so that its edge stays hidden behind the ring.
            room.Oval(V(0, middle, .05f), radius * 2.1f, radius * 2.1f, 0x3A2452, 24, 0x24163E);
            room.Hoop(V(0, middle, .07f), radius * .8f, .1f, 0x5A4078, 24);
        }

        // Turned spins its profile about the upright axis. The quarter turn lays that axis towards
        // the viewer, so the profile's heights become depths, up to .52.
        using (room.At(V(0, middle, 0), V(MathF.PI / 2, 0, 0)))
            room.Turned(
                [new(radius + .42f, 0), new(radius + .42f, .4f), new(radius + .32f, .52f), new(radius + .1f, .52f), new(radius, .4f),
                    new(radius, .1f)],
                Metal, 28, Palette.Light(Metal, .4f));
        // The half step puts the first stud at 15 degrees, which keeps top and bottom free. At .55
        // they lie just before the ring's face.
        using (room.Shining())
            for (int i = 0; i < 12; i++)
                room.Oval(V(0, middle, .55f) + new Vector3(Around((i + .5f) * MathF.Tau / 12) * (radius + .22f), 0), .2f, .2f,
                    Palette.Butter, 8, Palette.Brass);
        if (!isOld)
        {
            // Gates count from the left, so 0 hangs its door on the left and any other number on
            // the right, away from the middle. The leaf sits 1.1 out from the hinge and swings
            // about a point near its rim.
            int side = number == 0 ? -1 : 1;
            using Scope hinge = room.At(V(side * 1.4f, middle, .5f), V(0, -side * .95f, 0));
            using Scope leaf = room.At(side * 1.1f, 0, 0);
            using (room.At(V(0, 0, -.22f), V(MathF.PI / 2, 0, 0)))
                room.Turned([new(1.25f, 0), new(1.25f, .26f), new(1.12f, .38f), new(0, .38f)], Palette.Brass, 24, Palette.Lamp);
            using LightScope light = room.Shining();
            // The brass body ends at .16. Each layer from here on lies .02 further forward, so
            // that none flickers through another.
            room.Oval(V(0, 0, .18f), 1.9f, 1.9f, Palette.Light(Metal, .2f), 20, Metal);
            room.Star(V(0, 0, .2f), .85f, Palette.BrassDark, 6, .2f);
            room.Hoop(V(0, 0, .22f), .52f, .14f, Palette.Lamp, 16);
            room.Oval(V(0, 0, .24f), .34f, .34f, Palette.Coral, 10);
        }

        if (!isOld) Eyes(room, 1.35f, .1f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        // The open doors of the side gates take up this place.
        if (place == 0 && !HasGreatGate) return;
        // Going out from the far end, the left side has turns 0, 1, 2 and the right 1, 2, 0, so
        // two of a kind don't face each other. Place 4 on the right would be a strongbox, (4 + 1)
        // % 3 = 2, but is handled first.
        int turn = (place + (side > 0 ? 1 : 0)) % 3;
        if (side > 0 && place == 4)
        {
            // whoever heals would disappear behind anything tall
            using (room.At(.6f, 0, 0)) Clump(room);
        }
        else if (turn == 0) Chests(room, side, place);
        else if (turn == 1) Riches(room, side);
        else Strongbox(room, side, 2.5f);
    }

    public override void Clump(RoomKit room) => room.Gold(default, 1, .45f);

    /// <summary>More chests than anybody has keys for.</summary>
    private static void Chests(RoomKit room, int side, int place)
    {
        // The chests shrink from 1.6 to 1.36 on the way up, and the middle one is shifted and
        // turned differently, so that the stack looks piled by hand.
        for (int i = 0; i < 3; i++)
            using (room.At(side * (.35f - i % 2 * .25f), i * 1.12f, -.1f * i, -side * (.45f - i % 2 * .3f)))
                room.Chest(default, Lids[(place + i) % Lids.Length], 1.6f - i * .12f);
        // The stack uses three lids in a row from place on; + 3 gives this one a fourth colour.
        using (room.At(-side * .4f, 0, 1.15f, -side * .5f)) room.Chest(default, Lids[(place + 3) % Lids.Length], 1.15f);
    }

    /// <summary>Somebody has kept count of everything, by candlelight.</summary>
    protected virtual void Riches(RoomKit room, int side)
    {
        for (int i = 0; i < 7; i++)
            using (room.At(-side * (.1f + i % 3 * .07f), i * .3f, .3f, side * (i % 3 - 1) * .16f))
            {
                // Steps of two through five lids pass all of them before one returns: 0, 2, 4, 1,
                // 3 on the left. The right side starts at 1.
                uint cover = Lids[(i * 2 + (side > 0 ? 1 : 0)) % Lids.Length];
                room.Box(V(0, .15f, 0), V(1.5f, .28f, 1.1f), cover, .05f, Palette.Light(cover, .25f));
                // Narrower and thinner than the cover but .04 further forward, so the pages show
                // at the front.
                room.Box(V(0, .15f, .04f), V(1.36f, .17f, 1.1f), Palette.Parch, .01f, Palette.Paper);
            }

        // The seventh book ends at 2.09; with another number of books, both candles and their
        // light must move too.
        room.Candle(V(-side * .25f, 2.1f, .45f), .6f);
        room.Candle(V(side * .1f, 2.1f, .3f), .4f);
        room.Fill(-side * .3f, 2.6f, 1.2f, Palette.Lamp, .5f, .9f);
        room.Gold(V(-side * .2f, 0, 1.4f), 1.6f, .65f);
    }

    /// <summary>A safe as tall as a cupboard.</summary>
    protected void Strongbox(RoomKit room, int side, float high)
    {
        using Scope scope = room.At(0, 0, 0, -side * .3f);
        // The dial's height follows high, but its size doesn't: with a width of 1.5 it needs a
        // safe of about 1.6 or more to fit on the front.
        room.Box(V(side * .3f, high / 2, 0), V(2, high, 1.5f), Metal, .16f, Palette.Light(Metal, .3f));
        using LightScope light = room.Shining(.95f);
        // The front is at .75, so the dial begins .03 before it and its parts step forward from
        // there.
        Vector3 middle = V(side * .15f, high * .52f, .78f);
        room.Oval(middle, 1.5f, 1.5f, Palette.Light(Metal, .3f), 20, Palette.Dark(Metal, .25f));
        room.Hoop(middle + V(0, 0, .02f), .72f, .12f, Palette.Lamp, 20);
        room.Star(middle + V(0, 0, .03f), .52f, Palette.BrassDark, 5, .22f);
        room.Oval(middle + V(0, 0, .05f), .3f, .3f, Palette.Butter, 10, Palette.Brass);
    }

    /// <summary>
    /// x is the chest's middle and y its foot, with up being negative. Width stretches it sideways
    /// only; the height stays 1.08.
    /// </summary>
    private static void PaintChest(Brush brush, float x, float y, float width, uint color, bool looks)
    {
        float half = width / 2;
        brush.Block(x - half, y - .56f, width, .56f, .06f, Palette.Light(color, .08f), Palette.Dark(color, .25f));
        using SKPath lid = Soft(true, [new(x - half, y - .5f), new(x - half, y - .85f), new(x - half * .5f, y - 1.08f),
            new(x + half * .5f, y - 1.08f),
            new(x + half, y - .85f), new(x + half, y - .5f)]);
        brush.Shape(lid, Palette.Light(color, .35f), color, 0);
        brush.Block(x - half, y - .6f, width, .1f, .02f, Palette.Dark(color, .6f));
        foreach (int side in Sides) brush.Block(x + side * half * .62f - .05f, y - .95f, .1f, .92f, .03f, Palette.Mix(Palette.Brass, color, .35f));
        // The eyes lie in the dark seam between -.6 and -.5, as if the lid were raised a crack,
        // and take the place of the lock.
        if (looks)
            foreach (int side in Sides) brush.Disc(x + side * .13f, y - .56f, .085f, Palette.Lamp);
        else brush.Disc(x, y - .5f, .09f, Palette.Mix(Palette.Lamp, color, .2f));
    }

    /// <summary>A wall of small doors, each with its number and its lock.</summary>
    protected void PaintBoxes(Brush brush, ref Dice dice)
    {
        for (int row = 0; row < 7; row++)
            for (int i = -7; i <= 7; i++)
            {
                float x = i * .92f, y = row * -.72f - .06f;
                // Rolled before the door is known to be open or shut, so both kinds make the same
                // calls on the dice.
                uint color = Palette.Mix(Palette.Dark(Metal, .25f), Colors.Wall, dice.Roll(.2f, .7f));
                if (dice.OneIn(9))
                {
                    brush.Block(x - .42f, y - .64f, .84f, .62f, .05f, Palette.Dark(Colors.Wall, .65f));
                    foreach (int side in Sides) brush.Disc(x + side * .13f, y - .3f, .08f, Palette.Lamp);
                    continue;
                }

                brush.Block(x - .42f, y - .64f, .84f, .62f, .05f, Palette.Light(color, .3f), Palette.Dark(color, .2f));
                brush.Block(x - .36f, y - .58f, .72f, .5f, .04f, color);
                brush.Disc(x + .2f, y - .32f, .08f, Palette.Lamp);
                brush.Block(x - .28f, y - .4f, .3f, .14f, .02f, Palette.Mix(Palette.Butter, color, .3f));
            }
    }

    /// <summary>Marble laid on its corners, with brass where four of them meet.</summary>
    private void PaintTiles(Brush brush, ref Dice dice)
    {
        const float Half = .98f;
        for (int row = 0; row < 28; row++)
            for (int i = -3; i <= 3; i++)
            {
                // Neighbours in a row are a full diagonal of 1.96 apart and odd rows move by half
                // of it, so the tiles interlock. 28 rows reach y 8.6, past the near end of the
                // picture.
                float x = (i + row % 2 * .5f) * Half * 2, y = Stage.Far + row * Half * .93f;
                bool isPale = row % 2 == 0;
                uint color = Palette.Mix(
                    isPale ? Palette.Light(Colors.Floor, .22f) : Colors.Floor, Colors.Wall, (isPale ? 0 : .22f) + dice.Roll(0, .16f));
                using SKPath tile = Shapes.Around(4, k => Shapes.At(x, y, Half * .91f, k * MathF.PI / 2));
                brush.Shape(tile, color);
                // Midway to the next tile in the row, where the corners of the rows above and
                // below come together as well.
                brush.Disc(x + Half, y, .1f, Palette.Mix(Palette.Brass, Colors.Floor, .3f));
            }
    }

    /// <summary>What has been swept aside so that people can fight.</summary>
    private void Drift(Brush brush, ref Dice dice, int side)
    {
        SKPoint[] line = new SKPoint[12];
        for (int i = 0; i < line.Length; i++)
        {
            float y = -17 + i * 2.2f;
            float bay = IsDeep ? 1.1f * MathF.Abs(MathF.Sin(i * .8f + side)) : 0;
            // The edge is 5.05 aside at the far end and comes in to 4 from y -2 on, before the
            // roll. A deep drift bulges up to 1.1 further in; side within the sine makes the two
            // edges differ.
            line[i] = new(side * (4 - MathF.Min(0, y + 2) * .07f - bay + dice.Roll(-.3f, .3f)), y);
        }

        using SKPath drift = Soft(true, [.. line, new(side * 10, 10), new(side * 10, -18)]);
        // The shadow goes first, moved towards the middle and down, so that a strip of it stays
        // visible beside the heap.
        using (brush.At(-side * .05f, .16f)) brush.Shape(drift, Palette.Dark(Colors.Floor, .5f), .5f);
        brush.Shape(drift, 0xE09A40);
        // Coins start at about the innermost the edge can come, 4 - 1.1 - .3 = 2.6 when deep, and
        // the scope cuts off what falls outside. Whoever changes the bay must change that range
        // too, or a bare strip remains.
        using (brush.Inside(drift))
            for (int i = 0; i < 150; i++)
                Coin(brush, side * dice.Roll(IsDeep ? 2.6f : 3.6f, 5.3f), -15.8f + i * .14f, dice.Roll(.14f, .22f));
        brush.Trace(drift, Palette.Butter, .07f, .7f);
    }

    private static void Coin(Brush brush, float x, float y, float radius)
    {
        // Shadow, coin and shine, in this order: the first peeps out below, the last sits up and
        // to the left.
        brush.Disc(x + .02f, y + radius * .4f, radius, 0x8A4A3A, .6f);
        brush.Disc(x, y, radius, Palette.Honey);
        brush.Disc(x - radius * .1f, y - radius * .12f, radius * .66f, Palette.Butter, .8f);
    }
}
