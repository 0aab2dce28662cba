namespace Quillmoor;

/// <summary>The one place that decides how much a hit hurts and how much a heal restores. Here: the numbers.</summary>
public static partial class BattleProcedure
{
    private const int SpreadPercent = 5, MostLevelsApart = 4;
    private const float SuddenDeathDamageFactor = 1 + ClientConstants.ArenaSuddenDeathAttackUpCoefficient;

    /// <summary>The share of health that the special skill of the opening fight's boss leaves.</summary>
    private const float IntroBossLeaves = .2f;

    /// <summary>Every hit that was neither evaded nor ignored, and what thorns throw back.</summary>
    public static event BattleProcedureDamageEventDelegate Damage
    {
        add => Game.BattleListeners.Damage += value;
        remove => Game.BattleListeners.Damage -= value;
    }

    public static event BattleProcedureDamageEventDelegate Healing
    {
        add => Game.BattleListeners.Healing += value;
        remove => Game.BattleListeners.Healing -= value;
    }

    /// <summary>What has become of a hit.</summary>
    [Flags]
    public enum DamageContextType { None = 0, Ignored = 1, Evaded = 2, Blocked = 4, Critical = 8, AttributeImmune = 16, PhysicsImmune = 32 }

    public sealed class DamageContext
    {
        public int FinalDamageValue;
        public Flag<DamageContextType> DamageResult;

        public static DamageContext Create(DamageContextType result = DamageContextType.None)
        {
            DamageContext context = new();
            context.On(result);
            return context;
        }

        public void On(DamageContextType type) => DamageResult.On(type);

        /// <summary>All of these bits.</summary>
        public bool Is(DamageContextType type) => DamageResult.Is(type);

        /// <summary>Any of these bits.</summary>
        public bool Or(DamageContextType type) => DamageResult.Or(type);
    }

    public static bool IsDefenderInBattle(HeroData defender) =>
        defender.Actor is { ContainingLevel.Status.IsSectionInBattle: true, Status.IsInBattle: true };

    /// <summary>Takes nothing from the defender yet; the attacker drains life and feels thorns at once.</summary>
    /// <param name="useCarpet">The hit comes from the area that the skill has left on the floor.</param>
    public static DamageContext CalculateDamageBySkill(HeroData attacker, HeroData defender, SkillSpec? skill, bool useCarpet)
    {
        if (skill is null) return DamageContext.Create();
        if (!IsDefenderInBattle(defender)) return DamageContext.Create(DamageContextType.Ignored);

        DamageContext context = DamageContext.Create();
        HeroActor body = defender.Actor!;
        float damage = AttackOn(attacker, defender) * (useCarpet ? skill.CarpetEffectSpec.DamageValue : skill.SkillDamageValue);
        if (IsInSuddenDeath(attacker)) damage *= SuddenDeathDamageFactor;

        if (body.Is(UnusualCondition.Petrify) && body.buffControl.DebuffList is [{ } stone, ..]) damage = ChipStone(body, stone);
        else if (attacker == Game.User) damage = Game.PlayerData.AccountData.AccountLevel;
        else if (damage != 0) damage = RollHit(attacker, defender, skill, damage, context);
        if (context.Or(DamageContextType.Evaded | DamageContextType.Ignored)) return context;

        if (damage != 0)
        {
            context.FinalDamageValue = AddPercentRandDamge((int)(damage + .5f), SpreadPercent);
            DrainLife(attacker, context.FinalDamageValue);
        }

        context.FinalDamageValue = ClampForIntroBattle(defender, context.FinalDamageValue);
        Game.BattleListeners.Damage?.Invoke(attacker, defender, context.FinalDamageValue);
        if (body.Is(UnusualCondition.Thorn)) ReflectByThorns(attacker, body, context.FinalDamageValue);
        return context;
    }

    /// <summary>What each tick of a buff takes. It is never evaded, blocked or critical.</summary>
    public static DamageContext CalculateDamageByBuff(HeroData attacker, HeroData defender, BuffSpec? buff)
    {
        if (buff is null) return DamageContext.Create();
        if (!IsDefenderInBattle(defender)) return DamageContext.Create(DamageContextType.Ignored);

        DamageContext context = DamageContext.Create();
        float hit = AttackOn(attacker, defender) * ShareThroughDefence(attacker, defender);
        if (buff.DamageValue == 0) Game.BattleListeners.Damage?.Invoke(attacker, defender, 0);
        else context.FinalDamageValue = AddPercentRandDamge((int)(buff.DamageValue * hit), SpreadPercent);
        return context;
    }

