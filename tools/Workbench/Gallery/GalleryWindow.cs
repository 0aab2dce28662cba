/*
 * Collects the pages of the gallery and either shows them in a window, with buttons to turn them,
 * or writes each to a PNG file and quits. Run reads the arguments and fills the shared page list
 * before the host calls Start; Show then builds one page in a fresh scene. For pictures,
 * TakePictures shows page after page and TakeAt turns the frames itself. Run returns 2 if no page
 * matches, 1 if errors were logged, otherwise 0.
 */
using Hearth.Desktop;
using Quillmoor.Art;
using SkiaSharp;

namespace Quillmoor.Workbench.Gallery;

/// <summary>Shows all that the engine can draw, page by page: to be poked, or written into picture files.</summary>
public static class GalleryWindow
{
    /// <summary>Steps before a picture that are drawn too, for what keeps a part of the last one.</summary>
    private const int RunUp = 6;

    /// <summary>
    /// The chosen pages only; numbers in Show and Turner are indexes into this list, not into
    /// AllPages.
    /// </summary>
    private static GalleryPage[] pages = [];

    public static int Run(string[] arguments)
    {
        List<string> words = [.. arguments];
        // The switches may stand anywhere, so they go first; "--pictures" and its folder must then
        // be the first two words left. What remains after that are parts of page names, and a page
        // needs to match just one.
        bool isHalf = words.Remove("--half"), isFontless = words.Remove("--no-fonts");
        string? folder = words is ["--pictures", string named, ..] ? named : null;
        if (folder is not null) words.RemoveRange(0, 2);
        pages = [.. AllPages().Where(page => words.Count == 0 || words.Any(word => page.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))];
        if (pages.Length == 0)
        {
            Console.Error.WriteLine($"There are these pages: {string.Join(", ", AllPages().Select(page => page.Name))}");
            return 2;
        }

        int faults = 0, part = isHalf ? 2 : 1;
        // Hooked up before the host runs, so that errors during start-up count too.
        Log.Written += (kind, text, stack) =>
        {
            if (kind >= LogKind.Error) faults++;
            Console.Error.WriteLine($"{kind}: {text}\n{stack}".TrimEnd());
        };
        DesktopOptions options = new()
        {
            Title = "Gallery",
            Size = isHalf || folder is not null ? (InterfaceRoot.ReferenceWidth / part, InterfaceRoot.ReferenceHeight / part) : null,
            DataFolder = Path.GetTempPath(),
            FontFolders = isFontless ? [] : null,
        };
        DesktopHost.Run(Start, options);
        return faults > 0 ? 1 : 0;

        // Art, layouts and texts must be in place before the first page is built from them.
        void Start()
        {
            Artwork.Register();
            Layouts.Register();
            ConstStringDataSpecManager.Create(GameTables.BuiltIn, LanguageType.English);
            if (folder is null) Show(0);
            else TakePictures(Directory.CreateDirectory(folder).FullName, (isHalf ? ".half" : "") + (isFontless ? ".no-fonts" : ""));
        }
    }

    private static IEnumerable<GalleryPage> AllPages() =>
        [.. WidgetPages.All, .. TweenPages.All, .. FigurePages.All, .. EffectPages.All, .. InnPages.All, .. LanguagePages.All];

    private static void Show(int number)
    {
        // Wraps round at both ends: with 10 pages, -1 becomes 9 and 10 becomes 0.
        number = (number + pages.Length) % pages.Length;
        // The pictures that cameras draw into are released by hand, while the old scene can still
        // be searched for them.
        foreach (Camera camera in Scene.FindAll<Camera>()) camera.Target?.Release();
        Scene.Change(() =>
        {
            // Set before anything is built, so that the page's texts are made under its own
            // language.
            Host.Current.Text.Language = pages[number].Language;
            SceneObject screen = Scene.Build(() => new("Interface") { new InterfaceRoot() });
            screen.Add(Kit.Picture("Evening", "white", InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight, Hue.Evening)
                .With(new Panel { Depth = -9 }));
            pages[number].Build(screen);
            Scene.Build(() => Turner(number), screen);
        });
    }

    /// <summary>
    /// Its panel has depth 1000, to lie above whatever the page draws. The page numbers it passes
    /// on may be one out of range, as Show wraps them.
    /// </summary>
    private static SceneObject Turner(int number)
    {
        const int buttonX = 270, rowY = -2;
        SceneObject turner = Kit.Group("Turner",
            Kit.Picture("Bar", "bottom-bar", InterfaceRoot.ReferenceWidth, 104).At(0, -18),
            Turn("Back", Tone.Wood, number - 1).At(-buttonX, rowY),
            Kit.Text("Page", 23, $"{pages[number].Name}   ·   {number + 1} / {pages.Length}", width: 380, outline: 3).At(0, rowY),
            Turn("Next", Tone.Leaf, number + 1).At(buttonX, rowY));
        return turner.At(0, -606).With(new Panel { Depth = 1000 });

        static SceneObject Turn(string name, Tone tone, int page) => Kit.Button(name, 140, tone, () => Show(page), name, height: 54);
    }

    private static void TakePictures(string folder, string ending)
    {
        foreach ((int number, GalleryPage page) in pages.Index())
        {
            Show(number);
            // Moments count from the page's first frame, since the frame number runs on over the
            // pages. At 60 steps a second, 1.3 seconds would be frame first + 78.
            long first = GameTime.Frame;
            // The frames only go forward, so the moments of a page must be in rising order.
            SKImage[] shots = [.. page.Moments.Select(moment => TakeAt(first + (long)MathF.Round(moment / GameTime.RealStep)))];
            using SKSurface strip = SKSurface.Create(new SKImageInfo(shots[0].Width * shots.Length, shots[0].Height));
            foreach ((int i, SKImage shot) in shots.Index())
                using (shot) strip.Canvas.DrawImage(shot, i * shot.Width, 0, new SKSamplingOptions());
            using SKImage all = strip.Snapshot();
            string file = Path.Combine(folder, $"{page.Name.ToLowerInvariant().Replace(' ', '-')}{ending}.png");
            File.WriteAllBytes(file, all.Encode(SKEncodedImageFormat.Png, 90).ToArray());
            Console.WriteLine(file);
        }

        Host.Current.Quit();
    }

    /// <summary>Turns the frames by hand, so that a slow machine takes the same pictures.</summary>
    private static SKImage TakeAt(long frame)
    {
        DesktopHost host = (DesktopHost)Host.Current;
        byte[]? file = null;
        // The picture arrives through the callback, so frames go on until it is there. For frame
        // 78 drawing begins at 72; earlier frames are only stepped, which saves time.
        while (file is null)
        {
            Loop.Step();
            // Asked for before the drawing below, so that this very frame can be the one captured.
            if (GameTime.Frame >= frame) host.Capture(taken => file = taken);
            if (GameTime.Frame >= frame - RunUp) host.DrawPicture();
        }

        return SKImage.FromEncodedData(file);
    }
}
