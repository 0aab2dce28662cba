/*
 * Lets a guild's master spend the guild's points on a product for the members. Buy checks and
 * takes the price once, then Deliver makes a separate draw for each receiver, so one purchase can
 * bring them different heroes or items.
 */
namespace Quillmoor.Server.Families;

internal sealed class GuildShopFamily(Realm realm) : Family(realm)
{
    /// <summary>All members have earned the points, so each of them gets a draw by mail.</summary>
    [Operation("/guildshop/buyproduct")]
    public void Buy(Player player, int index)
    {
        Guild guild = Realm.Guilds.LedBy(player);
        GuildShopSpec product = Require.Present(Tables.GuildShop.OnSale.FirstOrDefault(row => row.UniqueIndex == index), ServerFailureType.NoSpec);
        Require.That(guild.Points >= product.Price, ServerFailureType.NotEnoughGuildPoint);
        // The Cellar's effect is a discount in percent: at a price of 500 and an effect of 10, 50
        // is taken off and 450 is paid.
        guild.Points -= product.Price - product.Price * Realm.Guilds.EffectOf(guild, GuildFloorType.Cellar) / 100;
        foreach (GuildMember member in guild.Members.Where(member => !Realm.Neighbours.Contains(member.UserId)))
            Deliver(Players[member.UserId], product);
    }

    private void Deliver(Player member, GuildShopSpec product)
    {
        // The product's type decides whether this number is matched against heroes or equipment.
        int group = Tables.GuildShop.GetGachaID(product.UniqueIndex);
        if (product.GachaType == GuildShopGachaType.Hero)
        {
            string hero = Rewards.DrawHero(kind => kind.HeroGachaID == group).UniqueName;
            Mail.Send(member, SharedConstants.MailType_GuildShopHero, new() { Heroes = [hero] });
        }
        else
        {
            Goods piece = new() { Items = [Rewards.DrawItem(item => item.EquipGachaID == group)] };
            Mail.Send(member, SharedConstants.MailType_GuildShopEquip, piece, foundAt: SharedConstants.Location_GuildShop);
        }
    }
}
