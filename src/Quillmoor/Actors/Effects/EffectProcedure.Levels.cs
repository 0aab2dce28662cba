/*
 * Takes effects from the level's own EffectManager and puts them in the scene through the shared
 * helpers. Burning hangs one under a parent and returns its Effect component, while the other
 * methods hang theirs under an object or place it in the world. The dust is also entered with the
 * level as a rendered prop, and the aura is kept on its hero. A name that the level has not loaded
 * gives null, which the helpers pass along.
 */
using static Quillmoor.LevelActorEffectNames;

namespace Quillmoor;

// Effects that a level has loaded.
public static partial class EffectProcedure
{
    /// <summary>
    /// The order is what callers select by: index 1 gives DungeonGateFloorGlow_02.
    /// </summary>
    private static readonly string[] GateGlows = [DungeonGateFloorGlow_01, DungeonGateFloorGlow_02, DungeonGateFloorGlow_03];
    /// <summary>
    /// Measured from the parent, since it is assigned to LocalPosition.
    /// </summary>
    private static readonly Vector3 AnvilOffset = new(-1.7f, 0, 0);

    public static Effect? CreateWormHole(LevelActor level, SceneObject parent) => Burning(level, parent, WormHole);

    public static Effect? CreateDungeonGateFire(LevelActor level, SceneObject parent) => Burning(level, parent, DungeonGateFire_01);

    /// <param name="index">0 to 2; any other gives nothing.</param>
    public static Effect? CreateDungeonGateFloorGlow(LevelActor level, SceneObject parent, int index) =>
        GateGlows.ElementAtOrDefault(index) is { } glow ? Burning(level, parent, glow) : null;

    public static Effect? CreateBedroomFire(LevelActor level, SceneObject parent) => Burning(level, parent, BedroomFire_01);

    public static Effect? CreateInnOwnerRoomSmoke(LevelActor level, SceneObject parent) => Burning(level, parent, InnOwnerRoomSmokeStack);

    public static Effect? CreateBlacksmithRoomFire01(LevelActor level, SceneObject parent) => Burning(level, parent, BlacksmithRoomFire_01);

    /// <summary>
    /// Shows the same effect as the first fire; only the parent passed in can set the two apart.
    /// </summary>
    public static Effect? CreateBlacksmithRoomFire02(LevelActor level, SceneObject parent) => CreateBlacksmithRoomFire01(level, parent);

    /// <summary>
    /// The offset is assigned after Under has set the parent, so that it counts from there. A
    /// missing effect skips the assignment.
    /// </summary>
    public static void CreateBlacksmithAnvilHit(LevelActor level, SceneObject parent) =>
        Under(parent, level.EffectManager.GetEffect(BlacksmithAnvilHit_01), Keep.Rotation)?.LocalPosition = AnvilOffset;

    public static void CreateBlacksmithRoomFireSmokeEffect(LevelActor level, Vector3 position) =>
        InWorld(level.EffectManager.GetEffect(BlacksmithFireSmoke_01), position);

    public static SceneObject? CreateShopSmokeEffect(LevelActor level, SceneObject parent) =>
        Under(parent, level.EffectManager.GetEffect(ShopSmoke_01));

    /// <summary>The caller places it.</summary>
    public static SceneObject? CreateGameRoomEffectObject(LevelActor level, string name) =>
        InWorld(level.EffectManager.GetEffect(name), position: null);

    public static void CreateTouchLeafEffect(LevelActor level, Vector3 position) => InWorld(level.EffectManager.GetEffect(Leaf_01), position);

    /// <summary>
    /// Next(2) gives 0 or 1, so both notes are equally likely. The draw comes from the game's
    /// generator, so each call moves its sequence on.
    /// </summary>
    public static void CreateTouchPianoEffect(LevelActor level, Vector3 position) =>
        InWorld(level.EffectManager.GetEffect(Game.RandomGenerator.Next(2) == 0 ? Note_01 : Note_02), position);

