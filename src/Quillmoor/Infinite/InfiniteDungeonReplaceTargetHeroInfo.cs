namespace Quillmoor;

/// <summary>Where and how a hero stood who is swapped out of a fight.</summary>
public sealed class InfiniteDungeonReplaceTargetHeroInfo
{
    public ActorFoeType FoeType;
    public Vector3 Position;
    public int FormationIndex;
    public Vector3 EulerAngles;
    public ActorStatus? Status;
}
