namespace Quillmoor;

public class Lobby_01_Actor : InnRoomActor
{
    private const PickingHitBox.PickingObjectType Plant = PickingHitBox.PickingObjectType.Eyecandy1;

    public override void OnEyeCandyClicked(PickingHitBox.PickingObjectType type, Vector3 hitPosition)
    {
        base.OnEyeCandyClicked(type, hitPosition);
        if (type == Plant) EffectProcedure.CreateTouchLeafEffect(this, hitPosition);
    }
}
