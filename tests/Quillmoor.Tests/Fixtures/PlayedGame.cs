using System.Runtime.CompilerServices;
using Quillmoor.Art;
using Quillmoor.Art.Bundles;
using Quillmoor.Server.Players;
using Quillmoor.Server.Presets;
using Quillmoor.Server.Storage;
using GameServer = Quillmoor.Server.GameServer;
using GameServerOptions = Quillmoor.Server.GameServerOptions;
using Realm = Quillmoor.Server.Realm;

namespace Quillmoor.Tests;

/// <summary>The whole game without a window, played by the names of things as a person would, on one server and any number of devices.</summary>
public sealed partial class PlayedGame : IDisposable
{
    /// <summary>Ten minutes of play.</summary>
    private const int MostFramesToWait = 10 * 60 * 60;

    /// <summary>A Wednesday morning, far from any midnight.</summary>
    public static readonly DateTimeOffset Start = new(2026, 3, 4, 10, 0, 0, TimeSpan.Zero);

    internal static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    private static readonly string Tables = Path.Combine(Content.Folder, "tables"), Texts = Path.Combine(Content.Folder, "texts");

    private static readonly Lazy<List<Bundle>> Art = new(() => [.. GameBundles.All(Tables)]);

    private readonly Func<string, Bundle?> builtInArt = AssetResourceLoader.BuiltIn;
    private readonly DirectoryInfo home = Directory.CreateTempSubdirectory("quillmoor-game-");
    private readonly ITableSource builtIn = GameTables.BuiltIn;
    private readonly BetweenFramesScheduler scheduler;
    private readonly string? bundles;
    private readonly int seed;
    private readonly string firstTutorial;
    private GameServer server;
    private bool hasDevice;

    /// <param name="patches">Takes the road of the real program: tables and assets are downloaded first.</param>
    /// <param name="seed">Of all chance in client and server.</param>
    /// <param name="firstTutorial">With which a new guest begins. Without one, that is the inn itself.</param>
    public PlayedGame(bool patches = false, int seed = 1, string firstTutorial = "")
    {
        Launch.Seed = this.seed = seed;
        this.firstTutorial = firstTutorial;
        scheduler = new(Proxy);
        if (patches) GameBundles.Pack(bundles = Path.Combine(home.FullName, "bundles"), Tables, Texts);
        server = StartServer();
        GameTables.BuiltIn = new FolderTableSource(Tables, Texts);
        (Launch.ServerUrl, Launch.PatchUrl, ResourceManager.LoadThroughAssetBundle) = (Proxy.Address, Proxy.Address + "/patch/", patches);
        TimeManager.Device = Clock;

        // Bundles of its own: what an earlier game has made of them would come a frame sooner.
        AssetResourceLoader.BuiltIn = Art.Value.ToDictionary(one => one.Name, one => new Bundle(one.Name, one.Entries)).GetValueOrDefault;
        ListenForErrors();
    }

    /// <summary>Where the present device keeps the client's files.</summary>
    public static string Folder => Host.Current.DataFolder;

    public static AccountData Account => Game.PlayerData.AccountData;

    public static UiWindowStack Stack => MainUiConnector.Instance.WindowStack;

    public ServerProxy Proxy { get; } = new();

    /// <summary>Whether the board opens by itself at each start, as it does for a player. Few tests want it in their way.</summary>
    public bool OpensNoticeBoard { get; init; }

    /// <summary>Of the server and of every device. It goes with the frames.</summary>
    public SteppedClock Clock { get; } = new(Start);

    public string ServerLog => LocalFile.ReadText(Path.Combine(home.FullName, "server", "server.log")) ?? "";

    /// <summary>Where a device keeps its files, also before it is started.</summary>
    public string FolderOf(string device) => home.CreateSubdirectory(device).FullName;

    /// <summary>Takes up a device and starts the program on it. Whatever ran before is cut off where it stood.</summary>
    public void StartOn(string device)
    {
        NoteDrift();
        StopDevice();
        hasDevice = true;
        GameStatics.ResetWithProgram();
        Host.Current = new Device { DataFolder = FolderOf(device), Scheduler = scheduler };
        Loop.FrameBegins += scheduler.Finish;
        Loop.FrameBegins += Clock.Step;
        Artwork.Register();
        PaintedOnce.Register();
        Layouts.Register();
        MainScene.Build();
        if (!OpensNoticeBoard) Loop.FrameBegins += SkipNoticeBoard;
    }

    /// <summary>The server comes back with another patch.</summary>
    /// <param name="change">Gets the folder of the bundles.</param>
    public void Publish(Action<string> change)
    {
        change(bundles!);
        RestartServer();
    }

