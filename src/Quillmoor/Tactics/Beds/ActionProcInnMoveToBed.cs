/*
 * Supplies the hero's own bed as the goal for the walking done by the base class.
 */
namespace Quillmoor;

public sealed class ActionProcInnMoveToBed : ActionProcMoveToPlace
{
    /// <summary>
    /// Null if the bed, its side or its point is missing; only the first is logged.
    /// </summary>
    protected override SceneObject? FindPlace(HeroActor actor)
    {
        if (actor.HeroData.UsingBed is { } bed) return bed.Side?.EventInits.ElementAtOrDefault(bed.BedIndex);
        LoggerQM.Error("No Bed for actor");
        return null;
    }

    protected override string StatusLine(TacticsContext context) => "InnMoveTtoBed";
}
