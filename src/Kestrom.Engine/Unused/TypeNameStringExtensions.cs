namespace Kestrom.Engine.Utilities;

public static class TypeNameStringExtensions
{
    /// <summary>The name with its generic arguments, as <c>Dictionary&lt;String, List&lt;Int32&gt;&gt;</c>.</summary>
    public static string GetReadableTypeName(this Type type, bool trimArgCount) =>
        type.IsGenericType ? Build(type, trimArgCount, new(type.GetGenericArguments())) : type.Name;

    // The arguments of a nested type begin with those of the types around it.
    private static string Build(Type type, bool trimArgCount, Queue<Type> arguments)
    {
        Type? outer = type.DeclaringType;
        string before = outer is null ? "" : Build(outer, trimArgCount, arguments) + "+";
        string name = trimArgCount ? type.Name.Split('`')[0] : type.Name;
        int count = type.GetGenericArguments().Length - (outer?.GetGenericArguments().Length ?? 0);
        if (count == 0) return before + name;
        IEnumerable<string> own = Enumerable.Range(0, count).Select(_ => arguments.Dequeue().GetReadableTypeName(trimArgCount));
        return $"{before}{name}<{string.Join(", ", own)}>";
    }
}
