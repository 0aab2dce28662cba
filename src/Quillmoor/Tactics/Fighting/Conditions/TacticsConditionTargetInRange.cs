namespace Quillmoor;

/// <summary>A usable skill of this type reaches the target from where the body stands.</summary>
public sealed class TacticsConditionTargetInRange(SkillType type) : TacticsConditionBase
{
    public static TacticsConditionTargetInRange Parse(TacticsLexer lexer) => new(lexer.NextEnum<SkillType>());

    public override TacticsReturn Evaluate(TacticsContext context)
    {
        HeroData hero = context.OwnerActor.HeroData;
        return Answer(TargetProcedure.IsTargetInRange(hero, hero.FindUsableSkill(type)));
    }
}
