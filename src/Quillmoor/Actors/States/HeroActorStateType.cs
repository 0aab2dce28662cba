/*
 * Tells the kinds of state apart; each HeroActorState is given one when it is constructed.
 */
namespace Quillmoor;

public enum HeroActorStateType
{
    Idle, Attack, AttackWithWarmUp, Stand, BStand, Down, Hit, Run, Sit, Walk, Teleport, TurnL, TurnR, SleepL, SleepR, Drinking, BattleCry,
    FusionMain, FusionL, FusionR, Die, Stun, Slumber, Work, Evolution, Rank1SitLoop,
}
