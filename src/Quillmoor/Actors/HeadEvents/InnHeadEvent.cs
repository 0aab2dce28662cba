namespace Quillmoor;

[Awaits("Actors")]
public sealed class InnHeadEvent(Actor actor) : HeadEvent(actor)
{
    public void MoveInToLevel() { }

    public void MoveOutFromLevel() { }
}
