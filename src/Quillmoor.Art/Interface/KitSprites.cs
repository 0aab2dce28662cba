/*
 * Keeps the kit's table from name to SpritePart, and draws the buttons and marks that many entries
 * share. The field initialisers fill Tones and then the fixed entries of Parts; the static
 * constructor then adds the map and game room sprites and those that follow from a tone or a
 * rarity. All this happens before the first Find or Names returns, and the painters run later,
 * when a sprite is drawn. GameSprites asks Find before it tries portraits and families, so a name
 * in this table wins over a family's pattern.
 */
using Quillmoor.Art.Maps;

namespace Quillmoor.Art.Interface;

/// <summary>
/// The atlas "Kit": what windows, lists and buttons are built from. A sprite fills the whole rectangle of its widget, ink line included.
/// "gauge-fill", "shade" and "white" are white; the widget colours them. "shade" is a soft shadow that reaches 24 units beyond its thing,
/// "weave" and "rope" repeat.
/// </summary>
public static partial class KitSprites
{
    /// <summary>Enamel that can't be pressed now.</summary>
    internal const uint Off = 0xB3A4AC;

    /// <summary>
    /// Must stay above Parts: static fields are set in the order of the text, and Parts already
    /// reads the "wood" tone. A new tone gets its two buttons and its round one from the
    /// constructor.
    /// </summary>
    private static readonly Dictionary<string, uint> Tones = new()
    {
        ["leaf"] = Palette.Leaf,
        ["honey"] = Palette.Honey,
        ["coral"] = Palette.Coral,
        ["sky"] = Palette.Sky,
        ["violet"] = Palette.Violet,
        ["wood"] = 0xD09560,
    };

