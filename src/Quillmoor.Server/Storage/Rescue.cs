using Kestrom.Engine.Files;
using Microsoft.Data.Sqlite;

namespace Quillmoor.Server.Storage;

/// <summary>
/// Makes a new saved game of what can still be read of a damaged one, which stays beside it as it is. Mostly that is nearly all: SQLite gives up
/// a whole file for one bad page.
/// </summary>
internal sealed class Rescue(SqliteConnection damaged, SqliteConnection rescued)
{
    /// <summary>The tables, each with the order in which its rows lie in the file. Sessions begin anew.</summary>
    private static readonly (string Name, string[] Keys)[] Tables =
        [("players", ["user_id"]), ("saves", ["owner", "part", "id"]), ("names", ["rowid"]), ("scores", ["rowid"]), ("unread", ["rowid"])];

    /// <summary>Throws when the disk or the system stands in its way. Then everything is as it was, and the next start may try again.</summary>
    /// <param name="lostInnFile">Where the damaged game is kept if somebody's account could not be read, and begins anew.</param>
    /// <returns>False when nobody's inn is left in it.</returns>
    public static bool Run(string game, ServerLog? log, out string? lostInnFile)
    {
        string copy = game + ".copy", rescued = game + ".rescued", kept = game + ".damaged-" + Path.GetRandomFileName();
        lostInnFile = null;
        try
        {
            Delete(copy, rescued);
            // SQLite writes also where it only reads.
            Copy(game, copy);
            Copy(game + Journal.Suffix, copy + Journal.Suffix);
            PrivateFiles.Open(rescued, FileMode.CreateNew).Dispose();
            using (SqliteConnection from = Open(copy), to = Open(rescued))
            {
                Rescue rescue = new(from, to);
                if (!rescue.HasFoundAnybody()) return false;
                if (rescue.HasLostAccounts()) lostInnFile = kept;
            }

            try
            {
                Delete(copy);
                Copy(game, kept);
                File.Move(rescued, game, overwrite: true);
            }
            catch
            {
                File.Delete(kept);
                throw;
            }

            log?.Write($"The saved game was damaged. What could be read of it is in a new one; the damaged one is now {kept}");
            return true;
        }
        catch (SqliteException error) when (error.SqliteErrorCode is SqliteCode.Error or SqliteCode.Corrupt or SqliteCode.NotADatabase)
        {
            log?.Write($"The saved game is damaged, and nothing of it can be rescued: {error.Message}");
            return false;
        }
        finally
        {
            // What somebody else still holds goes with the next rescue.
            try { Delete(copy, rescued); } catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        }
    }

    private static SqliteConnection Open(string path)
    {
        SqliteConnection connection = new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        connection.Open();
        return connection;
    }

    private static void Copy(string from, string to)
    {
        if (!File.Exists(from)) return;
        using FileStream source = File.OpenRead(from), target = PrivateFiles.Open(to, FileMode.CreateNew);
        source.CopyTo(target);
        target.Flush(flushToDisk: true);
    }

    private static void Delete(params string[] games)
    {
        foreach (string game in games) Array.ForEach(["", Journal.Suffix, "-shm", "-journal"], suffix => File.Delete(game + suffix));
    }

    private bool HasFoundAnybody()
    {
        List<string> schema = [], known = [];
        Read(damaged, "SELECT sql, name FROM sqlite_master WHERE sql IS NOT NULL ORDER BY rowid", row =>
        {
            schema.Add((string)row[0]);
            known.Add((string)row[1]);
        });
        Read(damaged, "PRAGMA user_version", row => schema.Add($"PRAGMA user_version = {row[0]}"));
        schema.ForEach(line => Run(line));
        Run("BEGIN");
        foreach ((string name, string[] keys) in Tables.Where(table => known.Contains(table.Name)))
        {
            if (!Take(name, keys) && name == "saves") TakeRecordsBetween();
        }

        // Who is missing in the list may still have an account.
        Run("""
            INSERT OR IGNORE INTO players (user_id, account_id, name)
            SELECT owner, json_extract(data, '$.accountId'), nullif(json_extract(data, '$.name'), '') FROM saves
            WHERE part = 'account' AND json_valid(data) AND json_extract(data, '$.accountId') <> ''
            """);
        Run("COMMIT");
        return HasPeople("user_id IN (SELECT owner FROM saves)");
    }

    private bool HasLostAccounts() => HasPeople("user_id NOT IN (SELECT owner FROM saves WHERE part = 'account')");

    private bool HasPeople(string condition)
    {
        bool hasPeople = false;
        Read(rescued, $"SELECT 1 FROM players WHERE account_id NOT LIKE '{Neighbours.AccountPrefix}%' AND {condition} LIMIT 1",
            _ => hasPeople = true);
        return hasPeople;
    }

    /// <summary>From both ends, each as far as it can be read.</summary>
    /// <returns>False if something between them can't.</returns>
    private bool Take(string table, string[] keys, string filter = "") => Array.Exists(["ASC", "DESC"], direction =>
    {
        string order = string.Join(", ", keys.Select(key => $"{key} {direction}"));
        return Read(damaged, $"SELECT * FROM {table} {filter} ORDER BY {order}", row =>
        {
            string places = string.Join(", ", row.Select((_, i) => "$" + i));
            Run($"INSERT OR IGNORE INTO {table} VALUES ({places})", row);
        });
    });

    /// <summary>Two bad pages hide all that lies between them, so everybody's records are looked for by themselves.</summary>
    private void TakeRecordsBetween()
    {
        List<object[]> places = [];
        Read(rescued, "SELECT owner, part FROM (SELECT user_id AS owner FROM players UNION SELECT 0), (SELECT DISTINCT part FROM saves)", places.Add);
        places.ForEach(place => Take("saves", ["id"], $"WHERE owner = {place[0]} AND part = '{place[1]}'"));
    }

    /// <returns>Whether all rows could be read.</returns>
    private static bool Read(SqliteConnection from, string sql, Action<object[]> take)
    {
        try
        {
            using SqliteCommand command = new(sql, from);
            using SqliteDataReader rows = command.ExecuteReader();
            while (rows.Read())
            {
                object[] row = new object[rows.FieldCount];
                rows.GetValues(row);
                take(row);
            }

            return true;
        }
        catch (SqliteException error) when (error.SqliteErrorCode == SqliteCode.Corrupt || error.SqliteExtendedErrorCode == SqliteCode.CutShort)
        {
            return false;
        }
    }

    private void Run(string sql, params object[] values)
    {
        using SqliteCommand command = new(sql, rescued);
        for (int i = 0; i < values.Length; i++) command.Parameters.AddWithValue("$" + i, values[i]);
        command.ExecuteNonQuery();
    }
}
