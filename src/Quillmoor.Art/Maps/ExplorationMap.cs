/*
 * Paints one strip of a tall map, in coordinates of the whole map: 0 is the marsh's far edge, y
 * grows downwards, and the horizon lies above 0. Paint moves the canvas up by the strip's top,
 * lays ground, water and road, and gathers plants, ripples and landmarks in a list, which it then
 * paints from far to near. For strips to join, each must make the same choices, so shared dice are
 * rolled before anything is skipped for being out of reach. The list is never emptied, so an
 * instance serves one call of Paint.
 */
using Orvane.Base.Common.Spec;
using Quillmoor.Art.Title;
using static Orvane.Base.Common.Pictures.ExplorationPlaces;

namespace Quillmoor.Art.Maps;

/// <summary>
/// The lands beyond the inn as one tall picture, from the moor at its foot to the marsh under the moon. It is painted in strips, which fit
/// together because each paints the same things at the same places.
/// </summary>
internal sealed class ExplorationMap(Brush brush, int top, int height)
{
    public const int Width = 800;

    /// <summary>
    /// Reach is how far below a strip a thing may stand and still be painted, since things rise
    /// from their feet into the strip above.
    /// </summary>
    private const int SpotsInRegion = ExplorationSpecManager.SpotsInRegion, Reach = 170, LandmarkX = 232, LandmarkBelowSpot = 62;

    private static readonly int Bottom = Lands.Length * RegionHeight;
    /// <summary>
    /// One colour for each land, in the order of Lands, from the foot of the map upwards. The last
    /// also fills the base and the nearest ridge of the horizon.
    /// </summary>
    private static readonly uint[] Grounds = [0x8CAC6C, 0xF0D8A0, 0x80BC58, 0x487C74];

    private readonly MapProps props = new(brush, MapColors.Sunset);
    /// <summary>
    /// Foot is the height on the map by which things are sorted; the action paints the thing at its
    /// place.
    /// </summary>
    private readonly List<(float Foot, Action Paint)> standing = [];

    /// <summary>Where a strip begins, counted down from the marsh's far edge, and how high it is.</summary>
    public static (int Top, int Height) StripOf(string name) => name switch
    {
        "horizon" => (-HorizonHeight, HorizonHeight),
        "foot" => (Bottom, FootHeight),
        _ => (Bottom - (Array.IndexOf(Lands, name) + 1) * RegionHeight, RegionHeight),
    };

    /// <summary>
    /// A picture of its own, with its own height; it doesn't depend on a strip.
    /// </summary>
    public static void Sky(Brush brush)
    {
        Landscape.Sky(brush, Width, SkyHeight, LandscapeColors.Evening, "exploration");
        Landscape.Moon(brush, 540, 250, 46);
    }

    public void Paint()
    {
        using Brush.Scope strip = brush.At(0, -top);
        // The horizon lies above 0, so only a strip that starts there needs it.
        if (top < 0) Horizon();
        Ground();
        using SKPath water = Waters(), road = Road();
        PaintWater(water);
        PaintRoad(road);
        // The shore is a band along the water's edge. Plant passes over the water itself, so only
        // the half on land gets plants.
        using (SKPath shore = Shapes.Line(water, 36)) Plant(water, shore);
        ExplorationLandmarks landmarks = new(brush, props);
        for (int spot = 1; spot <= Lands.Length * SpotsInRegion; spot++)
        {
            // The landmarks are painted after this loop has ended. Without a copy, they would all
            // see the last value of spot.
            int number = spot;
            Stand(LandmarkOf(spot), () => landmarks.Paint(number));
        }

        // Lower feet are nearer and go later, so they cover what stands behind. The sort is
        // stable: flat things, which share one key, keep the order in which they were added.
        foreach ((_, Action paint) in standing.OrderBy(thing => thing.Foot)) paint();
        // Comes last, so that the dark towards the foot of the map also falls on plants and
        // landmarks.
        brush.Veil(0, Bottom - 60, Width, FootHeight + 60, Palette.Night, 0, .4f);
    }

