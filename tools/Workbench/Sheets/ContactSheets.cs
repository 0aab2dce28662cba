/*
 * Paints the named contact sheets, or all of them, and saves each as a PNG in the given folder.
 * Run checks every name before it creates anything, then registers the artwork, paints sheet by
 * sheet and closes the Studio at the end. The functions in All do the painting; this class only
 * picks, saves and reports.
 */
using System.Diagnostics;
using Quillmoor.Art;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Pictures that show many pieces of art side by side. Add a sheet with its name here.</summary>
public static class ContactSheets
{
    /// <summary>
    /// A key is the name on the command line and also the file's name, so it must suit both.
    /// </summary>
    private static readonly Dictionary<string, Func<Picture>> All = new()
    {
        ["title"] = PictureSheets.Title,
        ["story"] = PictureSheets.Story,
        ["pictures"] = PictureSheets.Small,
        ["news"] = PictureSheets.News,
        ["views"] = PictureSheets.Views,
        ["goods"] = PictureSheets.Goods,
        ["kit"] = KitSheet.Paint,
        ["sprites"] = SpriteSheet.Paint,
        ["icons"] = IconSheets.Shapes,
        ["variants"] = IconSheets.Variants,
        ["effects"] = EffectSheets.Paint,
        ["rooms"] = RoomSheets.Paint,
        ["dungeons"] = RoomSheets.Dungeons,
        ["crowds"] = CrowdSheets.Rooms,
        ["fights"] = CrowdSheets.Fights,
        ["props"] = PropSheets.Paint,
        ["people"] = FigureSheets.People,
        ["inn"] = RoomSheets.Inn,
        ["forms"] = FigureSheets.Forms,
        ["growth"] = FigureSheets.Growth,
        ["backs"] = FigureSheets.Backs,
        ["greetings"] = FigureSheets.Greetings,
        ["stands"] = FigureSheets.Stands,
        ["far"] = FigureSheets.Far,
        ["faces"] = FigureSheets.Faces,
        ["monsters"] = FigureSheets.Monsters,
        ["packs"] = FigureSheets.Packs,
        ["builds"] = FigureSheets.Builds,
        ["beasts"] = ClipSheets.Beasts,
        ["clips"] = ClipSheets.All,
        ["blows"] = ClipSheets.Blows,
        ["strides"] = ClipSheets.Strides,
        ["blend"] = FigureScenes.Blend,
        ["lineup"] = FigureScenes.Lineup,
        ["fight"] = FigureScenes.Fight,
        ["guests"] = FigureScenes.Guests,
    };

    public static int Run(string[] arguments)
    {
        // The first argument is the folder and is left out of the check. With no arguments at all
        // this is simply empty, and the length test below catches that case.
        string[] unknown = [.. arguments.Skip(1).Where(name => !All.ContainsKey(name))];
        // One wrong name stops the whole run with 2, so a typing error doesn't cost the time of
        // painting the others.
        if (arguments.Length == 0 || unknown.Length > 0)
        {
            if (unknown.Length > 0) Console.Error.WriteLine($"Unknown: {string.Join(", ", unknown)}.");
            Console.WriteLine($"workbench sheets OUT_FOLDER [{string.Join(' ', All.Keys)}]");
            return 2;
        }

        Directory.CreateDirectory(arguments[0]);
        Artwork.Register();
        // A folder alone means every sheet. A name given twice is painted twice, and the second
        // file replaces the first.
        foreach (string name in arguments.Length > 1 ? arguments[1..] : [.. All.Keys])
        {
            // Started before the painting, so the time printed covers painting, encoding and
            // writing.
            Stopwatch watch = Stopwatch.StartNew();
            using SKImage image = Painting.Image(All[name]());
            string file = Path.Combine(arguments[0], name + ".png");
            using (FileStream stream = File.Create(file)) image.Encode(SKEncodedImageFormat.Png, 90).SaveTo(stream);
            Console.WriteLine($"{file}  {image.Width}x{image.Height}  {watch.ElapsedMilliseconds} ms");
        }

        // Sheets such as those of CrowdSheets take their pictures through Studio.Open, so it may
        // close only after the last one.
        Studio.Close();
        return 0;
    }
}
