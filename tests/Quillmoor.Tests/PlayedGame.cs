using System.Collections.Concurrent;
using System.Diagnostics;
using Hearth;
using Orvane.Base.Common.Spec;
using Orvane.Network.API.Definitions.PacketInfo;
using Quillmoor.Art;
using Quillmoor.Art.Bundles;
using GameServer = Quillmoor.Server.GameServer;
using GameServerOptions = Quillmoor.Server.GameServerOptions;

namespace Quillmoor.Tests;

/// <summary>The whole game without a window, played by the names of things as a person would, on one server and any number of devices.</summary>
public sealed class PlayedGame : IDisposable
{
    /// <summary>A tap gives up after 600 frames. When the first of them were not enough, the others leave a busy machine its time.</summary>
    private const int QuickFrames = 150, SlowFrameMilliseconds = 100, WaitingFrameMilliseconds = 20;

    internal static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    private static readonly string Tables = Path.Combine(Content.Folder, "tables"), Texts = Path.Combine(Content.Folder, "texts");

    private readonly DirectoryInfo home = Directory.CreateTempSubdirectory("quillmoor-game-");
    private readonly ITableSource builtIn = GameTables.BuiltIn;
    private readonly ConcurrentQueue<string> faults = new();
    private readonly string? bundles;
    private GameServer server;

    /// <param name="patches">Takes the road of the real program: tables and assets are downloaded first.</param>
    public PlayedGame(bool patches = false)
    {
        if (patches) GameBundles.Pack(bundles = Path.Combine(home.FullName, "bundles"), Tables, Texts);
        server = StartServer();
        GameTables.BuiltIn = new FolderTableSource(Tables, Texts);
        (Launch.ServerUrl, Launch.PatchUrl, ResourceManager.LoadThroughAssetBundle) = (Door.Address, Door.Address + "/patch/", patches);
        TimeManager.Device = Clock;
        EarlierLog.Drain();
        Log.Written += Note;
    }

    /// <summary>Where the present device keeps the client's files.</summary>
    public static string Folder => Host.Current.DataFolder;

    public static AccountData Account => GameInstance.Instance.PlayerData.AccountData;

    public static UiWindowStack Stack => MainUiConnector.Instance.WindowStack;

    public Doorman Door { get; } = new();

    /// <summary>Of the server and of every device.</summary>
    public TestClock Clock { get; } = new();

    /// <summary>Errors and exceptions that the game has logged.</summary>
    public IEnumerable<string> Faults => faults;

    public string ServerLog => File.ReadAllText(Path.Combine(home.FullName, "server", "server.log"));

    /// <summary>Where a device keeps its files, also before it is started.</summary>
    public string FolderOf(string device) => home.CreateSubdirectory(device).FullName;

    /// <summary>Takes up a device and starts the program on it. Whatever ran before is cut off where it stood.</summary>
    public void StartOn(string device)
    {
        Loop.Reset();
        Host.Current = new Device { DataFolder = FolderOf(device) };
        Artwork.Register();
        Layouts.Register();
        MainScene.Build();
    }

    /// <summary>The server comes back with another patch.</summary>
    /// <param name="change">Gets the folder of the bundles.</param>
    public void Publish(Action<string> change)
    {
        change(bundles!);
        StopServer();
        server = StartServer();
    }

    /// <summary>Changes the signed-in account as an operation of the server would.</summary>
    public void ChangeOnServer(Action<AccountInfo> change) => server.Realm.Carry(() =>
    {
        change(server.Realm.Players[Account.UserID].Account);
        return true;
    }, _ => { });

    /// <summary>Agrees to the download and waits for the title to ask for a touch.</summary>
    public static void Download() => Play("wait UiWinSimpleConfirm", "tap UiWinSimpleConfirm/OK", "wait Touch");

    /// <summary>From the title to the inn, as a new guest.</summary>
    public static void EnterAsGuest(string name) => Play(
        "wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK", "wait UiWindowCreateNickName",
        "tap UiWindowCreateNickName/Name", "type " + name, "tap UiWindowCreateNickName/OK", "wait 2");

