/*
 * Create calls NotYet.Say whatever page is asked for.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class UiWinCashShop : UiWindow
{
    public static void Create(ShopPageType page) => NotYet.Say();
}
