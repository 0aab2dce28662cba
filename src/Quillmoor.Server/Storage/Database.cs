using Kestrom.Engine.Files;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Quillmoor.Server.Storage;

/// <summary>The one connection to the saved game. Callers take turns; statements are prepared once and kept.</summary>
internal sealed class Database : IDisposable
{
    /// <summary>Behind the name of the game, for how it was when it was last found whole.</summary>
    public const string BackupSuffix = ".backup";

    /// <summary>For the backup before that one. A power cut may damage all that was written in its last seconds.</summary>
    public const string FormerBackupSuffix = ".backup.former";

    /// <summary>Every record was written as JSON. What no longer is ends with a sign once <see cref="CloseHoles"/> has seen it.</summary>
    private const string HasHole = "part <> 'rescue' AND NOT json_valid(data) AND substr(data, -1) <> char(1)";

    /// <summary>What a backup leaves free on the disk. The journal of a game that is played grows to half of it.</summary>
    private const long RoomForPlay = 8 << 20;

    /// <summary>Changes nothing, but writes the page that has the mark.</summary>
    private static readonly string RepeatMark = $"PRAGMA user_version = {Upgrades.LatestVersion}";

    private readonly SqliteConnection connection;
    private readonly Dictionary<string, SqliteCommand> commands = [];
    private FileStream? saveLock;
    private long rowsAtBackup = -1;

