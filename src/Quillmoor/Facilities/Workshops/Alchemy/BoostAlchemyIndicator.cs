namespace Quillmoor;

public sealed class BoostAlchemyIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker) => GameInstance.Instance.PlayerData.AlchemyDataManager.BoostWork();
}
