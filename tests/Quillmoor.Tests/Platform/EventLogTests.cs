/*
 * Checks which event names reach the log file when something happens in the game. Each test gets a
 * host with its own temporary folder, so its log starts empty. A case triggers the event loggers
 * through an action, and Logged then reads the names back from events.log in the order they were
 * written.
 */
namespace Quillmoor.Tests.PlatformTests;

/// <summary>Reports are built on these names.</summary>
public sealed class EventLogTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("quillmoor-events-");

    public EventLogTests() => Host.Current = new HeadlessHost { DataFolder = folder.FullName };

    /// <summary>
    /// The host is replaced before the folder goes, so that the current host does not point to a
    /// deleted one.
    /// </summary>
    public void Dispose()
    {
        Host.Current = new HeadlessHost();
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Each case pairs an action with the names it must log, joined by spaces; an empty text means
    /// that nothing is logged. Some inputs are there to stay silent: stages 5, 6 and 10000 log only
    /// stage 5.
    /// </summary>
    public static TheoryData<Action, string> Events => new()
    {
        { () => Array.ForEach([LevelType.Pub, LevelType.Shop, LevelType.Bedroom], FirebaseEventLogger.BuiltFloor), "Built_Alchemy Built_Bedroom" },
        { () => Array.ForEach([10, 12], FirebaseEventLogger.MainquestCompleted), "Completed_Mainquest_10" },
        { () => Clear(DifficultyType.Easy, 5, 6, 10000), "Cleared_ScenarioDungeon_5" },
        { () => Clear(DifficultyType.Normal, 20), "" },
        { () => Array.ForEach(["GOOGLE:local:1", "FACEBOOK:GOOGLE", "GOOGLE:2", "3"], FirebaseLoginEventLogger.Login),
            "Login_Guest Login_FACEBOOK Login_GOOGLE Login_DEV" },
        { () => Buy(50), "pay_user_grade_E_count_USD" },
        { () => Buy(20, 30.01f), "pay_user_grade_E_count_USD pay_user_grade_D_count_USD" },
        { () => Return(days: 0), "" },
        { () => Return(days: 1), "continue_user_count high_login_user" },
        { () => Return(days: 3), "awake_user_count high_login_user" },
    };

    [Theory]
    [MemberData(nameof(Events))]
    public void WhatHappensIsLoggedByItsName(Action happens, string names)
    {
        happens();
        Assert.Equal(names, string.Join(' ', Logged));
    }

    [Fact]
    public void ARestartOfTheSceneIsNoLaunch()
    {
        for (int scene = 0; scene < 2; scene++)
        {
            SceneObject made = Scene.Build(() => new("Attribution") { new AppsFlyerInit(), new TuneInit() });
            Loop.Step();
            made.DestroyNow();
        }

        // Fails as soon as a name was logged twice, as it would be if the second scene counted as
        // another launch.
        Assert.Equal(Logged.Distinct(), Logged);
    }

    private IEnumerable<string?> Logged
    {
        // Each line of the file is a JSON document of its own. Without a file the result is empty.
        get
        {
            string file = Path.Combine(folder.FullName, "events.log");
            string[] lines = File.Exists(file) ? File.ReadAllLines(file) : [];
            return lines.Select(line => System.Text.Json.JsonDocument.Parse(line).RootElement.GetProperty("Name").GetString());
        }
    }

    private static void Clear(DifficultyType difficulty, params int[] stages) => Array.ForEach(stages, index =>
        FirebaseEventLogger.ScenarioDungeonCleared(new ScenarioDungeonStageSpec { StageIndex = index, Difficulty = difficulty }));

    /// <summary>
    /// The last price also serves as the amount, so at least one must be given.
    /// </summary>
    private static void Buy(params float[] prices) =>
        FirebasePurchaseEventLogger.PurchaseEventLogger(prices.Select(price => new CashShopSpec { PriceUSD = price }), "USD", (decimal)prices[^1]);

    /// <summary>
    /// The flag for a high login is set in each case, yet a return after 0 days must log nothing.
    /// </summary>
    private static void Return(int days) =>
        FirebaseLoginEventLogger.LoginEventLogger(new AccountInfo { lastLoginTime = TimeManager.Now.AddDays(-days), isHighLoginUser = true });
}
