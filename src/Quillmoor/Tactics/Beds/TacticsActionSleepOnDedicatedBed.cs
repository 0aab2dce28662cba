namespace Quillmoor;

/// <summary>Goes to the bed that the hero was given. It sleeps on after the action, until StandUpFromBed.</summary>
public sealed class TacticsActionSleepOnDedicatedBed : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcInnMoveToBed(), new ActionProcInnLyingOnBed());
}
