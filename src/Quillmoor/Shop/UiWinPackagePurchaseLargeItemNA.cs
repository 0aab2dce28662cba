namespace Quillmoor;

[Awaits("Shops")]
public sealed class UiWinPackagePurchaseLargeItemNA : UiWindow
{
    /// <param name="callback">Runs when the offer closes, or at once when none is shown.</param>
    public static void Create(List<CashShopSpec> products, bool fromHotkey, Action? callback) => callback?.Invoke();
}
