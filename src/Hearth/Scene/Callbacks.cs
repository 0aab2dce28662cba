/*
 * Finds out by reflection which callbacks a component type overrides, and keeps the answer per
 * type as a bit mask.
 */
using System.Reflection;

namespace Hearth;

/// <summary>
/// The names must equal those of parameterless methods on SceneComponent, since Of looks them up by
/// name.
/// </summary>
internal enum Callback
{
    Created,
    Started,
    EachFrame,
    FixedStep,
    LateFrame,
    Activated,
    Deactivated,
    Destroyed,
}

/// <summary>Which callbacks a component type really has, so that the others cost nothing.</summary>
internal readonly record struct Callbacks(int Bits)
{
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly Dictionary<Type, Callbacks> Known = [];

    public static Callbacks Of(Type type)
    {
        if (Known.TryGetValue(type, out Callbacks known)) return known;
        int bits = 0;
        // An override inherited from a class in between counts too; Started alone gives 1 << 1 =
        // 2.
        foreach (Callback callback in Enum.GetValues<Callback>())
            if (type.GetMethod(callback.ToString(), Any, [])?.DeclaringType != typeof(SceneComponent)) bits |= 1 << (int)callback;
        return Known[type] = new(bits);
    }

    public bool Has(Callback which) => (Bits & 1 << (int)which) != 0;
}
