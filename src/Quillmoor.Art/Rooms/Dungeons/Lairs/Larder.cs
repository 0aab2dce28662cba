/*
 * Sets a cheese throne in a cave, with stolen food at the sides and a stained tablecloth for a
 * floor. Landmark builds the throne from a lit backrest, a seat and side towers, with Cutlery
 * fanned out behind. Den.Wing calls Hoard for the sides unless place plus side divides by three,
 * when the plain cave wing appears instead. PaintMiddle paints the cloth in layers, and its clip
 * decides what stays on the cloth and what may fall beside it.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>The rats' larder. The Big Cheese sits in one himself, and his spoons and forks are the inn's.</summary>
internal sealed class Larder() : Den(new(0xA8888C, 0x7C6090, 0x6C5898, 0xFFC070, 0xF7C84A))
{
    protected override uint Depth => 0xFFB850;

    public override void Landmark(RoomKit room)
    {
        uint rind = 0xD8683A, cheese = Palette.Honey;
        Dais(room, Colors.Wall);
        using (room.Shining())
        using (room.At(0, .13f, 0, 0, .84f))
        {
            // Pieces lean .76, 1.14 and 1.52 radians from upright on both sides, forks at i 2 and
            // 4, spoons at 3. They pivot behind the cheese's center, and a length of 1.9 carries
            // their heads past its edge at 1.65.
            foreach (int side in Sides)
                for (int i = 2; i <= 4; i++)
                    using (room.Tilted(V(0, 2.05f, -.6f), -side * i * .38f)) Cutlery(room, 1.9f, i % 2 == 0);
            room.Blob(V(0, 2.05f, -.5f), 3.3f, 3.3f, rind, 24);
            room.Blob(V(0, 2.08f, -.47f), 2.95f, 2.95f, cheese, 24);
            foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(-.95f, 2.35f, .5f), (.9f, 2.7f, .42f),
                (1.1f, 1.8f, .34f),
                (-.45f, 3.05f, .34f), (-1.05f, 1.65f, .3f), (.25f, 2.45f, .3f)])
            {
                room.Oval(V(x, y, -.45f), size, size, Palette.Butter, 12);
                // The hollow is less tall than the pale oval but shifted up until their tops meet:
                // at size .5 both end .25 above the center, while below a pale lip of .1 remains.
                room.Oval(V(x, y + size * .1f, -.44f), size * .9f, size * .8f, 0xC9782E, 12, 0xE0983A);
            }
        }

        room.Box(V(0, .95f, .1f), V(1.7f, .7f, .9f), rind, .1f, cheese);
        room.Box(V(0, 1.36f, .12f), V(1.45f, .2f, .85f), 0xC94B63, .09f, Palette.Coral);
        Crown(room, .75f, 3.08f);
        foreach (int side in Sides)
        {
            for (int i = 0; i < 3; i++)
                room.Turned(V(side * (1.75f + i % 2 * .08f), .28f + i * .36f, .3f), [new(.46f, 0), new(.5f, .18f), new(.46f, .35f), new(0, .35f)],
                    i == 1 ? rind : cheese, 14, Palette.Lamp);
            // Three wheels .35 thick, set .36 apart from .28 up, end at 1.35, so the mouse stands
            // at 1.36. It bobs about that same point.
            Vector3 watch = V(side * 1.75f - .1f, 1.36f, .4f);
            using (room.Alive(watch, Movement.Bob(.05f, 9, side * .2f))) room.Mouse(watch);
        }

        room.Fill(0, 3, 2, Palette.Lamp, .7f, 1.2f);
    }

    /// <summary>The rats dine on the inn's best tablecloth.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        using SKPath cloth = Soft(true, [new(-3.9f, -12.6f), new(-1.5f, -12.3f), new(1.2f, -12.7f), new(3.8f, -12.4f), new(4.1f, -9.4f),
            new(3.8f, -6.2f), new(4.1f, -2.6f),
            new(3.7f, .3f), new(1.3f, 0), new(-1.3f, .5f), new(-3.9f, .1f), new(-4.1f, -3), new(-3.8f, -6.4f), new(-4.2f, -9.6f)]);
        using (brush.At(.08f, .2f)) brush.Outline(cloth, Palette.Dark(Colors.Floor, .6f), .1f, .6f);
        uint pale = Palette.Mix(Palette.Parch, Colors.Floor, .35f), red = Palette.Mix(0xC94B63, Colors.Floor, .4f);
        brush.Shape(cloth, pale);
        // The clip lets straight bands run past the wavy edge. They are partly see-through, so
        // where the two loops of bands cross the red deepens, and that makes the check.
        using (brush.Inside(cloth))
        {
            for (int i = -5; i <= 5; i++) brush.Block(i * .9f - .22f, -13, .45f, 14, 0, red, .36f);
            for (int i = 0; i < 15; i++) brush.Block(-5, -12.9f + i * .93f, 10, .47f, 0, red, .36f);
            brush.Mottle(ref dice, new(-4, -12, 4, 0), 14, 2, Palette.Light(pale, .6f), Palette.Dark(red), .34f);
            for (int i = 0; i < 5; i++)
            {
                using SKPath stain = Lump(ref dice, dice.Roll(-3.4f, 3.4f), dice.Roll(-11.5f, -.5f), dice.Roll(.3f, .7f), dice.Roll(.25f, .6f), .22f);
                brush.Shape(stain, i % 2 == 0 ? 0x9A4A7Au : 0xB8804Au, .3f);
            }

            // Still inside the clip, so only the inner half of these strokes shows and the hem
            // can't spill onto the floor.
            brush.Trace(cloth, Palette.Light(pale, .6f), .3f, .85f);
            brush.Trace(cloth, red, .07f, .9f);
        }

        // Crumbs have to wait until the clip ends: they lie as far out as 4.6, while the cloth
        // stops at about 4.
        for (int i = 0; i < 26; i++)
        {
            float x = dice.Roll(2.4f, 4.6f) * (i % 2 * 2 - 1), y = dice.Roll(-13, 1), size = dice.Roll(.09f, .2f);
            using SKPath crumb = Lump(ref dice, x, y, size, size * .8f, .3f, 6);
            brush.Outline(crumb, Palette.Dark(Colors.Floor, .5f), .03f, .7f);
            brush.Shape(crumb, Palette.Butter, Palette.Honey, 0);
        }
    }

    /// <summary>What has gone missing upstairs.</summary>
    protected override void Hoard(RoomKit room, int side, int place)
    {
        // Wheels narrow from .82 to .62 at the foot and rise by .62 for a thickness of .6. The
        // tower ends at 1.84, just under the mouse that odd places put on it at 1.86.
        for (int i = 0; i < 3; i++)
            room.Turned(V(side * (.5f - i * .1f), i * .62f, 0), [new(.82f - i * .1f, 0), new(.9f - i * .1f, .3f), new(.82f - i * .1f, .6f),
                new(0, .6f)],
                i == 1 ? Palette.Coral : Palette.Honey, 12, Palette.Lamp);
        if (place % 2 == 0) room.Barrel(-side * .35f, 0, .95f, .85f);
        else room.Mouse(V(side * .4f, 1.86f, .2f), 1.3f);
    }

    private static void Cutlery(RoomKit room, float length, bool isFork)
    {
        // Centering the shaft at half its length puts its end on the origin, so a caller can fan
        // pieces out by tilting them around that point.
        room.Plate(V(0, length / 2, 0), .13f, length, Palette.Steel, Palette.White);
        if (!isFork)
        {
            room.Oval(V(0, length + .1f, .01f), .42f, .62f, Palette.White, 10, Palette.Steel);
            return;
        }

        room.Plate(V(0, length - .05f, .01f), .44f, .14f, Palette.White);
        for (int i = -1; i <= 1; i++) room.Plate(V(i * .16f, length + .2f, .01f), .09f, .5f, Palette.White);
    }
}
