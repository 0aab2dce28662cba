using System.Text.RegularExpressions;

namespace Quillmoor.Art.Interface;

// The buttons of the bottom menu leave room for a caption at their foot.
public static partial class GameSprites
{
    private const int MenuWidth = 148, MenuHeight = 124;

    [GeneratedRegex("^bar_(.+)$", RegexOptions.IgnoreCase)]
    private static partial Regex BarName();

    /// <summary>A medal on a name plate, which can stand before any room.</summary>
    private static SpritePart Menu(string words) => new(MenuWidth, MenuHeight, 0, brush =>
    {
        brush.Medal(74, 54, 54);
        IconPictures.Draw(brush, words, SKRect.Create(35, 12, 78, 78));
        brush.Block(6, 89, 136, 35, 15, Palette.Ink);
        brush.Block(9, 92, 130, 29, 12, Palette.Light(Palette.Teal, .08f), Palette.Dark(Palette.Teal, .3f));
        brush.Line(10, 93, 128, 27, 11, Palette.Butter, 1.5f, .6f);
    });

    /// <summary>An icon that lies on the wood of the bar.</summary>
    private static SpritePart BarButton(string words) => new(MenuWidth, MenuHeight, 0, brush =>
    {
        brush.Glow(74, 62, 44, Palette.Butter, .7f);
        IconPictures.Draw(brush, words, SKRect.Create(38, 24, 72, 72));
    });

    /// <summary>A room's emblem, for the end of its sign.</summary>
    private static SpritePart Sign(string room) => new(60, 60, 0, brush =>
    {
        brush.Medal(30, 30, 30);

        // The level type "shop" is the alchemy room.
        IconPictures.Draw(brush, room == "shop" ? "potion" : room, SKRect.Create(9, 8, 42, 42));
    });
}
