using System.Reflection;

namespace Quillmoor;

/// <summary>
/// Makes keywords by the names of their classes, wherever those stand: <c>Dice</c> is <see cref="TacticsConditionDice"/>. A keyword with
/// arguments has a static <c>Parse</c>; one without needs nothing but its class.
/// </summary>
internal static class TacticsKeywords
{
    public static TacticsConditionBase? CreateCondition(TacticsLexer lexer) =>
        Create<TacticsConditionBase>("Condition", lexer, arguments: [lexer]);

    public static TacticsActionBase? CreateAction(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) =>
        Create<TacticsActionBase>("Action", lexer, arguments: [labels, lexer]);

    private static T? Create<T>(string kind, TacticsLexer lexer, object[] arguments) where T : class
    {
        string keyword = lexer.NextToken();
        Type? type = keyword.All(IsNameLetter) ? typeof(T).Assembly.GetType($"{nameof(Quillmoor)}.Tactics{kind}{keyword}") : null;
        if (type is null)
        {
            DebugPellix.LogError($"Failed to {kind} class : '{lexer.LastToken}");
            return null;
        }

        if (type.GetMethod("Parse", BindingFlags.Public | BindingFlags.Static) is { } parse)
            return (T?)parse.Invoke(null, BindingFlags.DoNotWrapExceptions, binder: null, arguments, culture: null);
        if (type.IsSubclassOf(typeof(T)) && !type.IsAbstract) return (T?)Activator.CreateInstance(type);
        DebugPellix.LogError($"Failed to find {kind}.Parse method in {type.Name}");
        return null;
    }

    private static bool IsNameLetter(char letter) => char.IsAsciiLetterOrDigit(letter) || letter == '_';
}
