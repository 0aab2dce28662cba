/*
 * Makes the mesh of a book with loose leaves and cards, and the clip that opens it. Build writes
 * the number of a bone into the kit's Coordinate before the parts that follow that bone; Skeleton
 * and Pose use the same numbers. The mesh is built closed, with leaves and cards all in the fold,
 * and Pose works out each bone from the time alone. The book rises, rattles, opens and turns its
 * leaves, while Fly sends out the cards.
 */
using Quillmoor.Art.Rooms.Props;
using static Quillmoor.Art.Clips.Motion;
using static Quillmoor.Art.Curves;
using static Quillmoor.Art.Figures.FigureKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Summoning;

/// <summary>The book from which heroes and gear are drawn. It rises from its table, bursts open and lets its cards fly.</summary>
internal static class SummoningBook
{
    private const string ClipName = "Stand_01", EndEvent = "AnimCompletedEvent";
    /// <summary>
    /// At rest the brass corners reach .23 below the fold, so RestHeight leaves them .01 above
    /// zero.
    /// </summary>
    private const float Seconds = 2.8f, Width = 1.35f, Depth = 1.8f, Pages = .14f, Board = .07f, RestHeight = .24f, FlightHeight = 1.55f;
    /// <summary>
    /// The bones are 0 for the whole, 1 for the cover, 2 to 6 for leaves and 7 to 13 for cards.
    /// Other counts move the later numbers along.
    /// </summary>
    private const int Whole = 0, Cover = 1, FirstLeaf = 2, Leaves = 5, FirstCard = FirstLeaf + Leaves, Cards = 7, Bones = FirstCard + Cards;
    private const uint Leather = 0x6E44BC;

    /// <summary>
    /// Cover and leaves hang from the whole and follow its flight. The cards have no parent, which
    /// is why Fly adds the height itself. Every pivot is zero, on the spine, so a turn about z
    /// opens a part like a page.
    /// </summary>
    public static Skeleton Skeleton { get; } = new(
        [.. Enumerable.Range(0, Bones).Select(bone => $"Bone {bone}")],
        [.. Enumerable.Range(0, Bones).Select(bone => bone is > Whole and < FirstCard ? Whole : -1)],
        new Vector3[Bones]);

    public static Clip Opening { get; } = new(ClipName, Seconds, Pose) { Events = [new(Seconds, EndEvent)] };

    /// <summary>Closed and lying flat, with the spine on the z axis.</summary>
    public static Mesh Build()
    {
        PropKit kit = new();
        Half(kit, Whole, side: -1);
        Half(kit, Cover, side: 1);
        // Has to follow the cover's half directly: Emblem sets no bone and relies on the one last
        // set.
        Emblem(kit);
        for (int i = 0; i < Leaves; i++) Leaf(kit, FirstLeaf + i);
        for (int i = 0; i < Cards; i++) Card(kit, FirstCard + i);
        return kit.ToMesh();
    }

    private static void Half(PropKit kit, int bone, int side)
    {
        float outside = side * (Pages + Board / 2);
        kit.Coordinate = new(bone, Dull);
        kit.Box(V(Width / 2, outside, 0), V(Width + .08f, Board, Depth + .12f), Leather);
        kit.Box(V(-.02f, outside / 2, 0), V(.07f, Pages + Board, Depth + .12f), Palette.Dark(Leather, .25f));
        kit.Box(V(Width / 2 - .02f, side * Pages / 2, 0), V(Width - .08f, Pages, Depth - .04f), Palette.Paper);
        kit.Finish(Glossy);
        foreach (int end in Sides)
            kit.Box(V(Width - .08f, outside, end * (Depth / 2 - .06f)), V(.28f, Board + .04f, .28f), Palette.Brass);
        using MeshKit.Scope page = kit.At(V(Width / 2, 0, 0), V(side * MathF.PI / 2, 0, 0));
        // The turn by side makes both seals face the fold, so they show only once the book is
        // open.
        Seal(kit, radius: .42f, Palette.Violet, Palette.Honey);
    }

    private static void Emblem(PropKit kit)
    {
        // The outer face of the cover, as Half builds it: its middle at .175 plus half a board.
        const float top = Pages + Board;
        kit.Finish(Glossy);
        foreach (int end in Sides) kit.Box(V(Width / 2 - .1f, top, end * .72f), V(.85f, .03f, .05f), Palette.Lamp);
        kit.Box(V(Width - .1f, top, 0), V(.34f, .06f, .24f), Palette.Brass);
        using MeshKit.Scope cover = kit.At(V(Width / 2 - .04f, top, 0), V(-MathF.PI / 2, 0, 0));
        kit.Disc(default, .42f, .04f, Palette.Dusk, 20);
        Seal(kit, radius: .44f, Palette.Brass, Palette.Butter);
    }

