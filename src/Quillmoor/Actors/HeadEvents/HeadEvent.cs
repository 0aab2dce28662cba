namespace Quillmoor;

[Awaits("Actors")]
public abstract class HeadEvent(Actor actor)
{
    public Actor Actor { get; } = actor;

    public void TurnOnHeadEvent() { }

    public void TurnOffHeadEvent() { }

    public void CheckShowingStatusOfAll() { }

    public void ClearAll() { }

    public void SetVisibility(bool isVisible) { }
}
