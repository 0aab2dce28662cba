/*
 * Builds what hangs on the walls or from the ceiling: shelves, windows, plants, banners, flags,
 * swords and food. Flat parts lie a few hundredths apart in z, and that distance alone decides
 * which covers which, so a new layer needs a z of its own. Methods with a wall parameter measure
 * depth from it and can also serve a wall in a moved space, while the others are bound to Back or
 * take their own z. Shelf sets its goods down through Ware, and Window puts Flowers on its sill.
 * Shelf and Ware draw from the shared dice, so the order of calls decides what a room looks like.
 */
namespace Quillmoor.Art.Rooms;

/// <summary>What stands on a shelf.</summary>
internal enum Goods
{
    Books,
    Potions,
    Jars,
    /// <summary>
    /// Has no case of its own in Ware but falls under the default, as any further member would.
    /// </summary>
    Gifts,
}

internal sealed partial class RoomKit
{
    /// <summary>A board on the back wall, or on the wall of the space in which parts are placed just now.</summary>
    public void Shelf(float x, float y, float width, Goods goods, float wall = Back)
    {
        using LightScope light = Airy();
        Box(V(x, y, wall + .3f), V(width, .12f, .56f), Palette.Maple, 0, Palette.Sand);
        // The negative height makes the brackets point down from the board.
        foreach (int side in Sides) Peak(V(x + side * width * .38f, y - .05f, wall + .2f), .2f, -.32f, Palette.Oak, Palette.Walnut);
        // Books are .22 wide and nearly touch at .24; the other goods are up to .38 wide and need
        // more room.
        float step = goods == Goods.Books ? .24f : .46f;
        // Starts .26 from the left end and stops .18 before the right one, so a shelf of .44 or
        // less stays empty. With width 2, jars run from -.74 to below .82, which makes three or
        // four, depending on the dice.
        for (float place = .26f - width / 2; place < width / 2 - .18f; place += step * dice.Roll(1, 1.15f))
            Ware(V(x + place, y + .06f, wall + .34f), goods, Palette.Cloth[dice.Below(7)], dice.Roll(.42f, .6f));
    }

    /// <summary>An arched window with curtains and flowers, and the evening behind it.</summary>
    public void Window(float x, float y, float width = 1.3f, float height = 1.9f, uint curtain = Palette.Coral, bool hasMoon = true)
    {
        // Height measures the straight part, with y at its middle; the arch adds half the width on
        // top. At y 3 the default size has its sill at 2.05 and its top at 4.6.
        float half = width / 2, sill = y - height / 2, top = y + height / 2 + half;
        using LightScope airy = Airy();
        using (Shining())
        {
            // The frame shows .13 at each side and above the arch; below, the sill board closes
            // it.
            Doorway(V(x, sill, Back + .03f), width + .26f, top - sill + .13f, Palette.Maple);
            Doorway(V(x, sill, Back + .04f), width, top - sill, 0xE89CB0, 0x3E4AA0);
            // The window's x shifts the wave, so windows in different places show different
            // skylines.
            Skyline(V(x, sill, Back + .05f), width, 6, at => .42f + .14f * MathF.Sin(at * 3 + x), 0x44407E, 0x6A54A0);
            Star(V(x - half * .45f, y + height * .42f, Back + .05f), .11f, Palette.Butter, 4, .35f);
            if (hasMoon) Oval(V(x + half * .42f, y + height * .42f, Back + .05f), .38f, .38f, Palette.Paper);
            else Star(V(x + half * .4f, y + height * .55f, Back + .05f), .15f, Palette.Paper, 4, .35f);
            // Centred between sill and top rather than on y, since the arch reaches further up
            // than the straight part. Its z puts the bars in front of moon and stars.
            Plate(V(x, (top + sill) / 2, Back + .07f), .07f, top - sill, Palette.Parch);
            Plate(V(x, y + .1f, Back + .07f), width, .07f, Palette.Parch);
        }

        Box(V(x, sill - .06f, Back + .18f), V(width + .5f, .14f, .4f), Palette.Maple, 0, Palette.Sand);
        // Each curtain is a turned shape, narrow at about a third of its height as if tied there.
        // It begins at sill + .1 and ends at top + .2, just where the rod hangs.
        foreach (int side in Sides)
            Turned(V(x + side * (half + .1f), sill + .1f, Back + .14f), [new(.22f, 0), new(.09f, height * .35f), new(.27f, top - sill + .1f)],
                curtain, 7, Palette.Light(curtain, .25f));
        // The curtains reach .41 from the wall at their widest, so at .44 the rod passes in front
        // of them.
        Plate(V(x, top + .2f, Back + .44f), width + .95f, .1f, Palette.Brass, Palette.Lamp);
        Flowers(V(x, sill, Back + .3f), .75f);
    }

