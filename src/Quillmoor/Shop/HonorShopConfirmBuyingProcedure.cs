/*
 * Answers a wish to buy with NotYet.Say and reads neither argument.
 */
namespace Quillmoor;

[Awaits("Shops")]
public static class HonorShopConfirmBuyingProcedure
{
    public static void ConfirmBuying(HonorShopSpec? spec, bool isTutorial) => NotYet.Say();
}
