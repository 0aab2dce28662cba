/*
 * Creates a text for the owner's hero and succeeds in the same tick, so whatever follows runs
 * while the text may still be up.
 */
namespace Quillmoor;

/// <summary>Does not wait for the text to fade.</summary>
public sealed class ActionProcShowTemporalMessage(string message, float waitInS) : ActionProcBase
{
    protected override Return DoTickNormal(TacticsContext context)
    {
        // A further tick would create a second text, so the step has to end on this one.
        TemporalText.Create(context.OwnerActor.HeroData, waitInS, message);
        return Return.Success;
    }

    protected override Return DoTickEscapeToSafePositionInterruptHandler(TacticsContext context) => ClearInterruptAndCarryOn(context);

    protected override string StatusLine(TacticsContext context) => $"Tmsg:{message}s";
}
