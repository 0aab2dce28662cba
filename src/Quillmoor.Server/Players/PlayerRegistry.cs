using Quillmoor.Server.Sessions;

namespace Quillmoor.Server.Players;

/// <summary>Who plays here: players by id, by platform identity and by name.</summary>
internal sealed class PlayerRegistry(Database database, SessionStore sessions, Action<Player> beforeRemoval)
{
    private const int MostKeptInMemory = 256;

    private readonly Dictionary<long, Player> loaded = [];
    private readonly HashSet<long> touched = [];
    private readonly NameIndex names = new(database, "player"), formerNames = new(database, "former-player");

    public NameIndex InvitationCodes { get; } = new(database, "invitation");

    public Player this[long userId]
    {
        get
        {
            if (!loaded.TryGetValue(userId, out Player? player)) loaded.Add(userId, player = new Player(userId, new SaveBook(database, userId)));
            touched.Add(userId);
            return player;
        }
    }

    public List<string> AccountsOfPeople() =>
        database.Read("SELECT account_id FROM players WHERE account_id NOT LIKE $1", row => row.GetString(0), Neighbours.AccountPrefix + "%");

    public Player? FindByAccountId(string accountId) => Find("SELECT user_id FROM players WHERE account_id = $1", accountId);

    public Player? FindByName(string name) =>
        Find("SELECT user_id FROM players WHERE name = $1", name) ?? (names.Find(name) is { } userId ? this[userId] : null);

    /// <summary>A letter from before a change of name is answered under the old one.</summary>
    public Player? FindReceiver(string name) => FindByName(name) ?? (formerNames.Find(name) is { } userId ? this[userId] : null);

    /// <summary>The name that a player had last stays out of strangers' hands, who would get the letters of old friends.</summary>
    public bool IsTaken(string name, long? askerId = null) =>
        FindByName(name) is not null || (formerNames.Find(name) is { } userId && userId != askerId);

    public Player? FindById(long userId) => Find("SELECT user_id FROM players WHERE user_id = $1", userId);

    /// <summary>How the player under this identity is called in a question to somebody else; empty when there is none.</summary>
    public string NameUnder(string accountId) => FindByAccountId(accountId) switch
    {
        null => "",
        { Account.name: "" } nameless => $"#{nameless.UserId}",
        Player player => player.Account.name,
    };

    /// <summary>Under which account id and name somebody is listed.</summary>
    public (string AccountId, string Name) IdentityOf(long userId) => database.Read("SELECT account_id, name FROM players WHERE user_id = $1",
        row => (row.GetString(0), row.IsDBNull(1) ? "" : row.GetString(1)), userId).Single();

    public Player Add(long userId, string accountId)
    {
        database.Run("INSERT INTO players (user_id, account_id) VALUES ($1, $2)", userId, accountId);
        return this[userId];
    }

    public void Rename(Player player, string name)
    {
        database.Run("UPDATE players SET name = $1 WHERE user_id = $2", name, player.UserId);
        names.Set(player.UserId, name);
        string former = player.Account.name;
        if (former.Length > 0 && !IsTaken(former, player.UserId)) formerNames.Set(player.UserId, former);
        player.Account.name = name;
    }

    /// <summary>Gives the player this identity instead of the present one; whoever played under it is gone.</summary>
    public void Bind(Player player, string accountId)
    {
        if (FindByAccountId(accountId) is { } other && other.UserId != player.UserId) Remove(other);
        database.Run("UPDATE players SET account_id = $1 WHERE user_id = $2", accountId, player.UserId);
        player.Account.accountId = accountId;
    }

    public void Remove(Player player)
    {
        beforeRemoval(player);
        database.Run("DELETE FROM players WHERE user_id = $1", player.UserId);
        database.Run("DELETE FROM saves WHERE owner = $1", player.UserId);
        database.Run("DELETE FROM unread WHERE owner = $1", player.UserId);
        database.Run("DELETE FROM scores WHERE user_id = $1", player.UserId);
        names.Remove(player.UserId);
        formerNames.Remove(player.UserId);
        InvitationCodes.Remove(player.UserId);
        sessions.End(player.UserId);
        loaded.Remove(player.UserId);
    }

    /// <summary>Writes what the request has changed, looking only at the players that it has touched.</summary>
    public void Save()
    {
        foreach (long userId in touched) loaded.GetValueOrDefault(userId)?.Save();
    }

    public void Commit()
    {
        foreach (long userId in loaded.Keys)
        {
            if (loaded.Count <= MostKeptInMemory) break;
            if (!touched.Contains(userId)) loaded.Remove(userId);
        }
        touched.Clear();
    }

    /// <summary>Drops the players that a refused request has touched, so that the next one sees what the disk holds.</summary>
    public void RollBack()
    {
        foreach (long userId in touched) loaded.Remove(userId);
        touched.Clear();
    }

    private Player? Find(string sql, object value) =>
        database.Read(sql, row => row.GetInt64(0), value) is [long userId] ? this[userId] : null;
}
