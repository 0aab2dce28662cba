using Orvane.Base.Common.Spec;
using Quillmoor.Server.Sessions;
using Quillmoor.Server.Storage;

namespace Quillmoor.Server;

/// <summary>What the families of operations work with. One request at a time uses it.</summary>
internal sealed class Realm
{
    private SaveBook own;

    public Realm(GameServerOptions options, Database database, ServerLog log)
    {
        Database = database;
        own = new SaveBook(database, owner: 0);
        (Options, Log, Clock) = (options, log, new ServerClock(options.Clock));
        Random = options.Seed is { } seed ? new Random(seed) : new Random();
        Tables = new GameTables(new FolderTableSource(options.TablesFolder), Random);
        Sessions = new SessionStore(database);
        Players = new PlayerRegistry(database, Sessions);
    }

    public Database Database { get; }
    public GameServerOptions Options { get; }
    public ServerLog Log { get; }
    public ServerClock Clock { get; }
    public Random Random { get; }
    public GameTables Tables { get; }
    public PlayerRegistry Players { get; }
    public SessionStore Sessions { get; }

    public bool IsClosed => Options.MaintenanceUntil > Options.Clock.GetUtcNow();

    /// <summary>An id that nothing else has: players, heroes, items, floors, parties, jobs and mails share one count.</summary>
    public long NewId() => ++own.Record<IdCounter>("ids").Last;

    /// <summary>Saved data that belongs to no single player.</summary>
    public T Record<T>(string part) where T : class, new() => own.Record<T>(part);

    /// <summary>Carries out a request: all it changed is saved together with what <paramref name="alsoSave"/> adds, or nothing is.</summary>
    public T Carry<T>(Func<T> work, Action<T> alsoSave)
    {
        try
        {
            return Database.InTransaction(() =>
            {
                T? result = work();
                // Both must be written, whatever the first says.
                if (Players.Save() | own.Write()) alsoSave(result);
                return result;
            });
        }
        catch
        {
            own = new SaveBook(Database, owner: 0);
            Players.Forget();
            Sessions.Forget();
            throw;
        }
    }
}
