namespace Quillmoor;

/// <summary>One of the machines that heroes play for medals.</summary>
public sealed class GameMachine(GameRoom_01_Actor gameroom, int index)
{
    public GameRoom_01_Actor Gameroom => gameroom;

    public int GameMachineIndex => index;

    /// <summary>Null while the machine is free.</summary>
    public HeroData? User { get; private set; }

    public UTCDateTime StartTime { get; private set; }

    public UTCDateTime FinishTime { get; private set; }

    public void SetUser(HeroData user, UTCDateTime startTime, UTCDateTime finishTime)
    {
        User = user;
        StartTime = startTime;
        FinishTime = finishTime;
    }

    public void Clear() => User = null;
}
