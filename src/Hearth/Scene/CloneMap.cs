using System.Collections;
using System.Reflection;

namespace Hearth;

/// <summary>Turns references from the original tree to its copy. What lies outside the tree stays as it is.</summary>
public sealed class CloneMap
{
    private const BindingFlags Visible = BindingFlags.Instance | BindingFlags.Public;
    private static readonly Dictionary<Type, Setting[]> Known = [];
    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    private readonly record struct Setting(Func<object, object?> Read, Action<object, object?> Write, bool MayPointInside);

    /// <summary>The counterpart in the copy of an object, component, handler, list or array; everything else unchanged.</summary>
    public object? Turn(object? value)
    {
        switch (value)
        {
            case null or string: return value;
            case SceneObject or SceneComponent: return copies.GetValueOrDefault(value, value);
            case MulticastDelegate handler:
                return handler.GetInvocationList().Select(Turn).Aggregate(default(Delegate), Delegate.Combine);
            case Array array:
                Array copy = (Array)array.Clone();
                if (copy.Rank == 1 && !copy.GetType().GetElementType()!.IsValueType)
                    for (int i = 0; i < copy.Length; i++) copy.SetValue(Turn(copy.GetValue(i)), i);
                return copy;
            case IList list when list.GetType().IsGenericType && list.GetType().GetGenericTypeDefinition() == typeof(List<>):
                IList same = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (object? item in list) same.Add(Turn(item));
                return same;
            default: return value;
        }
    }

    private Delegate Turn(Delegate one) =>
        one.Target is { } target && copies.TryGetValue(target, out object? copy) ? one.Method.CreateDelegate(one.GetType(), copy) : one;

    internal SceneObject Copy(SceneObject original)
    {
        SceneObject copy = CopyTree(original, original);
        foreach ((object from, object to) in copies)
        {
            if (from is not SceneComponent part) continue;
            foreach (Setting setting in SettingsOf(part.GetType()))
            {
                object? value = setting.Read(part);
                setting.Write(to, setting.MayPointInside ? Turn(value) : value);
            }

            ((SceneComponent)to).CopiedFrom(part, this);
        }

        return copy;
    }

    private SceneObject CopyTree(SceneObject from, SceneObject root)
    {
        SceneObject to = new(from.Name)
        {
            Layer = from.Layer,
            Active = from.Active,
            LocalPosition = from.LocalPosition,
            LocalRotation = from.LocalRotation,
            LocalScale = from.LocalScale,
        };
        copies[from] = to;
        foreach (SceneComponent part in from.Components)
        {
            if (MadeInside(part.MadeIn, root)) continue;
            SceneComponent same = (SceneComponent)Activator.CreateInstance(part.GetType())!;
            copies[part] = same;
            to.Add(same);
        }

        foreach (SceneObject child in from.Children)
            if (!MadeInside(child.MadeIn, root)) to.Add(CopyTree(child, root));
        return to;
    }

    /// <summary>What a Created of the tree has made will be made again by the copy's own.</summary>
    private static bool MadeInside(SceneComponent? maker, SceneObject root) => maker?.Owner is { } owner && owner.IsBelow(root);

    private static Setting[] SettingsOf(Type type)
    {
        if (Known.TryGetValue(type, out Setting[]? known)) return known;
        IEnumerable<Setting> fields = type.GetFields(Visible).Where(field => !field.IsInitOnly)
            .Select(field => new Setting(field.GetValue, field.SetValue, !field.FieldType.IsValueType));
        IEnumerable<Setting> properties = type.GetProperties(Visible)
            .Where(one => one.DeclaringType!.Assembly == typeof(SceneComponent).Assembly
                && one.GetMethod is { IsPublic: true } && one.SetMethod is { IsPublic: true } && one.GetIndexParameters().Length == 0
                && !one.IsDefined(typeof(NotCopiedAttribute)))
            .Select(one => new Setting(one.GetValue, one.SetValue, !one.PropertyType.IsValueType));
        return Known[type] = [.. fields, .. properties];
    }
}

/// <summary>For properties of engine components that only show what other settings make.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class NotCopiedAttribute : Attribute;
