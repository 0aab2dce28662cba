/*
 * Plays the built program from outside, as a player would. Each test gets an InstalledGame with
 * its own screen and empty data folder, starts the program in it one or more times, and judges it
 * by exit code, complaints, screen dumps and pictures. Starts within one test share the data
 * folder, so a later one finds what an earlier one saved. Play runs a script to its end,
 * PlayUntilKilled stops the program midway, and Run leaves the judging to the test.
 */
using Quillmoor;
using static Playthrough.InstalledGame;

namespace Playthrough;

public sealed class FirstEveningTests : IDisposable
{
    private const string ToTheInn = "account new";

    private readonly InstalledGame game = new();

    /// <summary>
    /// xUnit calls this after each test. It closes the screen and deletes the data folder, but the
    /// pictures stay.
    /// </summary>
    public void Dispose() => game.Dispose();

    [Fact]
    public void AGuestOpensAnInnLooksAroundAndComesBack()
    {
        game.Play(Script("first-evening"));
        Screen.AssertShows("inn.json", "Mira");
        Assert.True(PubSign("upstairs.json") < PubSign("inn.json") - 300, "The inn has not followed the finger.");

        game.Play(Script("coming-back"));
        Screen.AssertShows("back.json", "Mira");

        // A sign that is not in the dump counts as -640, as if far above the screen. With the sign
        // at 100 in the inn, upstairs must be below -200, so a vanished sign passes. If it is
        // missing from both dumps, the test fails.
        static float PubSign(string dump) => Screen.Texts(dump).Where(shown => shown.Text == "Pub").Select(shown => shown.Y).FirstOrDefault(-640);
    }

    [Fact]
    public void HeroesAreLookedAtAndDressed()
    {
        game.Play(Script("heroes"));
        Screen.AssertShows("compare.json", "Worn Now");
    }

    [Fact]
    public void TheSettingsSpeakThreeLanguages()
    {
        game.Play([ToTheInn]);
        game.Play(Script("settings"));
        Screen.AssertShows("settings-en.json", "Language");
        Screen.AssertShows("settings-es.json", "Español");
        Screen.AssertShows("settings-pt.json", "Português");
    }

    [Fact]
    public void EveryCommonPopUpComesAndGoes()
    {
        // These close without help, so the script sends them no key and only waits until they are
        // gone.
        string[] goByThemselves = [nameof(WinPopUp2C1), nameof(UiSysMsgLevelUp), nameof(UiSysMsgRequestClear)];
        List<string> script = [ToTheInn];
        // The error ends the session, so it comes last.
        foreach (string name in PopUpSamples.All.Keys.OrderBy(name => name == nameof(UiWinErrorNotification)))
        {
            script.AddRange([$"open {name}", $"wait {name}", name == nameof(ResultSample) ? "wait 4" : "wait 1", $"shot popup-{name}.png"]);
            // The error is closed by its own button, the others by Escape.
            if (name == nameof(UiWinErrorNotification)) script.Add($"tap {name}/OK");
            else if (!goByThemselves.Contains(name)) script.Add("key Escape");
            script.Add($"gone {name}");
        }

        game.Play([.. script, "wait Touch 60"]);
    }

    [Fact]
    public void WithTheServerAwayThePlayerIsToldAndMayTryAgain()
    {
        const string Notice = nameof(UiWinSimpleNotification);
        // The notice is awaited twice: after OK it must go and then return, because the new
        // attempt finds the server still away.
        string[] script = [$"wait {Notice} 60", "wait 1", "shot server-away.png", $"tap {Notice}/OK", $"gone {Notice}", $"wait {Notice} 60"];
        // Has to come before Play, which fails on any complaint that contains none of the allowed
        // parts.
        game.Allowed.AddRange(["TimeOut", "Connection refused"]);
        game.Play(script, "--server", "http://127.0.0.1:9");
    }

