using System.Collections.Frozen;
using System.Globalization;

namespace Quillmoor.Art.Icons;

/// <summary>
/// An icon as text: its name and usual tint, then its layers from back to front, each a colour and a shape on a field of 64 by 64.
/// A shape is an SVG path, "disc x y r [hole]", "oval x y rx ry", "block x y width height corner", "star x y r inner points" or
/// "line width" with a path that is drawn with a round brush. "twin" before it adds its mirror image, "lean" lays what was drawn upright across the
/// field, as weapons lie.
/// </summary>
internal sealed record Recipe(string Name, uint Tint, Recipe.Layer[] Layers)
{
    public sealed record Layer(string Color, SKPath Shape, SKRect Box);

    /// <summary>All recipes of the assembly by name.</summary>
    public static readonly FrozenDictionary<string, Recipe> All = Load().ToFrozenDictionary(recipe => recipe.Name);

    private static IEnumerable<Recipe> Load()
    {
        foreach (string file in typeof(Recipe).Assembly.GetManifestResourceNames().Where(name => name.Contains(".Recipes.")).Order())
        {
            using StreamReader reader = new(typeof(Recipe).Assembly.GetManifestResourceStream(file)!);
            foreach (Recipe recipe in Read(reader)) yield return recipe;
        }
    }

    private static IEnumerable<Recipe> Read(TextReader reader)
    {
        string[] head = [];
        List<Layer> layers = [];
        while (reader.ReadLine() is { } line)
        {
            if (line.StartsWith(' '))
            {
                layers.Add(ReadLayer(line.Trim()));
                continue;
            }

            if (layers.Count > 0) yield return new(head[0], Colors.Named[head[1]], [.. layers]);
            head = line.Split(' ');
            layers.Clear();
        }

        yield return new(head[0], Colors.Named[head[1]], [.. layers]);
    }

    private static Layer ReadLayer(string line)
    {
        int space = line.IndexOf(' ');
        SKPath shape = ReadShape(line[(space + 1)..]);
        return new(line[..space], shape, shape.Bounds);
    }

    private static SKPath ReadShape(string text)
    {
        string[] words = text.Split(' ');
        float Number(int word) => float.Parse(words[word], CultureInfo.InvariantCulture);
        switch (words[0])
        {
            case "twin":
                SKPath one = ReadShape(text[5..]);
                using (SKPathBuilder both = new())
                {
                    both.AddPath(one);
                    both.AddPath(one, SKMatrix.CreateScale(-1, 1, 32, 0));
                    return both.Detach();
                }

            case "lean":
                using (SKPath upright = ReadShape(text[5..]))
                using (SKPathBuilder leaning = new())
                {
                    leaning.AddPath(upright, SKMatrix.CreateRotationDegrees(45, 32, 32));
                    return leaning.Detach();
                }

            case "line":
                using (SKPath track = Shapes.Svg(string.Join(' ', words[2..]))) return Shapes.Line(track, Number(1));

            case "disc": return Shapes.Disc(Number(1), Number(2), Number(3), words.Length > 4 ? Number(4) : 0);
            case "oval": return Shapes.Oval(Number(1), Number(2), Number(3), Number(4));
            case "block": return Shapes.Block(Number(1), Number(2), Number(3), Number(4), Number(5));
            case "star": return Shapes.Star(Number(1), Number(2), Number(3), Number(4), (int)Number(5));
            default: return Shapes.Svg(text);
        }
    }
}
