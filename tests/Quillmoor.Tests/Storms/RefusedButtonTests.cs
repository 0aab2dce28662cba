using Hearth;
using Orvane.Network.API.Definitions.PacketInfo;
using Orvane.Network.API.Definitions.Types;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Storms;

/// <summary>Goes the ways to all buttons, while the server refuses everything at first, or takes its time.</summary>
public sealed class RefusedButtonTests : IDisposable
{
    private const int FramesUntilAnswer = 100;

    private readonly PlayedGame game = new();
    private readonly Random dice = new(1);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(AccountPreset.Mid, ScreenType.ScenarioDungeon)]
    [InlineData(AccountPreset.Mid, ScreenType.Inn)]
    [InlineData(AccountPreset.Late, ScreenType.Exploration)]
    [InlineData(AccountPreset.Late, ScreenType.Inn)]
    public void ARefusalEndsARequestAndNotTheEvening(AccountPreset preset, ScreenType screen)
    {
        GoEverywhere(preset, screen, () => game.Proxy.RefuseOnce(ServerFailureType.NoSpec));

        // By then, the client has asked once more for what it can't do without.
        Play("skip 2m");
    }

    [Theory]
    [InlineData(AccountPreset.Mid, ScreenType.ScenarioDungeon)]
    [InlineData(AccountPreset.Late, ScreenType.Inn)]
    public void ALateAnswerFindsItsPlace(AccountPreset preset, ScreenType screen)
    {
        GoEverywhere(preset, screen, () =>
        {
            Loop.FrameBegins -= Fidget;
            Loop.FrameBegins += Fidget;
            game.Proxy.Delay(FramesUntilAnswer);
        });
    }

    private void GoEverywhere(AccountPreset preset, ScreenType screen, Action turnWeather)
    {
        game.StartOn("device");
        EnterAs(preset.ToString());
        GameInstance evening = GameInstance.Instance;
        foreach ((_, string name, string way) in Outing.All.Where(outing => outing.From == screen))
        {
            // What was refused opens at the next attempt, and leads on to the next refusal.
            int refused;
            do
            {
                refused = game.Proxy.RefusedCount;
                Go(screen, name, way, turnWeather);
                Assert.True(evening == GameInstance.Instance, $"The game has started anew on the way to {name}.");
            }
            while (game.Proxy.RefusedCount > refused);
        }
    }

    private void Go(ScreenType screen, string name, string way, Action turnWeather)
    {
        List<string> deeds = [];
        if (screen != ScreenType.Inn) WayHome.Swipe(screen == ScreenType.Exploration ? 1 : -1);
        turnWeather();
        for (Outing outing = new(name, way, dice); !outing.IsOver;) deeds.Add(outing.GoOn());
        Outing.SeeThrough();
        WayHome.Find(deeds);
        game.Proxy.ClearRules();
    }

    /// <summary>Whoever has to wait tries the back key.</summary>
    private void Fidget()
    {
        if (game.Proxy.HeldCount > 0 && dice.Next(FramesUntilAnswer * 2) == 0) Touch.Press(Key.Back);
    }
}
