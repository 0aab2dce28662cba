/*
 * Shows one honor shop product and passes a click to HonorShopConfirmBuyingProcedure, with the
 * tutorial mark if it was set.
 */
namespace Quillmoor;

public sealed class UIHonorShopItem : ShopTile
{
    private const int MostStars = 5;

    private bool isTutorial;

    public HonorShopSpec? Spec { get; private set; }

    public static SceneObject Build() => Form(new UIHonorShopItem(), Kit.IconOf(CostType.Mileage));

    public override void OnSetItemData(int index, object obj)
    {
        Spec = obj as HonorShopSpec;
        if (Spec is null) DebugPellix.LogError("Failed to convert to UIHonorShopItem.Data");
        else Init(Spec);
    }

    /// <summary>For the next purchase only: the server sells to a tutorial once.</summary>
    public void SetAsTutorial() => isTutorial = true;

    public override void PurchaseButtonClicked()
    {
        // The mark is passed by value, so a question opened here keeps it after the reset below.
        HonorShopConfirmBuyingProcedure.ConfirmBuying(Spec, isTutorial);
        isTutorial = false;
    }

    private void Init(HonorShopSpec spec)
    {
        // The number of the type is its star grade: 3 gives (3, 3), while HonorGacha_All gives (1,
        // 5).
        int grade = (int)spec.GachaType;
        (int least, int most) = spec.GachaType == HonorGachaType.HonorGacha_All ? (1, MostStars) : (grade, grade);
        string stars = Range(least, most);
        string name = string.Format(ConstString.UI_HonorShopTitleSuffix, stars);
        ShowProduct(spec.IconName, name, string.Format(ConstString.UI_HonorShopDescSuffix, stars), spec.Price);

        // Name and description say it already.
        ShowStars(0, 0, "");
    }
}
