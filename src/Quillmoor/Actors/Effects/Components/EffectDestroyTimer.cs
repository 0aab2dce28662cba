namespace Quillmoor;

/// <summary>Ends its effect after so many seconds of game time.</summary>
public sealed class EffectDestroyTimer : SceneComponent
{
    public float Time;
    public bool IsManagedByCache;

    private float elapsedTime;

    public void ResetElapsedTime() => elapsedTime = 0;

    protected override void EachFrame()
    {
        elapsedTime += GameTime.Step;
        if (elapsedTime >= Time) Owner.Destroy();
    }
}