    /// <summary>
    /// Spots count from 1 at the foot and climb. The division is whole: the first spot of the
    /// second land gives 1 and a remainder of 0, so it lies one RegionHeight plus FirstSpotY above
    /// Bottom.
    /// </summary>
    private static float HeightOf(int spot) =>
        Bottom - (spot - 1) / SpotsInRegion * RegionHeight - FirstSpotY - (spot - 1) % SpotsInRegion * SpotPitch;

    private static SKPoint LandmarkOf(int spot) => new(Width / 2f + SideOf(spot) * LandmarkX, HeightOf(spot) + LandmarkBelowSpot);

    /// <summary>
    /// Counted from the foot, so y = Bottom gives land 0. Clamping gives the foot strip the first
    /// land and anything beyond the far edge the last.
    /// </summary>
    private static int LandAt(float y) => Math.Clamp((int)((Bottom - y) / RegionHeight), 0, Lands.Length - 1);

    /// <summary>Swings from portal to portal.</summary>
    private static SKPath Road()
    {
        const int swing = 78, belowSpot = 70;
        // Starts 20 below the picture, so the road's end can't be seen.
        string track = $"M400 {Bottom + FootHeight + 20}";
        (float x, float y) = (400, Bottom + FootHeight + 20);
        // Goes one spot past the last. That one would lie beyond the far edge, at -FirstSpotY, and
        // the limit of 40 below keeps the road's end on the land.
        for (int spot = 1; spot <= Lands.Length * SpotsInRegion + 1; spot++)
        {
            (float toX, float toY) = (400 + SideOf(spot) * swing, MathF.Max(HeightOf(spot) + belowSpot, 40));
            // Both control points are halfway up, one below the end and one above the start, so
            // the road leaves and arrives upright and its curves join without a kink. The
            // invariant format keeps decimal commas out of the path.
            track += FormattableString.Invariant($"C{x} {(y + toY) / 2} {toX} {(y + toY) / 2} {toX} {toY}");
            x = toX;
            y = toY;
        }

        return Shapes.Svg(track);
    }

    /// <summary>The bog of the moor, the two bays of the coast, and the pools of the marsh.</summary>
    private static SKPath Waters() => Shapes.Svg(
        "M-20 2850Q90 2820 190 2866Q290 2880 270 2926Q190 2972 70 2950Q10 2960 -20 2940Z"
        + "M820 1900Q700 1930 640 2010Q560 2040 560 2090Q600 2160 700 2170Q740 2300 690 2400Q760 2440 820 2430Z"
        + "M-20 1660Q120 1660 220 1730Q320 1790 280 1890Q200 1950 90 1950Q40 2060 -20 2090Z"
        + "M20 660Q110 620 230 670Q300 720 240 770Q120 800 30 760Q-10 710 20 660Z"
        + "M560 560Q680 520 790 570Q830 640 740 660Q620 680 560 630Q530 590 560 560Z"
        + "M30 190Q150 150 270 210Q320 280 230 310Q110 330 30 290Q-10 240 30 190Z"
        + "M580 90Q680 60 780 100Q810 160 720 180Q610 190 570 150Z");

    private void Horizon()
    {
        // Three ridges, each nearer and lower. They run on to 10, and the ground painted next from
        // 0 closes the seam.
        Landscape.Hills(brush, Width, -130, 10, 34, 0x6C5C9C, "far marsh", 18);
        Landscape.Hills(brush, Width, -80, 10, 22, 0x4C6490, "middle marsh", 30);
        Landscape.Hills(brush, Width, -30, 10, 12, Grounds[^1], "near marsh", 36);
    }