    [Fact]
    public void APatchThatWasCutOffIsFinishedAtTheNextStart()
    {
        // The long last wait keeps the script from ending before the awaited file appears.
        string[] patch = ["tap OK unless Touch", "wait Touch 60", "wait 30"];
        game.PlayUntilKilled(patch, "*.zip*");
        // The second start is cut off later, once a bundle lies in the data folder. The last start
        // must then reach the inn without a complaint.
        game.PlayUntilKilled(patch, "*.bundle");
        game.Play([ToTheInn]);
    }

    [Fact]
    public void TheScreenshotShowsTheTitleWaiting()
    {
        Assert.Equal(0, game.Run("--lang", "es", "--screenshot", "title-es.png").ExitCode);
        Screen.AssertIsPainted("title-es.png");
    }

    /// <summary>
    /// Milliseconds between the window's appearance and the close request.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    [InlineData(200)]
    [InlineData(400)]
    public void TheWindowClosesDuringTheSlowFirstPictures(int milliseconds)
    {
        (int exitCode, _, string complaints) = game.Run(program => CloseButton.Press(program, milliseconds));
        Assert.Equal(0, exitCode);
        Assert.DoesNotContain("Exception", complaints);
    }

    [Fact]
    public void TheWindowClosesWhileItIsMinimised() =>
        Assert.Equal(0, game.Run(program => CloseButton.Press(program, milliseconds: 1000, isMinimised: true)).ExitCode);

    /// <summary>Whoever starts the game by its icon sees no console.</summary>
    [Theory]
    [InlineData]
    [InlineData("--server", "http://127.0.0.1:9")]
    public void ASecondGameForTheSameInnStaysOpenToSayWhyItCannotStart(params string[] options)
    {
        // The lock file is held before the game starts and until the test ends, as a running
        // second game would hold it.
        string server = Directory.CreateDirectory(Path.Combine(game.DataFolder, "server")).FullName;
        using FileStream other = new(Path.Combine(server, "game.db.lock"), FileMode.Create, FileAccess.Write, FileShare.None);
        (int exitCode, _, string complaints) = game.Run(program =>
        {
            // Its first line comes where the title would begin.
            Assert.True(SpinWait.SpinUntil(() => program.HasExited || File.Exists(Path.Combine(game.DataFolder, "events.log")), 60_000));
            // The wait above also ends when the program has exited, so this tells the two apart.
            Assert.False(program.HasExited);
            CloseButton.Press(program, milliseconds: 500);
        }, options);
        // The window is closed in the ordinary way, yet the code must still report the failed
        // start.
        Assert.Equal(1, exitCode);
        Assert.Contains("in use by another running game", complaints);
    }

    [Fact]
    public void WithoutADisplayTheProgramSaysSo()
    {
        game.Environment["DISPLAY"] = "";
        (int exitCode, _, string complaints) = game.Run();
        Assert.Equal(1, exitCode);
        Assert.Contains("No window can be opened", complaints);
    }

    /// <summary>
    /// Start puts its own --data-dir, --seed and --date before these options, so a case that gives
    /// --data-dir again relies on the later value being looked at.
    /// </summary>
    [Theory]
    [InlineData(0, "--data-dir DIR", "--help")]
    [InlineData(2, "There is no option --fast.", "--fast")]
    [InlineData(2, "--data-dir needs a value.", "--data-dir", "")]
    [InlineData(1, "can't keep its files in /dev/null/inn.", "--data-dir", "/dev/null/inn", "--screenshot", "never.png")]
    [InlineData(2, "--seed needs a value.", "--seed")]
    [InlineData(2, "'inn' is no address of a server.", "--server", "inn")]
    [InlineData(2, "'70000' is no port.", "--port", "70000")]
    [InlineData(1, "nowhere.txt", "--script", "nowhere.txt")]
    public void OptionsAreExplained(int exitCode, string said, params string[] options)
    {
        (int ExitCode, string Output, string Complaints) run = game.Run(options);
        Assert.Equal(exitCode, run.ExitCode);
        // Either stream will do, as help and complaints need not go to the same one.
        Assert.Contains(said, run.Output + run.Complaints);
    }
}
