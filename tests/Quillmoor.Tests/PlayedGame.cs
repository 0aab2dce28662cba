using Hearth;
using Orvane.Base.Common.Spec;
using Quillmoor.Art;
using Quillmoor.Server;

namespace Quillmoor.Tests;

/// <summary>The whole game without a window, played by the names of things as a person would, on one server and any number of devices.</summary>
public sealed class PlayedGame : IDisposable
{
    private readonly DirectoryInfo home = Directory.CreateTempSubdirectory("quillmoor-game-");
    private readonly GameServer server;
    private readonly ITableSource builtIn = GameTables.BuiltIn;

    public PlayedGame()
    {
        server = GameServer.Start(new() { DataFolder = home.FullName, TablesFolder = Path.Combine(Content.Folder, "tables"), Seed = 1 }).GetAwaiter().GetResult();
        GameTables.BuiltIn = new FolderTableSource(Path.Combine(Content.Folder, "tables"), Path.Combine(Content.Folder, "texts"));
        Launch.ServerUrl = server.Address.ToString().TrimEnd('/');
    }

    /// <summary>Where the present device keeps the client's files.</summary>
    public static string Folder => Host.Current.DataFolder;

    public static AccountData Account => GameInstance.Instance.PlayerData.AccountData;

    /// <summary>Takes up a device and starts the program on it.</summary>
    public void StartOn(string device)
    {
        Loop.Reset();
        GameInstance.ClearGameInstance();
        LoginProcedure.SetLoginRequestAvailable();
        Host.Current = new HeadlessHost { DataFolder = home.CreateSubdirectory(device).FullName };
        Artwork.Register();
        Layouts.Register();
        MainScene.Build();
    }

    /// <summary>From the title to the inn, as a new guest.</summary>
    public static void EnterAsGuest(string name) => Play(
        "wait Touch 60", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK", "wait UiWindowCreateNickName 600",
        "tap UiWindowCreateNickName/Name", "type " + name, "tap UiWindowCreateNickName/OK", "wait 2");

    public static void OpenSettings() => UiWinSettingPopup.Create();

    public static T Window<T>() where T : UiWindow => MainUiConnector.Instance.WindowStack.FindWindow<T>() ?? throw new InvalidOperationException($"No {typeof(T).Name} is open.");

    /// <summary>Commands of <see cref="ScriptDriver"/>. The server needs real time, so frames don't run quite as fast as they can.</summary>
    public static void Play(params string[] commands)
    {
        ScriptDriver driver = new("test", commands);
        driver.Start();
        while (!driver.IsDone)
        {
            Loop.Step();
            Thread.Sleep(1);
        }

        Assert.Null(driver.Failure);
    }

    public void Dispose()
    {
        Loop.Reset();
        GameInstance.ClearGameInstance();
        Host.Current = new HeadlessHost();
        GameTables.BuiltIn = builtIn;
        Launch.ServerUrl = "";
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        home.Delete(recursive: true);
    }
}