    /// <summary>A small pot with three blooms.</summary>
    public void Flowers(Vector3 foot, float scale = 1)
    {
        using LightScope light = Shining(.95f);
        using Scope scope = At(foot, default, scale);
        Turned([new(.14f, 0), new(.21f, .3f)], 0xB85A44, 6, 0xE8906A);
        for (int i = -2; i <= 2; i++) Leaf(V(0, .28f, i * .005f), MathF.PI / 2 + i * .55f, .42f, 0x5FA858);
        // The middle bloom stands at .74 and the outer two at .61, because i * i is 1 on both
        // sides.
        for (int i = -1; i <= 1; i++)
            Star(V(i * .24f, .74f - i * i * .13f, .03f), .15f, Palette.Butter, 5, .7f, i == 0 ? Palette.Coral : Palette.Rose);
    }

    /// <summary>A pot on three strings, from which ivy trails.</summary>
    public void Ivy(float x, float y, float z = Back + .7f)
    {
        using LightScope light = Shining(.92f);
        // Two strings lean inwards from the rim and meet .8 above it; the third goes on from
        // there.
        foreach (int side in Sides) Stroke(V(x + side * .3f, y, z), -side * .3f, .8f, .035f, Palette.Sand);
        // Reaches to the room's ceiling, so y has to stay below Ceiling - .8, which is 6.2.
        Stroke(V(x, y + .8f, z), 0, Ceiling - y - .8f, .035f, Palette.Sand);
        Turned(V(x, y - .36f, z), [new(0, 0), new(.26f, .08f), new(.35f, .36f)], 0xB85A44, 7, 0xE8906A);
        for (int i = -2; i <= 2; i++) Leaf(V(x + i * .08f, y - .03f, z + .1f + i * .005f), MathF.PI / 2 - i * .55f, .45f, Palette.Leaf);
        // The vine on the side away from the room's middle gets 1.25 and the other .65. At x 0 the
        // sign is 0 and both get .95.
        foreach (int side in Sides) Vine(V(x + side * .32f, y + .08f, z + .36f), .95f + side * MathF.Sign(x) * .3f);
    }

    /// <summary>Cloth with two tails and a badge, hung from a brass rod at <paramref name="y"/>.</summary>
    public void Banner(float x, float y, uint color, float height = 1.9f, float wall = Back)
    {
        using LightScope light = Shining(.9f);
        uint dark = Palette.Dark(color, .22f);
        Plate(V(x, y - height / 2, wall + .17f), .86f, height, dark, color);
        foreach (int side in Sides)
        {
            // Two tails of .43 fill the cloth's width of .86. The lean moves each tip out to the
            // cloth's edge, which leaves a notch between them.
            Peak(V(x + side * .215f, y - height, wall + .17f), .43f, -.36f, dark, lean: side * .215f);
            Plate(V(x + side * .33f, y - height / 2, wall + .18f), .045f, height, Palette.Brass, Palette.Lamp);
        }

        Plate(V(x, y, wall + .19f), 1.1f, .1f, Palette.Brass, Palette.Lamp);
        Star(V(x, y - height * .55f, wall + .18f), .26f, Palette.Butter, 4, .5f);
    }

    /// <summary>Little flags on a line that sags to the left and to the right of the sign.</summary>
    public void Bunting(float y = 6.45f, float z = -.9f)
    {
        const int Flags = 8;
        // Starting 2.1 from the middle, each line ends at 6.4, just inside half the room's width
        // of 6.5.
        const float Span = 4.3f;
        using LightScope light = Shining(.98f);
        foreach (int side in Sides)
        {
            Vector3 start = V(side * 2.1f, y, z);
            // Zero at both ends and lowest at u .5, where it hangs .55 down.
            Vector2 Line(float u) => new(side * Span * u, -2.2f * u * (1 - u));
            Ribbon(start, Line, Flags, .035f, Palette.Paper);
            for (int i = 0; i < Flags; i++)
            {
                float u = (i + .5f) / Flags;
                // Steps of 5 through seven colours repeat only after seven flags: 0, 5, 3, 1, 6,
                // 4, 2. The length of the name varies the start between rooms without using up
                // dice.
                uint color = Palette.Cloth[(i * 5 + Name.Length + side + 1) % 7];
                // The line's slope is 4.4 * (u - .5) / 4.3, so u - .5 as an angle nearly follows
                // it, mirrored by side.
                using (Tilted(start + new Vector3(Line(u), .01f), side * (u - .5f))) Peak(default, .4f, -.46f, Palette.Light(color, .2f), color);
            }
        }
    }

