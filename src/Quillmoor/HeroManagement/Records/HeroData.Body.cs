namespace Quillmoor;

// The body, which comes and goes, and what hangs on it: tactics, usable skills, the relic and the numbers over its head.
public sealed partial class HeroData
{
    public HeroActor? Actor { get; set; }

    /// <summary>What lies where the hero has fallen.</summary>
    public PropActor? Relic { get; set; }

    public List<DamageTextBase> DamageTexts { get; } = [];

    /// <summary>Attacks since the body has last moved.</summary>
    public int StatAttackCountAtPos { get; set; }

    private TacticsContext Tactics => Actor!.Tactics;

    /// <summary>The kind's own tactics for the level that the body is in; nothing while it is in none.</summary>
    public void StartTactics()
    {
        if (Actor?.ContainingLevel is { } level) StartTactics(level.IsLevelForCombat ? HeroSpec.BattleTacticsName : HeroSpec.StandbyTacticsName);
    }

    /// <summary>Nothing while the body is in no level.</summary>
    public void StartTactics(string customTactics)
    {
        if (Actor is { ContainingLevel: not null, Tactics: { } tactics }) tactics.StartTactics(customTactics, clearAttachments: true);
    }

    public void SetInterrupt(TacticsContext.InterruptFlagType type, string customTactics) => Tactics.SetInterrupt(type, customTactics);

    public void SuspendTactics() => Tactics.SuspendTactics();

    public void ResumeTactics() => Tactics.ResumeTactics();

    /// <summary>Nothing without a body: one that is removed at the end of the frame has left its hero already.</summary>
    public void StopTactics() => Actor?.Tactics.StopTactics();

    public void RestartTactics() => Tactics.RestartTactics();

    /// <summary>Restarts by way of an interrupt.</summary>
    public void SafeRestartTactics() => SetInterrupt(TacticsContext.InterruptFlagType.None, Tactics.TacticsName);

    public SkillSpec? FindMainAttackSkill() => HeroSkill.ActiveSkillRows is [var first, ..] ? first : null;

    /// <summary>Any one of the skills of that type that can be used now.</summary>
    public SkillSpec? FindUsableSkill(SkillType type)
    {
        IReadOnlyList<SkillSpec?> skills = HeroSkill.ActiveSkillRows;
        Span<int> usable = stackalloc int[skills.Count];
        int count = 0;
        for (int i = 0; i < skills.Count; i++)
            if (skills[i] is { } skill && skill.Type == type && CanUse(skill)) usable[count++] = i;
        return count == 0 ? null : skills[usable[Game.RandomGenerator.Next() % count]];
    }

    /// <summary>Null when the hero has no such skill or can't use it now.</summary>
    public SkillSpec? FindUsableSkill(string skillName) => HeroSkill.FindActiveSkill(skillName) is { } skill && CanUse(skill) ? skill : null;

    /// <summary>Null when there is to be no relic, or that one lies there already.</summary>
    /// <param name="name">Null for that of the kind.</param>
    public PropActorSpec? GetRelicPropSpec(string? name)
    {
        name ??= HeroSpec.RelicActorName1;
        if (SpecItemStringNullChecker.isNone(name)) return null;
        PropActorSpec spec = Game.PropActorSpec.FindByName(name);
        if (Relic.Exists() && Relic.PropActorSpec.UniqueName == spec.UniqueName) return null;
        if (HeroSpec.BaseFoeType != ActorFoeType.Friend || FoeType != ActorFoeType.Enemy || Actor is not null) return spec;
        LoggerQM.Error("[PVP] failed to create relic for pvp enemy");
        return null;
    }

    public void GenRelicAt(Vector3 pos, Vector3 angle, string? name = null)
    {
        if (GenUnattachedRelicAt(pos, angle, name) is not { } relic) return;
        DestroyRelic();
        Relic = relic;
    }

    /// <summary>A relic that the hero does not keep track of, in the level of its body.</summary>
    public PropActor? GenUnattachedRelicAt(Vector3 pos, Vector3 angle, string? name = null) =>
        GetRelicPropSpec(name) is { } spec && Actor?.ContainingLevel is { } level ? PropProcedure.GenUnattachedPropAt(spec, pos, angle, level) : null;

    public void DestroyRelic()
    {
        if (Relic.Exists()) Relic.Owner.Destroy();
        Relic = null;
    }

    /// <summary>A number takes its heading away with it.</summary>
    public void DestroyDamageTexts()
    {
        foreach (DamageTextBase text in DamageTexts.ToArray()) text.Remove();
    }

    private bool CanUse(SkillSpec skill)
    {
        if (Actor is not { } body) return true;
        if (skill.Type == SkillType.Base && body.Is(LimitedAction.BaseAttack)) return false;
        if (skill.Type == SkillType.Active && (body.Is(LimitedAction.Skill) || !body.Status.IsActiveSkillUsable)) return false;
        return body.Status.IsSkillCoolDowned(skill);
    }
}
