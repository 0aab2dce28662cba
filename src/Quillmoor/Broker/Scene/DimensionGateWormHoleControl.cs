/*
 * Shows, turns and hides the discs in the gate together with a light effect. The constructor finds
 * the discs, lays the effect over the large one and leaves everything hidden until OpenWormHole.
 * The effect may be null, and the discs then work without it. DestroyWormHole destroys only the
 * effect; the discs are merely hidden and stay with the gate object.
 */
namespace Quillmoor;

/// <summary>The two discs and the light in the broker's gate.</summary>
public sealed class DimensionGateWormHoleControl
{
    private const float LargeDegreesPerSecond = 90, SmallDegreesPerSecond = -150, EffectScale = .6f;

    private readonly SceneObject wormHoleSmall, wormHoleLarge;
    private readonly Effect? wormHoleEffect;

    public DimensionGateWormHoleControl(LevelActor scenery, SceneObject gate)
    {
        wormHoleSmall = gate.FindObject("WormHoleSmall")!;
        wormHoleLarge = gate.FindObject("WormHoleLarge")!;
        wormHoleEffect = EffectProcedure.CreateWormHole(scenery, gate);
        wormHoleEffect?.Owner.Scaled(EffectScale).LocalPosition = wormHoleLarge.LocalPosition;
        wormHoleEffect?.Owner.FindObject("LightMain")?.Get<Effect>()?.Tint = ClientConstants.RaidDungeonWormHoleEffectMainLightColor;
        HideWormHole();
    }

    public void OpenWormHole()
    {
        wormHoleSmall.Active = wormHoleLarge.Active = true;
        wormHoleEffect?.Owner.Active = true;
        wormHoleEffect?.Play();
        Game.Run(RotateWormHole());
    }

    public void HideWormHole()
    {
        wormHoleSmall.Active = wormHoleLarge.Active = false;
        wormHoleEffect?.Owner.Active = false;
    }

    public void DestroyWormHole()
    {
        HideWormHole();
        wormHoleEffect?.Owner.Destroy();
    }

    /// <summary>
    /// Angles are worked out from the time passed: after 2 seconds the large disc stands at 180
    /// degrees and the small one at -300. The loop ends when either disc no longer exists, not when
    /// they are hidden.
    /// </summary>
    private IEnumerator<Wait> RotateWormHole()
    {
        for (float seconds = 0; wormHoleLarge.Exists() && wormHoleSmall.Exists(); seconds += GameTime.Step)
        {
            wormHoleLarge.LocalAngles = new(0, 0, LargeDegreesPerSecond * seconds);
            wormHoleSmall.LocalAngles = new(0, 0, SmallDegreesPerSecond * seconds);
            yield return Wait.Frame;
        }
    }
}
