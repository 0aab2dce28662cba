/*
 * Copies a tree of scene objects with its components in two passes. CopyTree first builds the
 * objects and new components and enters each pair of original and copy in copies. Copy then
 * carries over the settings of each entered component, with Map turning references to entered
 * originals into their copies, and last calls CopiedFrom on the new component. The passes can't be
 * merged, as a setting may refer to a part that stands later in the tree. Settings are found by
 * reflection once per type.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Hearth;

/// <summary>Maps references from the original tree to its copy. What lies outside the tree stays as it is.</summary>
public sealed class CloneMap
{
    private const BindingFlags Visible = BindingFlags.Instance | BindingFlags.Public, Any = Visible | BindingFlags.NonPublic;
    private static readonly Dictionary<Type, Setting[]> Known = [];
    /// <summary>
    /// Compared by identity, so a type with its own Equals can't make two parts share one copy.
    /// Closures join the objects and components while settings are mapped.
    /// </summary>
    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    /// <summary>
    /// MayPointInside is false for value types, which are written over as they are, even a struct
    /// that holds a reference.
    /// </summary>
    private readonly record struct Setting(Func<object, object?> Read, Action<object, object?> Write, bool MayPointInside);

    /// <summary>The counterpart in the copy of an object, component, handler, list or array; everything else unchanged.</summary>
    public T CopyOf<T>(T value) => (T)Map(value)!;

    internal SceneObject Copy(SceneObject original)
    {
        SceneObject copy = CopyTree(original, original);
        // Loops over a snapshot, because MapClosure adds entries to copies while settings are
        // mapped.
        foreach ((object from, object to) in copies.ToArray())
        {
            if (from is not SceneComponent part) continue;
            foreach (Setting setting in SettingsOf(part.GetType()))
            {
                object? value = setting.Read(part);
                setting.Write(to, setting.MayPointInside ? Map(value) : value);
            }

            ((SceneComponent)to).CopiedFrom(part, this);
        }

        return copy;
    }

    private object? Map(object? value)
    {
        switch (value)
        {
            case null or string: return value;
            case SceneObject or SceneComponent: return copies.GetValueOrDefault(value, value);
            case Delegate handler:
                // Handlers are mapped one by one and joined again in their order: one on a copied
                // component is bound to the copy, one on something outside stays.
                return handler.GetInvocationList().Select(MapHandler).Aggregate(default(Delegate), Delegate.Combine);
            case Array array:
                Array copy = (Array)array.Clone();
                // Only arrays of one dimension with reference elements are mapped; others keep the
                // elements of the shallow clone.
                if (copy.Rank == 1 && !copy.GetType().GetElementType()!.IsValueType)
                    for (int i = 0; i < copy.Length; i++) copy.SetValue(Map(copy.GetValue(i)), i);
                return copy;
            case IList list when IsList(list.GetType()):
                IList same = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (object? item in list) same.Add(Map(item));
                return same;
            default: return IsClosure(value) ? MapClosure(value) : value;
        }
    }

    private Delegate MapHandler(Delegate one)
    {
        // Handlers of static methods have no target and come back unchanged, as do those on
        // ordinary objects.
        object? target = one.Target is SceneObject or SceneComponent || IsClosure(one.Target) ? Map(one.Target) : one.Target;
        return ReferenceEquals(target, one.Target) ? one : one.Method.CreateDelegate(one.GetType(), target);
    }

    /// <summary>A closure that has captured something of the tree is copied with it; any other stays shared, with all its variables.</summary>
    private object MapClosure(object closure)
    {
        if (copies.TryGetValue(closure, out object? known)) return known;
        if (!PointsInside(closure, seen: new(ReferenceEqualityComparer.Instance))) return closure;
        // Entered before its variables are filled, so that a closure reached again through its own
        // variables, or through a second handler, yields this copy instead of recursing without
        // end.
        object copy = copies[closure] = RuntimeHelpers.GetUninitializedObject(closure.GetType());
        foreach (FieldInfo variable in closure.GetType().GetFields(Any))
        {
            object? value = variable.GetValue(closure);
            // A variable that leads to nothing in the tree stays shared, even a list. Each test
            // needs a fresh set, as PointsInside answers false for what it has already seen.
            variable.SetValue(copy, PointsInside(value, seen: new(ReferenceEqualityComparer.Instance)) ? Map(value) : value);
        }

        return copy;
    }

    private bool PointsInside(object? value, HashSet<object> seen) => value switch
    {
        null or string or ValueType => false,
        SceneObject or SceneComponent => copies.ContainsKey(value),
        _ when !seen.Add(value) => false,
        Delegate handler => handler.GetInvocationList().Any(one => PointsInside(one.Target, seen)),
        IList list => list.Cast<object?>().Any(item => PointsInside(item, seen)),
        _ => IsClosure(value) && value.GetType().GetFields(Any).Any(variable => PointsInside(variable.GetValue(value), seen)),
    };

    private static bool IsClosure(object? value) => value?.GetType().IsDefined(typeof(CompilerGeneratedAttribute), inherit: false) == true;

    private static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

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
            // The root stays the same through the recursion, since the maker of a part may sit
            // anywhere in the copied tree, not just on this object.
            if (MadeInside(part.MadeIn, root)) continue;
            // Needs a public constructor without parameters.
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
        // Read-only fields are left out except lists, which reflection can still replace with the
        // mapped copy.
        IEnumerable<Setting> fields = type.GetFields(Visible).Where(field => !field.IsInitOnly || IsList(field.FieldType)).Select(SettingOf);
        IEnumerable<Setting> properties = type.GetProperties(Visible).Select(SettingOf).OfType<Setting>();
        return Known[type] = [.. fields, .. properties];
    }

    private static Setting SettingOf(FieldInfo field) => new(field.GetValue, field.SetValue, !field.FieldType.IsValueType);

    /// <summary>The engine's setters are made to be called at any time. The game's may not be, so what they have stored is copied.</summary>
    private static Setting? SettingOf(PropertyInfo property)
    {
        if (property.GetIndexParameters().Length > 0 || property.IsDefined(typeof(NotCopiedAttribute))) return null;
        bool isSettable = property is { GetMethod.IsPublic: true, SetMethod.IsPublic: true };
        if (property.DeclaringType!.Assembly == typeof(SceneComponent).Assembly)
            return isSettable ? new(property.GetValue, property.SetValue, !property.PropertyType.IsValueType) : null;
        // An auto-property has such a field, and writing it bypasses the setter. A property that
        // only computes its value has none and is skipped.
        FieldInfo? stored = property.DeclaringType.GetField($"<{property.Name}>k__BackingField", Any);
        return isSettable && stored is not null ? SettingOf(stored) : null;
    }
}

/// <summary>For properties that only show what other settings make, or that each copy must find for itself.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class NotCopiedAttribute : Attribute;
