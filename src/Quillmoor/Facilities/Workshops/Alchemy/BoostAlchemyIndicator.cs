/*
 * Passes the boost to the alchemy manager; the worker goes unused.
 */
namespace Quillmoor;

public sealed class BoostAlchemyIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker) => Game.PlayerData.AlchemyDataManager.BoostWork();
}
