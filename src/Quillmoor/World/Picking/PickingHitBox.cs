namespace Quillmoor;

/// <summary>Says what a collider belongs to.</summary>
public sealed class PickingHitBox : SceneComponent
{
    public enum PickingObjectType
    {
        HeroActor, LevelFlag, PropActor, PvpInn, UIButton1, UIButton2,
        Eyecandy1, Eyecandy2, Eyecandy3, Eyecandy4, Eyecandy5, Eyecandy6, Eyecandy7, Eyecandy8, Eyecandy9, Eyecandy10,
        Anvil,
    }

    public PickingObjectType Type;
    public HeroActor? AttachedActor;
    public LevelActor? AttachedLevelActor;
    public PropActor? AttachedPropActor;
}
