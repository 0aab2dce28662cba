/*
 * Turns text into brush strokes from a table of paths, which is built once when the class is first
 * used. Measure, Accents and the drawing methods read the same table and the same scale, so their
 * sizes agree. Write lays the whole text down in four passes through Stroke and Face, and both of
 * these move the canvas with Place and restore it themselves. A character without an entry throws
 * KeyNotFoundException; of the small letters only x and p are there. Spaces have no entry either,
 * so Write, Measure and Accents handle them apart.
 */
using System.Collections.Frozen;

namespace Quillmoor.Art.Interface;

/// <summary>
/// Chubby capitals and digits of the house, drawn with a round brush, for numbers in fights and for signs. They need no font, so they look the
/// same on every machine. Running text belongs to labels.
/// </summary>
public static class Lettering
{
    /// <summary>Thickness of the strokes if a letter's middle line is 10 high.</summary>
    private const float Weight = 3.3f;

    /// <summary>
    /// Width is the right edge of the middle line, without the thickness of the stroke, so it is 0
    /// for an I.
    /// </summary>
    private sealed record Letter(SKPath Path, float Width);

    /// <summary>
    /// Paths follow the middle of the stroke: a capital's top is at 0, its foot at 10 and its left
    /// edge at 0. The accent of Í rises to -3.6, the tail of p goes down to 13. Dots are lines .4
    /// long, which the brush's thickness turns into blobs.
    /// </summary>
    private static readonly FrozenDictionary<char, Letter> Letters = new Dictionary<char, string>
    {
        ['A'] = "M0 10L3.4 0L4 0L7.4 10M1.6 6.8L5.8 6.8",
        ['B'] = "M0 0L0 10L3.2 10Q6.2 10 6.2 7.4Q6.2 4.8 3.2 4.8L0 4.8M3 4.8Q5.6 4.6 5.6 2.4Q5.6 0 3 0L0 0",
        ['C'] = "M6.2 2Q5 0 3.4 0Q0 0 0 5Q0 10 3.4 10Q5 10 6.2 8",
        ['D'] = "M0 0L0 10L2.4 10Q6.8 10 6.8 5Q6.8 0 2.4 0Z",
        ['E'] = "M5.2 0L0 0L0 10L5.2 10M0 5L4.4 5",
        ['F'] = "M5.2 0L0 0L0 10M0 5L4.4 5",
        ['G'] = "M6.4 1.8Q5 0 3.4 0Q0 0 0 5Q0 10 3.6 10Q6.8 10 6.8 5.8L4.2 5.8",
        ['H'] = "M0 0L0 10M6.4 0L6.4 10M0 5L6.4 5",
        ['I'] = "M0 0L0 10",
        ['Í'] = "M.7 1.6L.7 10M.7 -2.6L2.5 -3.6",
        ['J'] = "M4.6 0L4.6 7Q4.6 10 2.2 10Q.4 10 0 8.2",
        ['K'] = "M0 0L0 10M5.8 0L.4 5.2L6.2 10",
        ['L'] = "M0 0L0 10L5 10",
        ['M'] = "M0 10L.6 0L4.2 6L7.8 0L8.4 10",
        ['N'] = "M0 10L0 0L6.4 10L6.4 0",
        ['O'] = "M3.9 0C9.1 0 9.1 10 3.9 10C-1.3 10 -1.3 0 3.9 0Z",
        ['P'] = "M0 10L0 0L3.2 0Q6.2 0 6.2 2.9Q6.2 5.8 3.2 5.8L0 5.8",
        ['Q'] = "M3.9 0C9.1 0 9.1 10 3.9 10C-1.3 10 -1.3 0 3.9 0ZM5 7.2L7.6 10.6",
        ['R'] = "M0 10L0 0L3.2 0Q6.2 0 6.2 2.9Q6.2 5.8 3.2 5.8L0 5.8M3.4 5.8L6.4 10",
        ['S'] = "M6 1.6Q4.8 0 3 0Q0 0 0 2.6Q0 4.8 3.1 5Q6.4 5.2 6.4 7.5Q6.4 10 3.2 10Q1 10 0 8.4",
        ['T'] = "M0 0L7 0M3.5 0L3.5 10",
        ['U'] = "M0 0L0 6Q0 10 3.4 10Q6.8 10 6.8 6L6.8 0",
        ['V'] = "M0 0L3.5 10L7 0",
        ['W'] = "M0 0L2.2 10L5 3.2L7.8 10L10 0",
        ['X'] = "M0 0L6.2 10M6.2 0L0 10",
        ['Y'] = "M0 0L3.4 5.2L6.8 0M3.4 5.2L3.4 10",
        ['Z'] = "M0 0L6.2 0L0 10L6.2 10",
        ['0'] = "M3.2 0C7.5 0 7.5 10 3.2 10C-1.1 10 -1.1 0 3.2 0Z",
        ['1'] = "M0 2.2L2.4 0L2.4 10",
        ['2'] = "M0 2.4Q.6 0 3 0Q5.8 0 5.8 2.7Q5.8 5 0 10L6 10",
        ['3'] = "M0 1.4Q1 0 2.8 0Q5.6 0 5.6 2.4Q5.6 4.7 2.8 4.7Q6 4.7 6 7.3Q6 10 2.8 10Q.8 10 0 8.6",
        ['4'] = "M4.8 10L4.8 0L0 6.8L6.6 6.8",
        ['5'] = "M5.6 0L.8 0L.4 4.4Q2 3.6 3.2 3.6Q6 3.8 6 6.8Q6 10 2.8 10Q1 10 0 8.8",
        ['6'] = "M5.2 .2Q0 1.6 0 6.8Q0 10 3.1 10Q6.2 10 6.2 7Q6.2 4.2 3.3 4.2Q.8 4.2 0 6.8",
        ['7'] = "M0 0L6 0L2.2 10",
        ['8'] = "M3.1 4.7C-.6 4.7 -.2 0 3.1 0C6.4 0 6.8 4.7 3.1 4.7C-1.2 4.7 -1 10 3.1 10C7.2 10 7.4 4.7 3.1 4.7Z",
        ['9'] = "M1 9.8Q6.2 8.4 6.2 3.2Q6.2 0 3.1 0Q0 0 0 3Q0 5.8 2.9 5.8Q5.4 5.8 6.2 3.2",
        ['+'] = "M3 2L3 8M0 5L6 5",
        [','] = "M.9 8.8L0 10.8",
        ['.'] = "M0 9.6L0 10",
        ['!'] = "M0 0L0 5.6M0 9.6L0 10",
        ['?'] = "M0 2Q.6 0 3 0Q5.8 0 5.6 2.6Q5.4 4.4 2.9 5L2.9 6M2.9 9.6L2.9 10",
        ['x'] = "M0 4L5 10M5 4L0 10",
        ['p'] = "M0 13L0 4L2.6 4Q5.2 4 5.2 7Q5.2 10 2.6 10L0 10",
    }.ToFrozenDictionary(letter => letter.Key, letter => Cut(letter.Value));

