/*
 * Declares tables for music, sound settings, picking sounds and hero voices, each passing its
 * table's name to SpecTable. Only the settings are indexed by name; the music rows are handed out
 * as a list.
 */
namespace Quillmoor;

/// <summary>Names the piece for each kind of music.</summary>
public sealed class BGMSpecManager() : SpecTable<BGMSpec>("SoundSpec_BGM", builtIn: true)
{
    public List<BGMSpec> GetList() => SpecList;
}

/// <summary>How loud each sound is, and whether it goes on.</summary>
public sealed class SoundSourceSettingSpecManager : SpecTable<SoundSourceSettingSpec>
{
    /// <summary>
    /// Compares ordinally, so "click" does not find a row named "Click".
    /// </summary>
    private readonly Dictionary<string, SoundSourceSettingSpec> SoundSourceSettings = new(StringComparer.Ordinal);

    public SoundSourceSettingSpecManager() : base("SoundSpec_Settings", builtIn: true)
    {
        // A repeated name replaces the earlier row instead of throwing.
        foreach (SoundSourceSettingSpec row in SpecList) SoundSourceSettings[row.UniqueName] = row;
    }

    /// <summary>
    /// Null for a name without a row.
    /// </summary>
    public SoundSourceSettingSpec? FindByName(string name) => SoundSourceSettings.GetValueOrDefault(name);
}

[Awaits("Heroes")]
public sealed class LevelPickingSoundSpecManager() : SpecTable<LevelPickingSoundSpec>("SoundSpec_LevelPickingSound");

[Awaits("Heroes")]
public sealed class HeroVoiceSpecManager() : SpecTable<HeroVoiceSpec>("HeroVoiceSpec_Data");
