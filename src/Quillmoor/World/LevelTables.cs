/*
 * Adds features and clips from two tables to the kinds of levels, and looks up lobby rules by
 * level. Both Create methods find the level of a row by name in the manager they are given, so
 * that manager must be loaded first. The lobby table stands apart and builds its own index when
 * constructed.
 */
namespace Quillmoor;

public static class LevelActorFeatureSpecManager
{
    /// <summary>Adds to the kinds of levels what each offers its guests.</summary>
    public static void Create(LevelActorSpecManager levels)
    {
        foreach (LevelActorFeatureSpec row in GameTables.Load<LevelActorFeatureSpec>("LevelActorFeatureSpec_Data").GetAllSpecList())
        {
            // A row for an unknown level is logged and skipped; the rows after it still count.
            if (levels.FindIfAny(row.LevelActorName) is not { } level)
            {
                LoggerQM.Log("Failed to find LevelActor:" + row.LevelActorName);
                continue;
            }

            Add(row.FeatureDoor, LevelFeatureType.Door);
            Add(row.FeatureSit, LevelFeatureType.Sit);
            Add(row.FeatureSleepL, LevelFeatureType.SleepL);
            Add(row.FeatureSleepR, LevelFeatureType.SleepR);
            Add(row.GenuineFusion, LevelFeatureType.GenuineFusion);
            Add(row.Fusion, LevelFeatureType.Fusion);
            Add(row.FusionL, LevelFeatureType.FusionL);
            Add(row.FusionR, LevelFeatureType.FusionR);
            Add(row.Portal, LevelFeatureType.Portal);

            void Add(bool has, LevelFeatureType type)
            {
                if (has) level.FeatureTypes.Add(type);
            }
        }
    }
}

public static class LevelAnimSpecManager
{
    /// <summary>Adds to the kinds of levels the clips that they have. A row for an unknown level ends the table.</summary>
    public static void Create(LevelActorSpecManager levels)
    {
        foreach (LevelAnimSpec row in GameTables.Load<LevelAnimSpec>("LevelAnimSpec_Data").GetAllSpecList())
        {
            if (levels.FindIfAny(row.LevelActorName) is not { } level)
            {
                LoggerQM.Log("Failed to find LevelActor:" + row.LevelActorName);
                // Clips from the rows before this one stay in place.
                return;
            }

            // The clip name is the key, so a later row for the same level and clip replaces the
            // earlier one.
            level.ClipData[row.ClipName] = new() { IsLooping = row.IsLoopping };
        }
    }
}

/// <summary>What each level of the lobby allows.</summary>
public sealed class LobbySpecManager : SpecTable<LobbySpec>
{
    private readonly Dictionary<int, LobbySpec> specPerLevelMap;

    /// <summary>
    /// The base constructor runs first, so the rows are there to be indexed. Two rows with the same
    /// lobby level make ToDictionary throw.
    /// </summary>
    public LobbySpecManager() : base("LobbySpec_Data") => specPerLevelMap = SpecList.ToDictionary(row => row.LobbyLevel);

    /// <summary>
    /// Null for a level without a row.
    /// </summary>
    public LobbySpec? GetSpecOfLevel(int level) => specPerLevelMap.GetValueOrDefault(level);
}
