/*
 * Draws interface sprites whose names carry a grade, digit, colour or word. FindFamily hands over
 * a name that neither the kit nor the portraits know and tries the patterns of Families in turn;
 * the first match goes to its factory, which reads the groups and returns a SpritePart with a size
 * and a painting callback. Sizes are settled when the part is built, while the brush work waits
 * until it is painted. Patterns and lookup tables belong together: a new colour letter or inner
 * grade needs its entry in both. When nothing matches, Find falls back to an icon.
 */
using System.Text.RegularExpressions;
using Quillmoor.Art.Pictures;

namespace Quillmoor.Art.Interface;

public static partial class GameSprites
{
    /// <summary>
    /// Mark is the icon that Class draws, Color the base from which it mixes the plate's light and
    /// dark ends. Families looks the name up by index, so a "class-" name needs its key here.
    /// </summary>
    private static readonly Dictionary<string, (string Mark, uint Color)> Classes = new()
    {
        ["healer"] = ("sun", 0xEBA040),
        ["dealer"] = ("sword", Palette.Coral),
        ["tanker"] = ("shield_paper", Palette.Sky),
        ["archer"] = ("bow_paper", 0x5DAE52),
        ["magician"] = ("staff_rose", Palette.Violet),
    };

    /// <summary>
    /// The keys are the letters that DigitName accepts. Word borrows 'r' for coral words and 'y'
    /// for words without a colour of their own, so changing those two recolours words as well as
    /// digits.
    /// </summary>
    private static readonly Dictionary<char, uint> Inks = new()
    {
        ['w'] = 0xFFF6E0,
        ['r'] = 0xF4604C,
        ['y'] = 0xFFC93C,
        ['g'] = 0x86D45C,
        ['b'] = 0x64BFF0,
    };

    /// <summary>
    /// The keys are the alternatives of GradeName, in lower case. Grade uses the colour directly
    /// for the letters of "sr" and mixes the round plate from it for the others.
    /// </summary>
    private static readonly Dictionary<string, uint> InnerGrades = new()
    {
        ["d"] = 0xC4A58A,
        ["c"] = 0x7FC468,
        ["b"] = 0x5BB4EC,
        ["a"] = 0xAD78EA,
        ["s"] = 0xFFBE3C,
        ["sr"] = 0xFF6C8C,
        ["q"] = 0xD9B48C,
    };

    /// <summary>
    /// Row n - 1 holds the places for n things. Places count in icon sizes from the middle of the
    /// floor, so negative y is higher up. They are painted in this order, and later ones cover
    /// earlier ones, so the front things must come last.
    /// </summary>
    private static readonly (float Size, (float X, float Y)[] Places)[] Heaps =
    [
        (76, [(0, -.1f)]),
        (56, [(-.32f, -.3f), (.32f, -.1f)]),
        (52, [(0, -.6f), (-.4f, -.05f), (.4f, 0)]),
        (48, [(-.4f, -.65f), (.4f, -.65f), (-.45f, 0), (.45f, 0)]),
        (44, [(-.36f, -.7f), (.36f, -.7f), (-.64f, -.1f), (.64f, -.1f), (0, 0)]),
        (42, [(0, -1.1f), (-.4f, -.6f), (.4f, -.6f), (-.68f, 0), (.68f, 0), (0, 0)]),
    ];

