using Quillmoor.Tests.AppTests;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Storms;

/// <summary>
/// A wild finger goes through the whole game while requests get lost, late and refused, client and server restart and days fly by.
/// Whatever happens, there must be a way back to the inn, nothing may log an error, and client and server must agree.
/// </summary>
public sealed class Storm : IDisposable
{
    private const string Device = "device";
    private const int DeedsAGust = 80, DeedsBetweenTurns = 10, MostDeedsTold = 150, FramesToSettle = 60;

    private readonly string name;
    private readonly Random dice;
    private readonly PlayedGame game;
    private readonly Weather weather;
    private readonly Monkey monkey;
    private Outing? outing;
    private int requestsTold;

    /// <param name="preset">The ready-made account to play on.</param>
    /// <param name="seed">Repeats the storm to the frame.</param>
    public Storm(AccountPreset preset, int seed)
    {
        name = $"Storm {seed} on {preset}";
        dice = new(seed);
        game = new(seed: seed);
        weather = new(game.Proxy, dice);
        monkey = new(seed, spared: ["Sign out", "Delete", "Change", "Language"]);

        // Compared after each gust, when all is calm.
        game.AllowDrift();
        game.AllowErrors([$"({ServerFailureType.Unknown})", .. Weather.Refusals]);
        game.StartOn(Device);
        EnterAs(preset.ToString());
    }

    /// <summary>The windows that it has opened and the paths that it has asked for.</summary>
    public HashSet<string> Seen { get; } = [];

    private List<string> Deeds => monkey.Actions;

    public void Blow(int gusts)
    {
        for (int gust = 1; gust <= gusts; gust++)
        {
            try
            {
                PlayGust();
                CalmDown();
                Seen.UnionWith(game.Proxy.Paths);
            }
            catch (Exception problem)
            {
                // Its end would only hide this one.
                string logged = string.Join('\n', game.Faults);
                game.AllowErrors("");
                Assert.Fail($"{name}, gust {gust}: {problem}\nLogged: {logged}\nBefore that:\n{string.Join('\n', Deeds.TakeLast(MostDeedsTold))}");
            }
        }
    }

    public void Dispose() => game.Dispose();

    private void PlayGust()
    {
        // Each start takes the server's numbers, and with them whatever had gone apart.
        bool isMild = dice.Next(3) > 0;
        outing = null;
        GoSomewhere();

        // What is done on purpose takes few deeds, and must not always come to its end.
        int blow = dice.Next(outing is null ? DeedsAGust : DeedsBetweenTurns);
        for (int deed = 0; deed < DeedsAGust; deed++)
        {
            if (deed % DeedsBetweenTurns == 0) Deeds.Add(weather.Turn(isMild));
            if (deed == blow) Strike(isMild);
            if (outing is { IsOver: false }) Deeds.Add(outing.GoOn());
            else if (PlayedRun.IsInBattle && dice.Next(DeedsBetweenTurns) == 0) EndFight();
            else monkey.Act();
            TellRequests();
            Seen.UnionWith(Scene.FindAll<UiWindow>().Select(window => window.GetType().Name));
        }
    }

    private void TellRequests()
    {
        string[] requests = [.. game.Proxy.Paths.Skip(requestsTold)];
        requestsTold += requests.Length;
        Deeds.AddRange(requests.Select(path => "asks for " + path));
        Deeds.AddRange(weather.TakeStruck());
    }

    /// <summary>Taps alone would spend most of the time at the door.</summary>
    private void GoSomewhere()
    {
        switch (dice.Next(10))
        {
            case 0 when StagesToEnter() is { Length: > 0 } stages:
                string stage = Any(stages);
                Deeds.Add("enters " + stage);
                StageShortcut.Enter(stage, []);
                Play("wait 3");
                break;
            case 1:
                Swipe(dice.Next(2) == 0 ? -1 : 1);
                break;
            case 2:
                Open("MenuCategory_");
                if (WayHome.ReachableOn("MenuItem_").Count > 0) Open("MenuItem_");
                break;
            case 3:
                PickUp();
                break;
            case 4:
                HaveLuck();
                break;
            default:
                (ScreenType from, string name, string way) = Any(Outing.All);
                if (from != ScreenType.Inn) Swipe(from == ScreenType.Exploration ? 1 : -1);
                outing = new(name, way, dice);
                break;
        }
    }

    private static string[] StagesToEnter() =>
    [
        .. from stage in Game.ScenarioDungeonStageSpec.SpecNameMap.Values
           where Game.PlayerData.ScenarioDungeonStageDataManager.IsUnlocked(stage.UniqueName)
           where AccountProcedure.CanPay(CostType.Stamina, stage.RequireActingpower)
           select stage.UniqueName,
    ];

    private void HaveLuck()
    {
        Fortune fortune = Any(Fortune.All);
        if (fortune.Visitor is { } visitor) Skip(TimeSpan.FromDays(DaysUntil(visitor)));
        Deeds.Add("is given " + fortune.Name);
        game.RestartAfter(fortune.Give);
        Skip(TimeSpan.FromDays(fortune.DaysLater));
        WayHome.Find(Deeds);
        if (fortune.From != ScreenType.Inn) Swipe(-1);
        outing = new(fortune.Name, fortune.Way, dice);
    }

