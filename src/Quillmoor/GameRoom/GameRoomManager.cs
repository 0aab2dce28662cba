namespace Quillmoor;

[Awaits("Game room")]
public sealed class GameRoomManager
{
    /// <summary>The seat at a machine; one for each seat of the room, in their order.</summary>
    public sealed class Sit
    {
        public long instanceId;
        public SceneObject SitMain, SitInit;
        public HeroData? usingHero;
        public bool complete, startGame;
    }

    public bool IsExistEmptySit(LevelData lvData) => false;

    public Sit? ReserveSit(HeroData hero) => null;

    public void StartGame(Sit sit) { }

    public void ForceToExitGame(Sit sit) { }

    public void EndGame(Sit sit) { }

    public void ResetGuests() { }

    public void ResetClearingHouse() { }

    /// <summary>Registers the seats of a game room that has been built.</summary>
    public void AddSit(GameRoom_01_Actor gameRoom) { }
}
