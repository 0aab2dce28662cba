/*
 * Animates float, Vector3 and Color properties that are found by reflection. The To overloads pass
 * their own kind of blending to Start, which checks the property, reads its present value as the
 * starting point and returns the tween. The move and scale helpers turn offsets into absolute
 * targets and go through To.
 */
using System.Reflection;

namespace Quillmoor;

/// <summary>Moves a property, given by its name, to a value in game time. A movement whose target is gone ends without a call.</summary>
public static class AdvanceAnimator
{
    private const string Position = nameof(SceneObject.LocalPosition), Scale = nameof(SceneObject.LocalScale);

    public static Tween To(object target, string property, float dest, float duration, Ease ease, Action? completeAction = null) =>
        Start(target, property, dest, duration, ease, completeAction, float.Lerp);

    public static Tween To(object target, string property, Vector3 dest, float duration, Ease ease, Action? completeAction = null) =>
        Start(target, property, dest, duration, ease, completeAction, Vector3.Lerp);

    public static Tween To(object target, string property, Color dest, float duration, Ease ease, Action? completeAction = null) =>
        Start(target, property, dest, duration, ease, completeAction, Color.Mix);

    public static Tween MoveTo(SceneObject thing, Vector3 offset, float duration) =>
        To(thing, Position, thing.LocalPosition + offset, duration, Ease.Linear);

    public static Tween ScaleTo(SceneObject thing, Vector3 offset, float duration) =>
        To(thing, Scale, thing.LocalScale + offset, duration, Ease.Linear);

    /// <summary>Jumps away by the offset and comes back.</summary>
    public static Tween MoveFrom(SceneObject thing, Vector3 offset, float duration)
    {
        // Read before the jump, as this is where the tween has to end.
        Vector3 home = thing.LocalPosition;
        thing.LocalPosition += offset;
        return To(thing, Position, home, duration, Ease.Linear);
    }

    public static Tween ScaleFrom(SceneObject thing, Vector3 offset, float duration)
    {
        Vector3 home = thing.LocalScale;
        // A scale of 1 with an offset of .2 jumps to 1.2 and shrinks back to 1.
        thing.LocalScale += offset;
        return To(thing, Scale, home, duration, Ease.Linear);
    }

    private static Tween Start<T>(object target, string name, T dest, float duration, Ease ease, Action? completeAction, Func<T, T, float, T> mix)
    {
        PropertyInfo? property = target.GetType().GetProperty(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.IgnoreCase);
        // The type must match exactly, since the setter becomes a typed delegate below: a float
        // for an int property throws.
        if (property?.SetMethod is not { } setter || property.PropertyType != typeof(T))
            throw new ArgumentException($"{target.GetType().Name} has no {typeof(T).Name} '{name}' that can be set.", nameof(name));
        T source = (T)property.GetValue(target)!;
        Action<T> set = setter.CreateDelegate<Action<T>>(target);
        // The tween belongs to the target object or to the component's object; any other target
        // gives it no owner.
        SceneObject? owner = target as SceneObject ?? (target as SceneComponent)?.Owner;
        // From 10 to 30, a part of .25 sets 15; at 1 the target value itself is set, so no
        // rounding is left over.
        Tween tween = Tween.Value(owner, 0, 1, duration, Clock.Game, part => set(part == 1 ? dest : mix(source, dest, part)), ease);
        return completeAction is null ? tween : tween.Then(completeAction);
    }
}
