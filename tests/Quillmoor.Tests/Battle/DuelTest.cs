/*
 * Sets up a duel in a cave for the tests that derive from it: one friend and one enemy, each with
 * an attack of 100 and a health of 1000. The constructor loads the effects, creates the level and
 * puts its section in battle before it builds the fighters, since Fighter places its body in
 * Level. Tests then change a fighter's spec or health, deal blows with Strike and let time go by
 * with Pass.
 */
using Quillmoor.Tests.ActorsTests;

namespace Quillmoor.Tests.BattleTests;

/// <summary>A hero and a monster in a battle, with round numbers and no luck unless a test gives them some. Neither moves by itself.</summary>
public abstract class DuelTest : BodyTest
{
    protected const int Attack = 100, Health = 1000;

    protected DuelTest(Inn inn) : base(inn)
    {
        Inn.Finish(Game.CommonEffectManager.LoadEffects());
        Level = Cave();
        Level.Status.SetIsSectionInBattle(true);
        Hero = Fighter("Bodo_01", ActorFoeType.Friend);
        Foe = Fighter("Skeleton_01", ActorFoeType.Enemy);
    }

    protected LevelData Level { get; }

    protected HeroActor Hero { get; }

    protected HeroActor Foe { get; }

    /// <summary>The fighter's own copy.</summary>
    protected static HeroSpec SpecOf(HeroActor body) => body.HeroData.HeroSpec;

    protected static int HealthOf(HeroActor body) => body.HeroData.Parameters.CurHP;

    protected static void SetHealth(HeroActor body, int health) => HeroProcedure.ModifyCurrentHP(body.HeroData, health);

    /// <summary>
    /// Rounds up to whole frames and adds one, so that the time has surely run out: Pass(1) plays
    /// Second + 1 frames.
    /// </summary>
    protected static void Pass(float seconds) => Inn.Frames((int)MathF.Ceiling(seconds * Second) + 1);

    /// <summary>
    /// Goes straight to the damage calculation, with no attack played and no waiting.
    /// </summary>
    protected static BattleProcedure.DamageContext Strike(HeroActor attacker, HeroActor defender, float factor = 1, float knockBack = 0) =>
        BattleProcedure.CalculateDamageTo(attacker, defender, new() { SkillDamageValue = factor, KnockBackPoint = knockBack }, useCarpet: false);

    /// <summary>Within the spread of every hit.</summary>
    protected static void AssertAbout(float expected, int damage) =>
        Assert.InRange(damage, (int)MathF.Round(expected * .95f), (int)MathF.Round(expected * 1.04f));

    /// <summary>
    /// Each call makes a new spec, and change runs last, so it can override any of the defaults
    /// without touching another test's buff.
    /// </summary>
    protected static BuffSpec Buff(Action<BuffSpec>? change = null, BuffType type = BuffType.Buff)
    {
        BuffSpec buff = new() { BuffType = type, Duration = 3, IsRemove = true, IconName = "skill_fire_fist" };
        change?.Invoke(buff);
        return buff;
    }

    protected static BuffSpec Debuff(Action<BuffSpec>? change = null) => Buff(change, BuffType.Debuff);

    protected static BuffSpec Condition(UnusualCondition condition) => Debuff(debuff => debuff.ConditionType = condition);

    protected HeroActor Fighter(string kind, ActorFoeType side)
    {
        HeroActor body = Body(Level, kind, side);
        HeroSpec usual = SpecOf(body);
        // Only the names, the class and the relic come from the usual spec; what is not listed
        // falls back to its default. Equal minimum and maximum leave attack and health no range to
        // roll in.
        body.HeroData.ChangeHeroSpec(new()
        {
            UniqueName = kind,
            UiNameId = usual.UiNameId,
            HeroClassType = usual.HeroClassType,
            RelicActorName1 = usual.RelicActorName1,
            BattleTacticsName = "JustStay",
            PhysicalAtkMin = Attack,
            PhysicalAtkMax = Attack,
            HPMin = Health,
            HPMax = Health,
            HitChance = 1,
        });
        // Current health is set after the change of spec, so that the fighter starts at its new
        // maximum.
        SetHealth(body, Health);
        body.Status.SetIsInBattle(true);
        // Started only now, so that the tactics are those named in the new spec.
        body.HeroData.StartTactics();
        return body;
    }
}
