/*
 * Keeps the root objects and the lists by which components get their callbacks. Enlist puts a
 * component into Fresh and into the step lists that its own callbacks call for. StartFresh marks
 * it as started, and only then do StepAll, StepFixed and StepLate reach it through Pass. Call
 * makes these callbacks and logs what they throw. Destruction that is put off waits in Leaving or
 * Timed until RemoveLeaving, which also sweeps gone components out of the lists from time to time.
 */
namespace Hearth;

/// <summary>Everything that exists, and the callbacks that are due.</summary>
public static class Scene
{
    private static readonly List<SceneObject> RootObjects = [];
    private static readonly List<SceneComponent> Fresh = [], Stepped = [], Fixed = [], Late = [];
    private static readonly List<SceneObject> Leaving = [];
    private static readonly List<(SceneObject Thing, double At)> Timed = [];
    /// <summary>
    /// Depth of nested Build calls. Above zero, Build and SetParent wake nothing, so the outermost
    /// Build wakes the whole tree. Call sets it to zero during a callback, so that what a callback
    /// builds wakes at once.
    /// </summary>
    private static int building;

    /// <summary>Objects without a parent, oldest first.</summary>
    public static IReadOnlyList<SceneObject> Roots => RootObjects;

    /// <summary>Static state that belongs to a scene starts anew here: raised whenever the old objects have been removed.</summary>
    public static event Action? SceneReset;

    /// <summary>The component whose Created is running.</summary>
    internal static SceneComponent? Creating { get; private set; }

    internal static bool IsBuilding => building > 0;

    /// <summary>Builds a tree whole and wakes it afterwards, so that no Created sees half of it.</summary>
    public static SceneObject Build(Func<SceneObject> layout, SceneObject? parent = null)
    {
        SceneObject made;
        Novelties.Add();
        building++;
        try { made = layout(); }
        finally { building--; }

        // SetParent wakes the tree itself, if the parent is awake and no outer layout is running.
        if (parent is not null) made.SetParent(parent, Keep.Local);
        else if (!IsBuilding) made.WakeTree();
        return made;
    }

    /// <summary>First active component of a type in the whole scene.</summary>
    public static T? Find<T>(bool inactive = false) where T : class
    {
        foreach (SceneObject root in RootObjects)
            if (root.Find<T>(inactive) is { } found) return found;
        return null;
    }

    public static List<T> FindAll<T>(bool inactive = false) where T : class
    {
        List<T> found = [];
        foreach (SceneObject root in RootObjects) root.FindAll(found, inactive);
        return found;
    }

    /// <summary>Removes everything at once, lets static state start anew and builds the next scene.</summary>
    public static void Change(Action build)
    {
        // The order counts: handlers of SceneReset run after the old objects are destroyed and
        // before build, so they can't wipe what the new scene sets up.
        DestroyAll();
        Tween.KillAll();
        Guard(SceneReset);
        build();
    }

    internal static void AddRoot(SceneObject root) => RootObjects.Add(root);

    /// <summary>Searched from the end: what finds a parent is mostly the newest.</summary>
    internal static void RemoveRoot(SceneObject root)
    {
        int at = RootObjects.LastIndexOf(root);
        if (at >= 0) RootObjects.RemoveAt(at);
    }

    internal static void DestroyLater(SceneObject thing) => Leaving.Add(thing);

    internal static void DestroyLater(SceneObject thing, double at) => Timed.Add((thing, at));

    internal static void Enlist(SceneComponent part)
    {
        part.OwnCallbacks = Callbacks.Of(part.GetType());
        Fresh.Add(part);
        if (part.OwnCallbacks.Has(Callback.EachFrame)) Stepped.Add(part);
        if (part.OwnCallbacks.Has(Callback.FixedStep)) Fixed.Add(part);
        if (part.OwnCallbacks.Has(Callback.LateFrame)) Late.Add(part);
    }

