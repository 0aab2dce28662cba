namespace Quillmoor;

/// <summary>One run of an action: its procedures, one after the other. The first that fails ends it.</summary>
public sealed class TacticsActionProcessor(params ActionProcBase[] actions)
{
    private int currentActionIndex;
    private bool currentActionStarted;

    public enum Return { Failure, Success, Running }

    /// <summary>Null when all are done.</summary>
    public ActionProcBase? CurrentAction => currentActionIndex < actions.Length ? actions[currentActionIndex] : null;

    public TacticsReturn Tick(TacticsContext context)
    {
        if (CurrentAction is not { } action) return actions.Length == 0 ? TacticsReturn.Failed : TacticsReturn.Success;
        if (!currentActionStarted)
        {
            currentActionStarted = true;
            action.OnStateStart(context);
        }

        Return result = action.DoTick(context);
        if (result != Return.Success) return result == Return.Running ? TacticsReturn.Running : TacticsReturn.Failed;
        currentActionIndex++;
        currentActionStarted = false;
        return CurrentAction is null ? context.ActiveTactics?.SuccessType ?? TacticsReturn.Success : TacticsReturn.Running;
    }

    /// <summary>For a run that is dropped: a procedure that has begun and not succeeded gives back what it holds.</summary>
    public void Abandon(TacticsContext context)
    {
        if (!currentActionStarted) return;
        currentActionStarted = false;
        CurrentAction?.OnAbandon(context);
    }
}
