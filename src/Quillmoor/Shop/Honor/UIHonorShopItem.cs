namespace Quillmoor;

public sealed class UIHonorShopItem : ShopTile
{
    /// <summary>The place in the list of the product that the tutorial buys, and that is marked for those who have left it.</summary>
    public const int TaughtPlace = 2;

    private const int MostStars = 5, MarkX = 10, MarkY = 28;
    private const string MissionTarget = "None";

    public QuestNotiIconControl MainQuestNotiIcon;
    private bool isTutorial;

    public HonorShopSpec? Spec { get; private set; }

    public static SceneObject Build()
    {
        UIHonorShopItem tile = new();
        SceneObject made = Form(tile, Kit.IconOf(CostType.Mileage));
        tile.PurchaseButton.Add(QuestNotiIconControl.Build("Quest", "star", out tile.MainQuestNotiIcon).At(ButtonWidth / 2f - MarkX, MarkY));
        return made;
    }

    public override void OnSetItemData(int index, object obj)
    {
        base.OnSetItemData(index, obj);
        Spec = obj as HonorShopSpec;
        if (Spec is null) DebugPellix.LogError("Failed to convert to UIHonorShopItem.Data");
        else Init(Spec);
    }

    /// <summary>For the next purchase only: the server sells to a tutorial once.</summary>
    public void SetAsTutorial() => isTutorial = true;

    public override void PurchaseButtonClicked()
    {
        HonorShopConfirmBuyingProcedure.ConfirmBuying(Spec, isTutorial);
        isTutorial = false;
    }

    protected override void EachFrame() => MainQuestNotiIcon.SetShown(ItemIndex == TaughtPlace
        && MainQuestNotifyIconChecker.NeedMainQuestNotification(
            PubRareRequestPlayType.InnSuccess, PubRareRequestMissionType.HonorShop, MissionTarget));

    private void Init(HonorShopSpec spec)
    {
        int grade = (int)spec.GachaType;
        (int least, int most) = spec.GachaType == HonorGachaType.HonorGacha_All ? (1, MostStars) : (grade, grade);
        string stars = Range(least, most);
        string name = string.Format(ConstString.UI_HonorShopTitleSuffix, stars);
        ShowProduct(spec.IconName, name, string.Format(ConstString.UI_HonorShopDescSuffix, stars), spec.Price);

        // Name and description say it already.
        ShowStars(0, 0, "");
    }
}
