/*
 * Numbers hero sounds; STAND lists R before L, unlike WALK and RUN.
 */
namespace Orvane.Network.API.Definitions.Types;

public enum HeroEffectSoundType
{
    WALK_L_01 = 0,
    WALK_R_01 = 1,
    RUN_L_01 = 2,
    RUN_R_01 = 3,
    SIT_01 = 4,
    STAND_R_01 = 5,
    STAND_L_01 = 6,
    DOWN = 7,
    SKILL_BASE = 8,
}
