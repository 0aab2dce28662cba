using Quillmoor.Art;
using Quillmoor.Art.Figures;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>People and monsters side by side.</summary>
public static class FigureSheets
{
    public const uint Ground = 0xF3CF9C, Floor = 0x8D7FA8;
    private const uint Gloom = 0xB9A6DE;
    private const int Gap = 14, Caption = 18;

    public static string[] AllForms => [.. FigureArt.Heroes.SelectMany(_ => "123", (name, form) => name[..^1] + form)];

    public static string[] Everybody => [.. FigureArt.People, .. FigureArt.Monsters];

    /// <summary>Everybody in the first form.</summary>
    public static Picture People() => Lineup([.. FigureArt.People], 14, 140, 164, 58);

    /// <summary>What growing does to heroes.</summary>
    public static Picture Forms() => Lineup(AllForms, 15, 136, 158, 52);

    /// <summary>Can a list's icon tell how far a hero has grown? Each form as large as there.</summary>
    public static Picture Growth() => Grid(AllForms, 15, Palette.Paper, name => FigureArt.Face(name, 83),
        name => name.EndsWith("_01", StringComparison.Ordinal) ? Short(name) : name[^1..]);

    /// <summary>All heroes as a fight shows them: from behind and above, as small and as coarse as there.</summary>
    public static Picture Backs() => Grid(AllForms, 15, Floor, name =>
        FigureArt.Photo(name, "BStand_01", .3f, 128, 136, 52, MathF.PI - .3f, isFar: true, fromAbove: .6f), Short);

    /// <summary>All heroes as they look at the player before a fight: are both eyes and the mouth free?</summary>
    public static Picture Greetings() => Grid(AllForms, 15, Floor, name =>
        FigureArt.Photo(name, "BStand_01", .3f, 128, 148, 56, 0, isFar: true, fromAbove: .54f), Short);

    /// <summary>All heroes as their own windows show them.</summary>
    public static Picture Stands() => Grid(AllForms, 15, Floor, name =>
        FigureArt.Photo(name, "Stand_01", .3f, 128, 148, 56, -.17f, fromAbove: .14f), Short);

    /// <summary>Child, small folk, old, stout, usual, slim, brawny, tall and giant.</summary>
    public static Picture Builds() =>
        Lineup(["Pip_01", "Thorben_01", "Aggie_01", "Hulda_01", "Oswin_01", "Fenn_01", "Korva_01", "Seraphine_01", "BigWim_01"], 9, 240, 270, 96);

    /// <summary>All at one scale; in the game bosses are much larger.</summary>
    public static Picture Monsters() => Lineup([.. FigureArt.Monsters], 7, 264, 204, 72, Gloom);

    /// <summary>From each pack a follower, the deputy and the leader, as a fight shows them: can they be told apart at a glance?</summary>
    public static Picture Packs() => Grid([.. FigureArt.Monsters.Where(name => name.Contains("Leader")).SelectMany(PackOf)], 9, Floor, name =>
    {
        bool isFollower = !name.Contains("Leader") && !name.Contains("Deputy");
        return FigureArt.Photo(name, "BStand_01", .3f, 150, 140, isFollower ? 44 : 62, .3f, isFar: true, fromAbove: .54f);
    }, Short);

    /// <summary>As coarse as in the rooms, each with its triangles.</summary>
    public static Picture Far() => Grid(Everybody, 14, Ground, name => FigureArt.Photo(name, "Stand_01", .3f, 120, 140, 48, .24f, isFar: true),
        name => $"{FigureArt.Triangles(name, isFar: true)}");

    /// <summary>Face icons, as large as in a slot.</summary>
    public static Picture Faces() => Grid(Everybody, 14, Palette.Paper, name => FigureArt.Face(name, 104), Short);

    internal static void Draw(SheetPage page, Picture picture, float left, float top)
    {
        using SKImage image = Painting.Image(picture);
        page.Canvas.DrawImage(image, MathF.Round(left), top, new SKSamplingOptions());
    }

    private static string Short(string name) => name.Replace("_01", "").Replace("Honor", "").Replace("Citizen", "");

    private static string[] PackOf(string leader) => [leader.Replace("Leader", ""), leader.Replace("Leader", "Deputy"), leader];

    private static Picture Lineup(string[] names, int columns, int wide, int high, float scale, uint ground = Ground) =>
        Grid(names, columns, ground, name => FigureArt.Photo(name, "Stand_01", .3f, wide, high, scale, .24f), Short);

    private static Picture Grid(string[] names, int columns, uint ground, Func<string, Picture> shoot, Func<string, string> caption)
    {
        Picture[] pictures = [.. names.AsParallel().AsOrdered().Select(shoot)];
        (int wide, int high, int rows) = (pictures[0].Width, pictures[0].Height, (names.Length + columns - 1) / columns);
        return SheetPage.Paint(columns * (wide + Gap) + Gap, rows * (high + Caption + Gap) + Gap, ground, page =>
        {
            for (int i = 0; i < names.Length; i++)
            {
                SKRect place = page.Next(wide, high, caption(names[i]));
                Draw(page, pictures[i], place.Left, place.Top);
            }
        });
    }
}
