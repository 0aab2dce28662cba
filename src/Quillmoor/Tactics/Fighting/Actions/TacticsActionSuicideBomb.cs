/*
 * Goes up to the target, then blows up. A missing active skill doesn't stop Start;
 * ActionProcSuicideBomb looks for one again.
 */
namespace Quillmoor;

public sealed class TacticsActionSuicideBomb : TacticsActionBase
{
    public override TacticsReturn Start(TacticsContext context)
    {
        context.SelectedSkill = context.OwnerActor.HeroData.FindUsableSkill(SkillType.Active);
        return TacticsReturn.Running;
    }

    public override TacticsActionProcessor Execute(TacticsContext context) => new(ActionProcMoveToTarget.Instance, new ActionProcSuicideBomb());
}
