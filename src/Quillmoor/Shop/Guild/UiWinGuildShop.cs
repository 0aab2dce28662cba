/*
 * Opens the guild's shelf with one tile for each product on sale. Create compares the master's
 * name with the player's and hands the answer to the tiles, which show their purchase button by
 * it.
 */
namespace Quillmoor;

/// <summary>Every member may look; only the master spends the guild's points.</summary>
public sealed class UiWinGuildShop : ShopShelfWindow
{
    private const int RowsInView = 2;

    public static UiWinGuildShop Create(GuildInfo info)
    {
        bool isMaster = info.MasterUserName == Game.PlayerData.AccountData.UserName;
        IEnumerable<object> products = Game.GuildShopSpecManager.OnSale.Select(product => new UiGuildShopListItem.Data(isMaster, product));
        return Open<UiWinGuildShop>(ConstString.UI_GuildShop, products);
    }

    [Layout("UI2/Window/Guild/WinGuildShop")]
    private static SceneObject Layout() => Form(new UiWinGuildShop(), UiGuildShopListItem.Build(), RowsInView);

    /// <summary>
    /// Names the player as master, so the purchase buttons show.
    /// </summary>
    [Sample]
    private static void Sample() => Create(new() { MasterUserName = Game.PlayerData.AccountData.UserName });
}
