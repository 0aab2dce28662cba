using Hearth;
using Quillmoor.Art;
using Quillmoor.Art.Pictures;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Large pictures: title, story, loading, flags, guild logos and banners.</summary>
public static class PictureSheets
{
    private static readonly string[] Countries =
        ["int", "kr", "ar", "br", "ca", "cl", "co", "ec", "id", "jp", "ph", "py", "sg", "us", "uy"];

    public static Picture Title() => SheetPage.Paint(1680, 1960, Palette.Dusk, page =>
    {
        SKRect whole = page.Next(800, 1280);
        Put(page, "title_img", whole);
        Put(page, "title_logo", SKRect.Create(whole.Left + 80, whole.Top, 640, 340));
        foreach (string layer in (string[])["sky", "clouds", "moor", "inn", "front", "glow", "logo"]) Show(page, "title_" + layer, .48f);
    });

    public static Picture Story() => SheetPage.Paint(1420, 1700, Palette.Dusk, page =>
    {
        for (int i = 1; i <= 6; i++) Show(page, $"Intro/scene_{i:00}", .62f);
    });

    public static Picture Small() => SheetPage.Paint(1500, 1900, Palette.Dusk, page =>
    {
        foreach (string who in (string[])["", "gorvath_", "lindelle_", "summer_"])
            for (int i = 0; i < 13; i += who.Length == 0 ? 1 : 4) Show(page, $"Textures/{who}loading{i:0000}", .6f);
        page.Line();
        foreach (string country in Countries) Show(page, "ui_countryflag_" + country, .8f);
        for (int i = 0; i < 5; i++) Show(page, $"ui_guildlogo_bg_{i:00}", .7f);
        for (int i = 0; i < 10; i++) Show(page, $"ui_guildlogo_fg_{i:00}", .7f);
        foreach (string prize in (string[])["1hero", "3hero", "4hero", "5hero", "h3hero", "h4hero", "h5hero", "3item", "4item", "5item"])
            Show(page, "ui_img_shop_item_" + prize, .8f);
        for (int i = 1; i <= 5; i++) Show(page, $"ui_img_pvp_{i}star", .5f);
        Show(page, "ui_img_pvp_4star_g", .5f);
        foreach (string banner in (string[])["luckyshop_heroshop", "luckyshop_packageshop", "shop_eventbox"]) Show(page, "ui_img_" + banner, .5f);
        foreach (string other in (string[])["img_light1", "exploration_coast", "exploration_marsh", "daily_monday", "daily_saturday", "the_old_mill"])
            Show(page, other, .4f);
    });

    private static void Show(SheetPage page, string name, float scale)
    {
        using SKImage image = Painting.Image(Paintings.Make(name));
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
