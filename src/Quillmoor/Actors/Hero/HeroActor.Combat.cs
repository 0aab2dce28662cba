/*
 * Keeps what a body needs in a fight: its target, the count of those that aim at it, its shields
 * and the marks of the player's finger. TargetChange keeps the counts of the old and the new
 * target in step. Damage goes through BreakShield first, and only the rest reaches the hit points.
 * The picking mark and the debug cylinder are each replaced, not doubled, when made again.
 */
namespace Quillmoor;

// Targets, shields, damage, and the player's finger.
public sealed partial class HeroActor
{
    private const float DebugCylinderHeight = 4;

    /// <summary>How many bodies aim at this one. A slain monster stays until none does.</summary>
    private int targetedActors;
    private FingerKickNotiControl? pickingNotiControl;
    private SceneObject? debugCollisionCylinder;

    /// <summary>
    /// A class, so that BreakShield can lower the value of the entry in the list itself; a struct
    /// would give it a copy.
    /// </summary>
    public sealed class ShieldInfo(BuffInstance buffInstance, float value)
    {
        public readonly BuffInstance buffInstance = buffInstance;

        /// <summary>The points that are left.</summary>
        public float value = value;
    }

    public SkillSpec? CurrentSkillSpec { get; set; }

    public HeroActor? ActionTargetActor { get; private set; }

    /// <summary>The oldest first, which is also the first to break.</summary>
    public List<ShieldInfo> Shield { get; } = [];

    /// <summary>Taps of the player's finger on this monster.</summary>
    public int PickingCount { get; set; }

    public void SetCurrentSkillSpec(SkillSpec? spec) => CurrentSkillSpec = spec;

    public void TargetChange(HeroActor? newTarget)
    {
        // Released before the new one is counted, so choosing the same target again leaves its
        // count as it was, and null just releases.
        ActionTargetActor?.SubTargetedActor();
        ActionTargetActor = newTarget;
        newTarget?.AddTargetedActor();
    }

    public void AddTargetedActor() => targetedActors++;

    public void SubTargetedActor() => targetedActors = Math.Max(0, targetedActors - 1);

    public int GetTargetedActors() => targetedActors;

    public void AddShield(BuffInstance instance, float v) => Shield.Add(new(instance, v));

    public void RemoveShield(BuffInstance instance) => Shield.RemoveAll(shield => shield.buffInstance == instance);

    public float GetShield()
    {
        float sum = 0;
        foreach (ShieldInfo shield in Shield) sum += shield.value;
        return sum;
    }

    /// <summary>
    /// What the specs of the remaining shields grant, worn or not; a shield that breaks leaves this
    /// sum, too.
    /// </summary>
    public float GetShieldMax()
    {
        float sum = 0;
        foreach (ShieldInfo shield in Shield) sum += shield.buffInstance.buffSpec.Shield;
        return sum;
    }

    /// <summary>Gives the damage that gets through.</summary>
    public float BreakShield(float damage)
    {
        // Shields of 30 and 50 against 40: the first takes 30 and breaks, the second takes 10 and
        // keeps 40, and 0 gets through. Against 100 both break and 20 get through.
        while (damage > 0 && Shield is [{ } oldest, ..])
        {
            float absorbed = MathF.Min(oldest.value, damage);
            oldest.value -= absorbed;
            damage -= absorbed;
            if (oldest.value <= 0) Shield.RemoveAt(0);
        }

        return damage;
    }

    /// <summary>Never kills: that is left to the caller.</summary>
    public void Damage(float value)
    {
        float rest = BreakShield(value);
        // The cast drops the fraction: 10 points less 2.5 leave 7.
        if (rest > 0) HeroProcedure.ModifyCurrentHP(HeroData, (int)MathF.Max(0, HeroData.Parameters.CurHP - rest));
    }

    public void WearSuperArmor() => Status.SetIsSuperArmor(true);

    public void RemoveSuperArmor() => Status.SetIsSuperArmor(false);

    public void Pick() => PickingCount++;

    public void ResetPickingCount() => PickingCount = 0;

    public void CreatePickingNotiIndicator()
    {
        DestroyPickingNoti();
        pickingNotiControl = new(this);
        pickingNotiControl.Show();
    }

    public bool HasPickingNotiControl() => pickingNotiControl is not null;

    public void DestroyPickingNoti()
    {
        pickingNotiControl?.Hide();
        pickingNotiControl = null;
    }

    public void DebugDrawCollisionCircle()
    {
        if (!this.Exists()) return;
        DebugEraseCollisionCircle();
        // A diameter, divided by the model's scale because the cylinder is a child of Owner: a
        // radius of .5 at scale 2 gives .5.
        float width = 2 * HeroActorSpec.CollisionRadius / HeroActorSpec.ModelScale;
        debugCollisionCylinder = CommonProcedure.CreateInstanceUnder(Owner, "DebugCylinderYellow");
        debugCollisionCylinder?.LocalScale = new(width, DebugCylinderHeight, width);
    }

    public void DebugEraseCollisionCircle() => debugCollisionCylinder?.Destroy();
}
