namespace Quillmoor;

/// <summary>Words that are pictures, each painted once for every language.</summary>
public static class PaintedWords
{
    /// <summary>The name of the picture that says the same in the player's language.</summary>
    public static string Translate(string pictureName) => Game.Language switch
    {
        LanguageType.Spanish => pictureName + "_es",
        LanguageType.Portuguese => pictureName + "_pt",
        _ => pictureName,
    };
}