    /// <summary>
    /// The paths stay in the table as long as the program runs, so they are not disposed.
    /// </summary>
    private static Letter Cut(string strokes)
    {
        // Tight bounds follow the curve and not its control points: those of the O reach 9.1, but
        // its curve ends at 7.8, and the next letter has to follow that.
        SKPath path = Shapes.Svg(strokes);
        return new(path, path.TightBounds.Right);
    }

    /// <summary>Width of a text whose capitals are <paramref name="height"/> high, ink not counted.</summary>
    public static float Measure(string text, float height)
    {
        // A capital is 10 plus half a stroke above and below, 13.3 in all, and that is what height
        // stands for. At a height of 13.3 the scale is 1, and "11" measures 2 * (2.4 + 3.3 + .5) -
        // .5 = 11.9.
        float scale = height / (10 + Weight), width = 0;
        foreach (char letter in text) width += letter == ' ' ? 4 : Letters[letter].Width + Weight + .5f;
        // The gap of .5 follows each letter, so the last one is taken off again.
        return (width - .5f) * scale;
    }

    /// <summary>How far accents rise above capitals of this height.</summary>
    public static float Accents(string text, float height) =>
        text.Max(letter => letter == ' ' ? 0 : MathF.Max(0, -Letters[letter].Path.TightBounds.Top)) * height / (10 + Weight);

