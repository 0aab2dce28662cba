using System.Globalization;
using System.Text.RegularExpressions;

namespace Quillmoor.Art.Figures;

internal enum Calling { None, Dealer, Tanker, Archer, Magician, Supporter }

/// <summary>A thing to wear or hold, with the colours that it was given.</summary>
internal readonly record struct Piece(string Kind, uint? Color = null, uint? Other = null);

/// <summary>
/// What a figure looks like. Designs are written in People.txt and Monsters.txt; what a line leaves open is drawn from the name.
/// </summary>
internal sealed partial record Design(string Name)
{
    public Calling Calling { get; private set; }

    /// <summary>From 1 to 6.</summary>
    public int Grade { get; private set; } = 1;

    /// <summary>0, and up to 2 for those who have grown.</summary>
    public int Form { get; init; }

    /// <summary>Wears nothing of what its form has earned.</summary>
    public bool IsPlain { get; private init; }

    public string Build { get; private set; } = "normal";

    public uint Skin { get; private set; }

    public Piece Hair { get; private set; }

    public Piece Beard { get; private set; }

    public Piece Hat { get; private set; }

    public Piece Clothes { get; private set; }

    /// <summary>What grown heroes wear on their backs.</summary>
    public Piece Earned { get; private set; }

    /// <summary>What shows on their heads how far they have grown.</summary>
    public Piece Crest { get; private set; }

    public Piece Main { get; private set; }

    public Piece Off { get; private set; }

    /// <summary>What only portraits show in his hand.</summary>
    public Piece Token { get; private set; }

    /// <summary>The kind of a monster, and what sets it apart from the others of its kind.</summary>
    public Piece Species { get; private set; }

    public Piece Mark { get; private set; }

    /// <summary>Seconds that its warm-up lasts; the skills that it uses must say the same.</summary>
    public float WarmUp { get; private set; } = 3;

    /// <summary>The scale that its template comes with.</summary>
    public float Scale { get; private set; } = 1;

    public Trade Trade { get; private set; }

    public List<Piece> Extras { get; private init; } = [];

    /// <summary>Portraits show creatures with only that as a mirror does.</summary>
    public bool HoldsOneThing => Main.Kind is not null && Off.Kind is null;

    public bool Has(string extra) => Extras.Exists(one => one.Kind == extra);

    /// <summary>How rich the trimmings are, 0 to 5.</summary>
    public int Wealth => Math.Min(5, (Grade - 1) / 2 + Form * (Grade > 4 ? 2 : 1) + (Grade > 2 && Form > 0 ? 1 : 0));

