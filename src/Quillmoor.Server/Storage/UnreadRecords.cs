namespace Quillmoor.Server.Storage;

/// <summary>
/// The texts of records that could not be read, or not whole. They stay beside the saved game, so that a later version can bring back what the
/// present one has to do without. Only with their owner do they go.
/// </summary>
internal sealed class UnreadRecords(Database database, ServerLog? log)
{
    /// <summary>Versions that don't know the table do without it, so it is no upgrade.</summary>
    public void MakeRoom() => database.Run("""
        CREATE TABLE IF NOT EXISTS unread (owner INTEGER NOT NULL, part TEXT NOT NULL, id INTEGER NOT NULL, data TEXT NOT NULL, losses TEXT NOT NULL)
        """);

    public bool HasPartOf(long owner, string part) =>
        database.Read("SELECT 1 FROM unread WHERE owner = $1 AND part = $2 LIMIT 1", row => row.GetInt32(0), owner, part).Count > 0;

    /// <param name="losses">What is missing in the record that the game goes on with; nothing if it goes on without.</param>
    public void Keep(long owner, string part, long id, string text, IReadOnlyCollection<string> losses)
    {
        string missing = losses.Count > 0 ? string.Join(", ", losses) : "all";
        int added = database.Run("""
            INSERT INTO unread SELECT $1, $2, $3, $4, $5
            WHERE NOT EXISTS (SELECT 1 FROM unread WHERE owner = $1 AND part = $2 AND id = $3 AND data = $4)
            """, owner, part, id, text, missing);
        if (added > 0) log?.Write($"'{part}' {id} of {owner} can't be read whole. Set aside; the game goes on without {missing}");
    }
}
