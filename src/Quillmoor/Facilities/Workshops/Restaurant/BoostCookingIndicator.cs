namespace Quillmoor;

public sealed class BoostCookingIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker) => GameInstance.Instance.PlayerData.RestaurantDataManager.BoostWork();
}