    /// <summary>
    /// The patterns are anchored at both ends, so "ui_icon_rarity_grade3" reaches Stars and not
    /// Frame or Glow, whose names go on after the digit. Digits lower their colour letter first,
    /// because the pattern ignores case while the keys of Inks don't. An optional group that took
    /// no part has an empty Value, which is how Word learns that there is no "-for-" word.
    /// </summary>
    private static readonly (Regex Pattern, Func<Match, SpritePart> Make)[] Families =
    [
        (FrameName(), match => Frame(Rarity(match), match.Groups["honor"].Success)),
        (GroundName(), match => KitSprites.Find("slot-" + Rarity(match))!),
        (GlowName(), match => Glow(Rarity(match), match.Groups["honor"].Success)),
        (StarsName(), match => Stars(Rarity(match) + 1, match.Groups["honor"].Success)),
        (DigitName(), match => Text(match.Groups[2].Value, 30, Inks[char.ToLowerInvariant(match.Groups[1].Value[0])])),
        (PointName(), match => Text(match.Groups[1].Value == "plus" ? "+" : match.Groups[1].Value, 24, 0xFFD24A)),
        (LevelName(), match => Text(match.Groups[1].Value, 22, 0xFFF6E0)),
        (GradeName(), match => Grade(match.Groups[1].Value)),
        (WordName(), match => Word(match.Groups[1].Value, match.Groups[2].Value, isRed: match.Groups[3].Success)),
        (TimesName(), match => Text("x" + match.Groups[1].Value, 34, 0xFFD24A)),
        (SlotName(), match => SlotFor(match.Groups[1].Value)),
        (ClassName(), match => Class(Classes[match.Groups[1].Value])),
        (SmallButtonName(), match => SmallButton(match.Groups[1].Value == "add", match.Groups[2].Value == "off")),
        (MenuName(), match => Menu(match.Groups[1].Value)),
        (BarName(), match => BarButton(match.Groups[1].Value)),
        (PrizeName(), match => new(128, 128, 0, brush =>
            Banners.Prize(brush, Number(match.Groups[2]), match.Groups[3].Value == "hero", match.Groups[1].Length > 0))),
        (BannerName(), match => new(640, 200, 0, brush => Banners.Shop(brush, match.Groups[1].Value.Split('-')))),
        (NewsName(), match => new(NewsScenes.Width, NewsScenes.Height, 0, brush => NewsScenes.Paint(brush, match.Groups[1].Value))),
        (ViewName(), match => new(Views.Width, Views.Height, 0, brush => Views.Paint(brush, Number(match.Groups[1])))),
        (HeapName(), match => Heap(Number(match.Groups[1]), match.Groups[2].Value)),
        (CardBackName(), match => new(Cards.Width, Cards.Height, 0, brush => Cards.Back(brush, isHonor: match.Groups[1].Success))),
        (CardFaceName(), match => new(Cards.Width, Cards.Height, 0, brush => Cards.Face(brush, Rarity(match)))),
        (CardClothName(), _ => new(96, 96, 28, brush => Cards.Cloth(brush, 96))),
        (FanName(), match => new(Cards.WaresSize, Cards.WaresSize, 0, brush => Cards.Fan(brush, Number(match.Groups[1]), match.Groups[2].Value))),
        (WaresName(), match => new(Cards.WaresSize, Cards.WaresSize, 0, brush => Cards.Wares(brush, match.Groups[1].Value.Split('-')))),
        (SignName(), match => Sign(match.Groups[1].Value)),
    ];

    /// <summary>
    /// Both spellings fill the same named groups, so Rarity and the honor test needn't know which
    /// one matched. Only the "frame-" spelling can be gray, which makes Frame the one family that
    /// has to handle rarity -1.
    /// </summary>
    [GeneratedRegex("^(?:ui_icon_rarity_grade(?<grade>[1-9])(?<honor>_h)?_frame|frame-(?<grade>[1-9]|gray)(?<honor>-honor)?)$",
        RegexOptions.IgnoreCase)]
    private static partial Regex FrameName();

    [GeneratedRegex("^(?:ui_icon_rarity_grade(?<grade>[1-9])(?<honor>_h)?_bg|glow-(?<grade>[1-9])(?<honor>-honor)?)$", RegexOptions.IgnoreCase)]
    private static partial Regex GlowName();

    /// <summary>
    /// Grades start at 1 and the kit's slots at 0, so Background_Grade1 shows "slot-0". Rarity caps
    /// the grade at the last rarity, for which KitSprites also registers a slot, so the lookup
    /// finds a part.
    /// </summary>
    [GeneratedRegex("^Background_Grade(?<grade>[1-9])$", RegexOptions.IgnoreCase)]
    private static partial Regex GroundName();

