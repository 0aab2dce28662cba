/*
 * Builds what a figure holds, modelled around the hand instead of up from the floor, so part of
 * each thing lies below zero. PropArt runs one method on a fresh kit to get the mesh. No method
 * sets a hinge, and PropClips keeps this kind still in its resting clip.
 */
using static Quillmoor.Art.Figures.FigureKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Props;

/// <summary>What people drink from and carry. The hand is at the origin.</summary>
internal static class HeldThings
{
    public static void Mug(PropKit prop)
    {
        prop.Turned([new(0, -.1f), new(.13f, -.1f), new(.12f, .17f), new(0, .17f)], Palette.Oak, 10, Palette.Maple);
        prop.Hoop(V(.14f, .03f, 0), .075f, .024f, Palette.Oak, 8);
        for (int i = 0; i < 3; i++) prop.Ball(V((i - 1) * .065f, .19f + i % 2 * .03f, i % 2 * .03f), .08f, Palette.White, 7, 5);
        prop.Finish(Glossy);
        // The bands have radii of .137 and .135 against a wall that narrows from .13 to .12, so
        // they stand clear of the wood.
        foreach (float y in (ReadOnlySpan<float>)[-.07f, .08f]) prop.Turned([new(.137f, y), new(.135f, y + .04f)], Palette.Brass, 10);
    }

    public static void Teacup(PropKit prop)
    {
        prop.Finish(Glossy);
        prop.Turned([new(0, -.05f), new(.1f, -.05f), new(.18f, -.015f), new(0, -.02f)], Palette.Sky, 10);
        prop.Turned([new(.05f, -.02f), new(.11f, .04f), new(.125f, .14f), new(.105f, .14f)], Palette.White, 10);
        prop.Hoop(V(.135f, .07f, 0), .045f, .017f, Palette.Sky, 7);
        // The tea is a flat ball whose top, .125 + .015, comes level with the cup's rim at .14.
        prop.Ball(V(0, .125f, 0), V(.11f, .015f, .11f), Palette.BrassDark, 10, 3);
    }

    public static void Goblet(PropKit prop)
    {
        prop.Finish(Glossy);
        prop.Turned([new(0, -.12f), new(.1f, -.12f), new(.03f, -.07f), new(.03f, .04f), new(.11f, .1f), new(.125f, .24f)], Palette.Brass, 10,
            Palette.Lamp);
        // It closes the open top: its radius of .12 just fits inside the wall, which has about
        // .124 at this height.
        prop.Ball(V(0, .23f, 0), V(.12f, .02f, .12f), 0xC93B63, 10, 3);
        foreach (int side in Sides) prop.Ball(V(0, .15f, side * .11f), .035f, Palette.Teal, 6, 4);
    }

    public static void SoupBowl(PropKit prop)
    {
        prop.Turned([new(0, -.04f), new(.09f, -.04f), new(.17f, .04f), new(.19f, .13f), new(.165f, .13f)], Palette.Teal, 12, 0x8CD8C8);
        prop.Ball(V(0, .11f, 0), V(.17f, .02f, .17f), Palette.Honey, 12, 3);
        prop.Ball(V(-.05f, .13f, .04f), V(.05f, .025f, .04f), Palette.Leaf, 6, 4);
        prop.Rod(V(.05f, .1f, 0), V(.2f, .28f, 0), .018f, .03f, Palette.Maple, 5);
    }

    public static void Box(PropKit prop)
    {
        // Moved .12 forward, so the box reaches from -.09 to .33 and the hand lies inside its
        // back.
        prop.Box(V(0, .1f, .12f), V(.56f, .42f, .42f), Palette.Maple, .04f, Palette.Sand);
        foreach (int side in Sides) prop.Box(V(side * .19f, .1f, .12f), V(.08f, .45f, .45f), Palette.Oak, .015f);
        prop.Box(V(0, .12f, .33f), V(.17f, .15f, .02f), Palette.Paper);
    }

    /// <summary>A bite on a fork: a whole cake would hide the face that eats it.</summary>
    public static void Cake(PropKit prop)
    {
        prop.Finish(Glossy);
        prop.Rod(V(0, -.14f, 0), V(0, .12f, 0), .016f, .022f, Palette.Steel, 6);
        prop.Finish(Satin);
        prop.Box(V(0, .15f, 0), V(.13f, .07f, .11f), Palette.Rose, .015f);
        // This layer starts at .1775, below the top of the one beneath at .185, so no gap shows
        // between them.
        prop.Box(V(0, .2f, 0), V(.14f, .045f, .12f), Palette.Paper, .015f);
        prop.Ball(V(0, .24f, 0), .035f, 0xE8404A, 7, 5);
    }
}
