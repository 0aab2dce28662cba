namespace Quillmoor;

/// <summary>One commission on the player's list.</summary>
public sealed class PubRequest(long instanceId, int specIndex)
{
    public long InstanceID => instanceId;

    public PubRequestSpec Spec { get; } = Game.PubRequestSpecManager.FindRequestByIndex(specIndex)!;

    public int CurrentProgress { get; set; }

    public UTCDateTime RequestEndTime { get; set; } = TimeManager.Now;

    /// <summary>Accepted, and not yet handed in.</summary>
    public bool IsPurchased { get; set; }

    /// <summary>Handed in.</summary>
    public bool IsCompleted { get; set; }

    public bool IsCanceled { get; set; }

    public bool IsGoalReached => PubRequestDataManager.CheckRequestCompleted(Spec, CurrentProgress);
}
