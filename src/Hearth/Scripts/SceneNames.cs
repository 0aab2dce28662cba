using System.Numerics;

namespace Hearth;

/// <summary>Finds what can be seen of the scene by names, as scripts write them.</summary>
internal static class SceneNames
{
    private const string Copy = "(Clone)";

    /// <summary>The first active object whose name, or the type of one of its components, ends a path of names.</summary>
    public static SceneObject? Find(string path)
    {
        string[] names = path.Split('/');
        foreach (SceneObject root in Scene.Roots)
            if (Find(root, names, 0) is { } found) return found;
        return null;
    }

    /// <summary>Where a finger would touch it, on the reference screen.</summary>
    public static Vector2 MiddleOf(SceneObject thing)
    {
        SceneObject touched = thing.Get<TouchBox>() is null && thing.Get<Widget>() is null && thing.Find<TouchBox>() is { } box ? box.Owner : thing;
        Area area = touched.Get<TouchBox>()?.Area ?? touched.Get<Widget>()?.Bounds ?? default;
        return Vector2.Transform(area.Middle, InterfaceRoot.PlaceOf(touched));
    }

    private static SceneObject? Find(SceneObject at, string[] names, int known)
    {
        if (!at.ActiveInTree || at.Get<Widget>() is { FinalAlpha: <= 0 } || at.Get<Panel>() is { Alpha: <= 0 }) return null;
        if (IsCalled(at, names[known]) && ++known == names.Length) return at;
        foreach (SceneObject child in at.Children)
            if (Find(child, names, known) is { } found) return found;
        return null;
    }

    private static bool IsCalled(SceneObject thing, string name)
    {
        ReadOnlySpan<char> own = thing.Name;
        if (own.EndsWith(Copy, StringComparison.Ordinal)) own = own[..^Copy.Length];
        if (own.SequenceEqual(name) || thing.Name == name) return true;
        foreach (SceneComponent part in thing.Components)
            if (part.Enabled && part.GetType().Name == name) return true;
        return false;
    }
}
