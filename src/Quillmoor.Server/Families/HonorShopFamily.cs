/*
 * Sells hero draws from the honor shop for mileage, with one draw set apart for the tutorial.
 * DrawInTutorial checks and sets an account flag and then runs the ordinary Draw, so price, room
 * and report are the same. CatchUp sets that flag too once the tutorial has ended, which closes
 * the tutorial draw.
 */
namespace Quillmoor.Server.Families;

internal sealed class HonorShopFamily(Realm realm) : Family(realm)
{
    /// <summary>However the tutorial has ended.</summary>
    public override void CatchUp(Player player)
    {
        if (Progress.HasEndedTutorial(player, SharedConstants.TutorialQuestHonorShop)) player.Account.IsHonorShopTutoCleared = true;
    }

    [Operation("/honorshop/gacha")]
    public HonorShopResponseInfo Draw(Player player, int index)
    {
        HonorShopSpec product = Require.Present(Tables.HonorShop.FindShopSpec(index), ServerFailureType.HonorShop_NoSuchItem);
        // Room is checked before the payment, so that a full inventory costs no mileage.
        Inventory.RequireRoomForPurchase(player, InventoryType.Hero);
        Wallet.Pay(player, CostType.Mileage, product.Price);
        Progress.Report(player, new Deed(PubRareRequestMissionType.HonorShop));
        int group = Tables.HonorShop.SelectRandomGachaHeroSpec(product.GachaType).HeroGachaID;
        return new() { Hero = Roster.Hire(player, Rewards.DrawHero(hero => hero.HonorGachaID == group)), UsedHonorPoint = product.Price };
    }

    [Operation("/honorshop/tutogacha")]
    public HonorShopResponseInfo DrawInTutorial(Player player, int index)
    {
        Require.That(!player.Account.IsHonorShopTutoCleared, ServerFailureType.InvalidOperation);
        player.Account.IsHonorShopTutoCleared = true;
        return Draw(player, index);
    }
}
