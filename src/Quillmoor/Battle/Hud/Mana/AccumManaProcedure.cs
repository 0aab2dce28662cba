/*
 * Works out the mana for a hit, a heal or a buff and passes it to the skill bar and to listeners.
 * Both entry methods take the attacker's value from ManaGain and end in AccumMana, which doubles
 * critical values, credits one side on the bar and raises ManaAccumulating with both.
 */
namespace Quillmoor;

public delegate void BattleProcedureManaEventDelegate(HeroData attacker, HeroData defender, float attackerValue, float defenderValue);

/// <summary>Heroes earn mana by hitting, by being hit, and by helping each other.</summary>
public static class AccumManaProcedure
{
    public const int MaxPartyMemberCountPlusOne = 6;

    private const float ManaForBeingHit = 1, CriticalFactor = 2;

    /// <summary>Tells of both sides, also of the one that has no skill buttons.</summary>
    public static event BattleProcedureManaEventDelegate? ManaAccumulating;

    public static void AccumManaOnHitEachEnemy(HeroActor attacker, HeroActor defender, SkillSpec skill, bool isCritical) =>
        AccumMana(attacker, defender, ManaGain(attacker, skill), ManaForBeingHit, isCritical);

    /// <summary>The fewer members a skill reaches, the more it earns in all.</summary>
    public static void AccumManaOnHealOrBuffOnEachParyMember(HeroActor attacker, HeroActor defender, SkillSpec skill, int totalAppliedPartyCount)
    {
        // Earned once per member reached, so the count must be at least 1. With a gain of 10, two
        // members give (6 - 2) * 10 / 2 = 20 each, 40 in all; five give 2 each, 10 in all.
        // Fractions are cut off.
        int share = (int)(Math.Max(0, MaxPartyMemberCountPlusOne - totalAppliedPartyCount) * ManaGain(attacker, skill) / totalAppliedPartyCount);
        AccumMana(attacker, defender, share, defenderManaValue: 0, isCritical: false);
    }

    public static void AccumMana(HeroActor? attacker, HeroActor? defender, float attackManaValue, float defenderManaValue, bool isCritical)
    {
        if (!attacker.Exists() || !defender.Exists() || attacker.Status.IsUsingFakeSkill) return;
        if (isCritical)
        {
            attackManaValue *= CriticalFactor;
            defenderManaValue *= CriticalFactor;
        }

        ModuleDungeonHeroSkillControlUI? bar = ModuleDungeonPlayingUIBase.Of(attacker.ContainingLevel)?.BattleUIController;
        // A friend who strikes earns the attacker's value; otherwise the defender earns its own.
        // Without a dungeon screen the bar is null, but the event is still raised.
        if (attacker.HeroData.FoeType == ActorFoeType.Friend) bar?.AddManaPoint(attacker, attackManaValue);
        else bar?.AddManaPoint(defender, defenderManaValue);
        ManaAccumulating?.Invoke(attacker.HeroData, defender.HeroData, attackManaValue, defenderManaValue);
    }

    /// <summary>
    /// Drops all listeners at once, which a static event would otherwise keep alive.
    /// </summary>
    internal static void Reset() => ManaAccumulating = null;

    private static float ManaGain(HeroActor attacker, SkillSpec skill) => attacker.HeroData.Parameters.ManaGain(heroOnly: false, skill);
}
