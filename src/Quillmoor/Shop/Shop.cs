/*
 * Reports that no shop event is active, and does nothing when asked to load account data or
 * product costs.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class CashShopDataManager
{
    public bool IsShopEventActivated() => false;

    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Shops")]
public static class CashShopCostProcedure
{
    public static void GetAllProductsCost() { }
}

[Awaits("Shops")]
public sealed class GachaPresentationManager : SceneComponent;
