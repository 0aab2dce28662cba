namespace Quillmoor;

/// <summary>Without a door the hero counts as having arrived, since the scene waits for that.</summary>
public sealed class ActionProcEvolutionHeroIncoming() : ActionProcHeroIncoming("EvolutionHeroIncoming", MoveType.RUN, ActionProcDoorway.RightDoor)
{
    protected override void BeforeMoving(HeroActor actor) => HeroProcedure.RevealHero(actor, actor.Position);

    protected override Return DoTickNormal(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        if (TargetPosition is { } target && !actor.IsAt(target)) return Return.Running;
        actor.Status.SetIsEvolutionMoveDone(true);
        if (actor.Scenery is { } room) actor.moveControl.ImmediateRotateAndStop(room.Owner.Angles.Y);
        return Return.Success;
    }
}