    [GeneratedRegex("^(?:ui_icon_rarity_grade|Star_Grade)(?<grade>[1-9])(?<honor>_h)?$", RegexOptions.IgnoreCase)]
    private static partial Regex StarsName();

    [GeneratedRegex("^ui_nunber_([wrygb])([0-9,.])$", RegexOptions.IgnoreCase)]
    private static partial Regex DigitName();

    [GeneratedRegex("^ui_img_Number_point_([0-9,.p]|plus)$", RegexOptions.IgnoreCase)]
    private static partial Regex PointName();

    [GeneratedRegex("^ui_img_number_level_([0-9])$", RegexOptions.IgnoreCase)]
    private static partial Regex LevelName();

    [GeneratedRegex("^ui_img_grade_(d|c|b|a|s|sr|q)$", RegexOptions.IgnoreCase)]
    private static partial Regex GradeName();

    /// <summary>
    /// "word-FEHLT-for-MISS-coral" gives FEHLT, MISS and the red ink. The word itself can't hold a
    /// hyphen, since \w doesn't match one.
    /// </summary>
    [GeneratedRegex("^word-(\\w+?)(?:-for-([A-Z]+))?(-coral)?$", RegexOptions.IgnoreCase)]
    private static partial Regex WordName();

    [GeneratedRegex("^times-([0-9])$", RegexOptions.IgnoreCase)]
    private static partial Regex TimesName();

