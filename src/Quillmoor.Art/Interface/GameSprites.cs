using System.Collections.Frozen;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Quillmoor.Art.Interface;

/// <summary>
/// Every sprite of the interface by name: parts of the kit, the names that the game uses, families of sprites that differ by a number or a
/// colour, and icons by their words. A name that nobody knows gets a picture that suits anything, and a line in the log.
/// </summary>
public static partial class GameSprites
{
    private const int IconSize = 64;
    private const string Pressed = "-pressed";

    private static readonly FrozenDictionary<string, string> Shown =
        NameTable.Read("Interface.SpriteNames.txt").ToFrozenDictionary(StringComparer.OrdinalIgnoreCase);

    private static readonly FrozenDictionary<string, string> Choices = new Dictionary<string, string>
    {
        ["ui_img_button_divide"] = "choice",
        ["ui_img_button_small_r"] = "choice",
        ["ui_img_button_divideh"] = "choice-on",
        ["ui_img_button_small_rh"] = "choice-on",
    }.ToFrozenDictionary();

    /// <summary>Names that stand in the table of sprites.</summary>
    public static IReadOnlyCollection<string> Names => Shown.Keys;

    public static SpritePicture Paint(string name)
    {
        if (StoryPortraits.Show(Meaning(name)) is { } portrait) return portrait;
        SpritePart part = Find(name);
        return Sprites.Make(part.Width, part.Height, part.Cuts, part.Paint);
    }

    /// <summary>
    /// The same for buttons of which one is chosen. Whatever names a window uses for them, they show one pair of looks: "choice" and "choice-on".
    /// </summary>
    public static SpritePicture? PaintChoice(string name)
    {
        bool isPressed = name.EndsWith(Pressed, StringComparison.Ordinal);
        string up = isPressed ? name[..^Pressed.Length] : name;
        return PaintIfAny(Choices.GetValueOrDefault(up, up) + (isPressed ? Pressed : ""));
    }

    /// <summary>Like <see cref="Paint"/>, but null for the pressed look of what has none.</summary>
    public static SpritePicture? PaintIfAny(string name)
    {
        if (!name.EndsWith(Pressed, StringComparison.Ordinal)) return Paint(name);
        string up = name[..^Pressed.Length], look = Shown.GetValueOrDefault(up, up) + Pressed;
        return KitSprites.Find(look) is null ? null : Paint(look);
    }

    /// <summary>Portraits are large, and the only sprites that need it.</summary>
    public static void Prepare(string name) => StoryPortraits.Prepare(Meaning(name));

    /// <summary>The same as a picture of its own; a small one <paramref name="scale"/> times as large.</summary>
    public static Picture Picture(string name, float scale)
    {
        SpritePart part = Find(name);
        if (part.Width > InterfaceRoot.ReferenceWidth / 2) scale = 1;
        return Painting.Make((int)(part.Width * scale), (int)(part.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            using Brush brush = new(canvas);
            part.Paint(brush);
        });
    }

    /// <summary>What stands in the table of sprites for a name, or the name itself.</summary>
    private static string Meaning(string name) => Shown.GetValueOrDefault(name, name);

    private static SpritePart Find(string name)
    {
        string shown = Meaning(name);
        if (FindDrawn(shown) is { } part) return part;
        if (!IconPictures.Knows(shown)) Log.Once($"No sprite has the name '{shown}'; another picture stands in.");
        return new(IconSize, IconSize, 0, brush => IconPictures.Draw(brush, shown, SKRect.Create(IconSize, IconSize)));
    }

    private static SpritePart? FindDrawn(string shown) => KitSprites.Find(shown) ?? StoryPortraits.Find(shown) ?? FindFamily(shown);

    /// <summary>False if a picture that suits anything would stand in.</summary>
    public static bool Knows(string name)
    {
        string shown = Meaning(name);
        return FindDrawn(shown) is not null || IconPictures.Knows(shown);
    }

    private static SpritePart? FindFamily(string name)
    {
        foreach ((Regex pattern, Func<Match, SpritePart> make) in Families)
            if (pattern.Match(name) is { Success: true } match) return make(match);
        return null;
    }

    private static int Number(Group digits) => int.Parse(digits.Value, CultureInfo.InvariantCulture);
}
