namespace Quillmoor;

/// <summary>Makes and places effects; each ends by itself. Those of bodies and levels come with their subjects.</summary>
[Awaits("Actors")]
public static class EffectProcedure
{
    public static void CreateLevelUpEffect(Vector3 position) =>
        ShowOverInterface(GameInstance.Instance.CommonEffectManager.GetEffect(CommonEffectNames.UIInnLevelUp_01), position);

    public static void CreateTouchEffect(Vector3 position)
    {
        UiEffectCameraManager stage = UiEffectCameraManager.Instance;
        stage.PlayKept(stage.UiPosToUiEffectPos(position), "Effects/fx_touch_main/fx_touch_main");
    }

    public static SceneObject? CreateTouchTrailEffect(Vector3 position) =>
        ShowOverInterface(CommonProcedure.CreateInstance("Effects/fx_touch_trail/fx_touch_trail"), position);

    /// <summary>Floats over the middle of a stage, and is drawn when that is.</summary>
    public static SceneObject? CreateDungeonDustEffect(LevelActor level)
    {
        if (level.EffectManager.GetEffect(LevelActorEffectNames.DungeonDust_01) is not { } dust) return null;
        CommonProcedure.SetParent(level.BoxConnector.StageCenter ?? level.Owner, dust);
        level.AddRenderedProp(dust);
        return dust;
    }

    private static SceneObject? ShowOverInterface(SceneObject? effect, Vector3 position)
    {
        UiEffectCameraManager stage = UiEffectCameraManager.Instance;
        if (effect is not null) stage.AddEffect(stage.UiPosToUiEffectPos(position), effect);
        return effect;
    }

    public static void CreateDyingEffect(HeroActor actor) { }

    public static void CreateDownEffect(HeroActor actor) { }

    public static void CreateSleepEffect(HeroActor actor, string effectName) { }

    public static SceneObject? CreateSkillCastingEffect(HeroActor actor, Vector3 position, string effectName) => null;

    public static SceneObject? CreateSkillHitEffectObject(HeroActor actor) => null;

    public static SceneObject? CreateBreathMainEffect(HeroActor actor) => null;

    public static SceneObject? CreateBreathLoopEffect(HeroActor actor) => null;

    public static SceneObject? CreateEvolutionEffect(LevelActor level, Vector3 position) => null;

    public static Effect? CreateWormHole(LevelActor level, SceneObject parent) => null;

    public static Effect? CreateDungeonGateFire(LevelActor level, SceneObject parent) => null;

    public static Effect? CreateBedroomFire(LevelActor level, SceneObject parent) => null;

    public static Effect? CreateInnOwnerRoomSmoke(LevelActor level, SceneObject parent) => null;

    public static Effect? CreateBlacksmithRoomFire01(LevelActor level, SceneObject parent) => null;

    public static Effect? CreateBlacksmithRoomFire02(LevelActor level, SceneObject parent) => null;

    public static Effect? CreateDungeonGateFloorGlow(LevelActor level, SceneObject parent, int index) => null;

    public static SceneObject? CreateShopSmokeEffect(LevelActor level, SceneObject parent) => null;

    public static void CreateBlacksmithAnvilHit(LevelActor level, SceneObject parent) { }

    public static void CreateBlacksmithRoomFireSmokeEffect(LevelActor level, Vector3 position) { }

    public static void CreateTouchLeafEffect(LevelActor level, Vector3 position) { }

    public static void CreateTouchPianoEffect(LevelActor level, Vector3 position) { }

    public static void CreateDisappearEffect(Vector3 position) { }

    public static void CreateRevealEffect(Vector3 position) { }

    public static void CreateFusionTeleportEffect(LevelActor level, Vector3 position) { }

    public static void CreateGenuineFusionTeleportEffect(LevelActor level, Vector3 position) { }

    public static void CreatePcChangeEffect(LevelActor level, Vector3 position) { }
}
