namespace Hearth;

/// <summary>What a change of parent leaves as it is. The scale always stays.</summary>
public enum Keep
{
    /// <summary>The place, turn and size in the world.</summary>
    World,

    /// <summary>The local values.</summary>
    Local,

    /// <summary>Position becomes 0, the world rotation stays.</summary>
    Rotation,

    /// <summary>Position becomes 0 and the local rotation none.</summary>
    Scale,
}

public sealed partial class SceneObject
{
    public void SetParent(SceneObject? parent, Keep keep = Keep.World)
    {
        if (isEnding || parent is { IsGone: true }) return;
        for (SceneObject? up = parent; up is not null; up = up.Parent)
            if (up == this) throw new InvalidOperationException($"'{Name}' can't be put below itself.");

        (Vector3 position, Quaternion rotation, Vector3 size) = keep == Keep.Local ? default : (Position, Rotation, WorldScale);
        if (Parent != parent || parent is null)
        {
            Detach();
            Parent = parent;
            if (parent is null) Scene.AddRoot(this);
            else if (parent.children == None) parent.children = [this];
            else parent.children.Add(this);
        }

        MoveAll();
        switch (keep)
        {
            case Keep.World:
                Rotation = rotation;
                LocalScale = parent is null ? size : Maths.Divide(size, parent.WorldScale);
                Position = position;
                break;
            case Keep.Rotation:
                LocalPosition = default;
                Rotation = rotation;
                break;
            case Keep.Scale:
                LocalPosition = default;
                LocalRotation = Quaternion.Identity;
                break;
        }

        NotifyActivity();
        if (parent is { asleep: false } && asleep && !Scene.IsBuilding) WakeTree();
    }

    /// <summary>The place among the siblings; the last one is drawn last where depths are equal.</summary>
    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
        }
    }

    public bool IsBelow(SceneObject other)
    {
        for (SceneObject? up = this; up is not null; up = up.Parent)
            if (up == other) return true;
        return false;
    }

    /// <summary>A component on this object, also by base class or interface; null if there is none.</summary>
    public T? Get<T>() where T : class
    {
        foreach (SceneComponent part in Components)
            if (part is T found && !part.IsGone) return found;
        return null;
    }

    /// <summary>The component, made if the object has none.</summary>
    public T GetOrAdd<T>() where T : SceneComponent, new() => Get<T>() ?? Add<T>();

    /// <summary>First component on this object or below it, depth first in the order of siblings.</summary>
    public T? Find<T>(bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInTree) return null;
        if (Get<T>() is { } own) return own;
        foreach (SceneObject child in children)
            if (child.Find<T>(inactive) is { } found) return found;
        return null;
    }

    /// <summary>First component on this object or above it.</summary>
    public T? FindAbove<T>() where T : class
    {
        for (SceneObject? up = this; up is not null; up = up.Parent)
            if (up.Get<T>() is { } found) return found;
        return null;
    }

    public List<T> FindAll<T>(bool inactive = false) where T : class
    {
        List<T> found = [];
        FindAll(found, inactive);
        return found;
    }

    public void FindAll<T>(List<T> into, bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInTree) return;
        foreach (SceneComponent part in Components)
            if (part is T found && !part.IsGone) into.Add(found);
        foreach (SceneObject child in children) child.FindAll(into, inactive);
    }

    /// <summary>A direct child by its exact name.</summary>
    public SceneObject? Child(string name)
    {
        foreach (SceneObject child in children)
            if (child.Name == name) return child;
        return null;
    }

    /// <summary>This object or the first one below it that fits, depth first.</summary>
    public SceneObject? FindObject(Func<string, bool> name, bool inactive = true)
    {
        if (!inactive && !ActiveInTree) return null;
        if (name(Name)) return this;
        foreach (SceneObject child in children)
            if (child.FindObject(name, inactive) is { } found) return found;
        return null;
    }

    public SceneObject? FindObject(string name, bool inactive = true) => FindObject(other => other == name, inactive);

    /// <summary>All objects from this one down that fit, depth first.</summary>
    public List<SceneObject> FindObjects(Func<string, bool> name, bool inactive = true)
    {
        List<SceneObject> found = [];
        void Look(SceneObject at)
        {
            if (!inactive && !at.ActiveInTree) return;
            if (name(at.Name)) found.Add(at);
            foreach (SceneObject child in at.children) Look(child);
        }

        Look(this);
        return found;
    }

    public void SetLayerOfAll(int layer)
    {
        Layer = layer;
        foreach (SceneObject child in children) child.SetLayerOfAll(layer);
    }

    private void Detach()
    {
        if (Parent is null) Scene.RemoveRoot(this);
        else Parent.children.Remove(this);
        Parent = null;
    }
}
