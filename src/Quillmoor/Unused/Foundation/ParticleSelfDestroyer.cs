namespace Quillmoor;

/// <summary>Destroys its object when nothing is left of an effect.</summary>
public sealed class ParticleSelfDestroyer : SceneComponent
{
    public Effect? TargetParticle;

    protected override void EachFrame()
    {
        if (TargetParticle is { IsAlive: false }) Owner.DestroyNow();
    }
}
