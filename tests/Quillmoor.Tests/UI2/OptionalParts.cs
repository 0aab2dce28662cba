using System.Reflection;

namespace Quillmoor.Tests.UI2Tests;

/// <summary>
/// Watches the parts that a layout may leave out. One that every layout leaves out was forgotten, and one that none leaves out must not be
/// nullable, or nobody would see the next layout forget it.
/// </summary>
internal sealed class OptionalParts
{
    private readonly NullabilityInfoContext nullability = new();
    private readonly HashSet<FieldInfo> filled = [], leftOut = [];

    public IEnumerable<string> Faults() =>
    [
        .. leftOut.Except(filled).Select(field => $"no layout has {NameOf(field)}"),
        .. filled.Except(leftOut).Select(field => $"every layout has {NameOf(field)}, so it must not be nullable"),
    ];

    public void Note(SceneObject made)
    {
        foreach (SceneComponent part in made.FindAll<SceneComponent>(inactive: true))
            foreach (FieldInfo field in LayoutCheck.PartsOf(part).Where(field => nullability.Create(field).ReadState == NullabilityState.Nullable))
                (field.GetValue(part) is null ? leftOut : filled).Add(field.DeclaringType!.GetField(field.Name)!);
    }

    /// <summary>For a component that the game also makes without any layout.</summary>
    public void NoteBare<T>() => leftOut.UnionWith(typeof(T).GetFields(BindingFlags.Instance | BindingFlags.Public));

    private static string NameOf(FieldInfo field) => $"{field.DeclaringType!.Name}.{field.Name}";
}
