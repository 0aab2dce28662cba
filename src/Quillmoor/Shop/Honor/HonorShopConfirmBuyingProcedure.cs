/*
 * Sells a random hero for mileage. ConfirmBuying stops on a null spec or when heroes already use
 * temporary slots, then asks the player and sends the request; the tutorial request and the usual
 * one both end in OnServerResponseReached.
 */
namespace Quillmoor;

public static class HonorShopConfirmBuyingProcedure
{
    public static void ConfirmBuying(HonorShopSpec? spec, bool isTutorial)
    {
        if (spec is null) return;
        if (Game.PlayerData.InventoryData.IsUsingTemporarySlots(InventoryType.Hero))
        {
            CommonProcedure.CreateNotEnoughInventoryPopUp(InventoryType.Hero);
            return;
        }

        UiWinSimpleConfirmUseMileage.Create(spec.Price, ConstString.UI_Gacha_ConfirmRandomHireHeroByGemMsg, () =>
        {
            if (isTutorial) Game.Network.HonorShop.TutoGacha(spec.UniqueIndex, response => OnServerResponseReached(response, spec));
            else Game.Network.HonorShop.Gacha(spec.UniqueIndex, response => OnServerResponseReached(response, spec));
        }, cancelHandler: null);
    }

    public static void OnServerResponseReached(HonorShopResponseInfo response, HonorShopSpec spec)
    {
        SendChatMessageOverGrade5.TrySendChatMessageOver5GradeHero(response.Hero, isHonorShop: true);
        DeedProcedure.Report(new Deed(PubRareRequestMissionType.HonorShop));
        // The hero is hired and the price taken only after the server's answer, so a cancelled
        // question changes nothing. The hired hero, not the one in the response, goes to the
        // result window.
        HeroData hero = Game.PlayerData.HeroManager.Hire(response.Hero);
        AccountProcedure.Pay(CostType.Mileage, spec.Price);
        Game.GlobalObjects.GachaPresentationManager.StartOpenBook(() => UiWinPopUpCashShopHeroGachaResult.Create([hero], productSpec: null, spec));
    }
}
