namespace Quillmoor.Art.Sound;

/// <summary>The music of the game. Asking for a clip costs next to nothing: it is played into memory when it is first to be heard.</summary>
public static partial class MusicBook
{
    private static readonly Dictionary<string, Func<Piece>> Pieces = new(StringComparer.Ordinal)
    {
        ["BGM_Title_01"] = LanternOnTheMoor,
        ["BGM_Inn_01"] = ASeatByTheFire,
        ["BGM_InnSummer_01"] = ShuttersOpen,
        ["BGM_Exploration_01"] = OverTheStile,
        ["BGM_Dungeon_01"] = DownTheCellarStairs,
        ["BGM_HonorDungeon_01"] = OldBanners,
        ["BGM_Mimic_01"] = MindTheLid,
    };

    public static IEnumerable<string> Names => Pieces.Keys;

    /// <summary>Null for a name that is no music.</summary>
    public static SoundClip? Clip(string name) => Pieces.ContainsKey(name) ? Band.Record(name, Score(name)) : null;

    internal static Piece Score(string name) => Pieces[name]();
}
