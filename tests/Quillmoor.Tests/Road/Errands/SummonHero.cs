/*
 * Buys a product in the cash shop. As an errand it draws a single hero, while habits call Draw
 * with the product they have picked.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Draws one hero from the book of summons.</summary>
internal sealed class SummonHero : IErrand
{
    private const int SingleHero = 1;

    public bool TryRun(Innkeeper player)
    {
        player.Step(() => Draw(SingleHero));
        return true;
    }

    public static void Draw(int product)
    {
        Hand.Open(MenuCategoryType.CashShop, MenuItemType.CashShop);
        Hand.Press($"Product {product}/PurchaseButton");
        Hand.Agree();
    }
}
