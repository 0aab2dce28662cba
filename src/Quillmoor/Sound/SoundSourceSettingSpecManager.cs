/*
 * Indexes the built-in rows by name once, in the constructor, so that FindByName needs no search.
 */
namespace Quillmoor;

/// <summary>How loud each sound is, and whether it goes on.</summary>
public sealed class SoundSourceSettingSpecManager : ClientTable<SoundSourceSettingSpec>
{
    private readonly Dictionary<string, SoundSourceSettingSpec> SoundSourceSettings = new(StringComparer.Ordinal);

    public SoundSourceSettingSpecManager() : base(ClientConstants.SpecName_SoundSpec_SoundSourceSetting, builtIn: true)
    {
        // Assigning by key lets the later of two rows with one name win, where Add would throw.
        foreach (SoundSourceSettingSpec row in SpecList) SoundSourceSettings[row.UniqueName] = row;
    }

    /// <summary>
    /// Null when no row has exactly this name, case included.
    /// </summary>
    public SoundSourceSettingSpec? FindByName(string name) => SoundSourceSettings.GetValueOrDefault(name);
}