    /// <summary>
    /// Width, height, the cuts at the edges that keep their size when a sprite is stretched, and
    /// the painter. The size must fit what the painter draws, as nothing derives one from the
    /// other. Wood may run past the sprite to hide its edges: that of "top-bar" goes from -12 to
    /// 732 and from -30 to 66, so only its foot shows.
    /// </summary>
    private static readonly Dictionary<string, SpritePart> Parts = new()
    {
        ["board"] = new(240, 240, 44, Board),
        ["sheet"] = new(96, 96, 24, b => b.Sheet(0, 0, 96, 96, 18)),
        ["weave"] = new(36, 72, 0, Weave),
        ["ribbon"] = new(360, 90, new(44, 0, 44, 0), b => Ribbon(b, 360, Palette.Coral)),
        ["ribbon-sky"] = new(360, 90, new(44, 0, 44, 0), b => Ribbon(b, 360, Palette.Sky)),
        ["rope"] = new(14, 720, 0, b => b.Rope(7, -8, 728)),
        ["stud"] = new(18, 18, 0, b => b.Stud(9, 9, 6.5f)),
        ["card"] = new(64, 64, 20, b => b.Card(0, 0, 64, 64, false)),
        ["card-chosen"] = new(64, 64, 20, b => b.Card(0, 0, 64, 64, true)),
        ["row-even"] = new(40, 40, 14, b => b.Block(0, 0, 40, 40, 11, 0xF9E3BC)),
        ["row-odd"] = new(40, 40, 14, b => b.Block(0, 0, 40, 40, 11, 0xFDF0D4)),
        ["button-off"] = Button(Off, false),
        ["button-off-pressed"] = Button(Off, true),
        ["round-off"] = new(70, 70, 0, b => Round(b, Off)),
        ["choice"] = Button(Tones["wood"], false),
        ["choice-pressed"] = Button(Tones["wood"], true),
        ["choice-on"] = new(96, 70, new(24, 26, 24, 28), b => Choice(b)),
        ["close"] = new(62, 62, 0, b => Round(b, Palette.Coral, Marks.Cross)),
        ["close-off"] = new(62, 62, 0, b => Round(b, Off, Marks.Cross)),
        ["tab-on"] = new(80, 62, new(24, 26, 24, 12), b => Tab(b, 62, Palette.Paper, Palette.Paper, .9f)),
        ["tab-off"] = new(80, 54, new(24, 26, 24, 12), b => Tab(b, 54, 0xCF9460, 0xA9693F, .3f)),
        ["tab-band"] = new(48, 76, new(20, 20, 20, 8), b => b.Block(0, 0, 48, 100, 15, 0xB9774A, 0xA0623C)),
        ["button-bar"] = new(48, 98, new(20, 8, 20, 20), ButtonBar),
        ["gauge-trough"] = new(40, 20, new(10, 9, 10, 9), Trough),
        ["gauge-fill"] = new(40, 14, new(7, 6, 7, 6), Fill),
        ["scroll-track"] = new(16, 48, new(0, 10, 0, 10), Track),
        ["scroll-thumb"] = new(20, 56, new(0, 20, 0, 20), Thumb),
        ["badge"] = new(34, 34, new(16, 0, 16, 0), Badge),
        ["notice"] = new(160, 80, new(36, 30, 36, 30), Notice),
        ["top-bar"] = new(720, 66, new(0, 20, 0, 20), b => b.Wood(-12, -30, 744, 96, 18)),
        ["bottom-bar"] = new(720, 104, new(0, 30, 0, 20), b => b.Wood(-12, 0, 744, 140, 20)),
        ["bar-shelf-left"] = new(220, 64, 0, b => b.Wood(-30, -30, 250, 94, 22)),
        ["bar-shelf"] = new(232, 64, 0, b => b.Wood(0, -30, 262, 94, 22)),
        ["star-floor"] = new(42, 40, 0, b => b.Star(21, 21.5f, 17.5f, 0xFFC928)),
        ["medal"] = new(116, 116, 0, b => b.Medal(58, 58, 58)),
        ["input"] = new(64, 54, new(18, 18, 18, 18), Field),
        ["slot-empty"] = new(104, 104, 0, EmptySlot),
        ["slot-closed"] = new(104, 104, 0, ClosedSlot),
        ["slot-chosen"] = new(64, 64, 28, Chosen),
        ["star"] = new(36, 36, 0, b => b.Star(18, 19, 13.5f)),
        ["star-large"] = new(168, 168, 0, b => b.Star(84, 88, 68)),
        ["star-honor"] = new(36, 36, 0, b => b.Star(18, 19, 13.5f, Palette.Rose)),
        ["band-new"] = new(32, 24, new(8, 0, 8, 0), b => Band(b, Palette.Coral)),
        ["band-use"] = new(32, 24, new(8, 0, 8, 0), b => Band(b, Palette.Leaf)),
        ["band-locked"] = new(32, 24, new(8, 0, 8, 0), b => Band(b, 0x7A6A88)),
        ["band-number"] = new(32, 24, new(8, 0, 8, 0), b => Band(b, Palette.Oak)),
        ["purse"] = new(80, 40, new(24, 18, 24, 18), Purse),
        ["tick"] = new(48, 48, 0, b => Mark(b, Marks.Tick)),
        ["plus"] = new(48, 48, 0, b => Mark(b, Marks.Plus)),
        ["arrow-up"] = new(48, 48, 0, b => Mark(b, Marks.Arrow)),
        ["arrow-right"] = new(48, 48, 0, b => Mark(b, Marks.Arrow, 90)),
        ["arrow-down"] = new(48, 48, 0, b => Mark(b, Marks.Arrow, 180)),
        ["arrow-left"] = new(48, 48, 0, b => Mark(b, Marks.Arrow, 270)),
        ["name-plate"] = new(80, 36, new(24, 0, 24, 0), NamePlate),
        ["bubble"] = new(64, 48, new(20, 20, 20, 20), Bubble),
        ["bubble-tail"] = new(24, 38, 0, BubbleTail),
        ["shade"] = new(96, 96, 44, Shade),
        ["rim"] = new(180, 320, 0, Rim),
        ["rays"] = new(256, 256, 0, b => b.Rays(128, 128, 128, Palette.White, 1, 14)),
        ["glint"] = new(128, 256, 0, Glint),
        ["clear"] = new(8, 8, 0, _ => { }),
        ["white"] = new(8, 8, 2, b => b.Block(0, 0, 8, 8, 0, Palette.White)),
    };