    /// <summary>Reads a line like "Bodo: dealer 1, build stout, hair tuft brown, wears apron cream coral, holds knife".</summary>
    public static Design Read(string name, int form, string line)
    {
        Design design = new(name) { Form = form };
        Dice dice = new(name);
        (design.Skin, uint hair, uint cloth, uint second) =
            (dice.Pick(Palette.Skin), dice.Pick(Palette.Hair), dice.Pick(Palette.Cloth), dice.Pick(Palette.Cloth));
        design.Hair = new("short", hair);
        design.Clothes = new("tunic", cloth, second);
        foreach (string phrase in line.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            design.Set(phrase.Split(' '));
        if (design.Hair.Color is null) design.Hair = design.Hair with { Color = hair };
        if (design.Clothes.Color is null) design.Clothes = design.Clothes with { Color = cloth };
        if (design.Clothes.Other is null) design.Clothes = design.Clothes with { Other = second };
        return design;
    }

    /// <summary>Under a night cap, without all that would stick through a bed.</summary>
    public Design ForBed() => this with
    {
        Hat = new("nightcap", Clothes.Color),
        Main = default,
        Off = default,
        Extras = Extras.FindAll(extra => Person.ExtraOf(extra.Kind) is not { IsOnBack: true }),
        IsPlain = true,
    };

    /// <summary>Has put a thing down, or taken it off.</summary>
    public Design Without(string thing)
    {
        return this with
        {
            Hat = Left(Hat),
            Main = Left(Main),
            Off = Left(Off),
            Token = Left(Token),
            Extras = Extras.FindAll(extra => extra.Kind != thing),
        };

        Piece Left(Piece piece) => piece.Kind == thing ? default : piece;
    }

    public Design Bareheaded() => this with { Hat = default };

    public Design HatAlone() => this with { Beard = default, Main = default, Off = default, Extras = [] };

    private void Set(string[] words)
    {
        Piece piece = words.Length > 1 ? new(words[1], Tint(words, 2), Tint(words, 3)) : default;
        switch (words[0])
        {
            case "build": Build = words[1]; break;
            case "skin": Skin = int.TryParse(words[1], CultureInfo.InvariantCulture, out int number) ? Palette.Skin[number] : Colors[words[1]]; break;
            case "hair": Hair = piece; break;
            case "beard": Beard = piece; break;
            case "hat": Hat = piece; break;
            case "wears": Clothes = piece; break;
            case "earns": Earned = piece; break;
            case "grows": Crest = piece; break;
            case "holds": Main = piece; break;
            case "and": Off = piece; break;
            case "brings": Token = piece; break;
            case "works": Trade = Enum.Parse<Trade>(words[1], ignoreCase: true); break;
            case "is": Species = piece; break;
            case "shows": Mark = piece; break;
            case "warmup": WarmUp = float.Parse(words[1], CultureInfo.InvariantCulture); break;
            case "scale": Scale = float.Parse(words[1], CultureInfo.InvariantCulture); break;
            case "with": Extras.Add(piece); break;
            default:
                Calling = Enum.Parse<Calling>(words[0], ignoreCase: true);
                if (words.Length > 1) Grade = int.Parse(words[1], CultureInfo.InvariantCulture);
                break;
        }
    }

    private static uint? Tint(string[] words, int place) => words.Length > place ? Colors[words[place]] : null;

    /// <summary>Splits "Bodo_02" into the family name and the form.</summary>
    public static (string Family, int Form) Parse(string name) =>
        NumberedName().Match(name) is { Success: true } match
            ? (match.Groups[1].Value, Math.Max(0, int.Parse(match.Groups[2].Value, CultureInfo.InvariantCulture) - 1)) : (name, 0);

    [GeneratedRegex("^(.+)_([0-9]{2})$")]
    private static partial Regex NumberedName();

    private static readonly Dictionary<string, uint> Colors = new(StringComparer.Ordinal)
    {
        ["coral"] = Palette.Coral,
        ["red"] = 0xD8434F,
        ["wine"] = 0x9A3F5E,
        ["orange"] = 0xF0913A,
        ["rust"] = 0xC8552F,
        ["yellow"] = 0xF7C544,
        ["gold"] = 0xFFD263,
        ["brass"] = Palette.Brass,
        ["sand"] = Palette.Sand,
        ["straw"] = 0xF2DFA6,
        ["blond"] = 0xEDAE45,
        ["cream"] = 0xFFF1DC,
        ["white"] = 0xFFFAF0,
        ["leaf"] = Palette.Leaf,
        ["green"] = 0x3E9A5E,
        ["olive"] = 0xA3AC3E,
        ["moss"] = 0x6F9A4A,
        ["mint"] = 0xA6E3C4,
        ["teal"] = Palette.Teal,
        ["petrol"] = 0x2F6F86,
        ["sky"] = Palette.Sky,
        ["ice"] = 0xCFEBF7,
        ["blue"] = 0x4A78D6,
        ["navy"] = 0x3F4E9E,
        ["violet"] = Palette.Violet,
        ["lilac"] = 0xC7A6EE,
        ["plum"] = 0x6A4A8C,
        ["night"] = 0x3C3A6C,
        ["dark"] = 0x33263F,
        ["rose"] = Palette.Rose,
        ["pink"] = 0xF7B3CB,
        ["magenta"] = 0xCF4F9E,
        ["brown"] = 0x6B3D2C,
        ["chestnut"] = 0x96603C,
        ["leather"] = Palette.Leather,
        ["slate"] = 0x7D87A8,
        ["stone"] = 0x9E98CC,
        ["silver"] = 0xC3CAE2,
        ["steel"] = Palette.Steel,
        ["iron"] = Palette.Iron,
        ["bone"] = Palette.Bone,
    };
}
