using System.Collections;
using System.Collections.Immutable;

namespace Hearth;

/// <summary>
/// A named thing in the scene: a place, components and children. In a layout it is written as a tree:
/// <code>new SceneObject("Title", 0, 540) { new Label { Text = "Store room" }, new SceneObject("Icon") { ... } }</code>
/// </summary>
public sealed partial class SceneObject : IEnumerable
{
    private static readonly List<SceneObject> None = [];

    /// <summary>An own list only with the first child, which most never have.</summary>
    private List<SceneObject> children = None;

    private bool active = true, asleep, isEnding;
    internal readonly SceneComponent? MadeIn;
    internal bool IsGone, IsLeaving;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        MadeIn = Scene.Creating;
        asleep = Scene.IsBuilding;
        if (parent is null) Scene.AddRoot(this);
        else SetParent(parent, Keep.Local);
    }

    public SceneObject(string name, float x, float y, float z = 0) : this(name) => LocalPosition = new(x, y, z);

    public string Name { get; set; }

    public int Layer { get; set; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public ImmutableArray<SceneComponent> Components { get; private set; } = [];

    /// <summary>Own switch; what counts is <see cref="ActiveInTree"/>.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || isEnding) return;
            active = value;
            NotifyActivity();
        }
    }

    public bool ActiveInTree { get; private set; } = true;

    /// <summary>Adds a component. Its Created has run when this returns, unless a template is being built or the object is inactive.</summary>
    public T Add<T>() where T : SceneComponent, new()
    {
        T part = new();
        Add(part);
        return part;
    }

    public void Add(SceneComponent part)
    {
        if (part.Owner is not null) throw new InvalidOperationException($"{part.GetType().Name} already belongs to '{part.Owner.Name}'.");
        part.Owner = this;
        part.MadeIn = Scene.Creating;
        Components = Components.Add(part);
        Notify(part);
    }

    public void Add(SceneObject child) => child.SetParent(this, Keep.Local);

    public void Remove(SceneComponent part)
    {
        if (part.Owner != this || part.IsEnding) return;
        End(part);
        Components = Components.Remove(part);
    }

    /// <summary>Takes effect at the end of the frame; until then the object can be used.</summary>
    public void Destroy()
    {
        if (IsLeaving || IsGone) return;
        IsLeaving = true;
        Scene.DestroyLater(this);
    }

    /// <summary>Destroys the object after so many seconds of game time.</summary>
    public void Destroy(float seconds) => Scene.DestroyLater(this, GameTime.Now + seconds);

    /// <summary>Detaches and removes the object at once.</summary>
    public void DestroyNow()
    {
        if (isEnding) return;
        IsLeaving = isEnding = true;
        active = false;
        NotifyActivity();
        Detach();
        Bury();
    }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    public override string ToString() => IsGone ? $"{Name} (destroyed)" : Path;

    /// <summary>Names from the root down, joined by "/".</summary>
    public string Path => Parent is null ? Name : Parent.Path + "/" + Name;

    /// <summary>Runs Created where it is due: parents first, then the children in their order.</summary>
    internal void WakeTree() => NotifyTree(wakes: true);

    /// <summary>The whole tree is switched before anybody hears of it, so that a callback finds its children as they will be.</summary>
    private void NotifyActivity()
    {
        bool before = ActiveInTree;
        Switch();

        // Who hasn't woken yet has nothing to hear.
        if (!asleep || ActiveInTree != before) NotifyTree(wakes: false);
    }

    private void Switch()
    {
        bool now = active && (Parent is null || Parent.ActiveInTree) && !IsGone;
        if (now == ActiveInTree) return;
        ActiveInTree = now;
        foreach (SceneObject child in children) child.Switch();
    }

    /// <summary>Nobody is told anything twice, so a list that a callback has changed is simply walked again.</summary>
    private void NotifyTree(bool wakes)
    {
        if (wakes) asleep = false;
        if (!ActiveInTree) PauseOrStopTasks();
        for (int i = 0; i < Components.Length; i++)
        {
            SceneComponent part = Components[i];
            Notify(part);
            if (i >= Components.Length || Components[i] != part) i = -1;
        }

        for (int i = 0; i < children.Count; i++)
        {
            SceneObject child = children[i];
            if (wakes || child.active) child.NotifyTree(wakes);
            if (i >= children.Count || children[i] != child) i = -1;
        }
    }

    private void Notify(SceneComponent part)
    {
        if (!part.IsCreated && !part.IsEnding && ActiveInTree && !asleep)
        {
            part.IsCreated = true;
            Scene.Enlist(part);
            Scene.Call(part, Callback.Created);
        }

        bool isActive = part.IsCreated && !part.IsEnding && ActiveInTree;
        if (part.IsActivated == isActive) return;
        part.IsActivated = isActive;
        Scene.Call(part, isActive ? Callback.Activated : Callback.Deactivated);
    }

    private void End(SceneComponent part)
    {
        if (part.IsEnding) return;
        part.IsEnding = true;
        StopTasks(part);
        Notify(part);
        if (part.IsCreated) Scene.Call(part, Callback.Destroyed);
        part.IsGone = true;
    }

    private void Bury()
    {
        isEnding = true;
        StopTasks(null);
        for (int i = children.Count - 1; i >= 0; i--)
            if (i < children.Count && children[i] is { IsGone: false } child) child.Bury();
        for (int i = 0; i < Components.Length; i++)
        {
            SceneComponent part = Components[i];
            End(part);
            if (i >= Components.Length || Components[i] != part) i = -1;
        }

        IsGone = IsLeaving = true;
    }
}
