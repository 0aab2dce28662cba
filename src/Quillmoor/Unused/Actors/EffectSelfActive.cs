namespace Quillmoor;

/// <summary>Lets a clip or a template switch its object off.</summary>
public sealed class EffectSelfActive : SceneComponent
{
    public bool IsActive;

    protected override void EachFrame()
    {
        if (!IsActive) Owner.Active = false;
    }
}
