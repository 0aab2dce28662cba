/*
 * Tells whether an object or component is non-null and not gone; a component also needs a living
 * owner.
 */
using System.Diagnostics.CodeAnalysis;

namespace Hearth;

public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? thing) => thing is { IsGone: false };

    public static bool Exists([NotNullWhen(true)] this SceneComponent? part) => part is { IsGone: false, Owner.IsGone: false };
}
