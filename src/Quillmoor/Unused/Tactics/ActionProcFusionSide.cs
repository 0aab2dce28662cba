namespace Quillmoor;

/// <summary>Appears at the second of the side's points, and comes to its spot by way of the first.</summary>
public abstract class ActionProcFusionSide(FusionType fusionType, LevelFeatureType featureType, MoveType moveType)
    : ActionProcFusionBase(fusionType, featureType, moveType, hideWaitTimeInS: 2)
{
    private const float WaitTimeInSLong = 1;

    protected override SceneObject? StartPoint(LevelFeatureBasicTwoState points) => points.EventInits.ElementAtOrDefault(1);

    protected override void ShowTeleport(LevelActor room, Vector3 position) => EffectProcedure.CreateFusionTeleportEffect(room, position);

    protected override bool SetOut(HeroActor actor, LevelFeatureBasicTwoState points)
    {
        if (!HasWaited(WaitTimeInSLong)) return false;
        actor.Status.SetIsFusionReady(true);
        MoveDirectly(actor, points.EventInits[0]!.Position);
        actor.moveControl.AddTargetPosition(Spot(points).Position);
        return true;
    }
}
