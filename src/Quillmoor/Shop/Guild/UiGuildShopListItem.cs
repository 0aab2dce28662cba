/*
 * Shows one guild shop product and lets the guild's master buy it. A click asks the server for the
 * guild, checks its points and asks the player through Offer; only then does PurchaseHandler buy.
 * After the purchase the guild's state and the mailbox are read again, and a notice goes to the
 * chat.
 */
namespace Quillmoor;

public sealed class UiGuildShopListItem : ShopTile
{
    private GuildShopSpec spec = null!;

    public static SceneObject Build() => Form(new UiGuildShopListItem(), "token");

    public override void OnSetItemData(int index, object obj)
    {
        Data data = (Data)obj;
        spec = data.Spec;
        PurchaseButton.Active = data.IsMaster;
        string kind = Game.GuildShopLang.FindByName(spec.UiNameID), about = Game.GuildShopLang.FindByName(spec.UiNameSubTextID);
        // The stars come first because StarArea.Active is read below: without stars, the kind
        // becomes the first line of the description.
        ShowStars(spec.MinStar, spec.MaxStar, kind);
        ShowProduct(spec.IconName, Game.GuildShopLang.FindByName(spec.TitleNameID), StarArea.Active ? about : $"{kind}\n{about}", spec.Price);
    }

    /// <summary>Asks for the guild's points first: others may have changed them.</summary>
    public override void PurchaseButtonClicked()
    {
        // Product and title are copied before the request, since the tile may be given other data
        // before the reply comes.
        GuildShopSpec product = spec;
        string title = NameLabel.Text;
        Game.Network.Guild.GetGuildInfo(guild =>
        {
            if (guild is null || guild.GuildPoint < product.Price) GuildProcedure.Say(GuildProcedure.PointsLacking(product.Price, guild));
            else Offer(product, title);
        });
    }

    private static void Offer(GuildShopSpec product, string title) => UiWinSimpleConfirmUseGuildPoint.Create(
        product.Price, string.Format(ConstString.UI_GuildShopPurchaseFormat, title), () => PurchaseHandler(product, title), null);

    private static void PurchaseHandler(GuildShopSpec product, string title) =>
        Game.Network.GuildShop.BuyProduct(product.UniqueIndex, () =>
        {
            // The guild's floors may give some of the price back.
            GuildProcedure.State.RequestInfo();
            Game.PlayerData.MailBox.UpdateNow();
            UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_GuildShopProductPurchaseComplete, title));
            Game.Chat?.GeneralChannel.NoticeTakeGuildShopProduct(product.TitleNameID);
        });

    public sealed record Data(bool IsMaster, GuildShopSpec Spec);
}
