/*
 * Turns the yes-or-no columns of the feature table into a list of feature types on each kind of
 * level. It writes into the specs of the given manager, which must have loaded its rows before.
 */
namespace Quillmoor;

public static class LevelActorFeatureSpecManager
{
    /// <summary>Adds to the kinds of levels what each offers its guests.</summary>
    public static void Create(LevelActorSpecManager levels)
    {
        foreach (LevelActorFeatureSpec row in GameTables.Load<LevelActorFeatureSpec>(SharedConstants.SpecName_LevelActorFeatureSpec).GetAllSpecList())
        {
            // An unknown name costs just this row: it is logged, and the loop goes on.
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

            // Works on the level found for the current row, which it captures.
            void Add(bool has, LevelFeatureType type)
            {
                if (has) level.FeatureTypes.Add(type);
            }
        }
    }
}