    /// <summary>From the title to the inn, by the way that was taken last time.</summary>
    public static void EnterAgain()
    {
        Play("wait Touch", "tap Start");
        Until(() => GameInitializer.IsInitialized);
    }

    public static void OpenSettings() => UiWinSettingPopup.Create();

    public static T Window<T>() where T : UiWindow =>
        Stack.FindWindow<T>() ?? throw new InvalidOperationException($"No {typeof(T).Name} is open.");

    /// <summary>Waits for a popup of that kind on top, and reads it.</summary>
    public static T Await<T>() where T : UiWindow
    {
        Until(() => Stack.Peek() is T { CurrentState: UiWindow.WindowState.Open });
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
        GameInstance old = GameInstance.Instance;
        cause();
        Until(() => GameInstance.Instance != old);
    }

    public static void Until(Func<bool> condition)
    {
        for (Stopwatch waited = Stopwatch.StartNew(); !condition(); Step(1))
        {
            if (waited.Elapsed > Patience) Assert.Fail("It never came to that. On top: " + (Stack.Peek() as UiPopUp)?.MessageLabel.Text);
        }
    }

    /// <summary>Commands of <see cref="ScriptDriver"/>. A wait for a name takes as long as the machine needs, whatever seconds it gives.</summary>
    public static void Play(params string[] commands)
    {
        foreach (string command in commands)
        {
            bool isPause = command.StartsWith("wait ", StringComparison.Ordinal) && char.IsAsciiDigit(command[5]);
            bool awaitsName = command.StartsWith("wait ", StringComparison.Ordinal) && !isPause;
            ScriptDriver driver = new("test", [awaitsName ? command.TrimEnd("0123456789".ToCharArray()) + " 1000000" : command]);
            driver.Start();
            Stopwatch waited = Stopwatch.StartNew();
            for (int frames = 0; !driver.IsDone && waited.Elapsed < Patience; frames++)
                Step(isPause || awaitsName || frames < QuickFrames ? 1 : SlowFrameMilliseconds);
            Assert.Null(driver.IsDone ? driver.Failure : $"{command}: never. On top: {(Stack.Peek() as UiPopUp)?.MessageLabel.Text}");
        }
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Loop.Reset();
        Host.Current = new HeadlessHost();
        GameTables.BuiltIn = builtIn;
        (Launch.ServerUrl, Launch.PatchUrl, ResourceManager.LoadThroughAssetBundle, ResourceManager.LoadPatchDone) = ("", "", false, true);
        TimeManager.Device = TimeProvider.System;
        TimeManager.SetServerTimeDifference(DateTimeOffset.UtcNow.ToString("O"));
        Door.Dispose();
        StopServer();
        home.Delete(recursive: true);
    }

    /// <summary>The server needs real time, so frames slow down while it is asked.</summary>
    private static void Step(int milliseconds)
    {
        Loop.Step();
        bool isAsking = GameInstance.Exists && !GameInstance.Instance.NetworkEnvironment.RawClient.IsIdle;
        Thread.Sleep(isAsking ? Math.Max(milliseconds, WaitingFrameMilliseconds) : milliseconds);
    }

    private GameServer StartServer()
    {
        GameServerOptions options = new() { DataFolder = home.FullName, TablesFolder = Tables, PatchFolder = bundles, Clock = Clock, Seed = 1 };
        GameServer started = Task.Run(() => GameServer.Start(options)).Result;
        Door.Server = started.Address;
        return started;
    }

    private void StopServer() => Task.Run(() => server.DisposeAsync().AsTask()).Wait();

    private void Note(LogKind kind, string text, string stack)
    {
        if (kind is LogKind.Error or LogKind.Exception) faults.Enqueue($"{text}\n{stack}".TrimEnd());
    }

    /// <summary>Remembers the pages that the player's browser was sent to.</summary>
    public sealed class Device : HeadlessHost
    {
        public static List<string> Pages => ((Device)Current).pages;

        private readonly List<string> pages = [];

        public override void OpenPage(string address) => pages.Add(address);
    }
}
