using System.Collections.Concurrent;
using ChatServer.Definitions;
using Microsoft.AspNetCore.Http;
using Orvane.Network.API.Definitions.PacketInfo;
using Orvane.Network.API.Definitions.Types;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Storms;

/// <summary>Goes the ways to all buttons, while the server refuses everything when it is asked for it the first time.</summary>
public sealed class RefusedButtonTests : IDisposable
{
    private readonly PlayedGame game = new();
    private readonly ConcurrentDictionary<string, bool> refused = new();
    private readonly Random dice = new(1);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(AccountPreset.Mid, ScreenType.ScenarioDungeon)]
    [InlineData(AccountPreset.Late, ScreenType.Inn)]
    public void ARefusalEndsARequestAndNotTheEvening(AccountPreset preset, ScreenType screen)
    {
        game.StartOn("device");
        EnterAs(preset.ToString());
        GameInstance evening = GameInstance.Instance;
        foreach ((_, string name, string way) in Outing.All.Where(outing => outing.From == screen))
        {
            if (screen != ScreenType.Inn) WayHome.Swipe(-1);
            game.Proxy.On("/", RefuseOnce);
            List<string> deeds = [];
            for (Outing outing = new(name, way, dice); !outing.IsOver;) deeds.Add(outing.GoOn());
            game.Proxy.ClearRules();
            WayHome.Find(deeds);
            Assert.True(evening == GameInstance.Instance, $"The game has started anew: {string.Join("; ", deeds)}");
        }

        // By then, the client has asked once more for what it can't do without.
        Play("skip 2m");
        Assert.NotEmpty(refused);
    }

    private Task RefuseOnce(HttpContext http)
    {
        string path = http.Request.Path;
        if (path.StartsWith(ChatPaths.Root, StringComparison.Ordinal) || !refused.TryAdd(path, true)) return game.Proxy.Forward(http);
        http.Response.StatusCode = StatusCodes.Status400BadRequest;
        http.Response.Headers["failuretype"] = nameof(ServerFailureType.NoSpec);
        return Task.CompletedTask;
    }
}
