namespace Quillmoor;

/// <summary>Chooses a skill, goes up to the target, and uses it. Fails when there is no skill to choose.</summary>
public abstract class SkillAction : TacticsActionBase
{
    public override TacticsReturn Start(TacticsContext context)
    {
        context.SelectedSkill = ChooseSkill(context.OwnerActor.HeroData);
        return context.SelectedSkill is null ? TacticsReturn.Failed : TacticsReturn.Running;
    }

    public override TacticsActionProcessor Execute(TacticsContext context) => new(ActionProcMoveToTarget.Instance, new ActionProcAttack());

    protected abstract SkillSpec? ChooseSkill(HeroData hero);
}
