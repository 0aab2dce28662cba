namespace Quillmoor;

/// <summary>The main attack from where the body stands, however far the target is.</summary>
public sealed class TacticsActionAttackAtFixedPos : TacticsActionBase
{
    public override TacticsReturn Start(TacticsContext context)
    {
        context.SelectedSkill = context.OwnerActor.HeroData.FindMainAttackSkill();
        context.OwnerActor.moveControl.Stop();
        return TacticsReturn.Running;
    }

    public override TacticsActionProcessor Execute(TacticsContext context) => new(new ActionProcAttack());
}
