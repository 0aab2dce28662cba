using System.Reflection;

namespace Hearth;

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
internal static class Callbacks
{
    private static readonly Dictionary<Type, int> Known = [];

    public static bool Has(SceneComponent part, Callback which)
    {
        Type type = part.GetType();
        if (!Known.TryGetValue(type, out int own))
        {
            foreach (Callback callback in Enum.GetValues<Callback>())
            {
                MethodInfo? method = type.GetMethod(callback.ToString(), BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []);
                if (method?.DeclaringType != typeof(SceneComponent)) own |= 1 << (int)callback;
            }

            Known[type] = own;
        }

        return (own & 1 << (int)which) != 0;
    }
}