    /// <summary>
    /// Entries are set by index, so a name that comes twice doesn't fail; the later one replaces
    /// the earlier. The order of these loops is thus the order of precedence.
    /// </summary>
    static KitSprites()
    {
        foreach ((string name, SpritePart part) in MapSprites.Parts) Parts[name] = part;
        foreach ((string name, SpritePart part) in GameRoomSprites.Parts) Parts[name] = part;
        // "leaf" yields "button-leaf", "button-leaf-pressed" and "round-leaf". The pressed name
        // must end as GameSprites.Pressed does, or PaintIfAny won't find it. Each turn has its own
        // color, so the painter may hold on to it.
        foreach ((string name, uint color) in Tones)
        {
            Parts["button-" + name] = Button(color, false);
            Parts["button-" + name + "-pressed"] = Button(color, true);
            Parts["round-" + name] = new(70, 70, 0, b => Round(b, color));
        }

        for (int rarity = 0; rarity < Palette.Rarity.Length; rarity++)
        {
            // A for loop has one variable for all turns, and the painters run after the loop.
            // Without this copy they would all see Palette.Rarity.Length, which is past the last
            // index.
            int frame = rarity;
            Parts["slot-" + rarity] = new(128, 128, 0, b => Slot(b, frame));
        }
    }

    public static IReadOnlyCollection<string> Names => Parts.Keys;

    /// <summary>
    /// Null for an unknown name, which lets the caller try the next source. Case counts here,
    /// unlike in most of the family patterns.
    /// </summary>
    internal static SpritePart? Find(string name) => Parts.GetValueOrDefault(name);

    /// <summary>
    /// All buttons share one size and one set of cuts, so a window can swap colour or pressed look
    /// without moving its caption.
    /// </summary>
    private static SpritePart Button(uint color, bool pressed) =>
        new(96, 70, new(24, 26, 24, 28), b => b.Enamel(0, 0, 96, 70, 22, color, pressed));

    private static void Round(Brush brush, uint color, string? mark = null)
    {
        // The sizes repeat those in Parts: 70 for the plain round buttons, 62 for "close" and
        // "close-off". A marked button of another size needs a change here.
        float size = mark is null ? 70 : 62;
        brush.Enamel(0, 0, size, size, size / 2, color);
        if (mark is null) return;
        // Moves before scaling, so the shift counts in sprite units. At size 62 the mark's grid of
        // 64 shrinks to about 32 and its middle lands at x = 31, the button's centre, and y = 29,
        // a little above it.
        brush.Canvas.Translate(size * .24f, size * .21f);
        brush.Canvas.Scale(size * .52f / 64);
        DrawMark(brush, mark);
    }

    private static void Mark(Brush brush, string data, float turn = 0)
    {
        // The grid of 64 with 4 units on each side makes 72, which this fits into 48; the margin
        // leaves room for the ink line. The f keeps the division from being one of integers, which
        // would give 0.
        brush.Canvas.Scale(48 / 72f);
        brush.Canvas.Translate(4, 4);
        // Stated last, so it acts first on the path: the mark turns about the middle of its grid
        // and is then moved and scaled. Turns go clockwise, so 90 makes the arrow point right.
        brush.Canvas.RotateDegrees(turn, 32, 32);
        DrawMark(brush, data);
    }

    private static void DrawMark(Brush brush, string data)
    {
        using SKPath path = Shapes.Svg(data);
        // The ink goes first and the white shape covers its inner half, leaving the line outside
        // the mark. The shape's own line is 0, as it would thin the white.
        brush.Outline(path, Palette.Ink, 5);
        brush.Shape(path, Palette.White, 0xF3DFC0, 0);
    }

    /// <summary>White marks on a grid of 64.</summary>
    private static class Marks
    {
        public const string Cross = "M8 18L18 8L32 22L46 8L56 18L42 32L56 46L46 56L32 42L18 56L8 46L22 32Z";
        public const string Tick = "M4 34L16 22L27 33L50 8L61 19L28 54Z";
        public const string Plus = "M24 6L40 6L40 24L58 24L58 40L40 40L40 58L24 58L24 40L6 40L6 24L24 24Z";
        /// <summary>
        /// Points up, and spans 4 to 60 across and 6 to 58 down, so its box is centred on (32, 32)
        /// and stays centred when Mark turns it.
        /// </summary>
        public const string Arrow = "M32 6L60 36L44 36L44 58L20 58L20 36L4 36Z";
    }
}
