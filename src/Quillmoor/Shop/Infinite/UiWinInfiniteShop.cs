/*
 * Opens the shelf of boxes ordered by GachaType. While it is open the top panel shows mimic coins;
 * OnClosedEvent puts the honor points back, so the two calls belong together.
 */
namespace Quillmoor;

/// <summary>Sells mimic boxes for the coins of the endless dungeon.</summary>
public sealed class UiWinInfiniteShop : ShopShelfWindow
{
    private const int RowsInView = 3;

    public static UiWinInfiniteShop Create()
    {
        MainTopPanel.Instance.ShowMimicCoin();
        IEnumerable<InfiniteShopSpec> boxes = Game.InfiniteShopSpec.GetAllList().OrderBy(box => box.GachaType);
        return Open<UiWinInfiniteShop>(ConstString.UI_InfiniteShop_Title, boxes);
    }

    protected override void OnClosedEvent() => MainTopPanel.Instance.ShowHonorPoint();

    [Layout("UI2/Window/InfiniteShop/WinInfiniteShop")]
    private static SceneObject Layout() => Form(new UiWinInfiniteShop(), UiInfiniteShopItem.Build(), RowsInView);

    [Sample]
    private static void Sample() => Create();
}
