namespace Quillmoor;

/// <summary>The points of a body on which things hang, and the boxes in which it is hit and tapped.</summary>
public sealed class ActorActionBoxConnector : SceneComponent
{
    /// <summary>Over the head.</summary>
    public SceneObject IndicatorPos;
    public SceneObject? Bottom;
    public List<ActorHitBox> HitBoxes = [];
    public List<PickingHitBox> PickingBoxes = [];
    public SceneObject? ShadowObject;
    public SceneObject? WeaponMesh_R, WeaponMesh_L;

    /// <summary>Below these a weapon is in the hand.</summary>
    public SceneObject? WeaponParent_R, WeaponParent_L;

    /// <summary>Below these a weapon hangs on the back.</summary>
    public SceneObject? WeaponSwap_R, WeaponSwap_L;

    /// <summary>Where a drink is held.</summary>
    public SceneObject? EventHandSwap_R, EventHandSwap_L;

    /// <summary>Where a box is carried.</summary>
    public SceneObject? EventMaking;
    public SceneObject? EngPoint;

    public void TurnOffHitBox() => SwitchBoxes(isActive: false);

    public void TurnOnHitBox() => SwitchBoxes(isActive: true);

    private void SwitchBoxes(bool isActive)
    {
        foreach (ActorHitBox box in HitBoxes)
            if (box.Exists()) box.Owner.Active = isActive;
        foreach (PickingHitBox box in PickingBoxes)
            if (box.Exists()) box.Owner.Active = isActive;
    }
}
