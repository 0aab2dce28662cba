namespace Quillmoor;

/// <summary>The body can sleep, and the level has a free bed.</summary>
public sealed class TacticsConditionHasEmptyBed : TacticsConditionBase
{
    public override TacticsReturn Evaluate(TacticsContext context)
    {
        HeroActor actor = context.OwnerActor;
        return Answer(ActorStateProcedure.IsSleepable(actor)
            && (actor.Feature(LevelFeatureType.SleepL) is { HasFree: true } || actor.Feature(LevelFeatureType.SleepR) is { HasFree: true }));
    }
}
