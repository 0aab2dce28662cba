/*
 * Moves a running game's date past the start and the end of a visit and checks what the lobby
 * wears: Lobby_01 at first, Lobby_02 after 15 days, and Lobby_01 again 4 days later.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.WorldTests;

public sealed class SummerTests : IDisposable
{
    private const int DaysToBeachDay = 15, DaysOfBeachDay = 4;

    private readonly PlayedGame game = new();

    private static LevelActor Lobby => Game.PlayerData.LevelManager.LobbyLevel!.LvRendering!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheLobbyDressesUpForTheVisitAndTakesItOffWithEverybodyInIt()
    {
        game.StartOn("device");
        EnterAs("mid");
        LevelActor lobby = Lobby;
        Assert.Equal("Lobby_01", lobby.Dress);
        Play($"skip {DaysToBeachDay}d", "wait 5");
        Assert.Equal("Lobby_02", lobby.Dress);
        Play($"skip {DaysOfBeachDay}d", "wait 5");
        Assert.Equal("Lobby_01", lobby.Dress);
        // The dress must change on the living actor; a rebuilt lobby would be another object.
        Assert.Same(lobby, Lobby);
    }
}
