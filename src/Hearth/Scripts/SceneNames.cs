namespace Hearth;

/// <summary>Finds what can be seen of the scene by names, as scripts write them.</summary>
public static class SceneNames
{
    private const string Copy = "(Clone)";

    /// <summary>The active objects whose name, or the type of one of their components, ends a path of names.</summary>
    public static List<SceneObject> FindAll(string path)
    {
        string[] names = path.Split('/');
        List<SceneObject> found = [];
        foreach (SceneObject root in Scene.Roots) Collect(root, names, known: 0, found);
        return found;
    }

    /// <summary>What the labels at and below it say, without colours and on one line.</summary>
    public static IEnumerable<string> TextsOf(SceneObject thing) => thing.FindAll<Label>()
        .Where(label => label is { FinalAlpha: > 0, Text.Length: > 0 })
        .Select(label => (label.ReadsMarkup ? Markup.Plain(label.Text) : label.Text).ReplaceLineEndings(" "));

    /// <summary>Where a finger would touch it, on the reference screen.</summary>
    public static Vector2 MiddleOf(SceneObject thing)
    {
        SceneObject touched = thing.Get<TouchBox>() is null && thing.Get<Widget>() is null && thing.Find<TouchBox>() is { } box ? box.Owner : thing;
        Area area = touched.Get<TouchBox>()?.Area ?? touched.Get<Widget>()?.Bounds ?? default;
        return Vector2.Transform(area.Middle, InterfaceRoot.PlaceOf(touched));
    }

    public static bool IsCalled(SceneObject thing, string name)
    {
        ReadOnlySpan<char> own = thing.Name;
        if (own.EndsWith(Copy, StringComparison.Ordinal)) own = own[..^Copy.Length];
        if (own.SequenceEqual(name) || thing.Name == name || IsNumbered(own, name)) return true;
        foreach (SceneComponent part in thing.Components)
            if (part.Enabled && part.GetType().Name == name) return true;
        return false;
    }

    /// <summary>One of many of a kind, as in "Slime_01-17".</summary>
    private static bool IsNumbered(ReadOnlySpan<char> own, string kind) =>
        own.StartsWith(kind, StringComparison.Ordinal) && own[kind.Length..] is ['-', .. var number] && long.TryParse(number, out _);

    private static void Collect(SceneObject at, string[] names, int known, List<SceneObject> found)
    {
        if (!at.ActiveInTree || at.Get<Widget>() is { FinalAlpha: <= 0 } || at.Get<Panel>() is { Alpha: <= 0 }) return;
        if (IsCalled(at, names[known]) && ++known == names.Length) found.Add(at);
        else
            for (int i = 0; i < at.Children.Count; i++) Collect(at.Children[i], names, known, found);
    }
}
