namespace Quillmoor;

/// <summary>Which gem products have given their bonus for a first purchase.</summary>
public sealed class CashShopDataManager
{
    private static readonly LimitedEventType[] ShopEvents =
    [
        LimitedEventType.CashDiscount, LimitedEventType.GachaDiscount, LimitedEventType.NewHeroGacha, LimitedEventType.GemBonus,
        LimitedEventType.PaidGemShopOpen, LimitedEventType.HeroGachaUP, LimitedEventType.EquipGachaUp,
    ];

    public static bool IsShopEventActivated => Array.Exists(ShopEvents, IsActive);

    public List<int> BonusReceivedGemPackageIndex { get; private set; } = [];

    public static bool IsActive(LimitedEventType type) => CommonCalculator.IsEventActivated(GameInstance.Instance.EventInfo, type, TimeManager.Now);

    public void LoadFromServer(AccountInfo info) => BonusReceivedGemPackageIndex = info.BonusReceivedGemPackageIndex;

    public bool IsBonusPurchase(int uniqueIndex) => !BonusReceivedGemPackageIndex.Contains(uniqueIndex) && IsActive(LimitedEventType.GemBonus);

    public void BonusPurchaseComplete(int uniqueIndex)
    {
        if (!BonusReceivedGemPackageIndex.Contains(uniqueIndex)) BonusReceivedGemPackageIndex.Add(uniqueIndex);
    }
}
