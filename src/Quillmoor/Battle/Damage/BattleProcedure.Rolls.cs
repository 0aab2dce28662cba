/*
 * Decides by chance how much of a hit's damage gets through. RollHit takes evasion, super armour,
 * defence, critical and block in that order, multiplies what is left and marks the outcome in the
 * context, where the caller sees whether to stop. DrainLife comes after the random spread and
 * heals the attacker through HealOverTime. Chances are shares of 1, turned into whole percents for
 * the dice.
 */
namespace Quillmoor;

// What chance does to a hit.
public static partial class BattleProcedure
{
    /// <summary>Only the main attack can miss.</summary>
    public static bool IsAttackEvaded(HeroData attacker, HeroData defender, SkillSpec skill)
    {
        if (skill != attacker.FindMainAttackSkill()) return false;
        float accuracy = Max(0, attacker.Parameters.Accuracy(heroOnly: false) - defender.Parameters.EnemyHitChanceReduction());
        float dodge = Max(0, defender.Parameters.Dodge(heroOnly: false) - attacker.Parameters.EnemyDodgeDown());
        // The dice get the chance to miss: accuracy .9 against dodge .2 leaves 70 percent to hit,
        // so 30 goes in. HitChanceMin is the floor for the 70, however high the dodge.
        return Game.RollDice100(100 - (int)MathF.Round(Max((accuracy - dodge) * 100, ClientConstants.HitChanceMin)));
    }

    public static bool IsCritical(HeroData attacker, HeroData defender) =>
        Roll(attacker.Parameters.Critical(heroOnly: false) - defender.Parameters.EnemyCriticalReduction(), ClientConstants.CriticalChanceMax);

    public static bool IsBlock(HeroData attacker, HeroData defender) =>
        Roll(defender.Parameters.Block(heroOnly: false) - attacker.Parameters.EnemyBlockDown(), ClientConstants.BlockChanceMax);

    /// <summary>From so many percent less to one short of so many more, and never below 1.</summary>
    public static int AddPercentRandDamge(int damage, int percent) =>
        (int)MathF.Round(Max(ClientConstants.MinDamage, damage + (float)damage * Game.RandomGenerator.Next(-percent, percent) * .01f));

    private static bool Roll(float chance, float mostPercent) => Game.RollDice100((int)MathF.Round(Math.Clamp(chance * 100, 0, mostPercent)));

    /// <summary>Gives what is left of the damage, and notes in the context what has happened.</summary>
    private static float RollHit(HeroData attacker, HeroData defender, SkillSpec skill, float damage, DamageContext context)
    {
        // Needs a defender with an actor, which the caller has checked with IsDefenderInBattle.
        HeroActor body = defender.Actor!;
        if (IsAttackEvaded(attacker, defender, skill))
        {
            context.On(DamageContextType.Evaded);
            body.skillHandler.ShowSkillMiss();
            return 0;
        }

        // Stands after evasion, so that a missed hit is marked as evaded only, even against
        // armour.
        if (body is { Status.IsSuperArmor: true, CurrentSkillSpec.SuperArmorType: SuperArmorType.IgnoreDamage or SuperArmorType.IgnoreBoth })
        {
            context.On(DamageContextType.Ignored);
            return 0;
        }

        damage *= ShareThroughDefence(attacker, defender);
        if (IsCritical(attacker, defender))
        {
            context.On(DamageContextType.Critical);
            // A reduction can use up the bonus but not weaken the hit: 1.5 less .7 still counts as
            // 1.
            damage *= Max(1, attacker.Parameters.CriticalDamage(heroOnly: false) - defender.Parameters.EnemyCriticalDmgReduction());
        }

        if (IsBlock(attacker, defender))
        {
            context.On(DamageContextType.Blocked);
            // Multiplies on top of a critical, as a hit can be both. A reduction of .4 less .1
            // lets 70 percent through; below 0 it counts as 0.
            damage *= 1 - Max(0, defender.Parameters.BlockReduceDamage(heroOnly: false) - attacker.Parameters.EnemyBlockShieldReduction());
        }

        return damage;
    }

    private static void DrainLife(HeroData attacker, int damage)
    {
        if (attacker.Actor is not { } body) return;
        IReadOnlyList<PassiveSkillSpec?> passives = attacker.HeroSkill.PassiveSkillRows;
        for (int i = 0; i < passives.Count; i++)
        {
            // Each passive rolls for itself, so one hit can heal several times; null rows fail the
            // pattern.
            if (passives[i] is { DrainLife: > 0 } passive && Game.RandomGenerator.NextDouble() <= passive.Frequency)
                HealOverTime(body, attacker: null, damage * passive.DrainLife);
        }
    }
}