    /// <summary>Writes a text in one colour on an outline of ink; <paramref name="x"/> and <paramref name="y"/> are its upper left corner.</summary>
    public static void Write(Brush brush, string text, float x, float y, float height, uint color, float ink)
    {
        // Each pass goes over the whole text before the next begins, or the ink of a letter would
        // cover the face of its left neighbour. First comes the outline, then the same outline
        // half an ink lower, which makes it heavier at the foot, then the dark side and last the
        // face.
        foreach (Action<char, float> draw in (Action<char, float>[])
                 [
                     (letter, at) => Stroke(brush, letter, at, y, height, Palette.Ink, ink),
                     (letter, at) => Stroke(brush, letter, at, y + ink * .5f, height, Palette.Ink, ink),
                     (letter, at) => Stroke(brush, letter, at, y, height, Palette.Dark(color, .3f), 0),
                     (letter, at) => Face(brush, letter, at, y, height, color),
                 ])
        {
            float at = x;
            foreach (char letter in text)
            {
                if (letter != ' ') draw(letter, at);
                // This step has to match the sum in Measure, or texts placed by their measured
                // width would be off.
                at += (letter == ' ' ? 4 : Letters[letter].Width + Weight + .5f) * height / (10 + Weight);
            }
        }
    }

    /// <summary>A letter in one colour, <paramref name="rim"/> thicker on all sides.</summary>
    public static void Stroke(Brush brush, char letter, float x, float y, float height, uint color, float rim)
    {
        // The canvas is scaled when the path is traced, but the rim is in the caller's units,
        // hence the division. With a height of 26.6 the scale is 2, and a rim of 3 gives 3.3 + 6 /
        // 2 = 6.3, drawn 12.6 wide instead of 6.6: 3 more on each side.
        float scale = Place(brush, x, y, height);
        brush.Trace(Letters[letter].Path, color, Weight + rim * 2 / scale);
        brush.Canvas.Restore();
    }

    /// <summary>The shining front of a letter.</summary>
    public static void Face(Brush brush, char letter, float x, float y, float height, uint color)
    {
        SKPath path = Letters[letter].Path;
        Place(brush, x, y, height);
        // Raised a little and .5 thinner than the dark pass below it, so that a dark edge stays
        // visible, mostly at the foot. The gleam moves on from here, up and to the left.
        brush.Canvas.Translate(0, -.35f);
        brush.Trace(path, Palette.Light(color, .34f), color, Weight - .5f);
        brush.Canvas.Translate(-.45f, -.5f);
        brush.Trace(path, Palette.White, Weight * .22f, .5f);
        // One restore undoes both moves along with those of Place, which saved the canvas once.
        brush.Canvas.Restore();
    }

    /// <summary>
    /// Saves the canvas and leaves it moved and scaled, so each caller must restore it. The last
    /// move, by half a stroke, puts the outer edge of the stroke at x and y, and not its middle
    /// line.
    /// </summary>
    private static float Place(Brush brush, float x, float y, float height)
    {
        float scale = height / (10 + Weight);
        brush.Canvas.Save();
        brush.Canvas.Translate(x, y);
        brush.Canvas.Scale(scale);
        brush.Canvas.Translate(Weight / 2, Weight / 2);
        return scale;
    }
}
