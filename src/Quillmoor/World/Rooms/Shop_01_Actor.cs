/*
 * Lights smoke at every place named smoke_01 or smoke_02, to come and go with the room's
 * rendering.
 */
namespace Quillmoor;

/// <summary>The alchemy room.</summary>
public sealed class Shop_01_Actor : InnRoomActor
{
    protected override void StartChild()
    {
        base.StartChild();
        AddEffectsAt("smoke_01", CreateSmokeEffect);
        AddEffectsAt("smoke_02", CreateSmokeEffect);
    }

    /// <summary>
    /// On null, AddEffectsAt leaves that place without smoke.
    /// </summary>
    private static Effect? CreateSmokeEffect(LevelActor room, SceneObject parent) =>
        EffectProcedure.CreateShopSmokeEffect(room, parent)?.Get<Effect>();
}
