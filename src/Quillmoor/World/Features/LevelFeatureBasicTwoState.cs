namespace Quillmoor;

/// <summary>Places that are approached first and then taken. The three lists have one entry a place; a number left out leaves a gap.</summary>
public abstract class LevelFeatureBasicTwoState : LevelFeatureBase
{
    private readonly List<Actor?> holders = [];

    /// <summary>The places themselves.</summary>
    public List<SceneObject?> EventMains { get; } = [];

    /// <summary>Where a guest goes first.</summary>
    public List<SceneObject?> EventInits { get; } = [];

    /// <summary>Who holds each place.</summary>
    public IReadOnlyList<Actor?> EventStates => holders;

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

    /// <param name="holder">Null frees the place.</param>
    public void SetHolder(int index, Actor? holder) => holders[index] = holder;

    /// <summary>Only what the actor still holds: while a guest gets up, somebody else may have taken the seat.</summary>
    public void FreePlacesOf(Actor actor)
    {
        for (int i = 0; i < holders.Count; i++)
            if (holders[i] == actor) holders[i] = null;
    }

    private void Put(List<SceneObject?> places, SceneObject place, string number)
    {
        if (!int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out int slot) || slot < 1)
        {
            LoggerQM.Error($"[LevelFeature] '{place.Name}' has no number from 1 on.");
            return;
        }

        for (int i = places.Count; i < slot; i++)
        {
            EventMains.Add(null);
            EventInits.Add(null);
            holders.Add(null);
        }

        places[slot - 1] = place;
    }
}
