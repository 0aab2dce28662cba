using Hearth;
using Orvane.Network.API.Definitions.PacketInfo;
using Orvane.Network.API.Definitions.Types;
using Quillmoor.Tests.App;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Storms;

/// <summary>
/// A wild finger goes through the whole game while requests get lost, late and refused, client and server restart and days fly by.
/// Whatever happens, there must be a way back to the inn, nothing may log an error, and client and server must agree.
/// </summary>
public sealed class Storm : IDisposable
{
    private const string Device = "device";
    private const int DeedsAGust = 80, DeedsBetweenTurns = 10, MostDeedsTold = 90, FramesToSettle = 60;

    private readonly string name;
    private readonly Random dice;
    private readonly PlayedGame game;
    private readonly Weather weather;
    private readonly Monkey monkey;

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
        game.AllowErrors($"({ServerFailureType.Unknown})");
        game.StartOn(Device);
        EnterAs(preset.ToString());
    }

    private List<string> Deeds => monkey.Actions;

    public void Blow(int gusts)
    {
        for (int gust = 1; gust <= gusts; gust++)
        {
            try
            {
                PlayGust();
                CalmDown();
            }
            catch (Exception problem)
            {
                // Its end would only hide this one.
                game.AllowErrors("");
                Assert.Fail($"{name}, gust {gust}: {problem}\nBefore that:\n{string.Join('\n', Deeds.TakeLast(MostDeedsTold))}");
            }
        }
    }

    public void Dispose() => game.Dispose();

    private void PlayGust()
    {
        // Each start takes the server's numbers, and with them whatever had gone apart.
        bool isMild = dice.Next(3) > 0;
        int blow = dice.Next(DeedsAGust);
        GoSomewhere();
        for (int deed = 0; deed < DeedsAGust; deed++)
        {
            if (deed % DeedsBetweenTurns == 0) Deeds.Add(weather.Turn(isMild));
            if (deed == blow) Strike(isMild);
            monkey.Act();
        }
    }

    /// <summary>Taps alone would spend most of the time at the door.</summary>
    private void GoSomewhere()
    {
        switch (dice.Next(4))
        {
            case 0:
                PlayerData player = GameInstance.Instance.PlayerData;
                string stage = Any(GameInstance.Instance.ScenarioDungeonStageSpec.SpecNameMap.Keys
                    .Where(player.ScenarioDungeonStageDataManager.IsUnlocked));
                Deeds.Add("enters " + stage);
                StageShortcut.Enter(stage, []);
                Play("wait 3");
                break;
            case 1:
                int direction = dice.Next(2) == 0 ? -1 : 1;
                Deeds.Add($"swipes {direction}");
                WayHome.Swipe(direction);
                Play("wait 1");
                break;
            default:
                Open("MenuCategory_");
                if (WayHome.ReachableOn("MenuItem_").Count > 0) Open("MenuItem_");
                break;
        }
    }

    private void Open(string menu)
    {
        TouchBox box = Any(WayHome.ReachableOn(menu));
        Deeds.Add("opens " + box.Owner.Path);
        Monkey.Tap(box);
        Play("wait .5");
    }

    /// <summary>What can happen in the middle of anything.</summary>
    private void Strike(bool isMild)
    {
        switch (dice.Next(isMild ? 1 : 0, 6))
        {
            case 0:
                Deeds.Add("the client starts anew");
                game.StartOn(Device);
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
        }
    }

    private void Skip(TimeSpan time)
    {
        // Nobody waits for days at the door.
        if (!GameInitializer.IsInitialized) return;
        weather.Clear();
        string length = FormattableString.Invariant($"{time.Days}d{time.Hours}h{time.Minutes}m");
        Deeds.Add("skips " + length);
        Play("skip " + length);
    }

    private void CalmDown()
    {
        weather.Clear();
        WayHome.Find(Deeds);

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
