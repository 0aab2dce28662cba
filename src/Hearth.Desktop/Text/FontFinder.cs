namespace Hearth.Desktop;

/// <summary>Finds fonts among the system's files, since not every build of Skia knows where they are.</summary>
internal sealed class FontFinder
{
    /// <summary>Letters of these are larger than those of the others.</summary>
    private const float EastAsianPart = .9f;

    private const int MostInOneFile = 16;
    private static readonly string[] Endings = [".ttf", ".otf", ".ttc"];

    /// <summary>Beginnings of file names, best first: the fonts of the design, then what comes near on other systems.</summary>
    private static readonly string[] Titles = ["CherryBomb", "Dosis-ExtraBold", "ARLRDBD", "Arial Rounded Bold", "Quicksand-Bold"];

    private static readonly string[] Texts =
    [
        "Dosis-ExtraBold", "Quicksand-Bold", "segoeuib", "Arial Rounded Bold", "NotoSans-Bold", "DejaVuSans-Bold", "LiberationSans-Bold",
        "arialbd", "Arial Bold",
    ];

    private static readonly Dictionary<string, string[]> EastAsian = new()
    {
        ["ko"] = ["NotoSansCJK-Bold#KR", "NotoSansKR", "NotoSansCJKkr-Bold", "malgunbd", "AppleSDGothicNeo", "NanumGothicBold"],
        ["ja"] = ["NotoSansCJK-Bold#JP", "NotoSansJP", "NotoSansCJKjp-Bold", "YuGothB", "meiryob", "ヒラギノ角ゴシック W7", "Hiragino Sans"],
        ["zh"] = ["NotoSansCJK-Bold#SC", "NotoSansSC", "NotoSansCJKsc-Bold", "msyhbd", "PingFang", "Hiragino Sans GB", "wqy"],
    };

    private readonly string[] files;
    private readonly Dictionary<(string, int), FileTypeface?> open = [];
    private readonly Dictionary<Typeface, Typeface> fitted = [];

    /// <param name="folders">Of fonts with the same name, that in the first is taken.</param>
    public FontFinder(IEnumerable<string> folders)
    {
        EnumerationOptions everywhere = new() { RecurseSubdirectories = true, IgnoreInaccessible = true, MaxRecursionDepth = 8 };
        files =
        [
            .. folders.Where(Directory.Exists)
                .SelectMany(folder => Directory.EnumerateFiles(folder, "*", everywhere).Order(StringComparer.Ordinal))
                .Where(file => Endings.Contains(Path.GetExtension(file), StringComparer.OrdinalIgnoreCase)),
        ];
    }

    /// <summary>The fonts that a published game takes along, then the system's.</summary>
    public static IEnumerable<string> Folders => [Path.Combine(AppContext.BaseDirectory, "content", "fonts"), .. SystemFolders];

    private static IEnumerable<string> SystemFolders
    {
        get
        {
            string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
            string local = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
            if (OperatingSystem.IsWindows())
                return [Environment.GetFolderPath(Environment.SpecialFolder.Fonts), Path.Combine(local, "Microsoft", "Windows", "Fonts")];
            if (OperatingSystem.IsMacOS()) return ["/System/Library/Fonts", "/Library/Fonts", Path.Combine(home, "Library", "Fonts")];
            return ["/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(local, "fonts"), Path.Combine(home, ".fonts")];
        }
    }

    /// <summary>The fonts to ask for a letter, best first.</summary>
    public List<Typeface> For(FontFace face, string language)
    {
        IEnumerable<string> eastAsian = EastAsian.OrderBy(one => one.Key != language).SelectMany(one => one.Value);
        string[] names = face == FontFace.Title ? [.. Titles, .. Texts] : Texts;
        IEnumerable<Typeface?> wanted = names.Select(name => Named(name, 1)).Concat(eastAsian.Select(name => Named(name, EastAsianPart)));
        List<Typeface> found = [.. wanted.OfType<Typeface>().Distinct()];

        // Windows are laid out for the first. Of the others, only the one that writes most of the text has to fit.
        if (Named(names[0], 1) is not null || (found.FirstOrDefault() ?? Any("a")) is not { } main) return found;
        if (!fitted.TryGetValue(main, out Typeface? fitting)) fitted[main] = fitting = NarrowTypeface.Fit(main);
        return [fitting, .. found.Skip(1)];
    }

    /// <summary>Any font that has all of the sign.</summary>
    public Typeface? Any(string sign)
    {
        foreach (string file in files)
            if (Open(file, 0, 1) is { } font && font.Has(sign)) return font;
        return null;
    }

    /// <summary>A file by the beginning of its name; what follows a # is looked for in the names of the fonts in that file.</summary>
    private FileTypeface? Named(string name, float part)
    {
        string[] parts = name.Split('#');
        string? file = Array.Find(files, one => Path.GetFileName(one).StartsWith(parts[0], StringComparison.OrdinalIgnoreCase));
        if (file is null) return null;
        if (parts.Length == 1) return Open(file, 0, part);
        for (int i = 0; i < MostInOneFile; i++)
            if (Open(file, i, part) is not { } font) break;
            else if (font.Family.EndsWith(parts[1], StringComparison.Ordinal)) return font;
        return Open(file, 0, part);
    }

    private FileTypeface? Open(string file, int index, float part)
    {
        if (!open.TryGetValue((file, index), out FileTypeface? known)) open[(file, index)] = known = FileTypeface.Open(file, index, part);
        return known;
    }
}
