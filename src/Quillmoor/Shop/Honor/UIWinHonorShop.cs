/*
 * Opens the honor shop's shelf with the products ordered by GachaType. Create checks the content
 * lock first and returns null when the shop is locked, so callers must expect no window.
 */
namespace Quillmoor;

/// <summary>Sells heroes of honor for honor points.</summary>
public sealed class UIWinHonorShop : ShopShelfWindow
{
    private const float RowsInView = 5.4f;

    public static UIWinHonorShop? Create() =>
        ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.HonorShop, notify: true) ? null : OpenUnlocked();

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(Title.Text, "Shop_Honor");

    private static UIWinHonorShop OpenUnlocked() =>
        Open<UIWinHonorShop>(ConstString.UI_HonorShop_InfoLayerTitle, Game.HonorShopSpecManager.GetSpecList().OrderBy(product => product.GachaType));

    [Layout("UI2/Window/HonorShop/WinHonorShop")]
    private static SceneObject Layout()
    {
        UIWinHonorShop win = new();
        return Form(win, UIHonorShopItem.Build(), RowsInView, win.OnMoreInfoButtonClicked);
    }

    /// <summary>
    /// Skips the lock check, so the sample opens whatever the player has unlocked.
    /// </summary>
    [Sample]
    private static void Sample() => OpenUnlocked();
}
