namespace Quillmoor;

/// <summary>Every member may look; only the master spends the guild's points.</summary>
public sealed class UiWinGuildShop : ShopShelfWindow
{
    private const int RowsInView = 2;

    public static UiWinGuildShop Create(GuildInfo info)
    {
        GameInstance game = Game;
        bool isMaster = info.MasterUserName == game.PlayerData.AccountData.UserName;
        IEnumerable<object> products = game.GuildShopSpecManager.OnSale.Select(product => new UiGuildShopListItem.Data(isMaster, product));
        return Open<UiWinGuildShop>(UiWindowStack.WinPrefabPath_WinGuildShop, ConstString.UI_GuildShop, products);
    }

    [Layout(UiWindowStack.WinPrefabPath_WinGuildShop)]
    private static SceneObject Layout() => Form(new UiWinGuildShop(), UiGuildShopListItem.Build(), RowsInView);

    [Sample]
    private static void Sample() => Create(new() { MasterUserName = Game.PlayerData.AccountData.UserName });
}
