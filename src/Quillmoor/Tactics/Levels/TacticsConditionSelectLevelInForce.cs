namespace Quillmoor;

/// <summary>A level of a type, even if it is full or locked.</summary>
public sealed class TacticsConditionSelectLevelInForce(LevelType targetType) : LevelSelectingCondition
{
    public static TacticsConditionSelectLevelInForce Parse(TacticsLexer lexer) => new(lexer.NextEnum<LevelType>());

    protected override LevelData? Select(HeroActor actor)
    {
        if (IsUnique(targetType)) return Levels.FindLevel(targetType);
        return Levels.FindLevels(targetType) is [_, ..] levels ? levels[RandomIndex(levels)] : null;
    }
}
