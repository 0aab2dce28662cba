/*
 * Checks the grade of a hero or the rarity of an item, then hands it to the session's channel
 * sender, or does nothing without a session.
 */
namespace Quillmoor;

/// <summary>Announces what a draw or the honour shop has given, if it is rare enough.</summary>
public static class SendChatMessageOverGrade5
{
    public static void TrySendChatMessageOver5GradeHero(HeroInfo heroInfo, bool isHonorShop)
    {
        HeroSpec hero = Game.HeroSpec.FindByName(heroInfo.UniqueName);
        if (hero.Grade >= HeroGrade.Grade5) Game.Chat?.GeneralChannel.NoticeTakedHero(hero, Location(isHonorShop));
    }

    public static void TrySendChatMessageOver5GradeEquip(ItemInstance item, bool isHonorShop)
    {
        // NoticeTakedItem checks the base item's rarity again, so a Grade5 instance of a Grade4
        // base is not announced.
        if (item.ItemRarity < Rarity.Grade5) return;
        Game.Chat?.GeneralChannel.NoticeTakedItem(
            item.BaseItemIndex, item.Options, item.OptionValues, item.ItemRarity, item.InnerGrade, Location(isHonorShop), item.SuperGrandSlammerName);
    }

    private static string Location(bool isHonorShop) => isHonorShop ? ClientConstants.LocationHonorShop : ClientConstants.LocationCashShop;
}
