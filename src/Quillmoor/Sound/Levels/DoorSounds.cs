namespace Quillmoor;

/// <summary>Lets few doors be heard at a time, those nearest to the camera first: a full inn opens one each second.</summary>
public sealed class DoorSounds
{
    private const double PauseSeconds = 6;

    private double nextTurn;
    private float nearest;

    /// <summary>To be asked when a door opens; whoever may be heard is heard closing too.</summary>
    /// <param name="nearness">The volume of its level, 1 before the camera.</param>
    public bool Admit(float nearness)
    {
        if (GameTime.RealNow < nextTurn && nearness <= nearest) return false;
        nextTurn = GameTime.RealNow + PauseSeconds;
        nearest = nearness;
        return true;
    }
}
