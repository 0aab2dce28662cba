/*
 * Writes one PNG for each figure, showing its portrait in six moods over a shaded ground. Without
 * name parts Run takes the figures from the story script, otherwise from all hero forms and
 * everybody whose name contains one of the parts. It then paints the portraits and saves the sheet
 * under the figure's name. It returns 2 when no arguments are given, 1 when a part matched nobody
 * and 0 otherwise; figures that did match are still written.
 */
using System.Text.RegularExpressions;
using Quillmoor.Art;
using Quillmoor.Art.Interface;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>All who speak in the story, or whoever is named, each in every mood and as large as in a scene.</summary>
public static partial class PortraitSheets
{
    /// <summary>
    /// A portrait is 840 high but a row only 804, so its lowest 36 are hidden by the next row's
    /// ground or cut off at the sheet's end.
    /// </summary>
    private const int Size = 840, Step = 840, Columns = 3, Shown = 804;
    private const uint Scene = 0x5B3A55, SceneFoot = 0x3B2646;

    /// <summary>
    /// The count must be a multiple of Columns: rows are found by whole division, so a seventh mood
    /// would not be shown.
    /// </summary>
    private static readonly string[] Moods = ["", "_Glad", "_Cross", "_Sad", "_Startled", "_Wry"];

    public static int Run(string[] arguments)
    {
        if (arguments.Length == 0)
        {
            Console.WriteLine("workbench portraits OUT_FOLDER [half] [parts of names]");
            return 2;
        }

        bool isHalf = arguments.Contains("half");
        string[] parts = [.. arguments.Skip(1).Where(word => word != "half")];
        Directory.CreateDirectory(arguments[0]);
        Artwork.Register();
        string tables = Path.Combine(AppContext.BaseDirectory, "content", "tables");
        IEnumerable<string> figures = parts.Length == 0
            ? Speaker().Matches(File.ReadAllText(Path.Combine(tables, "StoryScriptSpec_Data.csv"))).Select(match => match.Groups[1].Value)
            : FigureSheets.AllForms.Concat(FigureSheets.Everybody).Where(name => parts.Any(name.Contains));
        string[] unknown = [.. parts.Where(part => !figures.Any(name => name.Contains(part)))];
        foreach (string part in unknown) Console.WriteLine($"Nobody in People.txt or Monsters.txt has '{part}' in the name.");
        foreach (string figure in figures.Distinct().Order())
        {
            string[] names = [.. Moods.Select(mood => $"portrait_{figure}{mood}")];
            // Three at a time are prepared in parallel and then painted, before the next three
            // begin.
            SpritePicture[] portraits = [.. names.Chunk(3).SelectMany(few =>
            {
                Parallel.ForEach(few, GameSprites.Prepare);
                return few.Select(GameSprites.Paint);
            })];
            float scale = isHalf ? .5f : 1;
            int rows = names.Length / Columns;
            Picture sheet = Painting.Make((int)(Step * Columns * scale), (int)(Shown * rows * scale), canvas =>
            {
                canvas.Scale(scale);
                using SKPaint ground = new()
                {
                    Shader = SKShader.CreateLinearGradient(
                        default, new(0, Shown), [Palette.Skia(Scene), Palette.Skia(SceneFoot)], SKShaderTileMode.Clamp),
                };
                SheetPage page = new(canvas, Step * Columns);
                // The canvas moves down after each row, so every row is drawn from y = 0.
                for (int row = 0; row < rows; row++, canvas.Translate(0, Shown))
                {
                    canvas.DrawRect(0, 0, Step * Columns, Shown, ground);
                    for (int i = 0; i < Columns; i++)
                        page.Sprite(portraits[row * Columns + i], SKRect.Create(Step * i - (Size - Step) / 2f, 0, Size, Size));
                }
            });
            using SKImage image = Painting.Image(sheet);
            string file = Path.Combine(arguments[0], figure + ".png");
            using FileStream stream = File.Create(file);
            image.Encode(SKEncodedImageFormat.Png, 90).SaveTo(stream);
            Console.WriteLine(file);
        }

        return unknown.Length == 0 ? 0 : 1;
    }

    /// <summary>
    /// Stops at the digits, so portrait_Sorrel_01_Glad gives Sorrel_01 and the moods can be added
    /// afresh.
    /// </summary>
    [GeneratedRegex("portrait_([A-Za-z_-]+_[0-9]+)")]
    private static partial Regex Speaker();
}