    /// <summary>The caller gives it to the target.</summary>
    public static float CalculateHealing(HeroData healer, HeroData target, SkillSpec? skill)
    {
        if (skill is null) return 0;
        ActorParameter stats = healer.Parameters;
        float healing = stats.Attack(heroOnly: false, healer.HeroType) * (1 + stats.RegenerationBonus()) * skill.SkillDamageValue;
        if (IsInSuddenDeath(healer)) healing *= ClientConstants.ArenaSuddenDeathHealUpCoefficient;
        healing *= ShareOfHealing(target.Actor);
        Game.BattleListeners.Healing?.Invoke(healer, target, (int)healing);
        return healing;
    }

    /// <summary>What each tick of a buff restores, before a debuff takes its share.</summary>
    public static float CalculateHealing(HeroData target, BuffSpec? buff)
    {
        if (buff is null) return 0;
        float healing = target.Parameters.MaxHP(heroOnly: false) * buff.Heal;
        if (IsInSuddenDeath(target)) healing *= ClientConstants.ArenaSuddenDeathHealUpCoefficient;
        Game.BattleListeners.Healing?.Invoke(target, target, (int)healing);
        return healing;
    }

    /// <summary>The defender's level, brought close to the attacker's.</summary>
    public static int GetDefenderDefLevel(HeroData attacker, HeroData defender) =>
        Math.Max(1, defender.CurrentLevel + Math.Clamp(attacker.CurrentLevel - defender.CurrentLevel, -MostLevelsApart, MostLevelsApart));

    /// <summary>Heights don't count.</summary>
    public static bool CheckInRange(Vector3 pivot, Vector3 destination, float range) =>
        ((destination - pivot) with { Y = 0 }).LengthSquared() < range * range;

    public static float Max(float a, float b) => MathF.Max(a, b);

    public static float Min(float a, float b) => MathF.Min(a, b);

    private static bool IsInSuddenDeath(HeroData hero) => hero.Actor is { Status.IsPvP: true } && Game.ArenaBattleDungeonController.SuddenDeathBegin;

    private static float AttackOn(HeroData attacker, HeroData defender) =>
        attacker.Parameters.Attack(heroOnly: false, attacker.HeroType) * (1 - defender.Parameters.EnemyAtkReduction(attacker.HeroType));

    private static float ShareThroughDefence(HeroData attacker, HeroData defender)
    {
        float defence = defender.Parameters.Defence(heroOnly: false, attacker.HeroType) * (1 - attacker.Parameters.EnemyDefDown(attacker.HeroType));
        return 1 - defence / (defence + Game.QuillmoorConstantSpecManager.Constants.DefFactor);
    }

    private static float ShareOfHealing(HeroActor? target) =>
        target?.buffControl.DebuffList is [{ buffSpec.Heal: > 0 and var reduction }, ..] ? 1 - reduction : 1;

    /// <summary>Stone loses a fixed share to every hit, and breaks after as many as its row says.</summary>
    private static float ChipStone(HeroActor body, BuffInstance stone)
    {
        float damage = body.HeroData.Parameters.MaxHP(heroOnly: false) * stone.buffSpec.DamageSelf;
        if (++body.buffControl.petrifyHitCount != stone.buffSpec.Cycle) return damage;
        body.RemoveBuff(stone, forceRemove: true);
        body.buffControl.petrifyHitCount = 0;
        return damage;
    }

    private static int ClampForIntroBattle(HeroData defender, int damage)
    {
        TutorialManager tutorial = Game.TutorialManager;
        int health = defender.Parameters.CurHP;
        if (tutorial.IsIntroBossSkillLogicalHit)
            damage = Math.Max(0, health - (int)((int)defender.Parameters.MaxHP(heroOnly: false) * IntroBossLeaves));
        return SpareInIntroBattle(defender, damage);
    }

    /// <summary>Neither a borrowed hero nor the boss may fall.</summary>
    private static int SpareInIntroBattle(HeroData defender, int damage)
    {
        TutorialManager tutorial = Game.TutorialManager;
        bool mustSurvive =
            tutorial.IsPlayingIntroBattleTutorial && (defender.FoeType == ActorFoeType.Friend || tutorial.IsIntroBossActor(defender.Actor!));
        return mustSurvive && damage >= defender.Parameters.CurHP ? 0 : damage;
    }
}
