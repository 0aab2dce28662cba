using Kestrom.Engine.Files;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Quillmoor.Server.Storage;

/// <summary>The one connection to the saved game. Callers take turns; statements are prepared once and kept.</summary>
internal sealed class Database : IDisposable
{
    /// <summary>Changes nothing, but writes the page that has the mark.</summary>
    private static readonly string RepeatMark = $"PRAGMA user_version = {Upgrades.LatestVersion}";

    private readonly SqliteConnection connection;
    private readonly FileStream saveLock;
    private readonly Dictionary<string, SqliteCommand> commands = [];

    private Database(SqliteConnection connection, FileStream saveLock, ServerLog? log)
    {
        (this.connection, this.saveLock) = (connection, saveLock);
        Unread = new(this, log);
    }

    public string FilePath => connection.DataSource;

    public UnreadRecords Unread { get; }

    /// <summary>The file was damaged, and something may be missing now.</summary>
    public bool WasRescued { get; private set; }

    /// <summary>Where the damaged file is, if somebody's account was lost with it.</summary>
    public string? LostInnFile { get; private set; }

    /// <summary>Only ever grows; tells whether anything was written between two moments.</summary>
    public long ChangedRows { get; private set; }

    /// <summary>Opens or makes the file. Throws <see cref="SavedGameException"/> with a sentence for the player when that fails.</summary>
    public static Database Open(string path, ServerLog? log = null)
    {
        FileStream? saveLock = null;
        Database? database = null;
        try
        {
            PrivateFiles.OwnFolder(Path.GetDirectoryName(path)!);
            saveLock = SaveLock.Take(path);
            if (Journal.IsAlone(path)) throw SavedGameException.Damaged(path);
            // SQLite would let everybody read a new file, and notice only later that it may not write an old one.
            PrivateFiles.Open(path, FileMode.OpenOrCreate, FileShare.ReadWrite).Dispose();
            Journal.Match(path);
            SqliteConnectionStringBuilder settings = new() { DataSource = path, Pooling = false, DefaultTimeout = 2 };
            database = new Database(new SqliteConnection(settings.ToString()), saveLock, log);
            database.Prepare(path);
            return database;
        }
        catch (Exception error)
        {
            database?.Disconnect();
            SavedGameException? refusal = SavedGameException.From(error, path);
            bool isRescued = false;
            string? lostInnFile = null;
            // So that a copy which the player puts back stands alone. A game that is missing may come back itself, and need its journal.
            if (refusal is { Problem: StartProblem.Damaged } && !Journal.IsAlone(path))
            {
                try
                {
                    isRescued = Rescue.Run(path, log, out lostInnFile);
                    Journal.SetAside(path);
                }
                catch (Exception obstacle) when (obstacle is SqliteException or IOException or UnauthorizedAccessException)
                {
                    log?.Write($"The saved game is damaged, and can't be rescued now: {obstacle.Message}");
                    refusal = SavedGameException.From(obstacle, path) ?? SavedGameException.Unopened(path, obstacle);
                }
            }

            saveLock?.Dispose();
            if (isRescued)
            {
                database = Open(path, log);
                database.WasRescued = true;
                database.LostInnFile = lostInnFile;
                return database;
            }

            if (refusal is null) throw;
            throw refusal;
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

    public void Dispose()
    {
        Disconnect();
        saveLock.Dispose();
    }

    private void Prepare(string path)
    {
        connection.Open();
        KeepJournalAtClose(true);
        // A second lock, for versions that know only this one.
        Run("PRAGMA locking_mode=EXCLUSIVE");
        Run("PRAGMA journal_mode=WAL");
        Run("PRAGMA synchronous=FULL");
        if (Read("PRAGMA quick_check(1)", row => row.GetString(0)) is not ["ok"]) throw SavedGameException.Damaged(path);
        Upgrades.Run(this, path);
        Unread.MakeRoom();
        KeepJournalAtClose(false);
        Mark();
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

    private void Disconnect()
    {
        foreach (SqliteCommand command in commands.Values) command.Dispose();
        connection.Dispose();
    }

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