    /// <summary>Swords in a row.</summary>
    public void Rack(float x, float y)
    {
        using LightScope light = Shining(.92f);
        Box(V(x, y - .45f, Back + .06f), V(2.1f, 1.2f, .1f), Palette.Walnut, .04f, Palette.Oak);
        for (int i = 0; i < 4; i++) Sword(V(x - .72f + i * .48f, y - .85f, Back + .16f), 1.05f + i % 2 * .2f);
    }

    /// <summary>A rail with sausages, onions and herbs.</summary>
    public void Larder(float x, float y, int things, float wall = Back)
    {
        using LightScope light = Shining(.95f);
        Plate(V(x, y, wall + .22f), things * .42f + .2f, .1f, Palette.Oak, Palette.Maple);
        for (int i = 0; i < things; i++)
        {
            // Centres the hooks for odd and even counts alike: three hang at -.42, 0 and .42, four
            // at -.63, -.21, .21 and .63. The 2f matters, as whole numbers would drop the half.
            Vector3 hook = V(x + (i - (things - 1) / 2f) * .42f, y, wall + .15f);
            Stroke(hook, 0, -.3f, .03f, Palette.Sand);
            for (int k = 0; k < 3; k++)
            {
                // The offset is subtracted, so its negative z brings each further piece a little
                // nearer to the viewer.
                if (i % 3 == 1) Leaf(hook - V(0, .2f, -k * .005f), -MathF.PI / 2 + (k - 1) * .35f, .6f, 0x6FAE5A, .2f);
                else if (i % 3 == 0) Blob(hook - V(0, .3f + k * .3f, -k * .01f), .16f, .32f, 0xC8584A, 7);
                else Blob(hook - V(k % 2 * .1f - .05f, .28f + k * .19f, -k * .01f), .23f, .22f, Palette.Parch, 7);
            }
        }
    }

    /// <summary>
    /// Sets one ware down with its foot at the given point. Height is a measure the parts scale by,
    /// not the exact size: a book is 1.1 times as high, a gift .8 times.
    /// </summary>
    private void Ware(Vector3 at, Goods goods, uint color, float height)
    {
        using LightScope light = Shining(goods == Goods.Potions ? 1.1f : .92f);
        switch (goods)
        {
            case Goods.Potions:
                // Only potions roll here, so changing a shelf's goods also shifts later rolls.
                bool isRound = dice.OneIn(2);
                Plate(at + V(0, height * .65f, -.02f), .11f, height * .5f, color, 0xE8F4FF);
                Plate(at + V(0, height * .95f, 0), .14f, .09f, Palette.Oak);
                if (isRound) Blob(at + V(0, .17f, 0), .34f, .33f, color, 8);
                else Doorway(at, .25f, height * .68f, Palette.Dark(color, .15f), Palette.Light(color, .2f));
                Plate(at + V(-.06f, .21f, .01f), .045f, .11f, Palette.Light(color, .75f));
                break;
            case Goods.Books:
                Plate(at + V(0, height * .55f, 0), .22f, height * 1.1f, Palette.Dark(color, .2f), color);
                Plate(at + V(0, height * .85f, .01f), .22f, .05f, Palette.Butter);
                break;
            case Goods.Jars:
                Blob(at + V(0, height * .38f, 0), .35f, height * .78f, Palette.Light(color, .1f), 8);
                Plate(at + V(0, height * .76f, .01f), .27f, .1f, Palette.Parch, Palette.Paper);
                Plate(at + V(0, height * .33f, .01f), .17f, .13f, Palette.Paper);
                break;
            default:
                Plate(at + V(0, height * .4f, 0), .38f, height * .8f, Palette.Dark(color, .15f), Palette.Light(color, .15f));
                Plate(at + V(0, height * .4f, .01f), .07f, height * .8f, Palette.Butter);
                // Both loops point down and lean inwards by .08, so their tips meet in the middle
                // of the lid as a bow.
                foreach (int side in Sides) Peak(at + V(side * .08f, height * .8f + .13f, .01f), .16f, -.14f, Palette.Butter, lean: -side * .08f);
                break;
        }
    }
}
