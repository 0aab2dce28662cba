/*
 * Finds the level that the base class then reserves: the single one of a unique type, or the first
 * that fits, searched from a random start.
 */
namespace Quillmoor;

/// <summary>A level of a type that is open and has room.</summary>
public sealed class TacticsConditionSelectLevel(LevelType targetType) : LevelSelectingCondition
{
    public static TacticsConditionSelectLevel Parse(TacticsLexer lexer) => new(lexer.NextEnum<LevelType>());

    protected override LevelData? Select(HeroActor actor)
    {
        if (IsUnique(targetType)) return Levels.FindLevel(targetType) is { HasRoom: true } only ? only : null;
        List<LevelData> levels = Levels.FindLevels(targetType);
        // RandomIndex divides by the count, so an empty list has to leave here.
        if (levels.Count == 0) return null;
        int first = RandomIndex(levels);
        // Wraps round to try each level once: of three, starting at 2, the order is 2, 0, 1.
        for (int i = 0; i < levels.Count; i++)
            if (levels[(first + i) % levels.Count] is { HasRoom: true, LvRendering.IsLevelLocked: false } level) return level;
        return null;
    }
}
