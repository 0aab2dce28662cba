/*
 * Lists the animation clips of bodies and of props. Position matters as much as spelling for the
 * bodies: Attack_01 is 0 and BStand_01 is 2, so inserting, removing or moving a name makes every
 * later index mean another clip.
 */
namespace Quillmoor;

public static partial class ClientConstants
{
    /// <summary>Clips of a body. Others take them by position.</summary>
    public static readonly string[] CharacterAnimationNames =
    [
        "Attack_01", "Attack_02", "BStand_01", "DownEnd_01", "DownLoop_01", "DownStart_01", "Hit_01", "Idle_01", "Run_01", "Run_02",
        "SitEnd_01", "SitLoop_01", "SitStart_01", "Stand_01", "Walk_01", "Walk_02", "Teleport_01", "TurnL_01", "TurnR_01", "SleepLEnd_01",
        "SleepLLoop_01", "SleepLStart_01", "SleepREnd_01", "SleepRLoop_01", "SleepRStart_01", "Drinking_01", "Skill_01", "Skill_02",
        "Skill_03", "Skill_04", "Skill_05", "SkillStart_01", "SkillLoop_01", "SkillEnd_01", "SkillStart_02", "SkillLoop_02", "SkillEnd_02",
        "SkillStart_03", "SkillLoop_03", "SkillEnd_03", "BattleCryEnd_01", "BattleCryLoop_01", "BattleCryStart_01", "FusionLoop_01",
        "FusionStart_01", "MineStart_01", "MineLoop_01", "MineEnd_01", "Stun_01", "MakingWalk_01", "Die_01", "GetEng_01", "GiveEng_01",
        "Rank1SitLoop_01", "None",
    ];

    /// <summary>
    /// Counted apart from the clips of a body: Run_01 is 1 here but 8 there.
    /// </summary>
    public static readonly string[] PropAnimationNames = ["Loop_01", "Run_01", "Start_01", "End_01", "BattleCry_01", "Drop_01", "Hit_01"];
}
