/*
 * Joins several conditions into one. Parse collects them through TacticsSpecLoader until it meets
 * "Then", and Evaluate asks them in turn; an empty list passes.
 */
namespace Quillmoor;

/// <summary>All conditions up to "Then", in their order; those after the first that fails are not asked.</summary>
public sealed class TacticsConditionIf(List<TacticsConditionBase> conditions) : TacticsConditionBase
{
    public IReadOnlyList<TacticsConditionBase> Conditions => conditions;

    public static TacticsConditionIf? Parse(TacticsLexer lexer)
    {
        List<TacticsConditionBase> conditions = [];
        while (lexer.HasToken && lexer.PeekToken != "Then")
            if (TacticsSpecLoader.CreateCondition(lexer) is { } condition) conditions.Add(condition);
        // Takes "Then" itself off the lexer, so that reading can go on behind it.
        if (lexer.NextToken() == "Then") return new(conditions);
        LoggerQM.Error("[Tactics] If-Then mismatched");
        return null;
    }

    public override TacticsReturn Evaluate(TacticsContext context)
    {
        // Order matters, because a condition can act as well as ask: HasDoor stores its door
        // number even if a later condition fails.
        foreach (TacticsConditionBase condition in conditions)
            if (condition.Evaluate(context) != TacticsReturn.Success) return TacticsReturn.Failed;
        return TacticsReturn.Success;
    }
}
