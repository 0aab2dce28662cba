/*
 * Finds the numbered places of a level by the names of the objects in its template, one feature
 * object for each kind. CreateUnder checks that the template has such places, picks the class for
 * the type, hangs it on a new child object and lets it collect them. The two-state class sorts
 * them into places to approach and places to take, kept in step by index with the list of holders.
 * Its subclasses supply just the type, from which the names to search for are made.
 */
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
        // Sit looks for names that start with "EventSitInit_" or "EventSitMain_". The underscore
        // belongs to the prefix and the word before it follows the type directly, so
        // "EventFusionLInit_1" doesn't count as Fusion.
        string begins = $"Event{type}";
        if (!Has(begins + "Init_") && !Has(begins + "Main_")) return null;
        LevelFeatureBase feature = Create(type);
        // The holder joins the template before the search, but "Feature-Sit" has no underscore and
        // so is never taken for a place.
        SceneObject holder = new("Feature-" + type, baseObject);
        holder.Add(feature);
        feature.InitializeEventDummies(baseObject);
        return holder;

        bool Has(string prefix) => baseObject.FindObject(name => name.StartsWith(prefix, StringComparison.Ordinal)) is not null;
    }

    /// <summary>
    /// A new feature type needs its own case here; without one, a template that has places of that
    /// type makes CreateUnder throw.
    /// </summary>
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

/// <summary>Places that are approached first and then taken. The three lists have one entry a place; a number left out leaves a gap.</summary>
public abstract class LevelFeatureBasicTwoState : LevelFeatureBase
{
    /// <summary>The places themselves.</summary>
    public List<SceneObject?> EventMains { get; } = [];

    /// <summary>Where a guest goes first.</summary>
    public List<SceneObject?> EventInits { get; } = [];

    /// <summary>Who holds each place.</summary>
    public List<Actor?> EventStates { get; } = [];

    /// <summary>
    /// "EventSitMain_3" splits into "EventSitMain" and "3", and goes to slot 3 of EventMains. The
    /// search asks for an underscore, so a second piece exists even if it is empty; pieces after
    /// the second are ignored.
    /// </summary>
    public override void InitializeEventDummies(SceneObject baseObject)
    {
        string init = $"Event{FeatureType}Init", main = $"Event{FeatureType}Main";
        foreach (SceneObject place in baseObject.FindObjects(name => name.Contains('_'), inactive: false))
        {
            string[] pieces = place.Name.Split('_');
            if (pieces[0] == init) Put(EventInits, place, pieces[1]);
            else if (pieces[0] == main) Put(EventMains, place, pieces[1]);
        }
    }

    private void Put(List<SceneObject?> places, SceneObject place, string number)
    {
        // NumberStyles.None takes plain digits, so "", "+1" and "-1" are refused, while "01"
        // counts as 1. A refused place is logged and left out, and the others still load.
        if (!int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out int slot) || slot < 1)
        {
            LoggerQM.Error($"[LevelFeature] '{place.Name}' has no number from 1 on.");
            return;
        }

        // The three lists grow together, so the length of one stands for all and an index means
        // the same place in each. With empty lists, slot 3 adds three null entries and fills index
        // 2; a later slot 1 adds nothing and fills index 0.
        for (int i = places.Count; i < slot; i++)
        {
            EventMains.Add(null);
            EventInits.Add(null);
            EventStates.Add(null);
        }

        // Numbers count from 1, indexes from 0. If two objects share a number, the later one
        // replaces the earlier.
        places[slot - 1] = place;
    }
}

public sealed class LevelFeatureDoor : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.Door;
}

public sealed class LevelFeatureSit : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.Sit;
}

public sealed class LevelFeaturePortal : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.Portal;
}

public sealed class LevelFeatureSleepL : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.SleepL;
}

public sealed class LevelFeatureSleepR : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.SleepR;
}

public sealed class LevelFeatureGenuineFusion : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.GenuineFusion;
}

public sealed class LevelFeatureFusion : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.Fusion;
}

public sealed class LevelFeatureFusionL : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.FusionL;
}

public sealed class LevelFeatureFusionR : LevelFeatureBasicTwoState
{
    public override LevelFeatureType FeatureType => LevelFeatureType.FusionR;
}
