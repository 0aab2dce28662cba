/*
 * Lays out large pictures and the contents of download bundles on pages. Show paints a picture by
 * name and takes the next place on the page, while Put draws into a place that the caller chose.
 * Downloads walks the game's bundles and sizes each picture to fit. All three end in Draw and
 * dispose the image once it is drawn.
 */
using Quillmoor.Art;
using Quillmoor.Art.Bundles;
using Quillmoor.Art.Pictures;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Large pictures: title, story, loading, flags, guild logos and banners.</summary>
public static class PictureSheets
{
    public static Picture Title() => SheetPage.Paint(1680, 1960, Palette.Dusk, page =>
    {
        SKRect whole = page.Next(800, 1280);
        Put(page, "title_img", whole);
        // Drawn after title_img and into the same area, so that the logo lies on top.
        Put(page, "title_logo", SKRect.Create(whole.Left + 80, whole.Top, 640, 340));
        foreach (string layer in (string[])["sky", "clouds", "moor", "inn", "front", "glow", "logo"]) Show(page, "title_" + layer, .48f);
    });

    public static Picture Story() => SheetPage.Paint(1420, 1700, Palette.Dusk, page =>
    {
        for (int i = 1; i <= 6; i++) Show(page, $"Intro/scene_{i:00}", .62f);
    });

    /// <summary>The runners of the loading screen, and what is downloaded besides icons.</summary>
    public static Picture Small() => SheetPage.Paint(1500, 2500, Palette.Dusk, page =>
    {
        // Two frames of each runner, 0 and 4; the empty prefix gives Textures/loading0000.
        foreach (string who in (string[])["", "gorvath_", "lindelle_", "summer_"])
            for (int i = 0; i < 8; i += 4) Show(page, $"Textures/{who}loading{i:0000}", .52f);
        page.Line();
        Downloads(page, 280, BundleNames.CountryFlag, BundleNames.GuildLogo, BundleNames.Texture);
    });

    /// <summary>The banners of all news.</summary>
    public static Picture News() => SheetPage.Paint(1340, 2300, Palette.Dusk, page =>
    {
        foreach (string name in NewsScenes.Names) Show(page, "news-" + name, 1);
    });

    /// <summary>The destinations of the explorers.</summary>
    public static Picture Views() => SheetPage.Paint(1340, 2300, Palette.Dusk, page =>
    {
        for (int spot = 1; spot <= 12; spot++) Show(page, $"view-{spot}", 1);
    });

    /// <summary>The icons of all items, skills and buffs.</summary>
    public static Picture Goods() =>
        SheetPage.Paint(1500, 1950, 0xFBE7C2, page => Downloads(page, 64, BundleNames.ItemIcon, BundleNames.SkillIcon));

    private static void Downloads(SheetPage page, float widest, params string[] kinds)
    {
        // Takes the first entry of each bundle whose name begins with one of the kinds. The query
        // is lazy, but OrderBy below reads it to the end, so all pictures are painted before the
        // first is drawn.
        IEnumerable<(string Name, Picture Picture)> all = GameBundles.All(Path.Combine(AppContext.BaseDirectory, "content", "tables"))
            .Where(bundle => kinds.Any(kind => bundle.Name.StartsWith(kind, StringComparison.Ordinal)))
            .Select(bundle => (bundle.Entries[0].Name, Paintings.Make(bundle.Entries[0].Name)));
        foreach ((string name, Picture picture) in all.OrderBy(one => one.Picture.Width))
        {
            // Pictures wider than 320 shrink to the widest allowed and others to half, unless the
            // height limit asks for less: with a limit of 280, 640 by 320 gets min(.4375, .5) and
            // becomes 280 by 140.
            float scale = Math.Min(picture.Width > 320 ? widest / picture.Width : .5f, Math.Min(widest, 160) / picture.Height);
            using SKImage image = Painting.Image(picture);
            Draw(page, image, page.Next(image.Width * scale, image.Height * scale, name.Replace("ui_", "").Replace("skill_", "")));
        }
    }

    private static void Show(SheetPage page, string name, float scale)
    {
        using SKImage image = Painting.Image(Paintings.Make(name));
        // Without a slash LastIndexOf gives -1, so the caption starts at 0 and keeps the
        // folderless name.
        Draw(page, image, page.Next(image.Width * scale, image.Height * scale, name[(name.LastIndexOf('/') + 1)..].Replace("ui_", "")));
    }

    private static void Put(SheetPage page, string name, SKRect place)
    {
        using SKImage image = Painting.Image(Paintings.Make(name));
        Draw(page, image, place);
    }

    private static void Draw(SheetPage page, SKImage image, SKRect place) =>
        page.Canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
}
