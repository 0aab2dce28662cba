namespace Quillmoor;

/// <summary>Where the client finds its tables: the downloaded text bundles, or the folder that comes with the program.</summary>
public static class GameTables
{
    /// <summary>The tables that come with the program.</summary>
    public static ITableSource BuiltIn { get; set; } = new FolderTableSource(
        Path.Combine(AppContext.BaseDirectory, "content", "tables"), Path.Combine(AppContext.BaseDirectory, "content", "texts"));

    public static ITableSource Source => ResourceManager.LoadThroughAssetBundle ? TextAssetManager.Instance : BuiltIn;

    public static ISpecLoader<T> Load<T>(string name, bool builtIn = false) where T : class, new() =>
        new SpecLoader<T>(builtIn ? BuiltIn : Source, name);

    public static LangSpecManager LoadTexts(string name, bool builtIn = false) =>
        new(Load<LangSpec>(name, builtIn), name, Reader.Player, Game.RandomGenerator);

    /// <summary>The player whom texts address, before and after login.</summary>
    public sealed class Reader : ILangReader
    {
        public static readonly Reader Player = new();

        public LanguageType Language => Game.PlayerData?.AccountData.AccountLang ?? Game.Language;

        public string UserName => Game.PlayerData?.AccountData.UserName ?? "";
    }
}
