/*
 * Lets two heroes, each with a procedure of its own, meet through the ready flags on their actors:
 * each raises its own and leaves once it sees the other's. The fusion type is also the index of
 * the start point and of the main spot, so its numeric values must match the order of those
 * points.
 */
namespace Quillmoor;

/// <summary>Two heroes wait for each other and meet. The right one is the mirror image of the left.</summary>
public sealed class ActionProcGenuineFusion(TacticsContext context, FusionType fusionType)
    : ActionProcFusionBase(fusionType, LevelFeatureType.GenuineFusion, context.moveType, WaitTimeInS)
{
    /// <summary>
    /// The wait is used twice, hidden and then visible, so a hero sets out after more than 4
    /// seconds at the earliest.
    /// </summary>
    private const float WaitTimeInS = 2, HalfTurn = 180;

    /// <summary>
    /// An index past the end gives null, which the base class turns into failure.
    /// </summary>
    protected override SceneObject? StartPoint(LevelFeatureBasicTwoState points) => points.EventInits.ElementAtOrDefault((int)FusionType);

    protected override SceneObject Spot(LevelFeatureBasicTwoState points) => points.EventMains[(int)FusionType]!;

    protected override void OnAppeared(HeroActor actor)
    {
        if (FusionType == FusionType.Right) HeroMirroriong(actor.Owner);
    }

    protected override bool SetOut(HeroActor actor, LevelFeatureBasicTwoState points)
    {
        if (!HasWaited(WaitTimeInS)) return false;
        // Raised before looking at the partner; if each raised it only after seeing the other's,
        // neither would ever leave.
        actor.Status.SetIsFusionReady(true);
        if (actor.HeroData.genuineFunsionTarget?.Actor is not { Status.IsFusionReady: true }) return false;
        MoveDirectly(actor, Spot(points).Position);
        return true;
    }

    protected override float FinalYaw(SceneObject spot) => spot.Angles.Y + (FusionType == FusionType.Right ? HalfTurn : 0);

    protected override string StatusLine(TacticsContext context) => "Genuine" + base.StatusLine(context);

    private static void HeroMirroriong(SceneObject body)
    {
        // Negating all three axes also turns the body upside down; the half turn about X sets it
        // upright again. A point (1, 2, 3) becomes (-1, -2, -3) and then (-1, 2, 3), so only left
        // and right are swapped.
        body.LocalScale = -body.LocalScale;
        body.LocalAngles += new Vector3(HalfTurn, 0, 0);
    }
}