    /// <summary>Only opens the file, which is made if there is none. <see cref="Open"/> makes a game of it.</summary>
    public Database(string path, ServerLog? log = null)
    {
        // SQLite would let everybody read a new file, and notice only later that it may not write an old one.
        using FileStream own = Patience.Long.Try(() => PrivateFiles.Open(path, FileMode.OpenOrCreate, FileShare.ReadWrite));
        connection = new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 2 }.ToString());
        connection.Open();
        // So a journal needs no shared memory, which some cloud and network folders lack. It also keeps out versions that know no other lock.
        Run("PRAGMA locking_mode=EXCLUSIVE");
        Unread = new(this, log);
    }

    public string FilePath => connection.DataSource;

    public UnreadRecords Unread { get; }

    /// <summary>
    /// The damaged file in whose place the backup is; empty if nothing was left of it. Each start names it until <see cref="ForgetRescue"/>.
    /// </summary>
    public string? DamagedFile { get; private set; }

    /// <summary>When that backup was made.</summary>
    public DateTime BackupTime { get; private set; }

    /// <summary>Was found while it was open. The next start will go on from the backup, so whatever is done until then is lost.</summary>
    public bool IsDamaged { get; private set; }

    /// <summary>Only ever grows; tells whether anything was written between two moments.</summary>
    public long ChangedRows { get; private set; }

    /// <summary>Whether or not they exist, the newest first.</summary>
    public static string[] BackupsOf(string game) => [game + BackupSuffix, game + FormerBackupSuffix];

    /// <summary>Opens or makes the file. Throws <see cref="SavedGameException"/> with a sentence for the player when that fails.</summary>
    public static Database Open(string path, ServerLog? log = null)
    {
        FileStream? saveLock = null;
        try
        {
            PrivateFiles.OwnFolder(Path.GetDirectoryName(path)!);
            saveLock = SaveLock.Take(path);
            bool isGone = Journal.IsEmpty(path), isNew = isGone && !Journal.HasEntries(path) && Array.TrueForAll(BackupsOf(path), Journal.IsEmpty);
            Database database;
            try
            {
                if (isGone && !isNew) throw SavedGameException.Unreadable(path);
                database = Connect(path, log);
            }
            catch (Exception error) when (!isNew && SavedGameException.From(error, path) is not { Problem: StartProblem.InUse })
            {
                log?.Write($"The saved game can't be opened: {error.Message}");
                Rescue.Run(path, log);
                database = Connect(path, log);
            }

            database.saveLock = saveLock;
            return database;
        }
        catch (Exception error)
        {
            saveLock?.Dispose();
            if (SavedGameException.From(error, path) is { } refusal) throw refusal;
            throw;
        }
    }

    /// <summary>Carries out the work whole or not at all; what wrote nothing costs no disk access.</summary>
    public T InTransaction<T>(Func<T> work)
    {
        Run("BEGIN");
        try
        {
            long before = ChangedRows;
            T? result = work();
            if (ChangedRows != before) Run(RepeatMark);
            Run("COMMIT");
            return result;
        }
        catch
        {
            // A failed write may already have ended the transaction by itself.
            try { Run("ROLLBACK"); } catch (SqliteException) { }
            throw;
        }
    }

    public int Run(string sql, params ReadOnlySpan<object?> values)
    {
        int rows = Prepare(sql, values).ExecuteNonQuery();
        ChangedRows += Math.Max(rows, 0);
        return rows;
    }

    public List<T> Read<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values)
    {
        List<T> result = [];
        using SqliteDataReader rows = Prepare(sql, values).ExecuteReader();
        while (rows.Read()) result.Add(read(rows));
        return result;
    }

    public static bool IsWhole(string path, bool mayHaveHoles = false)
    {
        using Database database = new(path);
        return database.IsWhole(mayHaveHoles);
    }

    /// <param name="mayHaveHoles">
    /// In place of what a disk has lost, it may give zeros, or what stood there before. An inn with such holes in its texts and indexes opens, too.
    /// </param>
    public bool IsWhole(bool mayHaveHoles = false)
    {
        try
        {
            return Read($"PRAGMA {(mayHaveHoles ? "quick" : "integrity")}_check(1)", row => row.GetString(0)) is ["ok"]
                && (mayHaveHoles || Read("SELECT 1 FROM sqlite_master WHERE name = 'saves'", _ => true) is []
                    || Read($"SELECT 1 FROM saves WHERE {HasHole} LIMIT 1", _ => true) is []);
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    /// <summary>Makes a backup the game itself.</summary>
    public void TakePlaceOf(string damagedFile, DateTime backupTime)
    {
        StandAlone();
        if (!IsWhole()) CloseHoles();
        // Whoever is still signed in has seen what is lost.
        Run("DELETE FROM sessions");
        Run("INSERT OR REPLACE INTO saves VALUES (0, 'rescue', $1, $2)", backupTime.Ticks, damagedFile);
    }

    /// <summary>Only of a whole game that has changed since the last one.</summary>
    public void RenewBackup()
    {
        if (ChangedRows == rowsAtBackup) return;
        // A disk may fail once.
        bool isWhole = IsWhole() || IsWhole();
        IsDamaged = !isWhole && Array.Exists(BackupsOf(FilePath), File.Exists);
        if (isWhole) KeepBackup();
    }

    public void ForgetRescue() => Run("DELETE FROM saves WHERE owner = 0 AND part = 'rescue'");

    public void Dispose()
    {
        if (saveLock is not null) RenewBackup();
        foreach (SqliteCommand command in commands.Values) command.Dispose();
        connection.Dispose();
        saveLock?.Dispose();
    }

    /// <summary>SQLite settles for reading where another program looks into one of its files.</summary>
    private static Database Connect(string path, ServerLog? log) =>
        Patience.Long.Try(() => ConnectOnce(path, log), error => error is SqliteException { SqliteErrorCode: SqliteCode.ReadOnly });

    private static Database ConnectOnce(string path, ServerLog? log)
    {
        // Windows lets nobody look into files that SQLite has open.
        Journal.Match(path);
        Database database = new(path, log);
        try
        {
            database.Prepare(path);
            return database;
        }
        catch
        {
            database.Dispose();
            throw;
        }
    }

    private void Prepare(string path)
    {
        KeepJournalAtClose(true);
        Run("PRAGMA journal_mode=WAL");
        Run("PRAGMA synchronous=FULL");
        // With no backup, an inn with holes is better than none.
        bool isWhole = IsWhole();
        if (!isWhole && (Array.Exists(BackupsOf(path), File.Exists) || !IsWhole(mayHaveHoles: true))) throw SavedGameException.Unreadable(path);
        Upgrades.Run(this, path);
        Unread.MakeRoom();
        if (!isWhole) CloseHoles();
        // Of several that nobody has read of, the first took away most. Earlier versions have noted no time.
        (DamagedFile, BackupTime) = Read("SELECT data, id FROM saves WHERE owner = 0 AND part = 'rescue' AND id > 1 ORDER BY id",
            row => (row.GetString(0), new DateTime(row.GetInt64(1), DateTimeKind.Utc))).FirstOrDefault();
        KeepBackup();
        KeepJournalAtClose(false);
        Mark();
    }

    /// <summary>
    /// Zeros become another sign that no text may have, and one more stands at the end. The indexes follow the tables. Whoever reads a record still
    /// finds what is left of it, and the game gets backups again.
    /// </summary>
    private void CloseHoles()
    {
        Run("REINDEX");
        foreach ((long owner, string part, long id, string text) in Read($"SELECT owner, part, id, data FROM saves WHERE {HasHole}",
                     row => (row.GetInt64(0), row.GetString(1), row.GetInt64(2), row.GetString(3))))
            Run("UPDATE saves SET data = $1 WHERE owner = $2 AND part = $3 AND id = $4", text.Replace('\0', '\u0001') + '\u0001', owner, part, id);
    }

    /// <summary>All of it is in the one file then, wherever that is moved, and no journal that lies there takes it for its own game.</summary>
    private void StandAlone()
    {
        Run("PRAGMA journal_mode = DELETE");
        Run("PRAGMA application_id = 0");
    }

    /// <summary>For as long as nobody knows whether file and journal fit together.</summary>
    private void KeepJournalAtClose(bool keep) =>
        _ = raw.sqlite3_db_config(connection.Handle, raw.SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, keep ? 1 : 0, out _);

    /// <summary>Gives the file a new mark. The journal names the old one first, and so belongs to the file whenever this is cut off.</summary>
    private void Mark()
    {
        try
        {
            Run(RepeatMark);
            Run($"PRAGMA application_id = {Random.Shared.Next(1, int.MaxValue)}");
            Run("PRAGMA wal_checkpoint(TRUNCATE)");
        }
        catch (SqliteException error) when (error.SqliteErrorCode == SqliteCode.Full)
        {
            // The old mark will do.
        }
    }

    /// <summary>Where the disk is nearly full, the game needs the room more, and the one before stays.</summary>
    private void KeepBackup()
    {
        string backup = FilePath + BackupSuffix, unfinished = backup + ".new";
        try
        {
            Patience.Long.Delete(unfinished);
            // Only a drive can be asked, and a folder on the network has none.
            bool hasDrive = !FilePath.StartsWith(@"\\", StringComparison.Ordinal);
            // Somebody may have deleted the file while it is open, so only SQLite knows its size.
            long size = Read("SELECT page_count * page_size FROM pragma_page_count, pragma_page_size", row => row.GetInt64(0)).Single();
            long needed = size + Math.Min(size * 2, RoomForPlay);
            if (hasDrive && new DriveInfo(Path.GetDirectoryName(FilePath)!).AvailableFreeSpace < needed) return;
            using (Database target = new(unfinished))
            {
                connection.BackupDatabase(target.connection);
                target.StandAlone();
            }

            KeepFormerBackup(backup);
            Patience.Long.Move(unfinished, backup, overwrite: true);
            rowsAtBackup = ChangedRows;
            // What is in the backup must not hang on the journal any more: SQLite leaves out all that follows a damaged entry, without a word.
            Run("PRAGMA wal_checkpoint(TRUNCATE)");
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            // The game goes on without, and needs the room that an unfinished one takes.
            try { Patience.Long.Delete(unfinished); } catch (Exception failure) when (failure is IOException or UnauthorizedAccessException) { }
        }
    }

    /// <summary>After a power cut the new one may be damaged, and this the last whole one. But the new one doesn't depend on it.</summary>
    private void KeepFormerBackup(string backup)
    {
        try
        {
            if (IsSettled(backup) && IsWhole(backup)) Patience.Long.Move(backup, FilePath + FormerBackupSuffix, overwrite: true);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            // Somebody may have made one of them a folder, or read-only.
        }
    }

    /// <summary>What is newer, the next power cut may damage together with game and backup.</summary>
    private static bool IsSettled(string backup) =>
        File.Exists(backup) && (DateTime.UtcNow - File.GetLastWriteTimeUtc(backup)).Duration() > TimeSpan.FromMinutes(1);

    private SqliteCommand Prepare(string sql, ReadOnlySpan<object?> values)
    {
        if (!commands.TryGetValue(sql, out SqliteCommand? command))
        {
            command = connection.CreateCommand();
            command.CommandText = sql;
            for (int i = 0; i < values.Length; i++) command.Parameters.Add(new SqliteParameter { ParameterName = "$" + (i + 1) });
            commands.Add(sql, command);
        }
        for (int i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i] ?? DBNull.Value;
        return command;
    }
}
