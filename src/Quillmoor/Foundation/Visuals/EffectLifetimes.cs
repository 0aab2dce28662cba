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

/// <summary>Destroys its object some seconds after its start.</summary>
public sealed class Destroy : SceneComponent
{
    public float destroyTime;

    protected override void Started() => Owner.Destroy(destroyTime);
}

/// <summary>Holds back the effects of its object and of those below it.</summary>
public sealed class DelayPlay : SceneComponent
{
    public float DelayTime;
    private List<Effect> mPtclArr = [];

    protected override void Created()
    {
        mPtclArr = Owner.FindAll<Effect>();
        foreach (Effect effect in mPtclArr)
        {
            effect.PlaysWhenCreated = false;
            effect.Clear();
        }
    }

    protected override void Started() => Run(PlayLater());

    private IEnumerator<Wait> PlayLater()
    {
        yield return Wait.Seconds(DelayTime);
        foreach (Effect effect in mPtclArr) effect.Play();
    }
}
