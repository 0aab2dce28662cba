/*
 * Fills the four reward slots of a request, first with the kinds of reward and, through
 * ResetRewardCount, with amounts.
 */
namespace Quillmoor;

/// <summary>Honor points, gems, gold and stamina, in that order.</summary>
public sealed class UiWinMercenaryTradeRewardIconControl : SceneComponent
{
    public List<StandardIconDefaultHolder> RewardIcons = [];

    public void Init(MercenaryBrokerSpec spec)
    {
        Icon(0).UpdateFromMileageAsReward();
        // For this request only slot 0 is filled; the other three are left as they are.
        if (spec.UniqueID == MercenaryBrokerSpecManager.HonorHeroId) return;
        Icon(1).UpdateFromGemAsReward();
        Icon(2).UpdateFromGoldAsReward();
        Icon(3).UpdateFromStaminaAsReward();
    }

    public void ResetRewardCount(int honorPoint) => Icon(0).UpdateFromMileage(honorPoint);

    public void ResetRewardCount(int honorPoint, int gem, int gold, int stamina)
    {
        ResetRewardCount(honorPoint);
        Icon(1).UpdateFromGem(gem);
        Icon(2).UpdateFromGold(gold);
        Icon(3).UpdateFromStamina(stamina);
    }

    /// <summary>
    /// The slots must have been added before this is called, or the index is out of range.
    /// </summary>
    private OtherItemStandardIconControl Icon(int index) => RewardIcons[index].Icon.OtherItemIconControl;
}
