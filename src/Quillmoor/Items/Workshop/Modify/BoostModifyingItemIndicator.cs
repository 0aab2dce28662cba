/*
 * Passes a boost on to the player's BlacksmithLaborManager, whichever worker is given.
 */
namespace Quillmoor;

public sealed class BoostModifyingItemIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker) => Game.PlayerData.BlacksmithLaborManager.BoostWork();
}
