namespace Quillmoor;

/// <summary>Until it is built, the mail box's plain popup shows the first hero.</summary>
[Awaits("Shops")]
public sealed class UiWinPopUpCashShopHeroGachaResult : UiWindow
{
    public static void Create(HeroData[] newHeroData, CashShopSpec? productSpec, HonorShopSpec? honorSpec) =>
        UIWinPopUpGetHeroItemMailBox.Create(newHeroData[0]);
}
