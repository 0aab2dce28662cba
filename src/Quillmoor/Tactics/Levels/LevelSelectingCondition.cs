namespace Quillmoor;

/// <summary>Chooses where MoveToLevel will lead, and reserves a place there. It should stand last in an If: the place stays reserved.</summary>
public abstract class LevelSelectingCondition : TacticsConditionBase
{
    protected static LevelDataManager Levels => Game.PlayerData.LevelManager;

    public sealed override TacticsReturn Evaluate(TacticsContext context)
    {
        if (Select(context.OwnerActor) is not { } level) return TacticsReturn.Failed;
        context.OwnerActor.ReserveLevelToMoveIn(level);
        return TacticsReturn.Success;
    }

    /// <summary>An inn has only one level of these types.</summary>
    protected static bool IsUnique(LevelType type) => type is LevelType.Lobby or LevelType.DungeonGate;

    protected static int RandomIndex(List<LevelData> levels) => Game.RandomGenerator.Next() % levels.Count;

    protected abstract LevelData? Select(HeroActor actor);
}
