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

    /// <summary>The damaged file that this one was made of: something may be missing. Each start names it until <see cref="ForgetRescue"/>.</summary>
    public string? DamagedFile { get; private set; }

    /// <summary>Somebody's account was lost with it, and may begin anew.</summary>
    public bool HasLostInn { get; private set; }

    /// <summary>Only ever grows; tells whether anything was written between two moments.</summary>
    public long ChangedRows { get; private set; }

    /// <summary>Opens or makes the file. Throws <see cref="SavedGameException"/> with a sentence for the player when that fails.</summary>
    public static Database Open(string path, ServerLog? log = null)
    {
        FileStream? saveLock = null;
        try
        {
            PrivateFiles.OwnFolder(Path.GetDirectoryName(path)!);
            saveLock = SaveLock.Take(path);
            try
            {
                return Connect(path, saveLock, log);
            }
            catch (Exception error) when (SavedGameException.From(error, path) is not { Problem: StartProblem.InUse })
            {
                log?.Write($"The saved game can't be opened: {error.Message}");
                Rescue.Run(path, log);
                return Connect(path, saveLock, log);
            }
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

    public void ForgetRescue() => Run("DELETE FROM saves WHERE owner = 0 AND part = 'rescue'");

    public void Dispose()
    {
        Disconnect();
        saveLock.Dispose();
    }

    private static Database Connect(string path, FileStream saveLock, ServerLog? log)
    {
        if (Journal.IsAlone(path)) throw SavedGameException.Damaged(path);
        // SQLite would let everybody read a new file, and notice only later that it may not write an old one.
        PrivateFiles.Open(path, FileMode.OpenOrCreate, FileShare.ReadWrite).Dispose();
        Journal.Match(path);
        SqliteConnectionStringBuilder settings = new() { DataSource = path, Pooling = false, DefaultTimeout = 2 };
        Database database = new(new SqliteConnection(settings.ToString()), saveLock, log);
        try
        {
            database.Prepare(path);
            return database;
        }
        catch
        {
            database.Disconnect();
            throw;
        }
    }

    private void Prepare(string path)
    {
        connection.Open();
        KeepJournalAtClose(true);
        // A second lock, for versions that know only this one.
        Run("PRAGMA locking_mode=EXCLUSIVE");
        Run("PRAGMA journal_mode=WAL");
        Run("PRAGMA synchronous=FULL");
        if (Read("PRAGMA quick_check(1)", row => row.GetString(0)) is not ["ok"]) throw SavedGameException.Unreadable(path);
        Upgrades.Run(this, path);
        Unread.MakeRoom();
        (DamagedFile, HasLostInn) = Read("SELECT data, id FROM saves WHERE owner = 0 AND part = 'rescue' ORDER BY id",
            row => (row.GetString(0), row.GetBoolean(1))).LastOrDefault();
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
