/*
 * Builds five tools around one height, so that halo and wings fit them all. Each method adds its
 * tool first and calls Blessing last: that sets the hinge, and any shape added after it would move
 * with the wings. In its resting clip PropClips beats the wings by narrowing the part along x, and
 * bobs the whole.
 */
using static Quillmoor.Art.Figures.FigureKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Props;

/// <summary>What a fallen hero leaves behind: the tool of the class, with a halo and little wings to follow the party on.</summary>
internal static class Relics
{
    private const float Middle = .75f;

    public static void Sword(PropKit prop)
    {
        prop.Finish(Glossy);
        // The blade is a flattened ball that points down, from 1.05 to .17, with the guard across
        // it at .92.
        prop.Ball(V(0, Middle - .14f, 0), V(.11f, .44f, .04f), Palette.Steel, 8, 6, top: Palette.White);
        prop.Rod(V(-.18f, Middle + .17f, 0), V(.18f, Middle + .17f, 0), .05f, .05f, Palette.Brass, 6);
        prop.Rod(V(0, Middle + .17f, 0), V(0, Middle + .36f, 0), .045f, .045f, Palette.Leather, 6);
        prop.Ball(V(0, Middle + .4f, 0), .07f, Palette.Coral, 7, 5);
        Blessing(prop);
    }

    public static void Shield(PropKit prop)
    {
        prop.Disc(V(0, Middle, 0), .31f, .1f, Palette.Sky);
        prop.Finish(Glossy);
        prop.Hoop(V(0, Middle, 0), .31f, .055f, Palette.Steel, 14);
        prop.Star(V(0, Middle, 0), .19f, .2f, Palette.Lamp);
        Blessing(prop);
    }

    public static void Quiver(PropKit prop)
    {
        // The points count up from the base at Middle - .4, so the top is at Middle + .1, above
        // the arrows' lower ends at Middle.
        prop.Turned(V(0, Middle - .4f, 0), [new(0, 0), new(.12f, .04f), new(.16f, .5f), new(0, .5f)], 0x3E8E5A, 9, Palette.Leaf);
        prop.Turned(V(0, Middle + .03f, 0), [new(.17f, 0), new(.175f, .08f)], Palette.Brass, 9);
        for (int i = -1; i <= 1; i++)
        {
            prop.Rod(V(i * .05f, Middle, 0), V(i * .13f, Middle + .3f, 0), .022f, .022f, Palette.Sand, 4);
            prop.Ball(V(i * .14f, Middle + .33f, 0), V(.055f, .1f, .03f), i == 0 ? Palette.Paper : Palette.Coral, 6, 4);
        }

        Blessing(prop);
    }

    public static void Orb(PropKit prop)
    {
        prop.Finish(Glossy);
        prop.Turned(V(0, Middle - .38f, 0), [new(0, 0), new(.18f, 0), new(.08f, .1f), new(.2f, .24f)], Palette.Brass, 9, Palette.Lamp);
        prop.Ball(V(0, Middle + .06f, 0), V(.26f, .26f, .26f), Palette.Violet, 12, 8, top: 0xE0B8FF);
        prop.Finish(Glowing);
        prop.Star(V(0, Middle + .06f, .23f), .1f, .08f, Palette.Butter);
        Blessing(prop);
    }

    public static void Lantern(PropKit prop)
    {
        prop.Finish(Glossy);
        prop.Turned(V(0, Middle - .32f, 0), [new(0, 0), new(.2f, 0), new(.17f, .09f)], Palette.Brass, 8);
        prop.Turned(V(0, Middle + .13f, 0), [new(0, 0), new(.25f, 0), new(.07f, .16f), new(0, .17f)], Palette.Brass, 8);
        prop.Hoop(V(0, Middle + .36f, 0), .07f, .022f, Palette.Brass, 8);
        prop.Finish(Glowing);
        // The glass overlaps the base and the roof by .01 each, which hides its open ends. It
        // comes after them because the glow would otherwise spread to the brass.
        prop.Turned(V(0, Middle - .24f, 0), [new(.15f, 0), new(.19f, .38f)], Palette.Honey, 8, Palette.Butter);
        Blessing(prop);
    }

    private static void Blessing(PropKit prop)
    {
        prop.Finish(Glowing);
        // A turn of 1.35, just short of a quarter, lays the upright ring almost flat.
        using (prop.At(V(0, Middle + .6f, 0), V(1.35f, 0, 0))) prop.Hoop(default, .17f, .028f, Palette.Lamp);
        prop.Finish(Dull);
        prop.Hinged(V(0, Middle, -.08f));
        // Three feathers a side, mirrored by the sign. From top to bottom they tilt by .75, .33
        // and -.09 radians, and their half lengths shrink from .22 to .185 and .15.
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                using (prop.At(V(side * .16f, Middle, -.08f), V(0, 0, side * (.75f - i * .42f))))
                    prop.Ball(V(side * (.26f - i * .03f), 0, 0), V(.22f - i * .035f, .07f, .035f), Palette.White, 6, 4);
    }
}