    /// <summary>
    /// Leaves the kit on Glowing, so what is built next must set its own finish.
    /// </summary>
    private static void Seal(PropKit kit, float radius, uint ring, uint star)
    {
        kit.Finish(Glossy);
        kit.Hoop(default, radius, radius * .09f, ring, 20);
        kit.Finish(Glowing);
        kit.Star(default, radius * .78f, radius * .25f, star);
    }

    private static void Leaf(PropKit kit, int bone)
    {
        // Lifts the drawing .003 off the paper so that the two surfaces don't coincide.
        const float thick = .012f, ink = thick / 2 + .003f;
        kit.Coordinate = new(bone, Dull);
        kit.Box(V(Width / 2 - .03f, 0, 0), V(Width - .1f, thick, Depth - .08f), Palette.Paper, 0);
        // The half turn about z keeps the top of the lower page at the same edge as the upper
        // one's, so it is upright when the leaf has turned over.
        foreach (int side in Sides)
            using (kit.At(V(Width / 2 - .03f, side * ink, 0), side > 0 ? V(-MathF.PI / 2, 0, 0) : V(MathF.PI / 2, 0, MathF.PI)))
                new SummoningPage(kit, bone * 2 + side).Draw();
    }

    private static void Card(PropKit kit, int bone)
    {
        kit.Coordinate = new(bone, Glowing);
        kit.Box(default, V(.56f, .76f, .03f), Palette.Lamp);
        // Thicker than the rim by .015, so the panel stands out on both faces.
        kit.Box(default, V(.46f, .66f, .045f), Leather, top: Palette.Violet);
        kit.Star(default, .19f, .1f, Palette.Butter);
    }

    private static void Pose(float time, Pose pose)
    {
        float rise = Smooth(Between(time, 0, .55f)), strain = Between(time, .45f, .95f), open = Between(time, .95f, 1.3f);
        // Ends as soon as the book starts to open, which hands the cover over to the opening turn.
        float rattle = open > 0 ? 0 : strain * Wave(time * 11);
        // Closed, the book lies wholly to one side of its spine, so half a width centres it;
        // opening brings the spine itself to the middle.
        pose[Whole].Shift = new(Width / 2 * (1 - Smooth(open)), float.Lerp(RestHeight, FlightHeight, rise) + .04f * rise * Wave(time * .8f), 0);
        pose[Whole].Angles = new(48 * rise, 14 * (1 - rise), 4 * rattle);
        pose[Whole].Scale = new(1 + .12f * Arc(open));
        // The absolute value lets the rattling cover only lift, never sink into the pages.
        pose[Cover].Angles.Z = open > 0 ? -172 * Pop(open) : -9 * MathF.Abs(rattle);
        for (int i = 0; i < Leaves; i++)
        {
            float turn = Between(time, 1.15f + i * .12f, 1.6f + i * .12f);
            // The first leaf lies uppermost and turns first. The leaves end at -170 to -165.2
            // degrees, in order behind the cover's -172, so they don't cross.
            pose[FirstLeaf + i].Angles.Z = -(Leaves - i) * 1.2f * open - 164 * Smooth(turn);
        }

        // The last card sets off at 1.87 and arrives at 2.52, before the clip ends at 2.8. More
        // cards or longer delays must still fit in.
        for (int i = 0; i < Cards; i++) Fly(ref pose[FirstCard + i], i, Between(time, 1.45f + i * .07f, 2.1f + i * .07f));
    }

    /// <summary>Out of the fold and into a fan above the book.</summary>
    private static void Fly(ref BonePose card, int number, float way)
    {
        const float fanDegrees = 16, fanRadius = 1.95f;
        // Cards / 2 is 3 in whole numbers, so the fan spreads evenly from -48 to 48 degrees around
        // the fourth card.
        float angle = (number - Cards / 2) * fanDegrees * Smooth(way), reach = fanRadius * Pop(way);
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(angle));
        // Steps of .06 in z exceed a card's thickness of .045, so neighbours in the fan overlap
        // without cutting into each other.
        card.Shift = new(sin * reach, FlightHeight + .4f * way + cos * reach, .3f + number * .06f);
        card.Angles = new(0, 360 * (1 - Smooth(way)), -angle);
        card.Scale = new(Pop(way));
    }

    /// <summary>
    /// The share of a time span that has passed, held at 0 before and 1 after it: .75 between .45
    /// and .95 gives .6. The two ends must differ.
    /// </summary>
    private static float Between(float time, float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);
}
