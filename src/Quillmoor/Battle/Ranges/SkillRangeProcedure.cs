namespace Quillmoor;

/// <summary>A skill's reach says from where it can be used, its area whom it touches.</summary>
public static class SkillRangeProcedure
{
    /// <summary>From the edge of the target's body.</summary>
    public static float GetMaxDistanceOfSkillRange(SkillSpec skill) => skill.SkillDistance;

    /// <summary>Allows for the cell by which a walking body may stop short.</summary>
    public static bool IsTargetInSkillRange(HeroActor? caster, HeroActor? target, SkillSpec skill) =>
        caster.Exists() && target.Exists()
        && HeroProcedure.GetDistanceLackingToTargetEnemy(caster, target, skill.SkillDistance) <= (caster.Grid?.DiagonalSize ?? 0);

    /// <summary>Null for a skill without an area.</summary>
    public static SkillRangeInterface? GetSkillRangeInfo(HeroActor caster, SkillSpec skill) => skill.SkillRangeType switch
    {
        SkillRangeType.Circle => Area<SkillRangeCircle>(caster, skill),
        SkillRangeType.Box => Area<SkillRangeBox>(caster, skill),
        _ => null,
    };

    /// <param name="into">Emptied and filled in place of a new list.</param>
    public static List<HeroActor> FindTargetsInRange(HeroActor caster, SkillSpec skill, List<HeroActor>? into = null)
    {
        List<HeroActor> found = TargetProcedure.FindPossibleTargetsOfSkill(caster, caster.ActionTargetActor, skill, into);
        if (skill.SkillRangeType == SkillRangeType.Circle) KeepThoseInside(Area<SkillRangeCircle>(caster, skill), found);
        else if (skill.SkillRangeType == SkillRangeType.Box) KeepThoseInside(Area<SkillRangeBox>(caster, skill), found);
        else found.Clear();
        return found;
    }

    /// <summary>Where the area is shown, and where a carpet lies.</summary>
    public static Vector3 GetCenterPos(HeroActor? caster, SkillSpec? skill)
    {
        if (caster is null || skill is null) return default;
        if (skill.SkillRangeTarget == SkillRangeTarget.Self || !caster.ActionTargetActor.Exists()) return AheadOf(caster, skill);
        return skill.SkillRangeTarget == SkillRangeTarget.TargetEnemy ? caster.ActionTargetActor.Position : default;
    }

    internal static Vector3 AheadOf(HeroActor caster, SkillSpec skill) => caster.Position + caster.Forward * skill.SkillRangeDistance;

    private static TArea Area<TArea>(HeroActor caster, SkillSpec skill) where TArea : struct, SkillRangeInterface
    {
        TArea area = default;
        area.Init(caster, skill);
        return area;
    }

    private static void KeepThoseInside<TArea>(TArea area, List<HeroActor> actors) where TArea : struct, SkillRangeInterface
    {
        for (int i = actors.Count - 1; i >= 0; i--)
            if (!actors[i].IsFighting() || !area.IsTargetInRange(actors[i].Position, actors[i].HeroActorSpec.CollisionRadius)) actors.RemoveAt(i);
    }
}
