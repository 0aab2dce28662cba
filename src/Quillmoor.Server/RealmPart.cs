namespace Quillmoor.Server;

/// <summary>Has the realm's services at hand. It keeps no state of its own: that belongs into a player or the realm, which save it.</summary>
internal abstract class RealmPart(Realm realm)
{
    protected Realm Realm => realm;
    protected ServerClock Clock => realm.Clock;
    protected GameTables Tables => realm.Tables;
    protected PlayerRegistry Players => realm.Players;
    protected Wallet Wallet => realm.Wallet;
    protected Inventory Inventory => realm.Inventory;
    protected Roster Roster => realm.Roster;
    protected Rewards Rewards => realm.Rewards;
    protected Mail Mail => realm.Mail;
    protected Progress Progress => realm.Progress;
    protected Runs Runs => realm.Runs;

    protected IHoldings HoldingsOf(Player player) => new Holdings(realm, player);

    /// <summary>One of each class of a kind, in the order of their names, so that nobody keeps a list of them.</summary>
    public static List<T> CreateAll<T>(Realm realm) where T : RealmPart =>
    [
        .. typeof(T).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (T)Activator.CreateInstance(type, realm)!),
    ];
}
