namespace Quillmoor;

/// <summary>The first half of a statement. One object serves all who follow the script, so it holds nothing but its arguments.</summary>
public abstract class TacticsConditionBase
{
    public virtual TacticsReturn Evaluate(TacticsContext context) => TacticsReturn.Failed;

    protected static TacticsReturn Answer(bool holds) => holds ? TacticsReturn.Success : TacticsReturn.Failed;
}
