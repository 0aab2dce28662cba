namespace Quillmoor;

/// <summary>Only for a body that is seated: it sits when the drink is finished.</summary>
public sealed class TacticsActionDrinking : TacticsActionBase
{
    public override TacticsActionProcessor Execute(TacticsContext context) => new(ActionProcDrinking.Instance);
}
