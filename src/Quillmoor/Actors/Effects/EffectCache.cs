namespace Quillmoor;

/// <summary>Keeps effects that were put aside, by name. The last one parked is the first to be used again.</summary>
public sealed class EffectCache : SceneComponent
{
    private readonly Dictionary<string, Stack<EffectDestroyTimer>> objectCache = [];

    /// <summary>An effect without an <see cref="EffectDestroyTimer"/> is always new, and keeps its name.</summary>
    public SceneObject GetNewInstance(string name, Func<SceneObject> template)
    {
        SceneObject effect = TakeParked(name) ?? Scene.Build(template);
        if (effect.Get<EffectDestroyTimer>() is not { } timer) return effect;
        effect.Name = name;
        timer.IsManagedByCache = true;
        timer.ResetElapsedTime();
        return effect;
    }

    public void ReleaseEffect(EffectDestroyTimer? timer)
    {
        if (!timer.Exists()) return;
        if (!objectCache.TryGetValue(timer.Owner.Name, out Stack<EffectDestroyTimer>? parked)) objectCache[timer.Owner.Name] = parked = [];
        parked.Push(timer);
        timer.Owner.Active = false;
    }

    private SceneObject? TakeParked(string name)
    {
        if (!objectCache.TryGetValue(name, out Stack<EffectDestroyTimer>? parked)) return null;
        while (parked.TryPop(out EffectDestroyTimer? timer))
        {
            if (!timer.Exists()) continue;
            timer.Owner.Active = true;
            timer.Owner.Get<Effect>()?.Play();
            return timer.Owner;
        }

        return null;
    }
}
