namespace Quillmoor;

/// <summary>Stays with the middle of a body for as long as that exists, without turning with it.</summary>
public sealed class TrailingEffect : SceneComponent
{
    private HeroActor? target;

    public void Init(HeroActor body) => target = body;

    protected override void LateFrame()
    {
        if (target.Exists()) Owner.Position = target.HitPosition + target.Owner.Aside;
    }
}
