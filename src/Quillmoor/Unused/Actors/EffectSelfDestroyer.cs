namespace Quillmoor;

/// <summary>Ends its object when it is told to, or when its time is over.</summary>
public sealed class EffectSelfDestroyer : SceneComponent
{
    /// <summary>Game seconds that are left; 0 from the start is no limit.</summary>
    public float timer;
    public bool IsAlive = true;

    private bool hasLimit;

    protected override void EachFrame()
    {
        hasLimit |= timer > 0;
        if (hasLimit) timer -= GameTime.Step;
        if (!IsAlive || (hasLimit && timer < 0)) Owner.Destroy();
    }
}
