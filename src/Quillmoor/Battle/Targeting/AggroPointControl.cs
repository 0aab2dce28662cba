namespace Quillmoor;

/// <summary>Which foes have angered a body, and how much. Points never decay.</summary>
public sealed class AggroPointControl(HeroActor actor)
{
    /// <summary>For a fight outside any stage: without points nobody would become the target.</summary>
    private const float LeastFirstPoints = 1;

    private readonly OrderedDictionary<HeroActor, float> aggroPointMap = [];
    private HeroActor? maxAggroPointTarget;
    private Action<HeroActor>? onMaxAggroTargetSet, onMaxAggroTargetCleared;

    /// <summary>The living foe with the most points. Setting it tells nobody.</summary>
    public HeroActor? MaxAggroPointTarget
    {
        get
        {
            if (maxAggroPointTarget is null ? aggroPointMap.Count > 0 : !maxAggroPointTarget.IsLiving()) RefreshMaxAggroPointTarget();
            return maxAggroPointTarget;
        }
        set => maxAggroPointTarget = value;
    }

    /// <summary>Called with each foe that makes this body its target.</summary>
    public void Set_OnMaxAggroTargetSet(Action<HeroActor>? callback) => onMaxAggroTargetSet = callback;

    /// <summary>Called with each foe that turns away from this body.</summary>
    public void Set_OnMaxAggroTargetCleared(Action<HeroActor>? callback) => onMaxAggroTargetCleared = callback;

    public float PointsOf(HeroActor foe) => aggroPointMap.TryGetValue(foe, out float points) ? points : 0;

    public void AddPoint(float point, HeroActor target)
    {
        if (point <= 0) return;
        float total = PointsOf(target) + point;
        aggroPointMap[target] = total;
        CheckNexMaxAggroPointTarget(total, target);
    }

    /// <summary>Gives the stage's head start to the first foe of an empty table.</summary>
    public void AddFirstTarget(HeroActor target)
    {
        if (aggroPointMap.Count == 0) AddPoint(MathF.Max(LeastFirstPoints, target.ContainingLevel?.Stage?.StageSpec.AggroPoint ?? 0), target);
    }

    /// <summary>Drops the target; the points stay.</summary>
    public void Clear() => ChangeTarget(null);

    /// <summary>Forgets a foe that has left the fight alive.</summary>
    public void Remove(HeroActor foe)
    {
        if (aggroPointMap.Remove(foe) && maxAggroPointTarget == foe) RefreshMaxAggroPointTarget();
    }

    public void RefreshMaxAggroPointTarget()
    {
        for (int i = aggroPointMap.Count - 1; i >= 0; i--)
            if (!aggroPointMap.GetAt(i).Key.IsLiving()) aggroPointMap.RemoveAt(i);

        HeroActor? angriestAt = null;
        float most = 0;
        foreach ((HeroActor foe, float points) in aggroPointMap)
        {
            if (points <= most) continue;
            angriestAt = foe;
            most = points;
        }

        ChangeTarget(angriestAt);
    }

    public void CheckNexMaxAggroPointTarget(float point, HeroActor target)
    {
        if (maxAggroPointTarget is null || point > PointsOf(maxAggroPointTarget)) ChangeTarget(target);
    }

    public void CheckTargetChanged(HeroActor? oldTarget, HeroActor? newTarget)
    {
        if (oldTarget == newTarget) return;
        if (oldTarget.Exists()) oldTarget.AggroPointControl.onMaxAggroTargetCleared?.Invoke(actor);
        if (newTarget.Exists()) newTarget.AggroPointControl.onMaxAggroTargetSet?.Invoke(actor);
    }

    private void ChangeTarget(HeroActor? target)
    {
        HeroActor? old = maxAggroPointTarget;
        maxAggroPointTarget = target;
        CheckTargetChanged(old, target);
    }
}
