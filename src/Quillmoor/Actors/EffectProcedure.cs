/*
 * Plays effects over the interface. Each public method gets an instance, from the shared effects
 * or built from a path, and ShowOverInterface converts the interface position before it hands the
 * effect to the camera stage.
 */
namespace Quillmoor;

/// <summary>Makes and places effects; each ends by itself. Those of bodies and levels come with their subjects.</summary>
[Awaits("Actors")]
public static class EffectProcedure
{
    public static void CreateLevelUpEffect(Vector3 position) =>
        ShowOverInterface(GameInstance.Instance.CommonEffectManager.GetEffect(CommonEffectNames.UIInnLevelUp_01), position);

    public static void CreateTouchEffect(Vector3 position) =>
        ShowOverInterface(CommonProcedure.CreateInstance("Effects/fx_touch_main/fx_touch_main"), position);

    public static SceneObject? CreateTouchTrailEffect(Vector3 position) =>
        ShowOverInterface(CommonProcedure.CreateInstance("Effects/fx_touch_trail/fx_touch_trail"), position);

    /// <summary>
    /// A null effect is passed back without being added, so callers need no check.
    /// </summary>
    private static SceneObject? ShowOverInterface(SceneObject? effect, Vector3 position)
    {
        UiEffectCameraManager stage = UiEffectCameraManager.Instance;
        if (effect is not null) stage.AddEffect(stage.UiPosToUiEffectPos(position), effect);
        return effect;
    }
}
