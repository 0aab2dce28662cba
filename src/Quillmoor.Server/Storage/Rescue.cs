using Kestrom.Engine.Files;
using Microsoft.Data.Sqlite;
using Microsoft.Win32.SafeHandles;

namespace Quillmoor.Server.Storage;

/// <summary>
/// Makes a new saved game of what can still be read of a damaged one, which stays beside it as it is. Mostly that is nearly all: SQLite gives up
/// a whole file for one bad page.
/// </summary>
internal sealed class Rescue(SqliteConnection damaged, SqliteConnection rescued)
{
    private const int BlockSize = 4096;

    /// <summary>Where SQLite's files say how many pages they have, and zero stands for all that are there: one that is cut short has fewer.</summary>
    private const int PageCountOffset = 28;

    /// <summary>The tables, each with the order in which its rows lie in the file. Sessions begin anew.</summary>
    private static readonly (string Name, string[] Keys)[] Tables =
        [("players", ["user_id"]), ("saves", ["owner", "part", "id"]), ("names", ["rowid"]), ("scores", ["rowid"]), ("unread", ["rowid"])];

    /// <summary>
    /// Does nothing to a game that is whole: a disk may fail once. Throws when the disk or the system stands in its way, or nobody's inn is left.
    /// Then everything is as it was, and the next start may try again.
    /// </summary>
    public static void Run(string game, ServerLog? log)
    {
        string copy = game + ".copy", rescued = game + ".rescued", kept = game + ".damaged-" + Path.GetRandomFileName();
        try
        {
            Delete(copy, rescued);
            // SQLite writes also where it only reads.
            bool isComplete = Copy(game, copy) & Copy(game + Journal.Suffix, copy + Journal.Suffix);
            using (FileStream file = File.OpenWrite(copy))
            {
                if (file.Length > 0) RandomAccess.Write(file.SafeFileHandle, new byte[sizeof(int)], PageCountOffset);
            }

            PrivateFiles.Open(rescued, FileMode.CreateNew).Dispose();
            using (SqliteConnection from = Open(copy), to = Open(rescued))
            {
                Rescue rescue = new(from, to);
                if (isComplete && rescue.IsWhole()) return;
                if (!rescue.HasFoundAnybody()) throw SavedGameException.Damaged(game);
                rescue.LeaveWord(kept);
            }

            // In one step, which leaves the damaged file as it is.
            File.Replace(rescued, game, kept, ignoreMetadataErrors: true);
            if (Journal.HasEntries(game)) File.Move(game + Journal.Suffix, kept + Journal.Suffix);
            log?.Write($"The saved game was damaged. What could be read of it is in a new one; the damaged one is now {kept}");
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

    /// <returns>False if the disk won't give all of it. Zeros stand for the rest.</returns>
    private static bool Copy(string from, string to)
    {
        SafeFileHandle opened;
        try { opened = File.OpenHandle(from); }
        catch (FileNotFoundException) { return true; }

        using SafeFileHandle source = opened;
        using FileStream target = PrivateFiles.Open(to, FileMode.CreateNew);
        bool isComplete = true;
        for (long left = RandomAccess.GetLength(source); left > 0; left -= BlockSize)
        {
            byte[] block = new byte[Math.Min(left, BlockSize)];
            isComplete &= PatientRead.Fill(block, source, target.Position);
            target.Write(block);
        }

        return isComplete;
    }

    private static void Delete(params string[] games)
    {
        foreach (string game in games) Array.ForEach(["", Journal.Suffix, "-shm", "-journal"], suffix => File.Delete(game + suffix));
    }

    private bool IsWhole()
    {
        bool isWhole = false;
        return TryRead("PRAGMA quick_check(1)", row => isWhole = row[0] is "ok") && isWhole;
    }

    private bool HasFoundAnybody()
    {
        List<string> schema = [], known = [];
        TryRead("SELECT sql, name FROM sqlite_master WHERE sql IS NOT NULL ORDER BY rowid", row =>
        {
            schema.Add((string)row[0]);
            known.Add((string)row[1]);
        });
        TryRead("PRAGMA user_version", row => schema.Add($"PRAGMA user_version = {row[0]}"));
        if (!known.Contains("players") || !known.Contains("saves")) return false;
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

    /// <summary>For the player, who may close the game before reading it. Of several rescues, the first that has lost an account counts.</summary>
    private void LeaveWord(string kept)
    {
        // Guests from other games read it nowhere, and the host would think that the inn here is lost.
        bool hasLostAccounts = HasPeople("""
            user_id NOT IN (SELECT owner FROM saves WHERE part = 'account' OR (part = 'visits' AND data LIKE '%"IsFromOtherGame":true%'))
            """);
        Run("INSERT OR IGNORE INTO saves VALUES (0, 'rescue', $0, $1)", hasLostAccounts ? 1 : 0, kept);
    }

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
        return TryRead($"SELECT * FROM {table} {filter} ORDER BY {order}", row =>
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

    /// <summary>Takes what can be read of the damaged game. Trouble with the new one is no damage, and ends the rescue.</summary>
    /// <returns>Whether that was all.</returns>
    private bool TryRead(string sql, Action<object[]> take)
    {
        List<object[]> rows = [];
        bool isComplete = true;
        try
        {
            Read(damaged, sql, rows.Add);
        }
        catch (SqliteException error) when (error.SqliteErrorCode is SqliteCode.Corrupt or SqliteCode.NotADatabase
                                            || error.SqliteExtendedErrorCode == SqliteCode.CutShort)
        {
            isComplete = false;
        }

        rows.ForEach(take);
        return isComplete;
    }

    private static void Read(SqliteConnection from, string sql, Action<object[]> take)
    {
        using SqliteCommand command = new(sql, from);
        using SqliteDataReader rows = command.ExecuteReader();
        while (rows.Read())
        {
            object[] row = new object[rows.FieldCount];
            rows.GetValues(row);
            take(row);
        }
    }

    private void Run(string sql, params object[] values)
    {
        using SqliteCommand command = new(sql, rescued);
        for (int i = 0; i < values.Length; i++) command.Parameters.AddWithValue("$" + i, values[i]);
        command.ExecuteNonQuery();
    }
}
