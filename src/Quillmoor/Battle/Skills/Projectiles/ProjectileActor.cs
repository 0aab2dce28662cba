using System.Diagnostics.CodeAnalysis;

namespace Quillmoor;

/// <summary>Flies level with the floor. It follows its target and ends in the first body that it touches, unless it pierces.</summary>
public sealed class ProjectileActor : SceneComponent
{
    private const float FlyDistancePerSec = 16, StrawManRadius = .4f;

    /// <summary>Those whom it may still hit.</summary>
    private readonly List<HeroActor> targetList = [];
    private readonly List<Effect> effects = [];
    private HeroActor ownerActor = null!;
    private HeroActor? targetEnemy;
    private SkillSpec skillSpec = null!;
    private bool isPiercing, isDisappearing;
    private Vector3 asideAtStart;
    private float wholeWay, restOfWay;

    public bool IsHit { get; private set; }

    public bool IsMiss { get; private set; }

    private bool IsFlying => !(IsHit || IsMiss) || (isPiercing && !ownerActor.IsInTrainingRoom);

    private bool IsDisposing =>
        !ownerActor.IsLiving() || ownerActor.Scenery is not { } scenery || Owner.Position.Y <= scenery.Owner.Position.Y
        || (!ownerActor.IsInTrainingRoom && ownerActor.Grid?.IsValidPosition(Owner.Position) != true);

    public void Init(HeroActor caster, HeroActor? target, bool piercing)
    {
        ownerActor = caster;
        targetEnemy = target;
        isPiercing = piercing;
        skillSpec = caster.CurrentSkillSpec!;
        if (!caster.projectile.Exists())
        {
            LoggerQM.Error("No Projectile on Actor : " + caster.HeroActorSpec.ActorUniqueName);
            return;
        }

        Owner.Position = caster.projectile.Position;
        Face(target.IsLiving() ? target.HitPosition - caster.Position : caster.Forward);
        Owner.Aside = asideAtStart = caster.Owner.Aside;
        wholeWay = restOfWay = DistanceToTarget();
        if (target?.OwnSide is { } side) targetList.AddRange(side);
        // A confused caster aims at its own side, and stands nearest to the projectile.
        targetList.Remove(caster);
    }

    protected override void EachFrame()
    {
        if (IsDisposing || (isDisappearing && !effects.Exists(effect => effect.IsAlive))) Owner.Destroy();
        else if (IsFlying) Fly();
        else if (!isDisappearing) Disappear();
    }

    private void Fly()
    {
        if (!isPiercing && CanBeHit(targetEnemy) && ownerActor.projectile.Exists()) Face(targetEnemy.HitPosition - ownerActor.projectile.Position);
        Owner.Position += Owner.Forward * FlyDistancePerSec * GameTime.Step;
        Lean();
        for (int i = 0; i < targetList.Count; i++)
        {
            HeroActor candidate = targetList[i];
            bool canBeHit = CanBeHit(candidate);
            if (canBeHit && !Touches(candidate)) continue;
            targetList.RemoveAt(i--);
            if (!canBeHit) continue;

            IsHit = ownerActor.skillHandler.SkillLogicalHit.LogicalHitOnTarget(ownerActor, candidate, skillSpec, showMiss: false, useCarpet: false);
            IsMiss = !IsHit;
            if (!isPiercing) return;
        }
    }

    /// <summary>Bodies may be shown beside their places: it leaves where its caster is seen, and arrives where its target is.</summary>
    private void Lean()
    {
        if (!targetEnemy.Exists() || wholeWay <= 0) return;
        restOfWay = MathF.Min(restOfWay, DistanceToTarget());
        Owner.Aside = Vector3.Lerp(targetEnemy.Owner.Aside, asideAtStart, restOfWay / wholeWay);
    }

    private float DistanceToTarget() => targetEnemy.Exists() ? Vector3.Distance(Owner.Position, targetEnemy.HitPosition) : 0;

    /// <summary>Who stands in for a straw man is in no battle.</summary>
    private bool CanBeHit([NotNullWhen(true)] HeroActor? actor) => ownerActor.IsInTrainingRoom ? actor.IsLiving() : actor.IsFighting();

    private bool Touches(HeroActor candidate)
    {
        if (ownerActor.IsInTrainingRoom)
        {
            // nobody misses his straw man, and there is nothing else that could end the flight
            float distance = DistanceToTarget();
            return candidate == targetEnemy && (distance < StrawManRadius || distance > restOfWay);
        }

        float reach = Game.GlobalObjects.ProjectileCollisonRadius + candidate.HeroActorSpec.CollisionRadius;
        return BattleProcedure.CheckInRange(Owner.Position, candidate.HitPosition, reach);
    }

    private void Disappear()
    {
        isDisappearing = true;
        Owner.FindAll(effects, inactive: false);
        foreach (Effect effect in effects) effect.Stop();
    }

    private void Face(Vector3 direction) => Owner.Rotation = Maths.Look(direction with { Y = 0 }, Vector3.UnitY);
}
