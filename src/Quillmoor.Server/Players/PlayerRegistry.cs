using Quillmoor.Server.Sessions;
using Quillmoor.Server.Storage;

namespace Quillmoor.Server.Players;

/// <summary>Who plays here: players by id, by platform identity and by name.</summary>
internal sealed class PlayerRegistry(Database database, SessionStore sessions)
{
    private readonly Dictionary<long, Player> loaded = [];

    public Player this[long userId]
    {
        get
        {
            if (!loaded.TryGetValue(userId, out Player? player)) loaded.Add(userId, player = new Player(userId, new SaveBook(database, userId)));
            return player;
        }
    }

    public Player? FindByAccountId(string accountId) => Find("SELECT user_id FROM players WHERE account_id = $1", accountId);

    public Player? FindByName(string name) => Find("SELECT user_id FROM players WHERE name = $1", name);

    public Player? FindById(long userId) => Find("SELECT user_id FROM players WHERE user_id = $1", userId);

    /// <summary>How the player under this identity is called in a question to somebody else; empty when there is none.</summary>
    public string NameUnder(string accountId) => FindByAccountId(accountId) switch
    {
        null => "",
        { Account.name: "" } nameless => $"#{nameless.UserId}",
        Player player => player.Account.name,
    };

    public Player Add(long userId, string accountId)
    {
        database.Run("INSERT INTO players (user_id, account_id) VALUES ($1, $2)", userId, accountId);
        return this[userId];
    }

    public void Rename(Player player, string name)
    {
        database.Run("UPDATE players SET name = $1 WHERE user_id = $2", name, player.UserId);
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
        database.Run("DELETE FROM players WHERE user_id = $1", player.UserId);
        database.Run("DELETE FROM saves WHERE owner = $1", player.UserId);
        sessions.End(player.UserId);
        loaded.Remove(player.UserId);
    }

    /// <summary>Writes what the request changed.</summary>
    public bool Save()
    {
        bool wrote = false;
        foreach (Player player in loaded.Values) wrote |= player.Save();
        return wrote;
    }

    /// <summary>Drops what is in memory, so that the next request sees what the disk holds.</summary>
    public void Forget() => loaded.Clear();

    private Player? Find(string sql, object value) =>
        database.Read(sql, row => row.GetInt64(0), value) is [long userId] ? this[userId] : null;
}
