namespace Quillmoor;

// What the numbers do to bodies. The dead are neither hurt nor healed: their skills may still be at work, but a blow would make them get up.
public static partial class BattleProcedure
{
    private static DamageTextManager Texts => DamageTextManager.Manager;

    /// <summary>One whole hit: works it out, applies it and shows it.</summary>
    /// <param name="useCarpet">The hit comes from the area that the skill has left on the floor.</param>
    public static DamageContext CalculateDamageTo(HeroActor attacker, HeroActor defender, SkillSpec skill, bool useCarpet)
    {
        if (defender.HeroData is not { Actor.ContainingLevel.Status.IsSectionInBattle: true } target)
            return DamageContext.Create(DamageContextType.Ignored);

        DamageContext context = CalculateDamageBySkill(attacker.HeroData, target, skill, useCarpet);
        if (context.Is(DamageContextType.Evaded)) return context;
        if (context.Is(DamageContextType.Blocked)) Texts.CreateText(target, DamageText.Type.TextBlock);
        ProcessDefender(attacker.HeroData, target, skill, context);
        ProcessAttacker(attacker.HeroData, target, context.FinalDamageValue);
        return context;
    }

    public static void ProcessDefender(HeroData attacker, HeroData defender, SkillSpec skill, DamageContext context)
    {
        if (defender.Actor is not { AmIAlive: true, FirstHitBox: { } hitBox } body) return;
        bool standsFirm = body.CurrentSkillSpec?.SuperArmorType is SuperArmorType.IgnoreKnockBackPoint or SuperArmorType.IgnoreBoth;
        bool knocksBack = !standsFirm && KnockbackPointProcedure.CheckKnockback(skill.KnockBackPoint, defender);
        bool byActiveSkill = attacker.Actor is { Status.IsUsingActiveSkill: true };
        if (knocksBack && context.Is(DamageContextType.Ignored))
        {
            hitBox.PowerfulHit(OriginOfBlow(attacker.Actor, body), byActiveSkill, byKilled: false);
            return;
        }

        if (context.FinalDamageValue == 0) return;
        Hurt(body, attacker.Actor, context.FinalDamageValue, knocksBack, byActiveSkill);
        bool isCritical = context.Is(DamageContextType.Critical);
        if (isCritical) Texts.CreateText(defender, DamageText.Type.TextCritical);
        Texts.CreateDamageText(
            defender, context.FinalDamageValue, isCritical ? DamageTextManager.TextType.Critical : DamageTextManager.TextType.Normal);
    }

    /// <summary>The defender's reflection. It passes shields, and never kills.</summary>
    public static void ProcessAttacker(HeroData attacker, HeroData defender, float finalDamage)
    {
        float ratio = defender.Parameters.ReflectDamageRatio(heroOnly: false);
        if (ratio <= 0 || !CanBeHurtBack(attacker)) return;
        float loss = Max(ClientConstants.MinDamage, ratio * finalDamage);
        HeroProcedure.ModifylHp(attacker, -loss);
        Texts.CreateDamageText(attacker, (int)MathF.Round(loss), DamageTextManager.TextType.Normal);
    }

    public static void HealOverTime(HeroActor owner, HeroActor? attacker, float value)
    {
        if (!owner.AmIAlive) return;
        value *= ShareOfHealing(owner);
        HeroProcedure.ModifylHp(owner.HeroData, value);
        Texts.CreateTickText(owner.HeroData, (int)(value + .5f), DamageTextManager.TextType.Heal);
    }

    public static void DamageOverTime(HeroActor owner, HeroActor? attacker, float value) => HurtByBuff(owner, attacker, value, Texts.CreateTickText);

    /// <summary>The one blow with which a debuff ends.</summary>
    public static void DamageAtLast(HeroActor owner, HeroActor? attacker, float value) => HurtByBuff(owner, attacker, value, Texts.CreateDamageText);

    private static void HurtByBuff(HeroActor owner, HeroActor? attacker, float value, Action<HeroData, int, DamageTextManager.TextType> show)
    {
        if (!owner.AmIAlive) return;
        int damage = SpareInIntroBattle(owner.HeroData, (int)value);
        Hurt(owner, attacker, damage, knocksBack: false, byActiveSkill: false);
        show(owner.HeroData, damage, DamageTextManager.TextType.Normal);
    }

    /// <summary>The order matters at a death: stone can't fall, and a body that is dead before it falls again would get up.</summary>
    private static void Hurt(HeroActor body, HeroActor? attacker, int damage, bool knocksBack, bool byActiveSkill)
    {
        body.Damage(damage);
        bool isLethal = body.HeroData.Parameters.CurHP <= 0;
        if (isLethal) body.buffControl.ClearDebuff();
        if (isLethal || knocksBack) body.FirstHitBox?.PowerfulHit(OriginOfBlow(attacker, body), byActiveSkill, byKilled: true);
        else body.FirstHitBox?.Hit(byActiveSkill);
        if (isLethal) body.CheckAsDead();
    }

    /// <summary>Poison outlasts the one who gave it; its victim then falls backwards.</summary>
    private static Vector3 OriginOfBlow(HeroActor? attacker, HeroActor body) => attacker.Exists() ? attacker.Position : body.Position + body.Forward;

    /// <summary>The player's finger has a body too, which must last the whole game.</summary>
    private static bool CanBeHurtBack(HeroData attacker) => attacker != Game.User && attacker.Actor is { AmIAlive: true };

    private static void ReflectByThorns(HeroData attacker, HeroActor defender, int damage)
    {
        if (defender.buffControl.BuffList.Find(static buff => buff.buffSpec.ConditionType == UnusualCondition.Thorn) is not { } thorns) return;
        float reflected = Max(ClientConstants.MinDamage, thorns.buffSpec.ReflectDamage * damage);
        if (CanBeHurtBack(attacker)) DamageOverTime(attacker.Actor!, defender, reflected);
        Game.BattleListeners.Damage?.Invoke(defender.HeroData, attacker, (int)reflected);
    }
}
