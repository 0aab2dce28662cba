/*
 * Checks the tables of levels, props, animations and speech. CheckWorld collects the level names
 * first, because the feature and animation tables refer to them, and the personalities before the
 * speeches for the same reason.
 */
namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    /// <summary>
    /// Read on first use and then kept, so whichever check comes first does the reading. A second
    /// Read would report unread columns twice.
    /// </summary>
    private CheckedTable<PropActorSpec> Props => field ??= Read<PropActorSpec>("PropActorSpec_Data", row => row.UniqueName);

    private CheckedTable<LevelActorSpec> Levels => field ??= Read<LevelActorSpec>("LevelActorSpec_Data", row => row.UniqueName);

    private void CheckWorld()
    {
        HashSet<string> names = Levels.Unique(row => row.UniqueName)
            .Names(Heroes.Set(row => row.UniqueName), row => row.NpcActorName)
            .Must(row => row.Width > 0 && row.MaxPeopleCount >= 0 && !string.IsNullOrEmpty(row.AssetName))
            .Set(row => row.UniqueName);
        // The comparison goes by the enum's numeric order: types after GameRoom need no first
        // level.
        foreach (LevelType type in Enum.GetValues<LevelType>().Where(type => type <= LevelType.GameRoom))
        {
            if (!names.Contains(CommonCalculator.GetLevelSpecNameFromInnLevelType(type)))
                problems.Add($"LevelActorSpec_Data: has no first level of {type}");
        }
        Read<LevelActorFeatureSpec>("LevelActorFeatureSpec_Data", row => row.LevelActorName)
            .Unique(row => row.LevelActorName)
            .Names(names, row => row.LevelActorName);
        // Two levels may use the same clip name, so the pair must be unique.
        Read<LevelAnimSpec>("LevelAnimSpec_Data", row => row.ClipName)
            .Unique(row => (row.LevelActorName, row.ClipName))
            .Names(names, row => row.LevelActorName);
        Props.Unique(row => row.UniqueName)
            .Must(row => row.ModelScale > 0);
        HashSet<string> personalities = Read<HeroPersonalitySpec>("HeroSpec_Personality", row => row.UniqueName).Set(row => row.UniqueName);
        // A rate of 0 fails and 1 passes. A personality has at most one row for each SpeechType.
        Read<SpeechSpec>("SpeechSpec_Data", row => (row.Personality, row.SpeechType))
            .Unique(row => (row.Personality, row.SpeechType))
            .Names(personalities, row => row.Personality)
            .Must(row => row.SpeechRate is > 0 and <= 1 && !string.IsNullOrEmpty(row.Speech1));
    }
}
