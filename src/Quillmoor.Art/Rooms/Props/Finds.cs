/*
 * Builds the small props that lie about in a room, each from a few turned profiles, balls, rods
 * and discs. PropArt picks a method by name, gives it a fresh kit and makes a mesh of what the
 * method has added. The kit keeps its finish until the next Finish call, so the order of shapes
 * decides how they shine. None of these props calls Hinged, so the clips move them by the whole
 * bone.
 */
using static Quillmoor.Art.Figures.FigureKit;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Props;

/// <summary>What guests drop and a finger picks up. Each is half a unit high about its middle, and looks good from both sides.</summary>
internal static class Finds
{
    public static void Beaker(PropKit prop)
    {
        prop.Finish(Glossy);
        prop.Turned([new(0, -.25f), new(.17f, -.24f), new(.21f, -.14f), new(.15f, -.02f)], Palette.Teal, 10, 0x8CF0A8);
        prop.Turned([new(.15f, -.02f), new(.065f, .08f), new(.065f, .19f), new(.09f, .21f), new(0, .21f)], 0xD8F0FF, 10);
        prop.Finish(Dull);
        prop.Rod(V(0, .2f, 0), V(0, .28f, 0), .05f, .06f, Palette.Maple, 7, isRound: false);
    }

    public static void SnowGlobe(PropKit prop)
    {
        prop.Turned([new(0, -.25f), new(.19f, -.25f), new(.15f, -.12f)], Palette.Oak, 10);
        prop.Finish(Glossy);
        prop.Ball(V(0, .05f, 0), V(.2f, .2f, .2f), Palette.Paper, 12, 8, top: 0x3F96DC);
        // With a thickness of .46 the ridges lie .23 from the middle, outside the ball's radius of
        // .2, so the star breaks through on both faces.
        prop.Star(V(0, .08f, 0), .11f, .46f, Palette.Paper);
    }

    public static void Scroll(PropKit prop)
    {
        using Scope tilted = prop.At(default, V(0, 0, -.9f));
        prop.Rod(V(0, -.26f, 0), V(0, .26f, 0), .1f, .1f, Palette.Parch, 9, Palette.Paper, isRound: false);
        prop.Rod(V(0, -.31f, 0), V(0, .31f, 0), .04f, .04f, Palette.Oak, 6);
        prop.Turned([new(.11f, -.04f), new(.11f, .04f)], Palette.Coral, 9);
        prop.Finish(Glossy);
        // The tilt still holds here. The seal reaches .135 to each side, past the roll's radius of
        // .1, so it shows from front and back.
        prop.Disc(default, .075f, .27f, 0xC94B63, 8);
    }

    public static void Coin(PropKit prop)
    {
        prop.Finish(Glossy);
        prop.Disc(default, .22f, .07f, Palette.Honey);
        prop.Hoop(default, .21f, .045f, Palette.Lamp, 14);
        prop.Star(default, .13f, .14f, Palette.Butter);
    }

    public static void Gem(PropKit prop)
    {
        prop.Finish(Glowing);
        prop.Turned([new(0, -.25f), new(.26f, .06f)], 0x9A3C9C, 6, 0xD868A8);
        prop.Finish(Glossy);
        // It starts at the point where the lower cone ended and has the same six segments, so the
        // facets meet although colour and finish change.
        prop.Turned([new(.26f, .06f), new(.15f, .21f)], Palette.Rose, 6, 0xFFD0E8);
        prop.Turned([new(.15f, .21f), new(0, .21f)], 0xFFE8F4, 6);
    }

    public static void AppleCore(PropKit prop)
    {
        prop.Turned([new(.17f, -.13f), new(.075f, -.04f), new(.075f, .04f), new(.17f, .12f)], Palette.Paper, 8);
        prop.Finish(Glossy);
        foreach (int end in Sides) prop.Ball(V(0, end * .15f, 0), V(.19f, .085f, .19f), 0xE8504A, 9, 4);
        prop.Rod(V(0, .2f, 0), V(.03f, .3f, 0), .02f, .025f, Palette.Walnut, 5);
        prop.Ball(V(.11f, .28f, 0), V(.09f, .04f, .05f), Palette.Leaf, 6, 4);
    }

    public static void FishBone(PropKit prop)
    {
        prop.Rod(V(-.22f, 0, 0), V(.15f, 0, 0), .028f, .028f, Palette.Bone, 5);
        // The ribs shrink towards the tail: the first stands at x = .04 and reaches .14 up and
        // down, the last at -.14 and reaches .08.
        for (int i = 0; i < 3; i++)
            prop.Rod(V(.04f - i * .09f, -.14f + i * .03f, 0), V(.04f - i * .09f, .14f - i * .03f, 0), .025f, .025f, Palette.Bone, 5);
        prop.Ball(V(.21f, 0, 0), V(.13f, .14f, .07f), Palette.Sky, 8, 5);
        foreach (int side in Sides)
        {
            prop.Rod(V(-.23f, 0, 0), V(-.33f, side * .1f, 0), .025f, .05f, Palette.Sky, 5);
            prop.Ball(V(.23f, .04f, side * .055f), .03f, Palette.Ink, 5, 4);
        }
    }

    public static void Sock(PropKit prop)
    {
        // The last band ends at -.11 and is coral, like the foot it joins.
        for (int i = 0; i < 4; i++)
            prop.Rod(V(-.07f, .25f - i * .09f, 0), V(-.07f, .16f - i * .09f, 0), .1f, .1f, i % 2 == 0 ? Palette.Paper : Palette.Coral, 8,
                isRound: false);
        prop.Rod(V(-.07f, -.13f, 0), V(.14f, -.16f, 0), .105f, .09f, Palette.Coral, 8);
        prop.Ball(V(.22f, -.16f, 0), .055f, Palette.Paper, 6, 4);
    }
}
