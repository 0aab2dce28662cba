namespace Quillmoor;

/// <summary>Leads a carpet's effect after the caster's aim, since its ticks strike there. Without a target it stays where it is.</summary>
public sealed class CarpetAim : SceneComponent
{
    private const float MetresPerSecond = 9;

    private HeroActor caster = null!;
    private float height;

    public void Init(HeroActor body, float aboveFloor)
    {
        caster = body;
        height = aboveFloor;
    }

    protected override void LateFrame()
    {
        if (!caster.Exists() || caster.ActionTargetActor is not { } target || !target.IsLiving()) return;
        Vector3 way = target.Position + target.Owner.Aside + Vector3.UnitY * height - Owner.Position;
        float step = MetresPerSecond * GameTime.Step;
        Owner.Position += way.Length() <= step ? way : Maths.Unit(way) * step;
    }
}
