/*
 * Chooses who receives a helping skill, going by the skill's SkillTarget. A Party skill without a
 * range type goes to one member, the fighter with the lowest HpRatio on the side the skill aims
 * at, while one with a range type leaves the choice to SkillRangeProcedure. An unknown target type
 * is logged and gives an emptied list, not an exception. The optional list passed in is handed on
 * to whichever helper answers.
 */
namespace Quillmoor;

public static class TargetProcedureHeal
{
    public static List<HeroActor> GetTargets(HeroActor actor, HeroActor? target, SkillSpec skill, List<HeroActor>? into = null)
    {
        switch (skill.SkillTarget)
        {
            case SkillTargetType.Party:
                return GetPartyMembersOnRange(actor, skill, into);
            case SkillTargetType.PartyAll:
                return TargetProcedure.FindPossibleTargetsOfSkill(actor, target, skill, into);
            case SkillTargetType.Self:
                return TargetProcedure.Only(actor, into);
            default:
                LoggerQM.Error("Skill can only hear party members");
                return TargetProcedure.Emptied(into);
        }
    }

    public static List<HeroActor> GetPartyMembersOnRange(HeroActor actor, SkillSpec skill, List<HeroActor>? into = null) =>
        skill.SkillRangeType == SkillRangeType.None
            ? TargetProcedure.Only(GetPartyMemberWithTheLowestHP(actor, skill), into)
            : SkillRangeProcedure.FindTargetsInRange(actor, skill, into);

    /// <summary>Of equals, the last.</summary>
    public static HeroActor? GetPartyMemberWithTheLowestHP(HeroActor actor, SkillSpec skill)
    {
        if (TargetProcedure.SideAimedAt(actor, skill) is not { } party) return null;
        HeroActor? weakest = null;
        // Members who are not fighting are passed over, so the answer is null when nobody fights.
        // With ratios .8, .3 and .3 the third member is returned, because the comparison lets an
        // equal value replace the earlier one.
        foreach (HeroActor member in party)
            if (member.IsFighting() && (weakest is null || member.HpRatio <= weakest.HpRatio)) weakest = member;
        return weakest;
    }
}
