namespace Quillmoor;

/// <summary>The keeper's parlour, with the roof and the sky above it.</summary>
public sealed class InnOwnerRoom_01_Actor : InnRoomActor
{
    private const float CloudSpeed = .05f;

    /// <summary>Where the broker opens his gate.</summary>
    public SceneObject? DimensionGatePos { get; set; }

    public override void PlayIdleAnimation(bool isPlay)
    {
        base.PlayIdleAnimation(isPlay);
        PlayLoop("InnOwnerRoom_01_Basic_Cloud_01", isPlay, CloudSpeed);
    }

    protected override void StartChild()
    {
        base.StartChild();
        DimensionGatePos = Owner.FindObject("GatePoint");
        AddEffectsAt("effect_Smokestack_01", EffectProcedure.CreateInnOwnerRoomSmoke);
    }
}
