using Kestrom.Engine.Files;
using Microsoft.Data.Sqlite;
using Microsoft.Win32.SafeHandles;

namespace Quillmoor.Server.Storage;

/// <summary>
/// Puts the backup of the last start in the place of a saved game that can't be opened, with all of the game that can still be read.
/// Everybody goes on as of now or as of then: with half of each, they could have a thing twice, or have lost what they got for it.
/// </summary>
internal sealed class Rescue(Database damaged, Database rescued)
{
    private const int BlockSize = 4096;

    /// <summary>
    /// Does nothing to a game that is whole: a disk may fail once. Throws when the disk or the system stands in its way, or nobody's inn is left.
    /// Then everything is as it was, and the next start may try again.
    /// </summary>
    public static void Run(string game, ServerLog? log)
    {
        string readable = game + ".readable", rescued = game + ".rescued";
        string kept = Journal.IsEmpty(game) ? "" : game + ".damaged-" + Path.GetRandomFileName();
        FileInfo backup = new(game + Database.BackupSuffix);
        try
        {
            Delete(readable, rescued);
            // SQLite writes also where it only reads.
            bool isComplete = Copy(game, readable) & (!Journal.HasEntries(game) || Copy(game + Journal.Suffix, readable + Journal.Suffix));
            using (Database from = new(readable))
            {
                if (isComplete && from.IsWhole()) return;
                bool hasBackup = Copy(backup.FullName, rescued) && IsWhole(rescued);
                if (!hasBackup) Delete(rescued);
                using Database to = new(rescued);
                if (!hasBackup) Upgrades.Run(to, rescued);
                new Rescue(from, to).LayOver();
                if (kept.Length > 0 && !hasBackup && to.Read("SELECT 1 FROM saves LIMIT 1", _ => true) is []) throw SavedGameException.Damaged(game);
                to.NoteRescue(kept, hasBackup ? backup.LastWriteTimeUtc : default);
            }

            // Wherever this is cut off, the next start goes on from the new backup.
            File.Move(rescued, backup.FullName, overwrite: true);
            if (kept.Length > 0) File.Move(game, kept);
            if (Journal.HasEntries(game)) Journal.SetAside(game);
            File.Move(backup.FullName, game, overwrite: true);
            log?.Write($"A new saved game has what could be read of the old one, and the rest as of the last start. The old one: {kept}");
        }
        finally
        {
            // What somebody else still holds goes with the next rescue.
            try { Delete(readable, rescued); } catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        }
    }

    /// <returns>False if the disk won't give all of it, or there is nothing. Zeros stand for the rest.</returns>
    private static bool Copy(string from, string to)
    {
        if (Journal.IsEmpty(from)) return false;
        using SafeFileHandle source = File.OpenHandle(from);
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

    private static bool IsWhole(string path)
    {
        using Database database = new(path);
        return database.IsWhole();
    }

    private void LayOver()
    {
        // So that all of it is in the one file that is moved, and no journal that waits for its own game takes this one for it.
        rescued.Run("PRAGMA journal_mode = DELETE");
        rescued.Run("PRAGMA application_id = 0");
        // Whoever is still signed in has seen what may be lost, and the counter of then would give today's ids again.
        rescued.Run("DELETE FROM sessions");
        rescued.Run("DELETE FROM saves WHERE owner = 0 AND part = 'ids'");

        // Lets SQLite look into a file that has lost its end.
        damaged.Run("PRAGMA writable_schema = ON");
        // Records of two versions can't stand side by side.
        if (!TryRead("PRAGMA user_version", out List<object[]> version) || (long)version[0][0] != rescued.Version) return;
        rescued.Run("BEGIN");
        Take("players", "*", ["user_id"]);
        foreach (string table in (string[])["names", "scores", "unread"]) Take(table, "*", ["rowid"]);
        foreach (long owner in rescued.Read("SELECT user_id FROM players UNION SELECT 0", row => row.GetInt64(0)))
        {
            // A text with a hole in it is no JSON, and counts as unreadable.
            Take("saves", "owner, part, id, json(data)", ["part", "id"], $"WHERE owner = {owner} AND part <> 'rescue'");
        }

        rescued.Run("COMMIT");
    }

    /// <summary>Takes all, or leaves what the backup has. What that knows nothing of is taken as far as it can be read from both ends.</summary>
    private void Take(string table, string columns, string[] keys, string filter = "")
    {
        bool isWhole = TryRead(Query("ASC"), out List<object[]> rows);
        if (isWhole) rescued.Run($"DELETE FROM {table} {filter}");
        else if (rescued.Read($"SELECT 1 FROM {table} {filter} LIMIT 1", _ => true) is not []) return;
        else if (!TryRead(Query("DESC"), out List<object[]> last)) rows.AddRange(last);
        foreach (object[] row in rows)
        {
            rescued.Run($"INSERT OR IGNORE INTO {table} VALUES ({string.Join(", ", row.Select((_, i) => $"${i + 1}"))})", row);
        }

        string Query(string direction) =>
            $"SELECT {columns} FROM {table} {filter} ORDER BY {string.Join(", ", keys.Select(key => $"{key} {direction}"))}";
    }

    /// <returns>Whether that was all.</returns>
    private bool TryRead(string sql, out List<object[]> rows)
    {
        List<object[]> found = rows = [];
        try
        {
            damaged.Read(sql, row =>
            {
                object[] values = new object[row.FieldCount];
                row.GetValues(values);
                found.Add(values);
                return true;
            });
            return true;
        }
        catch (SqliteException error) when (error.SqliteErrorCode == SqliteCode.Error || SqliteCode.IsDamage(error))
        {
            return false;
        }
    }
}