    /// <summary>As in the real program, where one device and its server share a folder.</summary>
    public void SharesFolderWithDevice()
    {
        Launch.SaveFolder = home.FullName;
        Launch.TryKey = id => server.TryKey(id);
        Launch.SetOwnAccount = id => server.SetOwnAccount(id);
    }

    /// <summary>As a game that was started with the address of this server.</summary>
    public static void PlaysElsewhere()
    {
        Launch.SaveFolder = "";
        Launch.TryKey = _ => KeyFit.NothingKnown;
        Launch.SetOwnAccount = null;
    }

    /// <param name="between">Gets the path of the saved game, for what happens to it meanwhile. Its backups are lost then.</param>
    public void RestartServer(Action<string>? between = null)
    {
        StopServer();
        string saved = Path.Combine(home.FullName, "server", "game.db");
        if (between is not null) Array.ForEach(Database.BackupsOf(saved), File.Delete);
        between?.Invoke(saved);
        server = StartServer();
    }

    /// <summary>Changes the signed-in account as an operation of the server would.</summary>
    public void ChangeOnServer(Action<AccountInfo> change) => OnServer((_, player) => change(player.Account));

    /// <summary>Works on the signed-in player with the server's services, as one operation would.</summary>
    internal void OnServer(Action<Realm, Player> work) =>
        server.Realm.Transact(() => work(server.Realm, server.Realm.CatchUp(server.Realm.Players[Account.UserID])));

    /// <summary>Agrees to the download and waits for the title to ask for a touch.</summary>
    public static void Download() => Play("wait UiWinSimpleConfirm", "tap UiWinSimpleConfirm/OK", "wait Touch");

    /// <summary>From the title on as a new guest, who has no name yet.</summary>
    public static void SignInAsGuest() => Play("wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK");

    /// <summary>From the title to the inn, as a new guest.</summary>
    public static void EnterAsGuest(string name)
    {
        SignInAsGuest();
        Play("wait UiWindowCreateNickName", "tap UiWindowCreateNickName/Name", "type " + name, "tap UiWindowCreateNickName/OK",
            "tap UiWinStoryPlayer/Skip", "wait 2");
    }

    /// <summary>From the first picture to the inn, on the ready-made account "new", "mid" or "late".</summary>
    public static void EnterAs(string preset) => Play("account " + preset, "wait 1");

    /// <summary>The same, on an account that has been changed before the client sees it.</summary>
    internal void EnterAs(AccountPreset preset, Action<Realm, Player> prepare)
    {
        string accountId = PlatformIdentity.AccountID(ClientConstants.PlatformType, PlatformAccountProcedure.LocalAccount.GenAccessToken()!);
        server.Realm.Transact(() => prepare(server.Realm, PresetAccount.Make(server.Realm, accountId, preset)));
        EnterAs(preset.ToString());
    }

    /// <summary>From the title to the inn, by the way that was taken last time.</summary>
    public static void EnterAgain()
    {
        Play("wait Touch", "tap Start");
        Until(() => GameInitializer.IsInitialized);
        Play("dismiss greetings");
    }

    /// <summary>Takes guests and staff away and lets nobody in, for tests that they would disturb.</summary>
    public static void EmptyTheInn()
    {
        Game.InnHeroCountManager.StopManager();
        Until(() => !Game.PlayerData.HeroManager.IsCreatingAnyActor);
        List<HeroData> present = [];
        Game.PlayerData.LevelManager.ForEachLevelData(level => level.ForEachActor(body => present.Add(body.HeroData)));
        present.ForEach(HeroProcedure.RemoveHeroActorOnly);
    }

    public static void OpenSettings() => UiWinSettingPopup.Create();

    public static T Window<T>() where T : UiWindow =>
        Stack.FindWindow<T>() ?? throw new InvalidOperationException($"No {typeof(T).Name} is open.");

    /// <summary>Waits for a popup of that kind on top, and reads it.</summary>
    public static T Await<T>() where T : UiWindow
    {
        Until(() => Stack.Peek() is T { CurrentState: UiWindow.WindowState.Open }, typeof(T).Name);
        return Window<T>();
    }

    /// <summary>Waits for a notice with this text and presses its button.</summary>
    public static void Dismiss(string message)
    {
        UiPopUp notice = Await<UiPopUp>();
        Assert.Equal(message, notice.MessageLabel.Text);
        Play($"tap {notice.GetType().Name}/OK");
    }

