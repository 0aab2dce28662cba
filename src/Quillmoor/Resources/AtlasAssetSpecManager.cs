/*
 * Turns an atlas's unique name into the name of the variant for the player's current language,
 * which AtlasLoader then loads as a prefab.
 */
namespace Quillmoor;

/// <summary>The atlases of the interface, with a variant for each language.</summary>
public sealed class AtlasAssetSpecManager() : ClientTable<AtlasAssetSpec>(SharedConstants.SpecName_AtlasAssetSpec_Data)
{
    public string GetAtlasName(string uniqueName)
    {
        // With duplicate names the last row wins.
        AtlasAssetSpec? row = SpecList.FindLast(row => row.UniqueName == uniqueName);
        // A language not listed here takes the English column; a missing row or an empty column
        // gives "".
        return GameTables.Reader.Player.Language switch
        {
            LanguageType.Korean => row?.Korean,
            LanguageType.Chinese => row?.Chinese,
            LanguageType.Japanese => row?.Japanese,
            LanguageType.Spanish => row?.Spanish,
            LanguageType.Portuguese => row?.Portuguese,
            _ => row?.English,
        } ?? "";
    }
}
