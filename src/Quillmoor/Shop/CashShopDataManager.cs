/*
 * Answers that no shop event is active, whatever was loaded.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class CashShopDataManager
{
    public bool IsShopEventActivated() => false;

    public void LoadFromServer(AccountInfo info) { }
}