    [GeneratedRegex("^slot-for-([a-z]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex SlotName();

    [GeneratedRegex("^class-([a-z]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex ClassName();

    [GeneratedRegex("^(add|take)-([a-z]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex SmallButtonName();

    /// <summary>
    /// Whatever follows the first underscore after "menu" or "menuitem" goes to the icon as its
    /// words: "ui_menuitem_forge" asks for "forge".
    /// </summary>
    [GeneratedRegex("^(?:ui_)?menu(?:item)?_(.+)$", RegexOptions.IgnoreCase)]
    private static partial Regex MenuName();

    [GeneratedRegex("^ui_img_shop_item_(h?)([0-9])(hero|item)$", RegexOptions.IgnoreCase)]
    private static partial Regex PrizeName();

    /// <summary>
    /// Exactly four words, because the factory splits them at the hyphens and passes them on as an
    /// array. Three or five words don't match.
    /// </summary>
    [GeneratedRegex("^banner-([a-z]+(?:-[a-z]+){3})$")]
    private static partial Regex BannerName();

    [GeneratedRegex("^news-([a-z]+)$")]
    private static partial Regex NewsName();

    [GeneratedRegex("^view-([1-9]|1[0-2])$")]
    private static partial Regex ViewName();

    /// <summary>
    /// The number may be of any length, as Heap brings it into range. The thing may contain
    /// hyphens: "heap-3-gold-bar" is three of "gold-bar".
    /// </summary>
    [GeneratedRegex("^heap-([0-9]+)-(.+)$", RegexOptions.IgnoreCase)]
    private static partial Regex HeapName();

    [GeneratedRegex("^cardback(-honor)?$")]
    private static partial Regex CardBackName();

    [GeneratedRegex("^cardface-(?<grade>[1-9])$")]
    private static partial Regex CardFaceName();

    [GeneratedRegex("^cardcloth$")]
    private static partial Regex CardClothName();

    [GeneratedRegex("^fan-([1-9])-(.+)$")]
    private static partial Regex FanName();

    /// <summary>
    /// Exactly three things. A name of several words joins them with underscores, since the hyphen
    /// is what separates one thing from the next.
    /// </summary>
    [GeneratedRegex("^wares-([a-z_]+(?:-[a-z_]+){2})$")]
    private static partial Regex WaresName();

    [GeneratedRegex("^ui_innview_sign_([a-z]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex SignName();

    /// <summary>Rarities from 0; -1 for grey.</summary>
    private static int Rarity(Match match) =>
        match.Groups["grade"].Value == "gray" ? -1 : Math.Min(Number(match.Groups["grade"]), Palette.Rarity.Length) - 1;

    private static SpritePart Frame(int rarity, bool honor) => new(128, 128, 0, brush =>
    {
        // The gray case must be caught before the index, as rarity is -1 there.
        uint color = rarity < 0 ? 0xA594AC : Palette.Rarity[rarity];
        // Rarity counts from 0, so the last argument turns true from grade 5. KitSprites.Slot uses
        // the same limit; keep the two alike, so that a frame looks the same alone and on its
        // slot.
        brush.Frame(128, color, rarity >= 4);
        if (!honor) return;
        using SKPath crown = Shapes.Svg("M44 16L40 2L54 8L64 -2L74 8L88 2L84 16Z");
        // The crown's points reach up to y = -2, outside the sprite. Moving it down by 4 puts them
        // at 2. The shift stays on the canvas, so anything drawn after it would move too.
        brush.Canvas.Translate(0, 4);
        // The u suffix gives both branches the type uint. With plain literals the choice would be
        // an int, which doesn't convert by itself.
        brush.Shape(crown, rarity < 0 ? 0xD9CBD6u : 0xFFE9A8, rarity < 0 ? 0xA594ACu : 0xE6A93C, 2.5f);
    });

    private static SpritePart Glow(int rarity, bool honor) => new(128, 128, 0, brush =>
    {
        // Ground swaps the colour of rarity 0 for straw, and the last argument turns true from
        // grade 4, both as in KitSprites.Slot.
        brush.Field(128, KitSprites.Ground(rarity), rarity >= 3);
        if (honor) brush.Glow(64, 60, 58, Palette.Butter, .9f);
    });

    private static SpritePart Stars(int count, bool honor) => new(108, 24, 0, brush =>
    {
        // Centres lie two radii apart, 16.4, around the middle at 54: three stars stand at 37.6,
        // 54 and 70.4. Six take 98.4 of the 108 units, but seven would need 114.8, so more than
        // six rarities call for a wider sprite or a smaller radius.
        float radius = 8.2f, first = 54 - (count - 1) * radius;
        for (int i = 0; i < count; i++) brush.Star(first + i * radius * 2, 12.5f, radius, honor ? Palette.Rose : Palette.Honey);
    });

    /// <summary>
    /// Measures first, because the part needs its size before anything is painted, then adds room
    /// for the ink line around the letters.
    /// </summary>
    private static SpritePart Text(string text, float height, uint color)
    {
        float ink = height * .11f;
        int width = (int)MathF.Ceiling(Lettering.Measure(text, height) + ink * 2 + 1);
        // Only "p" hangs below the line, so it alone gets 1.3 times the height. At height 24 it
        // becomes 39 units tall, where a digit is 32.
        int tall = (int)MathF.Ceiling(height * (text == "p" ? 1.3f : 1) + ink * 2.5f + 1);
        return new(width, tall, 0, brush => Lettering.Write(brush, text, ink + .5f, ink + .5f, height, color, ink));
    }

    /// <param name="original">For a translation, the English word, whose colour and room it takes.</param>
    private static SpritePart Word(string word, string original, bool isRed)
    {
        // Without a "-for-" word the word is its own original. It then takes the early return
        // below, with no fitting.
        if (original.Length == 0) original = word;
        // More than six letters make the large size, so IMMUNE with its six stays at 30. The
        // original decides, not the translation, and so all languages get the same room.
        float height = original.Length > 6 ? 42 : 30;
        uint color = isRed ? Inks['r'] : original switch
        {
            "MISS" => 0xE9DDF2,
            "BLOCK" => 0x7CC4F0,
            "IMMUNE" => 0xC9A2F0,
            _ => Inks['y'],
        };
        SpritePart room = Text(original, height, color);
        if (word == original) return room;

        // How much wider and taller the translation is than the original at equal height; accents
        // count as extra height above the letters.
        float wide = Lettering.Measure(word, height) / Lettering.Measure(original, height), tall = 1 + Lettering.Accents(word, height) / height;
        // The larger excess decides, and the 1 keeps a short word from growing beyond the
        // original's height. A word 1.5 times as wide at height 30 shrinks to 20, with an ink line
        // of 2.2.
        float fitted = height / MathF.Max(MathF.Max(wide, tall), 1), ink = fitted * .11f;
        float x = (room.Width - Lettering.Measure(word, fitted)) / 2;
        // Accents stand above y, so half of them is added to centre letters and accents together.
        // With a room 40 tall, fitted 20 and no accents, y is (40 - 20 - 1.1) / 2 = 9.45.
        float y = (room.Height - fitted - ink * .5f + Lettering.Accents(word, fitted)) / 2;
        return new(room.Width, room.Height, 0, brush => Lettering.Write(brush, word, x, y, fitted, color, ink));
    }

    /// <summary>
    /// "sr" has two letters and is written without a plate, as wide as its text. The others are one
    /// sign on a round plate of 28.
    /// </summary>
    private static SpritePart Grade(string grade) => grade == "sr" ? Text("SR", 19, InnerGrades[grade]) : new(28, 28, 0, brush =>
    {
        brush.Disc(14, 14, 14, Palette.Ink);
        brush.Block(2.5f, 2.5f, 23, 23, 11.5f, Palette.Light(InnerGrades[grade], .3f), Palette.Dark(InnerGrades[grade], .12f));
        string letter = grade == "q" ? "?" : grade.ToUpperInvariant();
        Lettering.Write(brush, letter, 14 - Lettering.Measure(letter, 14) / 2, 6.6f, 14, 0xFFF9EC, 1.8f);
    });

    /// <summary>
    /// Paints the kit's empty slot first, then the thing's silhouette in the middle: 22 + 60 + 22 =
    /// 104. The size must stay that of "slot-empty", and the tint is that of its seam.
    /// </summary>
    private static SpritePart SlotFor(string thing) => new(104, 104, 0, brush =>
    {
        KitSprites.Find("slot-empty")!.Paint(brush);
        IconPictures.DrawShadow(brush, thing, SKRect.Create(22, 22, 60, 60), 0xB9804E, .62f);
    });

    private static SpritePart Class((string Mark, uint Color) look) => new(48, 48, 0, brush =>
    {
        brush.Block(0, 0, 48, 48, 15, Palette.Ink);
        brush.Block(3, 3, 42, 42, 12, Palette.Light(look.Color, .14f), Palette.Dark(look.Color, .24f));
        brush.Line(4, 4, 40, 40, 11, Palette.White, 1.5f, .4f);
        IconPictures.Draw(brush, look.Mark, SKRect.Create(7, 7, 34, 34));
    });

    /// <summary>
    /// Off wins over the sign's colour, so "add-off" and "take-off" are equally grey and differ by
    /// their mark. Any other second word gives the normal look.
    /// </summary>
    private static SpritePart SmallButton(bool isPlus, bool isOff) => new(44, 44, 0, brush =>
    {
        brush.Enamel(0, 0, 44, 44, 22, isOff ? KitSprites.Off : isPlus ? Palette.Leaf : Palette.Coral);
        IconPictures.Draw(brush, isPlus ? "plus" : "minus", SKRect.Create(9.5f, 7.5f, 25, 25));
    });

    /// <summary>One to six of the same thing, back row first.</summary>
    private static SpritePart Heap(int count, string thing) => new(96, 96, 0, brush =>
    {
        (float Size, (float X, float Y)[] Places) heap = Heaps[Math.Clamp(count, 1, Heaps.Length) - 1];
        // The rays come before the things so that they shine from behind, and only from four
        // things on.
        if (count > 3) brush.Rays(48, 50, 48, Palette.Lamp, .9f, 12);
        foreach ((float x, float y) in heap.Places)
        {
            float size = heap.Size;
            // Turns a place into a square that stands on the floor at y = 94. One thing of size 76
            // at (0, -.1) gets x = 48 - 38 = 10 and y = 94 - 76 - 7.6 = 10.4.
            IconPictures.Draw(brush, thing, SKRect.Create(48 - size / 2 + x * size, 94 - size + y * size, size, size));
        }
    });
}
