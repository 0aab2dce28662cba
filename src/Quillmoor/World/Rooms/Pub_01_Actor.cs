/*
 * A tap on the piano first plays the room's own clip, if there is one, then adds an effect where
 * it was hit.
 */
namespace Quillmoor;

public sealed class Pub_01_Actor : InnRoomActor
{
    private const PickingObjectType Piano = PickingObjectType.Eyecandy2;

    public override void OnEyeCandyClicked(PickingObjectType type, Vector3 hitPosition)
    {
        base.OnEyeCandyClicked(type, hitPosition);
        if (type == Piano) EffectProcedure.CreateTouchPianoEffect(this, hitPosition);
    }
}
