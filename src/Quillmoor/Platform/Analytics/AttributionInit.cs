namespace Quillmoor;

/// <summary>Tells an attribution service that the game was started. This machine has none: it goes to the event log.</summary>
public abstract class AttributionInit(string eventName) : SceneComponent
{
    /// <summary>By this process: a restart of the scene starts no game.</summary>
    private static readonly HashSet<string> Told = [];

    protected override void Started()
    {
        if (Told.Add(eventName)) FirebaseEventCommonProcedure.LogFirebaseEvent(eventName);
    }
}
