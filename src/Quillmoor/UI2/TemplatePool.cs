namespace Quillmoor;

/// <summary>Uses copies of templates again, for things that come and go many times a second.</summary>
public sealed class TemplatePool
{
    private readonly Dictionary<string, Stack<SceneComponent>> parked = [];
    private readonly Dictionary<SceneComponent, string> templateOfTaken = [];

    /// <summary>Active, and otherwise as its last user has left it.</summary>
    public T Take<T>(string template, SceneObject parent) where T : SceneComponent
    {
        T part = (T?)TakeParked(template) ?? Templates.Create<T>(template, parent)!;
        if (part.Owner.Parent != parent) part.Owner.SetParent(parent, Keep.Local);
        part.Owner.Active = true;
        templateOfTaken[part] = template;
        return part;
    }

    /// <summary>Also for one that is being destroyed. What was not taken from here is destroyed.</summary>
    public void Release(SceneComponent part)
    {
        if (!templateOfTaken.Remove(part, out string? template))
        {
            part.Owner.Destroy();
            return;
        }

        if (!parked.TryGetValue(template, out Stack<SceneComponent>? spare)) parked[template] = spare = [];
        spare.Push(part);
        part.Owner.Active = false;
    }

    private SceneComponent? TakeParked(string template)
    {
        if (!parked.TryGetValue(template, out Stack<SceneComponent>? spare)) return null;
        while (spare.TryPop(out SceneComponent? part))
            if (part.Exists()) return part;
        return null;
    }
}