    /// <summary>Floats over the middle of a stage, and is drawn when that is.</summary>
    public static SceneObject? CreateDungeonDustEffect(LevelActor level)
    {
        // A level without a stage centre carries the dust itself.
        SceneObject? dust = Under(level.BoxConnector.StageCenter ?? level.Owner, level.EffectManager.GetEffect(DungeonDust_01));
        if (dust is not null) level.AddRenderedProp(dust);
        return dust;
    }

    /// <summary>
    /// Tinted with the level's dust colour by FromFloor, unlike the effects that go straight
    /// through InWorld.
    /// </summary>
    public static void CreateMonsterSpawnEffect(LevelActor level, Vector3 position) =>
        FromFloor(level, level.EffectManager.GetEffect(MonsterSpawn_01), position, Keep.Scale);

    public static void CreateRebirthEffect(LevelActor level, Vector3 position) => InWorld(level.EffectManager.GetEffect(Rebirth_01), position);

    public static void CreatePcChangeEffect(LevelActor level, Vector3 position) =>
        InWorld(level.EffectManager.GetEffect(PcChangeEffect_01), position);

    /// <summary>
    /// AuraEffect becomes null if the level has not loaded the aura.
    /// </summary>
    public static void CreateHeroMonsterAura(LevelActor level, HeroActor hero) =>
        hero.AuraEffect = Under(hero.Owner, level.EffectManager.GetEffect(EnemyAura_01));

    /// <summary>Rises over the middle of the stage, wherever that stands.</summary>
    public static SceneObject? CreateFireworkEffect(LevelActor level)
    {
        // The parent is the level and not the stage centre, so the place has to be set separately.
        // Unlike the dust, the firework does not follow a later move of the centre alone.
        SceneObject? firework = Under(level.Owner, level.EffectManager.GetEffect(VictoryFirework), Keep.Rotation);
        firework?.Position = (level.BoxConnector.StageCenter ?? level.Owner).Position;
        return firework;
    }

    public static void CreateGenuineFusionTeleportEffect(LevelActor level, Vector3 position) =>
        InWorld(level.EffectManager.GetEffect(FusionTeleport_02), position);

    /// <summary>
    /// The same effect as the genuine fusion's, but turned by -90 about the X axis and attached
    /// with Keep.Scale.
    /// </summary>
    public static void CreateFusionTeleportEffect(LevelActor level, Vector3 position) =>
        InWorld(level.EffectManager.GetEffect(FusionTeleport_02), position, Keep.Scale)?.Turn(Vector3.UnitX, QuarterTurnBack);

    /// <summary>
    /// Null also when the instance has no Effect component, although it has been placed by then.
    /// </summary>
    public static Effect? CreateGenuineFusionMainEffect(LevelActor level, Vector3 position) =>
        InWorld(level.EffectManager.GetEffect(FusionMain_01), position, Keep.Scale)?.Get<Effect>();

    public static SceneObject? CreateEvolutionEffect(LevelActor level, Vector3 position) =>
        InWorld(level.EffectManager.GetEffect(Evolution_01), position, Keep.Scale);

    /// <summary>
    /// Evolution and reinforcement end with the same effect, so a change to the one below shows in
    /// both.
    /// </summary>
    public static void CreateEvolutionFinalEffect(LevelActor level, Vector3 position) => CreateReinforceFinalEffect(level, position);

    public static void CreateReinforceFinalEffect(LevelActor level, Vector3 position) =>
        InWorld(level.EffectManager.GetEffect(Reinforece_01), position, Keep.Scale);

    /// <summary>
    /// Null means either that the effect was not loaded or that its root has no Effect component;
    /// in the second case the object still hangs under the parent.
    /// </summary>
    private static Effect? Burning(LevelActor level, SceneObject parent, string pathName) =>
        Under(parent, level.EffectManager.GetEffect(pathName))?.Get<Effect>();
}
