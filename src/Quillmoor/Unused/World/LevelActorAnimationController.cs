namespace Quillmoor;

/// <summary>Moves a part of the scenery by itself, from its start until it is stopped.</summary>
public abstract class LevelActorAnimationController
{
    public abstract LevelActorAnimationController Start();

    public abstract void Stop();
}
