namespace Quillmoor.Server.Storage;

internal sealed class IdCounter
{
    /// <summary>Many ids stand within records, where no search looks.</summary>
    private const int MostWithinRecords = 1_000_000;

    public long Last { get; set; }

    /// <summary>Beyond every id that a saved game may have given, for one whose counter can't be read; 0 for a new game.</summary>
    public static long Estimate(Database database)
    {
        const string ids = "SELECT user_id AS id FROM players UNION ALL SELECT id FROM saves WHERE owner > 0";
        long known = database.Read($"SELECT ifnull(max(id), 0) FROM ({ids})", row => row.GetInt64(0)).Single();
        return known > 0 ? known + MostWithinRecords : 0;
    }
}