    /// <summary>Low rises, each with the colour of its land; near a border two colours meet.</summary>
    private void Ground()
    {
        const int rise = 80;
        brush.Block(0, 0, Width, Bottom + FootHeight, 0, Grounds[^1]);
        for (int y = rise; y < Bottom + FootHeight; y += rise)
        {
            // A rise is 240 deep, three times its step, so one that starts well above the strip
            // can still show in it. The names hold y, which gives a rise the same shape in each
            // strip.
            if (y < top - rise * 3 || y > top + height + rise) continue;
            // The two samples lie 100 apart. Inside a land both give the same colour; when a
            // border falls between them, the rise gets half of each.
            uint color = Palette.Mix(Grounds[LandAt(y - 20)], Grounds[LandAt(y + rise)], .5f);
            Landscape.Hills(brush, Width, y, y + rise * 3, 22, y / rise % 2 == 0 ? color : Palette.Dark(color, .045f), "rise" + y);
        }
    }

    private void PaintWater(SKPath water)
    {
        // Both rims go under the fill, so only their outer halves show. The pale line further down
        // is clipped to the water and shows only its inner half.
        brush.Outline(water, Palette.Ink, 11, .25f);
        brush.Outline(water, Palette.Paper, 7, .7f);
        brush.Shape(water, 0x3C9CA4, 0x58C0E0, 0);
        using Brush.Scope inside = brush.Inside(water);
        brush.Trace(water, Palette.Paper, 9, .3f);
        Dice dice = new("ripples");
        for (int i = 0; i < 900; i++)
        {
            // Each try rolls both numbers before any test, so the ripples fall in the same places
            // in each strip.
            SKPoint at = new(dice.Roll(0, Width), dice.Roll(0, Bottom));
            if (water.Contains(at.X, at.Y)) Stand(at, () => props.Stroke("M-9 0q4.5 4 9 0q4.5 4 9 0", Palette.Paper, 2, .65f), isFlat: true);
        }
    }

    private void PaintRoad(SKPath line)
    {
        uint sand = MapColors.Sunset.Road;
        // From wide to narrow, each covering the middle of the last: this leaves a shadow 3 wide
        // and a darker edge 4 wide on each side of the sand.
        brush.Trace(line, Palette.Ink, 44, .22f);
        brush.Trace(line, Palette.Dark(sand, .22f), 38);
        brush.Trace(line, sand, 30);
        brush.Stitches(line, Palette.Dark(sand, .35f), 3, .6f);
    }

    private void Plant(SKPath water, SKPath shore)
    {
        // The road swings 78 from the middle and with its shadow is 44 wide, so it reaches 100.
        // Litter starts at 105 and plants at 125.
        const float pitch = 44, roadRoom = 125, landmarkRoom = 125;
        SKPoint[] landmarks = [.. Enumerable.Range(1, Lands.Length * SpotsInRegion).Select(LandmarkOf)];
        Dice dice = new("exploration plants");
        for (float row = 30; row < Bottom + FootHeight + pitch; row += pitch * .8f)
        {
            for (float column = 0; column < Width + pitch; column += pitch)
            {
                SKPoint at = new(column + dice.Roll(-16, 16), row + dice.Roll(-12, 12));
                // A plant gets dice of its own, since many of its choices are made only when it is
                // painted. Each cell takes exactly three rolls from the shared dice, whether or
                // not it is used, so the strips agree.
                Dice own = new(dice.Next());
                if (!IsNear(at.Y) || water.Contains(at.X, at.Y)) continue;
                float fromMiddle = MathF.Abs(at.X - Width / 2f);
                bool isClearing = Array.Exists(landmarks, landmark => SKPoint.Distance(at, landmark - new SKPoint(0, 10)) < landmarkRoom);
                // The shore takes precedence. Elsewhere plants keep off road and landmarks, and
                // grow more densely beyond 330 from the middle, 60 in a hundred instead of 24.
                // Half of the cells left over get litter, also in the clearings.
                if (shore.Contains(at.X, at.Y)) Stand(at, () => Shore(LandAt(at.Y), own));
                else if (fromMiddle > roadRoom && !isClearing && own.Roll() < (fromMiddle > 330 ? .6f : .24f)) Stand(at, Growth(LandAt(at.Y), own));
                else if (fromMiddle > roadRoom - 20 && own.OneIn(2)) Stand(at, () => Litter(LandAt(at.Y), own), isFlat: true);
            }
        }
    }

