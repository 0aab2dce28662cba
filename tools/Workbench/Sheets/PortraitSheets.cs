using System.Text.RegularExpressions;
using Hearth;
using Quillmoor.Art;
using Quillmoor.Art.Interface;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>All who speak in the story, each in every mood, as large as in its scenes.</summary>
public static partial class PortraitSheets
{
    private const int Size = 840, Step = 780, Columns = 3, Shown = 804;
    private const uint Scene = 0x5B3A55, SceneFoot = 0x3B2646;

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
        string table = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "content", "tables", "StoryScriptSpec_Data.csv"));
        string[] speakers = [.. Speaker().Matches(table).Select(match => match.Value).Distinct().Order()];
        foreach (string speaker in speakers.Where(name => parts.Length == 0 || parts.Any(name.Contains)))
        {
            string[] names = [.. Moods.Select(mood => speaker + mood)];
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
                for (int row = 0; row < rows; row++, canvas.Translate(0, Shown))
                {
                    canvas.DrawRect(0, 0, Step * Columns, Shown, ground);
                    for (int i = 0; i < Columns; i++)
                        page.Sprite(portraits[row * Columns + i], SKRect.Create(Step * i - (Size - Step) / 2f, 0, Size, Size));
                }
            });
            using SKImage image = Painting.Image(sheet);
            string file = Path.Combine(arguments[0], speaker["portrait_".Length..] + ".png");
            using FileStream stream = File.Create(file);
            image.Encode(SKEncodedImageFormat.Png, 90).SaveTo(stream);
            Console.WriteLine(file);
        }

        return 0;
    }

    [GeneratedRegex("portrait_[A-Za-z_]+_[0-9]+")]
    private static partial Regex Speaker();
}
