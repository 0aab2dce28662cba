namespace Quillmoor;

/// <summary>Tells an attribution service that the game was started. This machine has none: it goes to the event log.</summary>
public abstract class AttributionInit(string eventName) : SceneComponent
{
    protected override void Started() => FirebaseEventCommonProcedure.LogFirebaseEvent(eventName);
}