    internal static void StartFresh()
    {
        // Count is read anew each round, so a part enlisted by a Started is started in this same
        // pass. Finished slots become null to keep the indexes steady; inactive or disabled parts
        // stay for a later pass.
        for (int i = 0; i < Fresh.Count; i++)
        {
            SceneComponent part = Fresh[i];
            if (part.IsGone)
            {
                Fresh[i] = null!;
                continue;
            }

            if (!part.ActiveInTree || !part.Enabled) continue;
            Fresh[i] = null!;
            part.IsStarted = true;
            Call(part, Callback.Started);
        }

        Fresh.RemoveAll(part => part is null);
    }

    internal static void StepAll() => Pass(Stepped, Callback.EachFrame);

    internal static void StepFixed() => Pass(Fixed, Callback.FixedStep);

    internal static void StepLate() => Pass(Late, Callback.LateFrame);

    internal static void RemoveLeaving()
    {
        for (int i = Timed.Count - 1; i >= 0; i--)
        {
            (SceneObject thing, double at) = Timed[i];
            // The margin absorbs rounding: an object due at 2.0 goes when the time is 1.9999995.
            // An entry whose object is already gone is dropped before its time.
            if (at > GameTime.Now + 1e-6 && !thing.IsGone) continue;
            Timed.RemoveAt(i);
            thing.Destroy();
        }

        // By index, because a Destroyed callback may append to Leaving; those objects go in the
        // same call.
        for (int i = 0; i < Leaving.Count; i++) Leaving[i].DestroyNow();
        Leaving.Clear();
        // Gone parts may stay listed until a sweep, since TakesSteps keeps Pass from calling them.
        if (GameTime.Frame % 32 == 0) Sweep();
    }

    internal static void Call(SceneComponent part, Callback which)
    {
        if (!part.OwnCallbacks.Has(which)) return;
        // Callbacks nest when a Created builds further objects, so the outer values are kept here
        // and put back at the end.
        SceneComponent? outer = Creating;
        int scope = building;
        building = 0;
        if (which == Callback.Created) Creating = part;
        try
        {
            switch (which)
            {
                case Callback.Created: part.Created(); break;
                case Callback.Started: part.Started(); break;
                case Callback.EachFrame: part.EachFrame(); break;
                case Callback.FixedStep: part.FixedStep(); break;
                case Callback.LateFrame: part.LateFrame(); break;
                case Callback.Activated: part.Activated(); break;
                case Callback.Deactivated: part.Deactivated(); break;
                case Callback.Destroyed: part.Destroyed(); break;
            }
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }

        building = scope;
        Creating = outer;
    }

    /// <summary>Calls every handler; one that throws is logged and ends alone.</summary>
    internal static void Guard(Action? handlers)
    {
        foreach (Action handler in Delegate.EnumerateInvocationList(handlers))
        {
            try { handler(); }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    internal static void Reset()
    {
        // Goes further than Change: waiting destructions are dropped, and the handlers run one
        // last time before they are forgotten.
        DestroyAll();
        Leaving.Clear();
        Timed.Clear();
        Sweep();
        Guard(SceneReset);
        SceneReset = null;
        building = 0;
        Creating = null;
    }

    /// <summary>What is added during a pass gets its first call in the next one.</summary>
    private static void Pass(List<SceneComponent> parts, Callback which)
    {
        int count = parts.Count;
        for (int i = 0; i < count; i++)
            if (parts[i].TakesSteps) Call(parts[i], which);
    }

    private static void DestroyAll()
    {
        FrameTask.StopAll();
        // Backwards, with the index checked again, because destroying one root can take other
        // roots out of the list.
        for (int i = RootObjects.Count - 1; i >= 0; i--)
            if (i < RootObjects.Count) RootObjects[i].DestroyNow();
    }

    private static void Sweep()
    {
        Fresh.RemoveAll(Gone);
        Stepped.RemoveAll(Gone);
        Fixed.RemoveAll(Gone);
        Late.RemoveAll(Gone);
    }

    private static readonly Predicate<SceneComponent> Gone = part => part.IsGone;
}
