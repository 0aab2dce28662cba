/*
 * Checks that some rooms are still unpainted when the game starts, and that none are left once
 * EnterAs returns.
 */
using Quillmoor.Art.Rooms;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AppTests;

public sealed class HiddenRoomTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void RoomsOutOfViewArePaintedBeforeTheInnOpens()
    {
        // Drops room art kept from before, so that the painting has to happen within this test.
        LevelArt.Forget();
        game.StartOn("device");
        ILookup<bool, string>? rooms = null;
        // Looked at in every frame but kept only once, in the first frame where the game has
        // started.
        Loop.FrameBegins += () => rooms ??= GameInstance.Exists && Game.IsGameStarted ? Rooms() : null;
        EnterAs("late");
        Assert.Contains(SharedConstants.LevelName_Lobby, rooms![true]);
        Assert.Contains(SharedConstants.LevelName_InnOwnerRoom, rooms[false]);
        Assert.Empty(Rooms()[false]);
    }

    /// <summary>By whether they are painted.</summary>
    private static ILookup<bool, string> Rooms() =>
        Game.PlayerData.LevelManager.LevelIdMap.Values.ToLookup(IsPainted, level => level.Spec.UniqueName);

    /// <summary>
    /// IsValueCreated only asks. Reading the mesh's value would paint the room and spoil the
    /// answer.
    /// </summary>
    private static bool IsPainted(LevelData level) => level.LvRendering!.Owner.Child("Model")!.Get<MeshBody>()!.LateMesh!.IsValueCreated;
}
