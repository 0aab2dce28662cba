namespace Quillmoor;

/// <summary>General pictures, with a variant for the languages that need one.</summary>
public sealed class TextureSpecManager : ClientTable<TextureSpec>
{
    private readonly Dictionary<string, TextureSpec> specMap = new(StringComparer.Ordinal);

    public TextureSpecManager() : base(SharedConstants.SpecName_TextureSpec_Data)
    {
        foreach (TextureSpec row in SpecList)
            if (!string.IsNullOrEmpty(row.UniqueName)) specMap[row.UniqueName] = row;
    }

    /// <summary>The picture's name in the player's language, or else in English; empty when the table has none.</summary>
    public string GetTextureName(string name)
    {
        if (!specMap.TryGetValue(name, out TextureSpec? row)) return "";
        string? own = GameTables.Reader.Player.Language switch
        {
            LanguageType.Korean => row.Korean,
            LanguageType.Chinese => row.Chinese,
            LanguageType.Japanese => row.Japanese,
            _ => row.English,
        };
        return new[] { own, row.English, row.Korean }.FirstOrDefault(text => !string.IsNullOrEmpty(text)) ?? "";
    }
}