    /// <summary>Does what makes the game start anew, and waits until it has.</summary>
    public static void Restarts(Action cause)
    {
        GameInstance old = Game;
        cause();
        Until(() => Game != old);
    }

    /// <summary>Turns frames until the condition holds.</summary>
    public static void Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string text = "")
    {
        for (int frames = 0; !condition(); frames++)
        {
            if (frames == MostFramesToWait) Assert.Fail($"It never came to {text}." + OnTop());
            Step();
        }
    }

    /// <summary>Commands of a script, as docs/playthrough.md lists them.</summary>
    public static void Play(params string[] commands) => Play(Script(commands));

    /// <summary>Taps this very widget or thing in the world, where many have its name.</summary>
    public static void Tap(SceneObject thing) => Play("tap", thing);

    /// <summary>The finger comes down on this very thing, and leaves some units further.</summary>
    public static void Drag(SceneObject thing, int x, int y) => Play("drag", thing, $" {x} {y}");

    /// <summary>One frame.</summary>
    public static void Step()
    {
        Loop.Step();
        Loop.SkipPicture();
    }

    /// <summary>Fails the test on any logged error and any difference between client and server.</summary>
    public void Dispose()
    {
        try
        {
            if (FinalFindings() is [_, ..] findings) Assert.Fail(string.Join('\n', findings));
        }
        finally
        {
            TearDown();
        }
    }

    private void TearDown()
    {
        StopDevice();
        Host.Current = new HeadlessHost();
        Launch.Seed = null;
        PlaysElsewhere();
        FirebaseInit.ClearDeepLink();
        GameTables.BuiltIn = builtIn;
        AssetResourceLoader.BuiltIn = builtInArt;
        Launch.ServerUrl = "";
        Launch.PatchUrl = "";
        ResourceManager.LoadThroughAssetBundle = false;
        ResourceManager.LoadPatchDone = true;
        TimeManager.Device = TimeProvider.System;
        TimeManager.SetServerTimeDifference(DateTimeOffset.UtcNow.ToString("O"));
        Proxy.Dispose();
        StopServer();
        home.Delete(recursive: true);
    }

    private static void SkipNoticeBoard()
    {
        if (GameInstance.Exists) Game.GlobalObjects.SettingHolder.SkipToday(SettingDataLocalStorage.SettingTypes.NextNoticeTime);
    }

    private static ScriptDriver Script(params string[] commands) => GameScript.Create("test", commands, (SteppedClock)TimeManager.Device);

    private static void Play(string command, SceneObject thing, string rest = "")
    {
        ScriptDriver script = Script($"{command} {thing.Name}{rest}");
        script.Aliases[thing.Name] = thing;
        Play(script);
    }

    private static void Play(ScriptDriver script)
    {
        for (script.Step(); !script.IsDone; script.Step()) Step();
        if (script.Failure is not null) Assert.Fail(script.Failure + OnTop());
    }

    private static string OnTop() => GameInstance.Exists && Stack.Peek() is { } top
        ? $" On top: {top.GetType().Name} {(top as UiPopUp)?.MessageLabel.Text}"
        : "";

    private void StopDevice()
    {
        Loop.Reset();
        scheduler.Finish();

        // What was held for the old program would pass for an exchange of the next one.
        SpinWait.SpinUntil(() => Proxy.HeldCount == 0, TimeSpan.FromSeconds(1));
    }

    private GameServer StartServer()
    {
        GameServerOptions options = new()
        {
            DataFolder = home.FullName,
            TablesFolder = Tables,
            PatchFolder = bundles,
            Clock = Clock,
            Seed = seed,
            FirstTutorial = firstTutorial,
            DeveloperCommands = true,
        };
        GameServer started = Task.Run(() => GameServer.Start(options)).Result;
        Proxy.Server = started.Address;
        return started;
    }

    private void StopServer() => Task.Run(() => server.DisposeAsync().AsTask()).Wait();

    /// <summary>Remembers the pages that the player's browser was sent to.</summary>
    public sealed class Device : HeadlessHost
    {
        public static List<string> Pages => ((Device)Current).pages;

        /// <summary>What a capture of the screen brings.</summary>
        public static byte[]? Picture
        {
            set => ((Device)Current).picture = value;
        }

        public static (int Width, int Height) Window
        {
            set => ((Device)Current).window = value;
        }

        private readonly List<string> pages = [];
        private byte[]? picture;
        private (int, int) window = (720, 1280);

        public override (int Width, int Height) WindowSize => window;

        public override void Capture(Action<byte[]?> taken) => taken(picture);

        public override void OpenPage(string address) => pages.Add(address);
    }
}
