/*
 * Creates the effect object for a projectile and gives it a ProjectileActor, which does the flying
 * and hitting from then on; the two public methods differ only in name prefix and piercing.
 */
namespace Quillmoor;

/// <summary>Launches the projectile of a body's current skill.</summary>
public sealed class SkillProjectile
{
    public void ProcessStraightProjectile(HeroActor caster) => Launch(caster, "StraightProjectile_", isPiercing: false);

    public void ProcessStraightPiercingProjectile(HeroActor caster) => Launch(caster, "StraightPiercingProjectile_", isPiercing: true);

    private static void Launch(HeroActor caster, string name, bool isPiercing)
    {
        if (EffectProcedure.CreateProjectileEffectObject(caster) is not { } bullet)
        {
            LoggerQM.Error("null bullet object");
            return;
        }

        bullet.Name = name + caster.instanceID;
        // The target is the one the caster has at launch; a later change of target does not
        // redirect this projectile.
        bullet.Add<ProjectileActor>().Init(caster, caster.ActionTargetActor, isPiercing);
    }
}
