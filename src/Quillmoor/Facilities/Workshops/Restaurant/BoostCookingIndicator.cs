/*
 * Passes the boost to the restaurant manager; the worker goes unused.
 */
namespace Quillmoor;

public sealed class BoostCookingIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker) => Game.PlayerData.RestaurantDataManager.BoostWork();
}
