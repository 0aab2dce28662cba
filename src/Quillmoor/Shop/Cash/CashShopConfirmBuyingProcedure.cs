namespace Quillmoor;

[Awaits("Shops")]
public static class CashShopConfirmBuyingProcedure
{
    public static void ConfirmBuying(CashShopSpec spec) => NotYet.Say();
}
