using Microsoft.Data.Sqlite;

namespace Quillmoor.Server.Storage;

/// <summary>The one connection to the saved game. Callers take turns; statements are prepared once and kept.</summary>
internal sealed class Database : IDisposable
{
    private readonly SqliteConnection connection;
    private readonly Dictionary<string, SqliteCommand> commands = [];

    private Database(SqliteConnection connection) => this.connection = connection;

    /// <summary>Only ever grows; tells whether anything was written between two moments.</summary>
    public long ChangedRows { get; private set; }

    /// <summary>Opens or makes the file. Throws <see cref="SavedGameException"/> with a sentence for the player when that fails.</summary>
    public static Database Open(string path)
    {
        SqliteConnectionStringBuilder settings = new() { DataSource = path, Pooling = false, DefaultTimeout = 2 };
        Database database = new(new SqliteConnection(settings.ToString()));
        try
        {
            database.connection.Open();
            // The exclusive lock keeps a second server out, and the system lets go of it when a process is killed.
            database.Run("PRAGMA locking_mode=EXCLUSIVE");
            database.Run("PRAGMA journal_mode=WAL");
            database.Run("PRAGMA synchronous=FULL");
            if (database.Read("PRAGMA quick_check(1)", row => row.GetString(0)) is not ["ok"])
                throw SavedGameException.Damaged(path);
            Upgrades.Run(database, path);
            return database;
        }
        catch (Exception error)
        {
            database.Dispose();
            if (error is SqliteException reason) throw SavedGameException.From(reason, path);
            throw;
        }
    }

    /// <summary>Carries out the work whole or not at all; what wrote nothing costs no disk access.</summary>
    public T InTransaction<T>(Func<T> work)
    {
        Run("BEGIN");
        try
        {
            T? result = work();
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
