/*
 * Limits and factors for fights. The hit chance has a floor, while the critical and block chances
 * have a ceiling.
 */
namespace Quillmoor;

public static partial class ClientConstants
{
    /// <summary>
    /// Follows HeroStats, so the level is changed there.
    /// </summary>
    public const int MonsterMaxLevel = HeroStats.MonsterMaxLevel;
    public const float HitChanceMin = 70;
    public const float CriticalChanceMax = 70;
    public const float BlockChanceMax = 70;
    public const int MinDamage = 1;
    public const int ArenaSuddenDeathBeginTimeInMinutes = 2;
    /// <summary>
    /// As factors, 2 doubles attack and the 0.5 below halves healing.
    /// </summary>
    public const float ArenaSuddenDeathAttackUpCoefficient = 2;
    public const float ArenaSuddenDeathHealUpCoefficient = 0.5f;
    public const float SkillInputTime = 0.3f;
    public const int StageCountInDungeon = 45;
}
