namespace Quillmoor;

/// <summary>Numbered places of one kind in a level, like its doors or seats.</summary>
public abstract class LevelFeatureBase : SceneComponent
{
    public abstract LevelFeatureType FeatureType { get; }

    /// <summary>Finds the places of this kind in a new template.</summary>
    public abstract void InitializeEventDummies(SceneObject baseObject);

    /// <summary>The feature of a level, or null when its template has no such places.</summary>
    internal static SceneObject? CreateUnder(SceneObject baseObject, LevelFeatureType type)
    {
        string begins = $"Event{type}";
        if (!Has(begins + "Init_") && !Has(begins + "Main_")) return null;
        LevelFeatureBase feature = Create(type);
        SceneObject holder = new("Feature-" + type, baseObject);
        holder.Add(feature);
        feature.InitializeEventDummies(baseObject);
        return holder;

        bool Has(string prefix) => baseObject.FindObject(name => name.StartsWith(prefix, StringComparison.Ordinal)) is not null;
    }

    private static LevelFeatureBase Create(LevelFeatureType type) => type switch
    {
        LevelFeatureType.Door => new LevelFeatureDoor(),
        LevelFeatureType.Sit => new LevelFeatureSit(),
        LevelFeatureType.Portal => new LevelFeaturePortal(),
        LevelFeatureType.SleepL => new LevelFeatureSleepL(),
        LevelFeatureType.SleepR => new LevelFeatureSleepR(),
        LevelFeatureType.GenuineFusion => new LevelFeatureGenuineFusion(),
        LevelFeatureType.Fusion => new LevelFeatureFusion(),
        LevelFeatureType.FusionL => new LevelFeatureFusionL(),
        LevelFeatureType.FusionR => new LevelFeatureFusionR(),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "No level has this feature."),
    };
}
