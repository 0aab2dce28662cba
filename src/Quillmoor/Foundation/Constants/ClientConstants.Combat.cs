namespace Quillmoor;

public static partial class ClientConstants
{
    public const int MonsterMaxLevel = HeroStats.MonsterMaxLevel;
    public const float HitChanceMin = 70;
    public const float CriticalChanceMax = 70;
    public const float BlockChanceMax = 70;
    public const int MinDamage = 1;
    public const float DamageFactor = 5;
    public const float PvPHPFactor = 1;
    public const float PvPDefenceFactor = 1;
    public const float PvPAttackFactor = 1;
    public const float PvPHealFactor = 1;
    public const int ArenaSuddenDeathBeginTimeInMinutes = 2;
    public const float ArenaSuddenDeathAttackUpCoefficient = 2;
    public const float ArenaSuddenDeathHealUpCoefficient = 0.5f;
    public const float SkillInputTime = 0.3f;
    public const int SkillOverlapMax = 2;
    public const int BPCMax = 5;
    public const float ReadySkillColorDelta = 0.02f;
    public const float RestoreDeathColorDelay = 2.8f;
    public const int SkillCoolGagueGlowGreenDark = 150;
    public const int SkillCoolGagueGlowGreenLight = 255;
    public const int SkillCoolGagueGlowDelta = 5;
    public const int UserSkillPosition_Potion = 5;
    public const int ClearDungeonByForceGemCost = 1;
    public const int StageCountInDungeon = 45;
    public const int StageCountsInANormalDungeon = 10;
    public const int TotalDungeonCount__DEBUG = 8;
    public const float CameraTweenTimeForInfiniteDungeonFocusingToNextStage = 0.5f;
    public const int IntroBattleUserSkillNumber1 = 2;
    public const int IntroBattleUserSkillNumber2 = 7;
    public const int IntroBattleUserSkillNumber3 = 9;
}
