namespace Quillmoor;

/// <summary>Where and how a hero stood who is swapped out of a fight.</summary>
public sealed class InfiniteDungeonReplaceTargetHeroInfo
{
    public ActorFoeType FoeType;
    public Vector3 Position;
    public int FormationIndex;
    public Vector3 EulerAngles;
    public ActorStatus? Status;

    /// <param name="hero">Must have a body.</param>
    public static InfiniteDungeonReplaceTargetHeroInfo Of(HeroData hero)
    {
        HeroActor body = hero.Actor!;
        return new()
        {
            FoeType = hero.FoeType,
            Position = body.Position,
            FormationIndex = body.FormationIndex,
            EulerAngles = body.Owner.Angles,
            Status = body.Status,
        };
    }
}
