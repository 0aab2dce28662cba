namespace Hearth;

/// <summary>Layouts in code under resource paths.</summary>
public static class Templates
{
    private static readonly Dictionary<string, Func<SceneObject>> Layouts = new(StringComparer.Ordinal);

    /// <summary>Asked for paths that no layout is registered under; bundles answer here.</summary>
    public static Func<string, Func<SceneObject>?>? Elsewhere { get; set; }

    public static IReadOnlyCollection<string> Paths => Layouts.Keys;

    public static void Register(string path, Func<SceneObject> layout) => Layouts[path] = layout;

    public static bool Has(string path) => Layouts.ContainsKey(path) || Elsewhere?.Invoke(path) is not null;

    /// <summary>
    /// Makes a copy named after the template with "(Clone)"; every Created in it has run when this returns.
    /// A missing template is logged once and gives null.
    /// </summary>
    public static SceneObject? Create(string path, SceneObject? parent = null)
    {
        if (!Layouts.TryGetValue(path, out Func<SceneObject>? layout) && (layout = Elsewhere?.Invoke(path)) is null)
        {
            Log.Once($"There is no template '{path}'.");
            return null;
        }

        return Scene.Build(
            () =>
            {
                SceneObject made = layout();
                made.Name += "(Clone)";
                return made;
            },
            parent);
    }

    /// <summary>Makes a copy and gives its component of a type.</summary>
    public static T? Create<T>(string path, SceneObject? parent = null) where T : class
    {
        if (Create(path, parent) is not { } made) return null;
        T? part = made.Find<T>(inactive: true);
        if (part is null) Log.Once($"The template '{path}' has no {typeof(T).Name}.");
        return part;
    }
}
