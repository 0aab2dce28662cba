namespace Quillmoor;

public sealed class BoostModifyingItemIndicator : BoostIndicator
{
    protected override void BoostWork(HeroActor worker) => GameInstance.Instance.PlayerData.BlacksmithLaborManager.BoostWork();
}
