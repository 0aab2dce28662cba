using System.Collections;

namespace Hearth;

/// <summary>
/// A named thing in the scene: a place, components and children. In a layout it is written as a tree:
/// <code>new SceneObject("Title", 0, 540) { new Label { Text = "Store room" }, new SceneObject("Icon") { ... } }</code>
/// </summary>
public sealed partial class SceneObject : IEnumerable
{
    private readonly List<SceneComponent> components = new(2);
    private readonly List<SceneObject> children = [];
    private bool active = true, asleep;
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

    public IReadOnlyList<SceneComponent> Components => components;

    /// <summary>Own switch; what counts is <see cref="ActiveInTree"/>.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsGone) return;
            active = value;
            TellActivity();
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
        components.Add(part);
        if (ActiveInTree && !asleep) Wake(part);
    }

    public void Add(SceneObject child) => child.SetParent(this, Keep.Local);

    public void Remove(SceneComponent part)
    {
        if (part.Owner != this || part.IsGone) return;
        StopTasks(part);
        if (part.IsCreated)
        {
            if (ActiveInTree) Scene.Call(part, Callback.Deactivated);
            Scene.Call(part, Callback.Destroyed);
        }

        part.IsGone = true;
        components.Remove(part);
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
        if (IsGone) return;
        IsLeaving = true;
        if (ActiveInTree)
        {
            active = false;
            TellActivity();
        }

        StopTasks(null);
        Detach();
        Bury();
    }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    public override string ToString() => IsGone ? $"{Name} (destroyed)" : Path;

    /// <summary>Names from the root down, joined by "/".</summary>
    public string Path => Parent is null ? Name : Parent.Path + "/" + Name;

    /// <summary>Runs Created where it is due: parents first, then the children in their order.</summary>
    internal void WakeTree()
    {
        asleep = false;
        if (!ActiveInTree) { foreach (SceneObject child in children) child.EndSleep(); return; }
        for (int i = 0; i < components.Count; i++) Wake(components[i]);
        for (int i = 0; i < children.Count; i++) children[i].WakeTree();
    }

    private void EndSleep()
    {
        asleep = false;
        foreach (SceneObject child in children) child.EndSleep();
    }

    private void Wake(SceneComponent part)
    {
        if (part.IsCreated || part.IsGone) return;
        part.IsCreated = true;
        Scene.Enlist(part);
        Scene.Call(part, Callback.Created);
        if (ActiveInTree && !part.IsGone) Scene.Call(part, Callback.Activated);
    }

    private void TellActivity()
    {
        bool now = active && (Parent is null || Parent.ActiveInTree) && !IsGone;
        if (now == ActiveInTree) return;
        ActiveInTree = now;
        if (!now) PauseOrStopTasks();
        for (int i = 0; i < components.Count && ActiveInTree == now; i++)
        {
            SceneComponent part = components[i];
            if (part.IsCreated) Scene.Call(part, now ? Callback.Activated : Callback.Deactivated);
            else if (now && !asleep) Wake(part);
        }

        for (int i = 0; i < children.Count && ActiveInTree == now; i++) children[i].TellActivity();
    }

    private void Bury()
    {
        for (int i = children.Count - 1; i >= 0; i--)
        {
            children[i].StopTasks(null);
            children[i].Bury();
        }

        for (int i = 0; i < components.Count; i++)
        {
            SceneComponent part = components[i];
            if (part.IsCreated && !part.IsGone) Scene.Call(part, Callback.Destroyed);
            part.IsGone = true;
        }

        IsGone = IsLeaving = true;
    }
}
