/*
 * Walks the outings that start from a screen, and every fortune, through a real client and server
 * with a proxy between them that refuses, delays or loses answers. Each test hands down a
 * turnWeather action, which sets the proxy's rule; Go plays one outing under it, finds the way
 * home and clears the rules. GoUntilNothingIsRefused repeats Go until a pass brings no new
 * refusal, and fails if the game was replaced meanwhile. The game has to be started and an account
 * entered before the first Go.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Storms;

/// <summary>Goes the ways to all buttons, while the server refuses everything at first, or takes its time.</summary>
public sealed class RefusedButtonTests : IDisposable
{
    /// <summary>
    /// Also sets how often Fidget strikes, so changing the delay changes the odds there too.
    /// </summary>
    private const int FramesUntilAnswer = 100;

    /// <summary>An invasion is prepared for, or has come together with the summer's visitor.</summary>
    private const int DaysToPreparation = 13, DaysToBeachDay = 15;

    /// <summary>By then, the client has asked once more for what it can't do without.</summary>
    private const string UntilAskedAgain = "skip 2m";

    private readonly PlayedGame game = new();
    /// <summary>
    /// The fixed seed is shared by the outings and Fidget, and xUnit builds a new instance for each
    /// case, so a case draws the same numbers whichever cases ran before it.
    /// </summary>
    private readonly Random dice = new(1);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(AccountPreset.Mid, ScreenType.ScenarioDungeon)]
    [InlineData(AccountPreset.Mid, ScreenType.Inn)]
    [InlineData(AccountPreset.Late, ScreenType.Exploration)]
    [InlineData(AccountPreset.Late, ScreenType.ScenarioDungeon, DaysToBeachDay)]
    [InlineData(AccountPreset.Late, ScreenType.Inn, DaysToBeachDay)]
    public void ARefusalEndsARequestAndNotTheEvening(AccountPreset preset, ScreenType screen, int day = 0)
    {
        // The days pass before the client starts, so the account is entered on the day under test.
        // Cases without a day skip nothing.
        game.Clock.Skip(TimeSpan.FromDays(day));
        GoEverywhere(preset, screen, () => game.Proxy.RefuseOnce(ServerFailureType.NoSpec));
        Play(UntilAskedAgain);
    }

    [Theory]
    [InlineData(AccountPreset.Mid, DaysToBeachDay)]
    [InlineData(AccountPreset.Late, DaysToPreparation)]
    public void ARefusalTakesNoFortuneAway(AccountPreset preset, int day)
    {
        // The loop skips DaysLater for each fortune, so their sum is taken off beforehand. If they
        // add up to 3, day 15 starts at 12 and the last of these skips reaches 15.
        game.Clock.Skip(TimeSpan.FromDays(day - Fortune.All.Sum(fortune => fortune.DaysLater)));
        game.StartOn("device");
        EnterAs(preset.ToString());
        foreach (Fortune fortune in Fortune.All)
        {
            game.RestartAfter(fortune.Give);
            if (fortune.DaysLater > 0) Play($"skip {fortune.DaysLater}d", "dismiss greetings");
            GoUntilNothingIsRefused(fortune.From, fortune.Name, fortune.Way, () => game.Proxy.RefuseOnce(ServerFailureType.NoSpec));
            Play(UntilAskedAgain);
        }
    }

    [Theory]
    [InlineData(AccountPreset.Mid, ScreenType.ScenarioDungeon)]
    [InlineData(AccountPreset.Late, ScreenType.Inn)]
    public void ALateAnswerFindsItsPlace(AccountPreset preset, ScreenType screen)
    {
        GoEverywhere(preset, screen, () =>
        {
            // turnWeather runs at each Go. Removing the handler first, which does nothing if it is
            // absent, keeps Fidget subscribed once instead of drawing dice several times a frame.
            Loop.FrameBegins -= Fidget;
            Loop.FrameBegins += Fidget;
            game.Proxy.Delay(FramesUntilAnswer);
        });
    }

    /// <summary>The server has done what it was asked for. A client that went on without knowing would do it once more.</summary>
    [Theory]
    [InlineData("the campaign")]
    [InlineData("the arena")]
    public void ALostAnswerIsAskedForAgainOrLeadsToANewStart(string fight)
    {
        (ScreenType screen, string name, string way) = Outing.All.Single(outing => outing.Name == fight);
        game.StartOn("device");
        EnterAs("mid");
        // Holds the paths whose answer has been lost already, so each pass loses one new path.
        // With requests to /a and /b, the first pass loses /a, the second lets /a through and
        // loses /b, and the third loses none and ends the loop.
        HashSet<string> done = [];
        string? lost;
        do
        {
            GameInstance evening = Game;
            int asked = 0;
            lost = null;
            Go(screen, name, way, () => game.Proxy.On("/", http =>
            {
                // The order matters: once a path is lost in this pass, done.Add is not reached, so
                // later paths stay new for the passes to come.
                if (lost is not null || !done.Add(http.Request.Path!)) return game.Proxy.Forward(http);
                asked = game.Proxy.Count(lost = http.Request.Path!);
                return game.Proxy.LoseAnswer(http);
            }));
            // Either nothing was lost, or the client started anew, or it asked for the lost path
            // again after the count was noted.
            Assert.True(lost is null || evening != Game || game.Proxy.Count(lost) > asked, $"{lost} is taken for not done.");
            game.Compare();
        }
        while (lost is not null);
    }

    private void GoEverywhere(AccountPreset preset, ScreenType screen, Action turnWeather)
    {
        game.StartOn("device");
        EnterAs(preset.ToString());
        foreach ((_, string name, string way) in Outing.All.Where(outing => outing.From == screen))
            GoUntilNothingIsRefused(screen, name, way, turnWeather);
    }

    /// <summary>What was refused opens at the next attempt, and leads on to the next refusal.</summary>
    private void GoUntilNothingIsRefused(ScreenType screen, string name, string way, Action turnWeather)
    {
        GameInstance evening = Game;
        int refused;
        do
        {
            // Read anew before each pass, so only refusals of this pass call for another one.
            refused = game.Proxy.RefusedCount;
            Go(screen, name, way, turnWeather);
            Assert.True(evening == Game, $"The game has started anew on the way to {name}.");
        }
        while (game.Proxy.RefusedCount > refused);
    }

    private void Go(ScreenType screen, string name, string way, Action turnWeather)
    {
        List<string> deeds = [];
        // Exploration lies one swipe in direction 1, the dungeon one in direction -1, and the inn
        // needs none. The swipe comes before turnWeather, so the rule is not yet set while the
        // screen changes.
        if (screen != ScreenType.Inn) WayHome.Swipe(screen == ScreenType.Exploration ? 1 : -1);
        turnWeather();
        GameInstance evening = Game;
        // Stops early when the game is replaced, as a lost answer may cause. The rules hold until
        // the way home is found, so they also cover requests made on the way back.
        for (Outing outing = new(name, way, dice); !outing.IsOver && evening == Game;) deeds.Add(outing.GoOn());
        Outing.SeeThrough();
        WayHome.Find(deeds);
        game.Proxy.ClearRules();
    }

    /// <summary>Whoever has to wait tries the back key.</summary>
    private void Fidget()
    {
        // The dice are drawn only while an answer is held. At one chance in 200 per frame, a wait
        // of 100 frames sees a press in about two cases out of five.
        if (game.Proxy.HeldCount > 0 && dice.Next(FramesUntilAnswer * 2) == 0) Touch.Press(Key.Back);
    }
}
