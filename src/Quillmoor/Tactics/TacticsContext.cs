namespace Quillmoor;

/// <summary>Runs the script of one body: each frame it waits, ticks the running action, or looks for the next statement that applies.</summary>
public sealed class TacticsContext : SceneComponent
{
    /// <summary>More statements than this in one evaluation mean that the script jumps in a circle.</summary>
    private const int MostStepsPerEvaluation = 1000;
    private const string NoTacticsName = "null";

    public HeroActor OwnerActor;

    /// <summary>The statement that runs, or at which the next evaluation begins.</summary>
    public int Index;

    /// <summary>What an attack or skill keyword has chosen for its procedures.</summary>
    public SkillSpec? SelectedSkill;

    /// <summary>Handed from a move keyword to its procedures.</summary>
    public int moveUnit;

    /// <summary>Handed from a move keyword to its procedures.</summary>
    public MoveType moveType;
    public bool DebugResetRequest;
    public string DevTacticsName = "", DevActionProcState = "";

    private Tactics? preemptiveTactics;

    public enum InterruptFlagType { None, EscapeToSafePosition }

    public Tactics? ActiveTactics { get; private set; }

    public TacticsActionProcessor? ActiveAction { get; private set; }

    public InterruptFlagType interruptFlag { get; private set; }

    public bool isSuspended { get; private set; }

    public float ReevaluationRemainInS { get; private set; } = -1;

    /// <summary>Empty when no script is active.</summary>
    public string TacticsName => ActiveTactics?.UniqueName ?? "";

    private static TacticsSpecManager Scripts => Game.TacticsManager;

    public void StartTactics(string tacticsName, bool clearAttachments) => StartTactics(Scripts.FindByName(tacticsName), clearAttachments);

    /// <param name="clearAttachments">Gives up the seat, and removes props, effects and head events.</param>
    public void StartTactics(Tactics newTactics, bool clearAttachments)
    {
        DropAction();
        preemptiveTactics = null;
        ClearInterrupt();
        if (clearAttachments)
        {
            OwnerActor.ClearEventStates();
            OwnerActor.DestroyAllAttachments();
        }

        OwnerActor.ClearOldStatus();
        OwnerActor.Status.IsDirty = true;
        ReserveReevluationImmediately();
        ActiveTactics = newTactics;
        Index = 0;
        isSuspended = OwnerActor.IsHeld;
        DevTacticsName = newTactics.UniqueName;
    }

    /// <summary>Back to the first statement, after the script's pause.</summary>
    public void RestartTactics()
    {
        CheckPreemptiveTactics();
        DropAction();
        ReserveReevaluation();
        Index = 0;
        isSuspended = OwnerActor.IsHeld;
    }

    /// <summary>Until the next start. A waiting script still begins once no action is left, unless the body is dead.</summary>
    public void StopTactics()
    {
        ActiveTactics = null;
        Index = 0;
        isSuspended = true;
        OwnerActor.ClearOldStatus();
    }

    public void SuspendTactics() => isSuspended = true;

    public void ResumeTactics() => isSuspended = false;

    /// <summary>The script replaces the active one as soon as no action runs. Null takes back one that waits.</summary>
    public void SetPreemptiveTactics(Tactics? newTactics) => preemptiveTactics = newTactics;

    public void SetPreemptiveTactics(string tacticsName)
    {
        if (tacticsName != NoTacticsName) preemptiveTactics = Scripts.FindByName(tacticsName);
    }

    public void CheckPreemptiveTactics()
    {
        if (!OwnerActor.AmIAlive) preemptiveTactics = null;
        if (preemptiveTactics is { } waiting) StartTactics(waiting, clearAttachments: true);
    }

    /// <summary>With the escape flag, the running procedure is asked to end; the script begins when it has.</summary>
    public void SetInterrupt(InterruptFlagType flag, Tactics? newTactics)
    {
        interruptFlag = flag;
        preemptiveTactics = newTactics;
    }

    public void SetInterrupt(InterruptFlagType flag, string tacticsName) => SetInterrupt(flag, Scripts.FindByName(tacticsName));

    public void ClearInterrupt() => interruptFlag = InterruptFlagType.None;

    public bool isTheSameTactics(string tacticsName) => Scripts.FindByName(tacticsName) == ActiveTactics;

    public void ReserveReevaluation() => ReevaluationRemainInS = ActiveTactics?.ReevaluationInS ?? 0;

    public void ReserveReevluationImmediately() => ReevaluationRemainInS = 0;

    /// <summary>Goes through the statements from <see cref="Index"/> on, until one of them does something.</summary>
    public void Reevaluate()
    {
        for (int steps = 0; ActiveTactics is { } tactics; steps++)
        {
            if (steps == MostStepsPerEvaluation) LoggerQM.Error($"[Tactics] {tactics.UniqueName} : jumps in a circle");
            if (steps == MostStepsPerEvaluation || tactics.GetAt(Index) is not { } statement)
            {
                RestartTactics();
                return;
            }

            if (statement.Condition.Evaluate(this) == TacticsReturn.Failed) Index++;
            else if (Start(statement.Action) != TacticsReturn.SetIndex) return;
        }
    }

    protected override void EachFrame()
    {
        if (ActiveAction is null)
        {
            if (GameInstance.Exists && Game.IsActorStatusLogging) DevActionProcState = "None";
            CheckPreemptiveTactics();
        }

        if (DebugResetRequest)
        {
            RestartTactics();
            DebugResetRequest = false;
        }

        if (isSuspended || ActiveTactics is null) return;
        if (ReevaluationRemainInS > 0) ReevaluationRemainInS -= GameTime.Step;
        else if (ActiveAction is { } action) Tick(action);
        else Reevaluate();
    }

    protected override void Destroyed()
    {
        if (GameInstance.Exists) DropAction();
    }

    private TacticsReturn Start(TacticsActionBase action)
    {
        TacticsReturn result = action.Start(this);
        switch (result)
        {
            case TacticsReturn.Success:
                RestartTactics();
                break;
            case TacticsReturn.SuccNext or TacticsReturn.Failed:
                Index++;
                if (result == TacticsReturn.SuccNext) ReserveReevaluation();
                CheckPreemptiveTactics();
                break;
            case TacticsReturn.Running:
                DropAction();
                ActiveAction = action.Execute(this);
                if (ActiveAction is null) RestartTactics();
                break;
        }

        return result;
    }

    private void Tick(TacticsActionProcessor action)
    {
        TacticsReturn result = action.Tick(this);

        // A procedure that has started another script must not move that one's place.
        if (result == TacticsReturn.Running || ActiveAction != action) return;
        if (result == TacticsReturn.SetIndex)
        {
            ReserveReevluationImmediately();
            Reevaluate();
            return;
        }

        DropAction();
        Index = result != TacticsReturn.Success && Index + 1 < ActiveTactics?.StatementCount ? Index + 1 : 0;
        ReserveReevaluation();
        CheckPreemptiveTactics();
    }

    private void DropAction()
    {
        TacticsActionProcessor? dropped = ActiveAction;
        ActiveAction = null;
        dropped?.Abandon(this);
    }
}
