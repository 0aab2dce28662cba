using Kestrom.Engine.Files;
using Microsoft.Data.Sqlite;
using Microsoft.Win32.SafeHandles;

namespace Quillmoor.Server.Storage;

/// <summary>Puts the backup in the place of a saved game that can't be read whole.</summary>
internal static class Rescue
{
    private const string Damaged = ".damaged-";
    private const int BlockSize = 4096;

    /// <summary>
    /// Does nothing to a game that is whole: a disk may fail once. Without a whole backup, a game with holes goes on, or else a backup with holes,
    /// and gets from the other what that still has. Throws when there is neither, or the disk or the system stands in the way. Then everything is as
    /// it was, and the next start may try again.
    /// </summary>
    public static void Run(string game, ServerLog? log)
    {
        string copy = game + ".copy", backup = game + Database.BackupSuffix, former = backup + ".copy", renewed = backup + ".new";
        string[] passing = [copy, former, renewed];
        string kept = Journal.IsEmpty(game) ? "" : game + Damaged + Path.GetRandomFileName();
        try
        {
            Array.ForEach(passing, Delete);
            // SQLite gives up at the first read that fails, and writes also where it only reads.
            bool isCopied = Copy(game, copy) && (!Journal.HasEntries(game) || Copy(game + Journal.Suffix, copy + Journal.Suffix));
            if (isCopied && IsWhole(copy)) return;
            bool opens = isCopied && IsWhole(copy, mayHaveHoles: true);
            bool hasBackup = Copy(backup, former) && IsWhole(former, mayHaveHoles: !opens);
            if (!opens && !hasBackup) throw SavedGameException.Damaged(game);
            string next = hasBackup ? former : copy;
            bool isMended = FillHoles(next, other: hasBackup ? game : backup);
            if (!hasBackup && !isMended)
            {
                if (File.Exists(backup)) Patience.Long.Move(backup, backup + Damaged + Path.GetRandomFileName());
                log?.Write("The saved game goes on with holes: its backup is damaged, too, and set aside");
                return;
            }

            using (Database rescued = new(next)) rescued.TakePlaceOf(kept, File.GetLastWriteTimeUtc(backup));

            // Whoever is cut off between the moves below has only the backup, and that had holes.
            if (isMended && Copy(next, renewed)) Patience.Long.Move(renewed, backup, overwrite: true);

            if (kept.Length > 0) Patience.Long.Move(game, kept);
            else if (Journal.IsEmpty(game)) Patience.Long.Delete(game);
            // Somebody else has just put it back.
            else return;
            if (Journal.HasEntries(game)) Journal.SetAside(game);
            Patience.Long.Move(next, game);
            log?.Write($"The backup has mended the saved game, which is kept as '{kept}'");
        }
        finally
        {
            // What somebody else still holds goes with the next rescue.
            try { Array.ForEach(passing, Delete); } catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        }
    }

    /// <summary>Records with holes become what they are in the other file, as far as that can be read.</summary>
    /// <returns>Whether it had any of them.</returns>
    private static bool FillHoles(string copy, string other)
    {
        using Database rescued = new(copy);
        // Nothing is written there, not even what waits in its journal.
        using SqliteConnection damaged = new($"Data Source=file:{Uri.EscapeDataString(other)}?immutable=1; Mode=ReadOnly; Pooling=False");
        using SqliteCommand search = damaged.CreateCommand();
        search.CommandText = "SELECT data FROM saves WHERE owner = $1 AND part = $2 AND id = $3 AND NOT instr(data, char(0))";
        bool isMended = false;
        foreach ((long owner, string part, long id) in rescued.Read("SELECT owner, part, id FROM saves WHERE instr(data, char(0))",
                     row => (row.GetInt64(0), row.GetString(1), row.GetInt64(2))))
        {
            search.Parameters.Clear();
            search.Parameters.AddRange([new SqliteParameter("$1", owner), new SqliteParameter("$2", part), new SqliteParameter("$3", id)]);
            string? text = null;
            try
            {
                damaged.Open();
                text = search.ExecuteScalar() as string;
            }
            catch (SqliteException)
            {
                // It is lost there, too.
            }

            if (text is null) continue;
            rescued.Run("UPDATE saves SET data = $1 WHERE owner = $2 AND part = $3 AND id = $4", text, owner, part, id);
            isMended = true;
        }

        // What came from there may name ids that are yet to be given here. Without the counter, the server keeps clear of them.
        if (isMended) rescued.Run("DELETE FROM saves WHERE owner = 0 AND part = 'ids'");
        return isMended;
    }

    /// <returns>False if there is nothing, or the disk won't give all of it.</returns>
    private static bool Copy(string from, string to)
    {
        if (Journal.IsEmpty(from)) return false;
        using SafeFileHandle source = Patience.Long.Try(() => File.OpenHandle(from));
        using FileStream target = PrivateFiles.Open(to, FileMode.CreateNew);
        byte[] block = new byte[BlockSize];
        for (long left = RandomAccess.GetLength(source); left > 0; left -= BlockSize)
        {
            Span<byte> bytes = block.AsSpan(0, (int)Math.Min(left, BlockSize));
            if (!Patience.Fill(bytes, source, target.Position)) return false;
            target.Write(bytes);
        }

        return true;
    }

    private static bool IsWhole(string path, bool mayHaveHoles = false)
    {
        using Database database = new(path);
        return database.IsWhole(mayHaveHoles);
    }

    private static void Delete(string game) => Array.ForEach(["", Journal.Suffix, "-shm", "-journal"], suffix => Patience.Long.Delete(game + suffix));
}
