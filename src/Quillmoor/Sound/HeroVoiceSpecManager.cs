namespace Quillmoor;

/// <summary>The lines of each voice in each language. Of two rows for one pair the later holds.</summary>
public sealed class HeroVoiceSpecManager : ClientTable<HeroVoiceSpec>
{
    private readonly Dictionary<(LanguageType Language, string Name), HeroVoiceSpec> specMap = [];

    public HeroVoiceSpecManager() : base(ClientConstants.SpecName_HeroVoiceSpec)
    {
        foreach (HeroVoiceSpec row in SpecList) specMap[(row.Language, row.UniqueName)] = row;
    }

    /// <summary>In the player's language only.</summary>
    public HeroVoiceSpec? GetVoiceSpec(string? specName) =>
        CommonCalculator.IsEmptyOrNoneString(specName) ? null : specMap.GetValueOrDefault((GameTables.Reader.Player.Language, specName!));

    /// <summary>Empty when the voice has no such line.</summary>
    public string GetVoiceSoundSourceName(string? specName, HeroVoiceType type)
    {
        string? name = GetVoiceSpec(specName) is { } voice ? GetVoiceSounceSourceNamesList(voice).ElementAtOrDefault((int)type) : null;
        return CommonCalculator.IsEmptyOrNoneString(name) ? "" : name!;
    }

    /// <summary>In the order of <see cref="HeroVoiceType"/>, with the empty ones.</summary>
    public List<string> GetVoiceSounceSourceNamesList(HeroVoiceSpec spec) =>
    [
        spec.Skill, spec.Die, spec.Revive, spec.Picking1, spec.Picking2, spec.Picking3, spec.Picking4, spec.Picking5, spec.Picking6,
        spec.Enhance, spec.Transcend, spec.SkillUp, spec.Train,
    ];
}
