/*
 * Paints the whole Invasion map, 608 by 860, from back to front. Paint lays sky, hills and heath
 * through Land, then road and river, and then gathers the dungeons and the random scenery as
 * delayed paint actions, each with its foot point. Sorted by foot, these are run from far to near,
 * so that nearer things cover farther ones, and small lights are strewn over the result. Gates
 * ties the parts together: it places the dungeons, keeps scenery away from them and sets the last
 * glow of the land.
 */
using Orvane.Base.Common.Pictures;
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Maps;

/// <summary>The land of the Red March: from the scouts' camp over the ford and past the tower up to the nest.</summary>
internal sealed class InvasionMap(Brush brush)
{
    public const int Width = 608, Height = 860;

    private const float Horizon = 210;
    private const string Road = "M120 880Q130 800 200 780T400 740Q470 700 454 620T300 520Q190 500 154 440M230 500Q330 440 360 380T434 280";
    private const string River = "M-20 600Q120 540 260 600T450 640T630 560";

    /// <summary>
    /// Gates are given from the centre of the map with Y upward, and are turned here into canvas
    /// points with Y downward: (0, 0) becomes (304, 430) and (0, 100) becomes (304, 330). Land
    /// reads the fourth gate and InvasionLandmarks knows four dungeons, so there must be exactly
    /// four.
    /// </summary>
    private static readonly SKPoint[] Gates = [.. MapGates.Invasion.Select(gate => new SKPoint(Width / 2f + gate.X, Height / 2f - gate.Y))];

    private static readonly MapColors Colors = MapColors.Invasion;

    private readonly MapProps props = new(brush, Colors);

    public void Paint()
    {
        using SKPath road = Shapes.Svg(Road), river = Shapes.Svg(River), verge = Shapes.Line(road, 70), shore = Shapes.Line(river, 100);
        Land();
        // Each track is traced wide and dark, then narrower and lighter, which leaves an edge of
        // 3.5 along the road and 5 along the river. The river comes second and so covers the road
        // where they cross.
        brush.Trace(road, Palette.Dark(Colors.Road, .35f), 29);
        brush.Trace(road, Colors.Road, 22);
        brush.Trace(river, Palette.Dark(Colors.Grass, .4f), 62);
        brush.Trace(river, Colors.Water, 52);
        brush.Trace(river, Palette.Light(Colors.Water, .4f), 18, .6f);

        InvasionLandmarks landmarks = new(brush);
        List<(SKPoint Foot, Action Paint)> standing = [.. Gates.Select((gate, index) => (gate, (Action)(() => landmarks.Paint(index + 1))))];
        Dice dice = new("march");
        for (int i = 0; i < 190; i++)
        {
            // Feet may lie up to 20 below the canvas, so that the tops of trees still show along
            // the lower edge.
            SKPoint foot = new(dice.Roll(0, Width), dice.Roll(Horizon + 50, Height + 20));
            uint crown = dice.Pick(Colors.Crowns);
            // Firs and grass stand in the list twice to be picked more often. Every pass makes its
            // rolls and picks before the test below, so a rejected spot uses up as many as a kept
            // one.
            Action[] things = [props.Fir, props.Fir, () => props.Tree(crown), props.Boulder, props.Grass, props.Grass];
            Action thing = dice.Pick(things);
            if (verge.Contains(foot.X, foot.Y) || shore.Contains(foot.X, foot.Y) || Array.Exists(Gates, gate => IsBefore(gate, foot))) continue;
            standing.Add((foot, () =>
            {
                // Size grows with nearness: a foot at 260 gives about .54, one at 860 gives 1.05.
                // The foot itself is applied by the loop that runs these actions.
                using (brush.At(0, 0, .5f + .55f * (foot.Y - Horizon) / (Height - Horizon))) thing();
            }
            ));
        }

        // OrderBy is stable, so at an equal Y a dungeon, added first, is painted before the
        // scenery.
        foreach ((SKPoint foot, Action paint) in standing.OrderBy(thing => thing.Foot.Y))
            using (brush.At(foot.X, foot.Y)) paint();
        for (int i = 0; i < 60; i++) brush.Disc(dice.Roll(0, Width), dice.Roll(0, Height), dice.Roll(1, 2.6f), Palette.Lamp, dice.Roll(.4f, .9f));
    }

    /// <summary>
    /// The box reaches farther below the gate than above it, because things with a lower foot are
    /// painted later and would cover the dungeon. For a gate at Y 400, a foot at 500 close by is
    /// refused and one at 520 is kept.
    /// </summary>
    private static bool IsBefore(SKPoint gate, SKPoint foot) => MathF.Abs(foot.X - gate.X) < 130 && foot.Y - gate.Y is > -50 and < 110;

    private void Land()
    {
        LandscapeColors landscape = Colors.Landscape;
        Landscape.Sky(brush, Width, Horizon, landscape, "march");
        brush.Glow(150, 150, 190, Palette.Lamp, .7f);
        brush.Disc(150, 150, 44, Palette.Butter);
        Landscape.Cloud(brush, 90, 150, 170, landscape.Cloud, .7f, "smoke");
        Landscape.Hills(brush, Width, Horizon - 40, Horizon + 60, 24, landscape.Hills[0], "far", 20);
        Landscape.Hills(brush, Width, Horizon - 5, Horizon + 80, 16, landscape.Hills[2], "near", 36);
        // Seven overlapping bands start at 240 and end with one at 792 that reaches past the
        // canvas. The divisor 6 is the number of rows less one, so the blend runs from 0 to 1;
        // change both together.
        for (int row = 0; row < 7; row++)
        {
            float top = Horizon + 30 + row * 92;
            Landscape.Hills(brush, Width, top, top + 200, 24, Palette.Mix(Colors.FarGrass, Colors.Grass, row / 6f), "heath" + row);
        }

        brush.Glow(Gates[3].X, Gates[3].Y, 230, Colors.Ash, .8f);
    }
}
