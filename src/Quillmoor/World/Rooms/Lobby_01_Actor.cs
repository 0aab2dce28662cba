/*
 * A tap on the plant first plays the room's own clip, if there is one, then adds leaves where it
 * was hit.
 */
namespace Quillmoor;

public class Lobby_01_Actor : InnRoomActor
{
    private const PickingObjectType Plant = PickingObjectType.Eyecandy1;

    public override void OnEyeCandyClicked(PickingObjectType type, Vector3 hitPosition)
    {
        base.OnEyeCandyClicked(type, hitPosition);
        if (type == Plant) EffectProcedure.CreateTouchLeafEffect(this, hitPosition);
    }
}
