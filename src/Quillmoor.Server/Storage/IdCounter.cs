namespace Quillmoor.Server.Storage;

internal sealed class IdCounter
{
    /// <summary>Many ids stand within records, where no search looks.</summary>
    private const int MostWithinRecords = 1_000_000;

    public long Last { get; set; }

    /// <summary>The highest id that a record has; 0 in a new game.</summary>
    public static long Highest(Database database)
    {
        const string ids = "SELECT user_id AS id FROM players UNION ALL SELECT id FROM saves WHERE owner > 0";
        return database.Read($"SELECT ifnull(max(id), 0) FROM ({ids})", row => row.GetInt64(0)).Single();
    }

    /// <summary>For a saved game whose counter can't be read, or is older than its records: goes on beyond every id that it may have given.</summary>
    public void CatchUp(long highest)
    {
        if (Last < highest) Last = highest + MostWithinRecords;
    }
}
