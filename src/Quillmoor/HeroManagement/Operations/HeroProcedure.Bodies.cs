namespace Quillmoor;

// Hiding a body, and how bodies stand to each other.
public static partial class HeroProcedure
{
    /// <summary>The body waits out of sight, frozen, until it is revealed.</summary>
    public static void HideHero(HeroActor hero)
    {
        hero.SetPosition(ClientConstants.CameraInvisiblePosition);
        Freeze(hero);
    }

    /// <summary>Counts as hidden, but stays where it is.</summary>
    public static void Freeze(HeroActor hero)
    {
        hero.Tactics.SuspendTactics();
        hero.Status.SetIsPaused(true);
        hero.actionControl.PauseAllAnimation();
        hero.InnHeadEvent.SetVisibility(false);
        hero.Status.SetIsHidden(true);
    }

    public static void RevealHero(HeroActor hero, Vector3 pos)
    {
        hero.SetPosition(pos);
        hero.Tactics.ResumeTactics();
        hero.Status.SetIsPaused(false);
        hero.actionControl.ResumeAllAnimation();
        hero.InnHeadEvent.SetVisibility(true);
        hero.Status.SetIsHidden(false);
    }

    public static void RemoveHeroFromContainingLevel(HeroActor hero)
    {
        hero.ContainingLevel?.RemoveActor(hero);
        hero.RemoveContainingLevel();
    }

    public static void TeleportHeroFromContainingLevel(HeroActor hero)
    {
        EffectProcedure.CreateDisappearEffect(hero.Position);
        RemoveHeroFromContainingLevel(hero);
    }

    /// <summary>Squared.</summary>
    public static float GetDistance2Between(Actor src, Actor dst) => GetDistance2Between(src, dst.Position);

    /// <summary>Squared.</summary>
    public static float GetDistance2Between(Actor src, Vector3 dstPos) => Vector3.DistanceSquared(src.Position, dstPos);

    /// <summary>How much nearer the attacker must get; negative when the defender is in reach.</summary>
    public static float GetDistanceLackingToTargetEnemy(HeroActor attacker, HeroActor? defender, float attackRadius) => defender.Exists()
        ? Vector3.Distance(attacker.Position, defender.Position) - defender.HeroActorSpec.BodyRadius - attackRadius
        : float.MaxValue;

    /// <summary>In degrees from where the attacker looks; 0 without a living target.</summary>
    public static float GetAngleToTargetEnemy(HeroActor attacker)
    {
        const float ShortestSquared = 1e-10f;
        if (attacker.ActionTargetActor is not { AmIAlive: true } target) return 0;
        Vector3 way = target.Position - attacker.Position;
        if (way.LengthSquared() < ShortestSquared) return 0;
        return float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(way), attacker.Forward), -1, 1)));
    }
}