    private int DaysUntil(LimitedEventType visitor)
    {
        int days = 0;
        game.OnServer((realm, _) =>
        {
            while (!IsThere(realm.Clock.Now.AddDays(days))) days++;
            bool IsThere(UTCDateTime time) => CommonCalculator.IsEventActivated(realm.Tables.Calendar.EventsAt(time), visitor, time);
        });
        return days;
    }

    /// <summary>What falls only after many taps on a guest, all at once.</summary>
    private void PickUp()
    {
        const int always = 100;
        foreach (HeroActor guest in Scene.FindAll<HeroActor>())
        {
            guest.DumpGold(always);
            guest.DumpGem(always * always);
            guest.DumpTrash(always);
            guest.DumpEventItem(always);
        }

        foreach (string prop in (string[])["TouchGold_01", "TouchGemme_01", "Beaker_01"])
        {
            ScriptDriver tap = GameScript.Create("storm", ["tap " + prop], game.Clock);
            for (tap.Step(); !tap.IsDone; tap.Step()) Step();
            Deeds.Add(tap.Failure ?? "picks up " + prop);
        }
    }

    private void Swipe(int direction)
    {
        Deeds.Add($"swipes {direction}");
        WayHome.Swipe(direction);
        Play("wait 1");
    }

    private void Open(string menu)
    {
        TouchBox box = Any(WayHome.ReachableOn(menu));
        Deeds.Add("opens " + box.Owner.Path);
        Monkey.Tap(box);
        Play("wait .5");
    }

    /// <summary>As the heroes would in a while.</summary>
    private void EndFight()
    {
        bool isWon = dice.Next(4) > 0;
        Deeds.Add(isWon ? "wins a fight" : "loses a fight");
        Outing.EndFight(isWon);
        outing = isWon ? new("the reward", "GetRewardButton, ExitButton", dice) : new("another life", "RebirthButton, OK", dice);
    }

    /// <summary>What can happen in the middle of anything.</summary>
    private void Strike(bool isMild)
    {
        switch (dice.Next(isMild ? 1 : 0, 8))
        {
            case 0:
                Deeds.Add("the client starts anew");
                game.StartOn(Device);
                outing = new("what was cut off", "Start, OK", dice);
                break;
            case 1:
                Deeds.Add("the server starts anew");
                weather.Clear();
                game.RestartServer();
                break;
            case 2:
                Skip(TimeSpan.FromMinutes(dice.Next(1, 600)));
                break;
            case 3:
                Skip(TimeSpan.FromHours(dice.Next(24, 60)));
                break;
            case 4:
                Skip(TimeSpan.FromDays(dice.Next(7, 100)));
                break;
            case 5:
                Skip(TimeSpan.FromDays(1) - TimeSpan.FromSeconds(dice.Next(1, 20)) - game.Clock.Now.TimeOfDay);
                break;
            case 6 when !isMild:
                VisitAtWrongTime(TimeSpan.FromHours(dice.Next(-10_000, 10_000)));
                break;
            case 7:
                SetClock(TimeSpan.FromHours(game.Clock.Error == default ? dice.Next(-10_000, 10_000) : 0));
                break;
        }
    }

    /// <summary>The machine's clock is wrong at one start, and right at the next.</summary>
    private void VisitAtWrongTime(TimeSpan error)
    {
        Deeds.Add($"starts with a clock that is off by {error.TotalHours:0} hours");
        weather.Clear();
        game.Clock.Error = error;
        game.StartOn(Device);
        WayHome.Find(Deeds);
        for (int deed = 0; deed < DeedsBetweenTurns; deed++) monkey.Act();
        game.Clock.Error = default;
        Deeds.Add("starts with the right time again");
        game.StartOn(Device);
        outing = new("what was cut off", "Start, OK", dice);
    }

    /// <summary>Somebody sets it during play, or puts it right. The program can't tell that from a sleep.</summary>
    private void SetClock(TimeSpan error)
    {
        Deeds.Add($"has a clock that is off by {error.TotalHours:0} hours from now on");
        game.Clock.Error = error;
    }

    private void Skip(TimeSpan time)
    {
        if (time <= TimeSpan.Zero) return;
        weather.Clear();
        string length = FormattableString.Invariant($"{time.Days}d{time.Hours}h{time.Minutes}m{time.Seconds}s");
        Deeds.Add("skips " + length);
        Play("skip " + length);
    }

    private void CalmDown()
    {
        weather.Clear();
        WayHome.Find(Deeds);
        TellRequests();

        // By then, the client has asked once more for what it was refused.
        Play("skip 2m");
        WayHome.Find(Deeds);
        game.Clock.IsStopped = true;
        for (int frame = 0; frame < FramesToSettle; frame++) Step();
        game.Clock.IsStopped = false;
        LogQueue.Drain();
        Assert.True(!game.Faults.Any(), string.Join('\n', game.Faults));
        List<string> differences = game.Differences();
        Assert.True(differences.Count == 0, string.Join('\n', differences));
    }

    private T Any<T>(IEnumerable<T> all)
    {
        T[] choice = [.. all];
        return choice[dice.Next(choice.Length)];
    }
}
