namespace Quillmoor;

/// <summary>
/// Makes and places effects. One that plays once ends by itself, a loop with its parent or by its maker. One that its source has not loaded
/// shows nothing and gives null.
/// </summary>
public static partial class EffectProcedure
{
    private const float RevealHeight = 1.5f, QuarterTurnBack = -90;

    public static void CreateDisappearEffect(Vector3 position) =>
        InWorld(Game.CommonEffectManager.GetEffect(CommonEffectNames.RevealTeleport_01), position + Vector3.UnitY * RevealHeight, Keep.Scale)
            ?.Turn(Vector3.UnitX, QuarterTurnBack);

    public static void CreateCommonEffect(string name, Vector3 position) => InWorld(Game.CommonEffectManager.GetEffect(name), position);

    public static void CreateRevealEffect(Vector3 position) => CreateDisappearEffect(position);

    public static void CreateHeroGachaGrade5Effect(Vector3 position, SceneObject parent) =>
        OverInterface(Game.CommonEffectManager.GetEffect(CommonEffectNames.UIGachaGrade_05), position)?.SetParent(parent, Keep.World);

    public static void CreateHeroGachaGrade6Effect(Vector3 position, SceneObject parent) =>
        OverInterface(Game.CommonEffectManager.GetEffect(CommonEffectNames.UIGachaGrade_06), position)?.SetParent(parent, Keep.World);

    public static void CreateLevelUpEffect(Vector3 position) =>
        OverInterface(Game.CommonEffectManager.GetEffect(CommonEffectNames.UIInnLevelUp_01), position);

    public static SceneObject? CreateHeroStandLight(SceneObject parent) =>
        Under(parent, Game.CommonEffectManager.GetEffect(CommonEffectNames.HeroStandLight_01), Keep.Local);

    public static void CreateTouchEffect(Vector3 position)
    {
        UiEffectCameraManager stage = UiEffectCameraManager.Instance;
        stage.PlayKept(stage.UiPosToUiEffectPos(position), "Effects/fx_touch_main/fx_touch_main");
    }

    public static SceneObject? CreateTouchTrailEffect(Vector3 position) =>
        OverInterface(CommonProcedure.CreateInstance("Effects/fx_touch_trail/fx_touch_trail"), position);

    private static SceneObject? OverInterface(SceneObject? effect, Vector3 position)
    {
        UiEffectCameraManager stage = UiEffectCameraManager.Instance;
        if (effect is not null) stage.AddEffect(stage.UiPosToUiEffectPos(position), effect);
        return effect;
    }

    /// <summary>Without a position it waits out of sight, until its user moves it.</summary>
    private static SceneObject? InWorld(SceneObject? effect, Vector3? position, Keep keep = Keep.Rotation)
    {
        effect?.SetParent(Game.EffectBase, keep);
        if (position is { } place) effect?.Position = place;
        return effect;
    }

    /// <summary>Takes on the colour of the floor that it rises from.</summary>
    private static void FromFloor(LevelActor? level, SceneObject? effect, Vector3 position, Keep keep = Keep.Rotation)
    {
        if (level is not null) effect?.Get<Effect>()?.Tint = level.BoxConnector.Dust;
        InWorld(effect, position, keep);
    }

    private static SceneObject? Under(SceneObject parent, SceneObject? effect, Keep keep = Keep.Scale)
    {
        effect?.SetParent(parent, keep);
        return effect;
    }
}
