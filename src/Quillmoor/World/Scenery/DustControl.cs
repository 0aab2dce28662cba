namespace Quillmoor;

/// <summary>The dust that floats over a dungeon stage, and swings from side to side when the ground shakes.</summary>
public sealed class DustControl(LevelActor level)
{
    private const float Way = 1.5f, Seconds = .5f;

    private readonly SceneObject? dust = EffectProcedure.CreateDungeonDustEffect(level);
    private Tween? tweener;

    /// <summary>From where the dust is; a shaking that runs makes way.</summary>
    public void BeginShaking()
    {
        StopShaking();
        Move(Way);
    }

    public void StopShaking() => tweener?.Kill();

    private void Move(float x)
    {
        if (dust.Exists()) tweener = Tween.Move(dust, dust.LocalPosition + new Vector3(x, 0, 0), Seconds, Clock.Game).Then(() => Move(-x));
    }
}
