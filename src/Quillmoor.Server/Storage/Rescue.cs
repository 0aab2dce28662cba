using Kestrom.Engine.Files;
using Microsoft.Win32.SafeHandles;

namespace Quillmoor.Server.Storage;

/// <summary>Puts the backup in the place of a saved game that can't be read whole.</summary>
internal static class Rescue
{
    private const string Damaged = ".damaged-";
    private const int BlockSize = 4096;

    /// <summary>
    /// Does nothing to a game that is whole: a disk may fail once. Without a whole backup, one with holes opens as it is, or else a backup with
    /// holes takes its place. Throws when there is neither, or the disk or the system stands in the way. Then everything is as it was, and the next
    /// start may try again.
    /// </summary>
    public static void Run(string game, ServerLog? log)
    {
        string copy = game + ".copy";
        string[] backups = Database.BackupsOf(game);
        string kept = Journal.IsEmpty(game) ? "" : game + Damaged + Path.GetRandomFileName();
        try
        {
            Delete(copy);
            // SQLite gives up at the first read that fails, and writes also where it only reads.
            bool isCopied = Copy(game, copy) && (!Journal.HasEntries(game) || Copy(game + Journal.Suffix, copy + Journal.Suffix));
            if (isCopied && Database.IsWhole(copy)) return;
            bool opens = isCopied && Database.IsWhole(copy, mayHaveHoles: true);
            string? backup = Array.Find(backups, backup => IsCopied(backup, mayHaveHoles: false))
                ?? (opens ? null : Array.Find(backups, backup => IsCopied(backup, mayHaveHoles: true)));
            if (backup is null)
            {
                if (!opens) throw SavedGameException.Damaged(game);
                foreach (string damaged in backups.Where(File.Exists)) Patience.Long.Move(damaged, damaged + Damaged + Path.GetRandomFileName());
                log?.Write("The saved game goes on with holes: its backups are damaged, too, and set aside");
                return;
            }

            using (Database rescued = new(copy)) rescued.TakePlaceOf(kept, File.GetLastWriteTimeUtc(backup));

            if (kept.Length > 0) Patience.Long.Move(game, kept);
            else if (Journal.IsEmpty(game)) Patience.Long.Delete(game);
            // Somebody else has just put it back.
            else return;
            if (Journal.HasEntries(game)) Journal.SetAside(game);
            Patience.Long.Move(copy, game);
            log?.Write($"'{backup}' has taken the place of the saved game, which is kept as '{kept}'");
        }
        finally
        {
            // What somebody else still holds goes with the next rescue.
            try { Delete(copy); } catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        }

        bool IsCopied(string backup, bool mayHaveHoles)
        {
            Delete(copy);
            return Copy(backup, copy) && Database.IsWhole(copy, mayHaveHoles);
        }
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

    private static void Delete(string game) => Array.ForEach(["", Journal.Suffix, "-shm", "-journal"], suffix => Patience.Long.Delete(game + suffix));
}
