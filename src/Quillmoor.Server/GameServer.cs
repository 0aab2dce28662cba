using System.Net;
using Kestrom.Engine.Files;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;
using Quillmoor.Server.Chat;
using Quillmoor.Server.Http;
using Quillmoor.Server.Patching;

namespace Quillmoor.Server;

/// <summary>The game, patch and chat server on this machine's loopback address.</summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly WebApplication host;
    private readonly Database database;

    private GameServer(WebApplication host, Database database, Realm realm, Task published)
    {
        (this.host, this.database, Realm, Published) = (host, database, realm, published);
        Address = new Uri(host.Urls.Single());
    }

    /// <summary>Where game requests and chat requests go.</summary>
    public Uri Address { get; }

    /// <summary>Where clients look for patches.</summary>
    public Uri PatchAddress => new(Address, PatchFiles.Root + "/");

    /// <summary>Ends when the patch is ready; until then, whoever asks for it waits. Fails when the disk can't keep it.</summary>
    public Task Published { get; }

    /// <inheritdoc cref="Database.DamagedFile"/>
    public string? DamagedFile => database.DamagedFile;

    /// <inheritdoc cref="Database.BackupTime"/>
    public DateTime BackupTime => database.BackupTime;

    internal Realm Realm { get; }

    /// <summary>Starts answering. Throws <see cref="SavedGameException"/> when the saved game cannot be used.</summary>
    public static async Task<GameServer> Start(GameServerOptions options)
    {
        string folder = Path.Combine(options.DataFolder, "server");
        ServerLog log = new(Path.Combine(folder, "server.log"), options.Clock);
        Database database = Database.Open(Path.Combine(folder, "game.db"), log);
        string published = Path.Combine(folder, "patch");
        Task publishing = Task.CompletedTask;
        try
        {
            PatchFiles? patch = options.PatchFolder is null ? null : new(options.PatchFolder, published);
            if (options.PatchFolder is { } bundles) publishing = Task.Run(() => Publish(bundles));
            Realm realm = new(options, database, log);
            WebApplication host = BuildHost(options);
            patch?.Serve(host, publishing);
            host.Use(async (http, next) =>
            {
                await next(http);
                // Whoever has asked has the answer by now.
                realm.RenewBackup();
            });
            ChatEndpoints.Serve(host, realm);
            host.Run(new GameEndpoint(realm).Handle);
            await host.StartAsync();
            return new GameServer(host, database, realm, publishing);
        }
        catch
        {
            // Whoever holds the saved game next writes to the same folders.
            await publishing.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            database.Dispose();
            throw;
        }

        void Publish(string bundles)
        {
            options.PackPatch?.Invoke(bundles);
            PatchPublisher.Publish(bundles, published);
        }
    }

    /// <summary>The player has read that the saved game was damaged.</summary>
    public void ForgetRescue()
    {
        lock (Realm.Lock)
        {
            Realm.Transact(database.ForgetRescue);
            // Otherwise the next rescue would bring the news of this one back.
            database.RenewBackup();
        }
    }

    /// <summary>Keeps other games out of the data folder of one that plays on a server elsewhere.</summary>
    public static IDisposable Reserve(string dataFolder)
    {
        string folder = Path.Combine(dataFolder, "server");
        PrivateFiles.OwnFolder(folder);
        return SaveLock.Take(Path.Combine(folder, "game.db"));
    }

    public KeyFit TryKey(string accountId)
    {
        lock (Realm.Lock)
        {
            List<string> people = Realm.Players.AccountsOfPeople();
            if (people.Contains(accountId)) return KeyFit.OwnInn;
            if (people.Exists(other => !Realm.Players.FindByAccountId(other)!.Visits.IsFromOtherGame)) return KeyFit.OnlyOtherInns;
            return Realm.HasGivenId(1) ? KeyFit.NothingKnown : KeyFit.NoInnYet;
        }
    }

    public void SetOwnAccount(string accountId) => Realm.OwnAccount = accountId;

    public async ValueTask DisposeAsync()
    {
        using CancellationTokenSource patience = new(TimeSpan.FromSeconds(2));
        try
        {
            await host.StopAsync(patience.Token);
        }
        finally
        {
            await host.DisposeAsync();
            await Published.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            // The host has waited for all requests, but not for ForgetRescue, which comes without one.
            lock (Realm.Lock) database.Dispose();
        }
    }

    private static WebApplication BuildHost(GameServerOptions options)
    {
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new() { ContentRootPath = AppContext.BaseDirectory });
        builder.Logging.SetMinimumLevel(LogLevel.None);
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = 4 << 20;
            kestrel.Listen(IPAddress.Loopback, options.Port);
        });
        // The game around it decides what signals mean.
        builder.Services.AddSingleton<IHostLifetime, QuietLifetime>();
        return builder.Build();
    }
}
