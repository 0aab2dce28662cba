namespace Quillmoor;

/// <summary>What guests of each personality say on each occasion. Of two rows for one pair the later holds.</summary>
public sealed class SpeechSpecManager : ClientTable<SpeechSpec>
{
    public const int NoSpeech = -1;

    private readonly Dictionary<(string Personality, SpeechType Type), SpeechSpec> speechSpecDictionary = [];

    public SpeechSpecManager() : base(SharedConstants.SpecName_Speech)
    {
        foreach (SpeechSpec row in SpecList)
        {
            string[] lines =
                [row.Speech1, row.Speech2, row.Speech3, row.Speech4, row.Speech5, row.Speech6, row.Speech7, row.Speech8, row.Speech9, row.Speech10];
            row.Speeches = [.. lines.Where(key => !string.IsNullOrWhiteSpace(key))];
            speechSpecDictionary[(row.Personality, row.SpeechType)] = row;
        }
    }

    public SpeechSpec? GetSpeechSpec(SpeechType type, string? personality) =>
        CommonCalculator.IsEmptyOrNoneString(personality) ? null : speechSpecDictionary.GetValueOrDefault((personality!, type));

    /// <summary>Draws whether anything is said, and then which line.</summary>
    public int GetSpeechIndex(SpeechSpec spec)
    {
        Random random = Game.RandomGenerator;
        return spec.Speeches.Count > 0 && random.NextSingle() <= spec.SpeechRate ? random.Next(spec.Speeches.Count) : NoSpeech;
    }

    /// <summary>In the player's language.</summary>
    public string GetSpeech(SpeechSpec spec, int speechIndex) =>
        spec.Speeches.ElementAtOrDefault(speechIndex) is { } key ? Game.SpeechLang.FindByName(key) : "";
}
