namespace Quillmoor;

/// <summary>Walks to the spot before a seat or a bed, and turns as that spot says.</summary>
public abstract class ActionProcMoveToPlace() : ActionProcMoving(MoveType.WALK)
{
    private SceneObject? place;

    public override void OnStateStart(TacticsContext context) => place = FindPlace(context.OwnerActor);

    protected abstract SceneObject? FindPlace(HeroActor actor);

    protected override Return DoTickNormal(TacticsContext context)
    {
        if (place is null) return Return.Failure;
        if (!ReachByPath(context.OwnerActor, place)) return Return.Running;
        context.OwnerActor.moveControl.ImmediateRotate(place.Angles.Y);
        return Return.Success;
    }
}
