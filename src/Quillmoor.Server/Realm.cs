using Quillmoor.Server.Chat;
using Quillmoor.Server.Sessions;

namespace Quillmoor.Server;

/// <summary>What the families of operations work with. One request at a time uses it.</summary>
internal sealed class Realm
{
    private static readonly TimeSpan BackupInterval = TimeSpan.FromMinutes(10);

    /// <summary>At the start.</summary>
    private readonly long highestId;

    private SaveBook shared;
    private UTCDateTime nextBackup;

    public Realm(GameServerOptions options, Database database, ServerLog log)
    {
        Database = database;
        Options = options;
        Log = log;
        shared = new SaveBook(database, owner: 0);
        highestId = IdCounter.Highest(database);
        if (LastReading.Time == UTCDateTime.MinValue) LastReading.Time = ClockReading.Estimate(database);
        Clock = new ServerClock(options.Clock, LastReading);
        nextBackup = Clock.Now + BackupInterval;
        if (options.MaintenanceUntil is { } end) ClosedUntil = Clock.Now + (end - options.Clock.GetUtcNow());
        Random = options.Seed is { } seed ? new Random(seed) : new Random();
        Tables = new GameTables(new FolderTableSource(options.TablesFolder), Random);
        Sessions = new SessionStore(database);
        Players = new PlayerRegistry(database, Sessions, BeforeRemoval);
        GuildNames = new NameIndex(database, "guild");
        Families = RealmPart.CreateAll<Family>(this);
    }

    public Database Database { get; }
    public GameServerOptions Options { get; }
    public ServerLog Log { get; }
    public ServerClock Clock { get; }
    public Random Random { get; set; }
    public GameTables Tables { get; }
    public PlayerRegistry Players { get; }
    public SessionStore Sessions { get; }
    public NameIndex GuildNames { get; }
    public List<Family> Families { get; }

    public Wallet Wallet => field ??= new(this);
    public Inventory Inventory => field ??= new(this);
    public Roster Roster => field ??= new(this);
    public Rewards Rewards => field ??= new(this);
    public Mail Mail => field ??= new(this);
    public Progress Progress => field ??= new(this);
    public Runs Runs => field ??= new(this);
    public AdventPreparation AdventPreparation => field ??= new(this);
    public GuerrillaFinds GuerrillaFinds => field ??= new(this);
    public HeroMaxLevelEvent HeroMaxLevelEvent => field ??= new(this);
    public ArenaTickets ArenaTickets => field ??= new(this);
    public InfiniteField InfiniteField => field ??= new(this);
    public Purchases Purchases => field ??= new(this);
    public Friendships Friendships => field ??= new(this);
    public GuildRegistry Guilds => field ??= new(this);

    public ChatRooms Chat => field ??= new(this);

    public Neighbours Neighbours => field ??= new(this);

    private IdCounter Ids
    {
        get
        {
            IdCounter ids = shared.Record<IdCounter>("ids");
            ids.CatchUp(highestId);
            return ids;
        }
    }

    private ClockReading LastReading => shared.Record<ClockReading>("clock");

    /// <summary>Held by whoever reads or changes anything here.</summary>
    public Lock Lock { get; } = new();

    /// <summary>Until then, players are told to come back later.</summary>
    public UTCDateTime? ClosedUntil { get; }

    /// <summary>With which the program around this server plays. Nothing until it signs in.</summary>
    public string? OwnAccount { get; set; }

    public bool IsClosed => ClosedUntil > Clock.Latest;

    /// <summary>An id that nothing else has: players, heroes, items, floors, parties, jobs and mails share one count.</summary>
    public long NewId() => ++Ids.Last;

    public bool HasGivenId(long id) => id > 0 && id <= Ids.Last;

    /// <summary>Saved data that belongs to no single player.</summary>
    public T Record<T>(string part) where T : class, new() => shared.Record<T>(part);

    /// <summary>Saved records by id that belong to no single player, like guilds and receipts.</summary>
    public SavedMap<T> Map<T>(string part) where T : class => shared.Map<T>(part);

    /// <summary>Gives a player the start values that the account lacks and all that time has brought. Comes before each operation.</summary>
    public Player CatchUp(Player player)
    {
        if (!player.IsPrepared)
        {
            Player.FillEmptyMembers(player.Account);
            if (player.Account.level < 1 || Database.Unread.HasPartOf(player.UserId, "account")) AccountRepair.Run(this, player);
            Inventory.DropUnreadable(player);
            Roster.SetLostKindsAside(player);
            Roster.RestoreSkills(player);
            Families.ForEach(family => family.Prepare(player));
            player.IsPrepared = true;
        }
        Progress.CatchUp(player);
        foreach (Family family in Families) family.CatchUp(player);
        return player;
    }

    /// <summary>Runs a request: all that it changes is saved, or nothing is.</summary>
    /// <param name="whenChanged">Adds to the same transaction if anything was written.</param>
    public T Transact<T>(Func<T> work, Action<T>? whenChanged = null)
    {
        lock (Lock)
        {
            Clock.BeginRequest();
            try
            {
                T result = Database.InTransaction(() => RunAndSave(work, whenChanged));
                Players.Commit();
                Sessions.Commit();
                return result;
            }
            catch
            {
                shared = new SaveBook(Database, owner: 0);
                Players.RollBack();
                Sessions.RollBack();
                throw;
            }
        }
    }

    public void Transact(Action work) => Transact(() =>
    {
        work();
        return true;
    });

    /// <summary>A power cut may damage the saved game, and then only what is in the backup comes back.</summary>
    public void RenewBackup()
    {
        lock (Lock)
        {
            if (Clock.Now < nextBackup) return;
            nextBackup = Clock.Now + BackupInterval;
            Database.RenewBackup();
        }
    }

    private void BeforeRemoval(Player player) => Families.ForEach(family => family.BeforeRemoval(player));

    private T RunAndSave<T>(Func<T> work, Action<T>? whenChanged)
    {
        long before = Database.ChangedRows;
        T result = work();
        Players.Save();
        shared.Write();
        if (Database.ChangedRows == before) return result;
        Clock.Save(LastReading);
        shared.Write();
        whenChanged?.Invoke(result);
        return result;
    }
}