    /// <summary>
    /// One plant in three is of the rarer kind. A land without a case of its own gets the lanterns,
    /// mushrooms and dark trees of the marsh, so renaming a land changes its plants without an
    /// error.
    /// </summary>
    private Action Growth(int land, Dice dice) => (Lands[land], dice.OneIn(3)) switch
    {
        ("moor", true) => dice.OneIn(2) ? props.Boulder : props.Sheep,
        ("moor", false) => () => Bush(dice.Pick([0xB070C0u, 0x9060B4u, 0xCC84C0u])),
        ("coast", true) => props.Boulder,
        ("coast", false) => () => Reeds(0xA8BC60, hasHeads: false),
        ("hills", true) => () => props.Tree(dice.Pick(MapColors.Sunset.Crowns)),
        ("hills", false) => props.Fir,
        (_, true) => dice.OneIn(2) ? props.Lantern : () => props.Mushroom(dice.Pick([Palette.Violet, Palette.Coral])),
        _ => () => props.Tree(dice.Pick([0x2C6468u, 0x38706Cu, 0x4C5C8Cu])),
    };

    private void Shore(int land, Dice dice)
    {
        // The coast has no reeds at the water, only a shell in one of three places and otherwise
        // nothing.
        if (Lands[land] != "coast") Reeds(0x6CA050, hasHeads: true);
        else if (dice.OneIn(3)) IconPictures.Draw(brush, "shell", SKRect.Create(-11, -20, 22, 22));
    }

    private void Litter(int land, Dice dice)
    {
        if (Lands[land] == "coast") brush.Disc(0, 0, dice.Roll(2, 4), Palette.Dark(Grounds[land], .2f), .7f);
        else if (dice.OneIn(2)) props.Grass();
        else props.Flowers(dice);
    }

    private void Bush(uint color)
    {
        props.Shadow(18);
        props.Thing((color, "M-16 0Q-24 -10 -14 -16Q-12 -27 -1 -23Q10 -30 14 -17Q24 -12 16 0Q0 5 -16 0Z"));
        props.Stroke("M-11 -13q3 -5 8 -4M4 -19q4 -2 6 2", Palette.Light(color, .55f), 2.5f);
    }

    private void Reeds(uint color, bool hasHeads)
    {
        // The same stalks twice, thick and dark, then thin and light, which leaves an outline.
        // Only the middle stalk, the tallest, gets a head.
        props.Stroke("M-6 0Q-8 -16 -15 -24M0 0V-32M6 0Q8 -14 14 -22", Palette.Dark(color, .4f), 4.5f);
        props.Stroke("M-6 0Q-8 -16 -15 -24M0 0V-32M6 0Q8 -14 14 -22", color, 2.2f);
        if (hasHeads) brush.Block(-3, -40, 6, 14, 3, Palette.Walnut);
    }

    /// <summary>
    /// Things rise far above their feet but hardly go below them, hence only 40 above the strip and
    /// the whole Reach beneath it.
    /// </summary>
    private bool IsNear(float foot) => foot > top - 40 && foot < top + height + Reach;

    private void Stand(SKPoint at, Action paint, bool isFlat = false)
    {
        if (!IsNear(at.Y)) return;
        // The lowest possible key puts flat things before all that stands, so a ripple or a tuft
        // never covers a tree farther up.
        standing.Add((isFlat ? float.MinValue : at.Y, () =>
        {
            using Brush.Scope place = brush.At(at.X, at.Y);
            paint();
        }
        ));
    }
}
