namespace Quillmoor;

/// <summary>
/// The second half of a statement. One object serves all who follow the script: it holds its arguments, and at most what
/// <see cref="Start"/> has found for the <see cref="Execute"/> right after it.
/// </summary>
public abstract class TacticsActionBase
{
    /// <summary>Does what takes no time. <see cref="TacticsReturn.Running"/> asks for <see cref="Execute"/>.</summary>
    public virtual TacticsReturn Start(TacticsContext context) => TacticsReturn.Running;

    public virtual TacticsActionProcessor? Execute(TacticsContext context) => null;
}
