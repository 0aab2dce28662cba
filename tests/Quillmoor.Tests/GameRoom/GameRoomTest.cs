/*
 * Gives the game room tests a running game and an account whose inn has that room. The constructor
 * enters the game and adds the room and medals on the server, so a derived test can call Open at
 * once. Medals and Room read the client's side.
 */
using Quillmoor.Server.Players;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.GameRoomTests;

/// <summary>A small inn with a game room of three machines, and medals to spend there.</summary>
public abstract class GameRoomTest : IDisposable
{
    private const int StartMedals = 5000;

    private protected readonly PlayedGame game = new(patches: true);

    protected GameRoomTest()
    {
        game.StartOn("device");
        game.EnterAs(AccountPreset.New, (realm, player) =>
        {
            // GameMachineTests counts three machines on this level.
            Floors.Add(realm, player, LevelType.GameRoom).Level = 3;
            realm.Wallet.Earn(player, CostType.Medal, StartMedals);
        });
    }

    protected static long Medals => PlayedGame.Account.GameRoomMedal;

    protected static LevelData Room => Game.PlayerData.LevelManager.FindLevel(LevelType.GameRoom)!;

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void Open(string page) => Play("tap MenuCategory_Inn", "tap MenuItem_GameRoom", $"tap {page} tab/Picture", "wait 1");
}
