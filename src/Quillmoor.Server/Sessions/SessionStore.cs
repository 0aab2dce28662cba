using System.Buffers.Text;
using System.Security.Cryptography;

namespace Quillmoor.Server.Sessions;

/// <summary>The open sessions, one an account; they outlive a restart of the server.</summary>
internal sealed class SessionStore(Database database)
{
    private readonly Dictionary<string, Session> open = [];
    private readonly HashSet<long> changed = [];

    public Session? Find(string accountId)
    {
        if (open.TryGetValue(accountId, out Session? session)) return session;
        session = database.Read(
            "SELECT user_id, session_index, api_key, packet_index, request, reply FROM sessions WHERE account_id = $1",
            row => new Session(row.GetInt64(0), row.GetInt32(1), row.GetString(2))
            {
                PacketIndex = row.GetInt32(3),
                Request = row.IsDBNull(4) ? null : row.GetString(4),
                Reply = row.IsDBNull(5) ? null : row.GetString(5),
                IsResumed = true,
            },
            accountId).SingleOrDefault();
        if (session is not null) open.Add(accountId, session);
        return session;
    }

    /// <summary>Opens a session on a fresh key; the account's earlier one ends, and its index must never come again.</summary>
    public Session Begin(long userId, string accountId, int index, int packetIndex)
    {
        string key = Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(32));
        End(userId);
        database.Run("INSERT OR REPLACE INTO sessions (user_id, account_id, session_index, api_key, packet_index) VALUES ($1, $2, $3, $4, $5)",
            userId, accountId, index, key, packetIndex);
        return open[accountId] = new Session(userId, index, key) { PacketIndex = packetIndex };
    }

    public void End(long userId)
    {
        database.Run("DELETE FROM sessions WHERE user_id = $1", userId);
        changed.Add(userId);
        Forget(userId);
    }

    /// <summary>Saves the answer with whatever the request changed.</summary>
    public void SaveAnswer(Session session, int packetIndex, string request, string reply) =>
        database.Run("UPDATE sessions SET packet_index = $1, request = $2, reply = $3 WHERE user_id = $4 AND session_index = $5",
            packetIndex, request, reply, session.UserId, session.Index);

    public void Commit() => changed.Clear();

    /// <summary>The sessions that a refused request has begun or ended are read anew from the disk; nobody else's is touched.</summary>
    public void RollBack()
    {
        foreach (long userId in changed) Forget(userId);
        changed.Clear();
    }

    private void Forget(long userId)
    {
        foreach ((string accountId, Session session) in open)
        {
            if (session.UserId == userId) open.Remove(accountId);
        }
    }
}
