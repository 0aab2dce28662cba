using System.Diagnostics.CodeAnalysis;

namespace Quillmoor;

/// <summary>Before a great blow a monster winds up, and can be stopped: by the finger, or by a stun that is tapped.</summary>
public static class GreatBlowProcedure
{
    /// <summary>To whoever stands right behind.</summary>
    private const float SecondsToTurn = .2f;

    public static bool IsWindingUp(HeroActor body) => body is { AmIAlive: true, actorState: HeroActorStateAttackWithWarmUp { IsWarmUpDone: false } };

    /// <summary>Only by a stun: super armour keeps knock-backs off, and neither cold nor silence ends what has begun.</summary>
    public static bool IsStoppedBy(BuffSpec? buff) => buff?.ConditionType == UnusualCondition.Stun;

    /// <summary>Until the blow comes. A goblin's bomb needs no winding up; its fuse is the cool-down.</summary>
    public static float SecondsLeft(HeroActor body)
    {
        if (body.actorState is HeroActorStateAttackWithWarmUp windUp) return windUp.SecondsLeft;
        return FingerKickProcedure.BlowOf(body) is { } blow ? body.Status.SecondsToCoolDown(blow) : 0;
    }

    /// <summary>Whom the hero's skill would stop in time. Of several, whoever strikes first and has no other stun coming.</summary>
    /// <param name="spareSeconds">Until the skill is fired.</param>
    public static HeroActor? FindToStop(HeroActor hero, SkillSpec skill, float spareSeconds = 0)
    {
        if (!IsStoppedBy(skill.TargetBuffSpec) || !TargetProcedure.AimsAtOpponents(skill) || hero.OtherSide is not { } foes) return null;
        HeroActor? first = null;
        foreach (HeroActor foe in foes)
        {
            if (!foe.IsFighting() || !IsWindingUp(foe) || SecondsLeft(foe) < spareSeconds + SecondsToHit(hero, skill, foe)) continue;
            if ((first is null || SecondsLeft(foe) < SecondsLeft(first)) && !IsBeingStopped(foe, hero.OwnSide!)) first = foe;
        }

        return first;
    }

    /// <summary>The player has tapped the hero's skill against that blow.</summary>
    public static bool IsToStop(HeroActor hero, [NotNullWhen(true)] HeroActor? target) =>
        target.IsLiving() && hero.ActionTargetActor == target && IsWindingUp(target)
        && hero.HeroData.ActiveSkillController is { IsTapped: true } tapped && IsStoppedBy(tapped.GetSkillSpec()?.TargetBuffSpec);

    /// <summary>Whether the latest skill of the hero was tapped, and gives that buff.</summary>
    public static bool IsTapped(HeroActor hero, BuffSpec buff) =>
        hero.HeroData.ActiveSkillController is { WasTapped: true } latest && latest.GetSkillSpec()?.TargetBuffSpec == buff;

    private static float SecondsToHit(HeroActor hero, SkillSpec skill, HeroActor foe)
    {
        IReadOnlyList<ClipEvent> events = hero.actionControl.Animation?.ClipOf(skill.SkillAnimName)?.Events ?? [];
        float seconds = SecondsToTurn + skill.AttackReadyInS;
        seconds += events.FirstOrDefault(static moment => moment.Name == nameof(HeroActorActionControl.ActorAction_LogicalTargetHit)).Time;
        return skill.SkillHandler != SkillHandler.StraightProjectile ? seconds
            : seconds + Vector3.Distance(hero.Position, foe.Position) / ProjectileActor.FlyDistancePerSec;
    }

    private static bool IsBeingStopped(HeroActor foe, List<HeroActor> heroes)
    {
        foreach (HeroActor hero in heroes)
            if (IsToStop(hero, foe)) return true;
        return false;
    }
}
