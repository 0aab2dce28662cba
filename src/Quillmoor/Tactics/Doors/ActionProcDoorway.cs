namespace Quillmoor;

/// <summary>A procedure that passes through a door. Whatever ends it lets go of the door.</summary>
public abstract class ActionProcDoorway(MoveType moveType, int doorIndex) : ActionProcMoving(moveType)
{
    public const int LeftDoor = 0, RightDoor = 1, DungeonDoor = 2;

    /// <summary>Null until the door has been found.</summary>
    private LevelFeatureDoor? doorFeature;

    protected int DoorIndex { get; private set; } = doorIndex;

    protected bool HasDoor => doorFeature is not null;

    /// <summary>Before the door, inside the room.</summary>
    protected SceneObject DoorInit => doorFeature!.EventInits[DoorIndex]!;

    /// <summary>The doorway.</summary>
    protected SceneObject DoorMain => doorFeature!.EventMains[DoorIndex]!;

    public override void OnAbandon(TacticsContext context)
    {
        base.OnAbandon(context);
        ReleaseDoor(context.OwnerActor);
    }

    /// <summary>False, and nothing changes, if there is no such door.</summary>
    protected bool UseDoor(LevelFeatureDoor? doors, int index)
    {
        if (doors is null || !doors.Has(index)) return false;
        doorFeature = doors;
        DoorIndex = index;
        return true;
    }

    /// <summary>Opens the door and sets out straight for its other side.</summary>
    protected void Cross(HeroActor actor, SceneObject otherSide)
    {
        MoveDirectly(actor, otherSide.Position);
        OpenDoor(actor);
    }

    /// <summary>Walks up to the door; true once the body has turned to it and begun to go out.</summary>
    protected bool ApproachAndCross(HeroActor actor)
    {
        if (!ReachByPath(actor, DoorInit)) return false;
        actor.moveControl.ImmediateRotate(DoorInit.Angles.Y);
        Cross(actor, DoorMain);
        return true;
    }

    /// <summary>True once the body is there, and has let go of the door.</summary>
    protected bool FinishCrossing(HeroActor actor, SceneObject otherSide)
    {
        if (!ReachDirectly(actor, otherSide)) return false;
        ReleaseDoor(actor);
        return true;
    }

    protected void OpenDoor(HeroActor actor) => doorFeature!.DoorManagers[DoorIndex].RequestOpenDoor(actor);

    protected void ReleaseDoor(HeroActor actor)
    {
        if (doorFeature.Exists()) doorFeature.DoorManagers[DoorIndex].RequestCloseDoor(actor);
    }
}
