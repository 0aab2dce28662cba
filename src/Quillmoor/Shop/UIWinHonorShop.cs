/*
 * Create opens no window here; it only calls NotYet.Say.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class UIWinHonorShop : UiWindow
{
    public static void Create() => NotYet.Say();
}
