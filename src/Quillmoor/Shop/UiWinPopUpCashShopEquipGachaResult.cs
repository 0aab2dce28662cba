namespace Quillmoor;

/// <summary>Until it is built, the mail box's plain popup shows the first piece.</summary>
[Awaits("Shops")]
public sealed class UiWinPopUpCashShopEquipGachaResult : UiWindow
{
    public static void Create(ItemInstance[] newEquipData, CashShopSpec? productSpec) => UIWinPopUpGetHeroItemMailBox.Create(newEquipData[0]);
}
