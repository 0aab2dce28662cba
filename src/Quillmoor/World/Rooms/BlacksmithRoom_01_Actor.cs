/*
 * Sets up the fires, bellows and anvil of the smithy and answers taps on the bellows. StartChild
 * finds the bellows, creates AnvilControl and starts loading its hot textures over several frames.
 * Scenes that need those textures can wait through WaitForEventTextureLoading, and AnvilControl
 * calls back into CreateAnvilHitEffect for its sparks.
 */
namespace Quillmoor;

public sealed class BlacksmithRoom_01_Actor : LockableRoomActor
{
    private const string BellowsName = "BlacksmithRoom_01_Blower";
    private const PickingObjectType BellowsHitBox = PickingObjectType.Eyecandy3;
    private const int SmallFires = 4;

    private static readonly Vector3 ArrowOffset = new(-2, 2, 0);

    private PickingArrowForObjectControl? pickingArrow;

    public SceneObject? Bellows { get; private set; }

    /// <summary>
    /// Null until StartChild has run, so waiting for the textures must not begin earlier.
    /// </summary>
    public BlacksmithRoom_01_ActorAnvilControl AnvilControl { get; private set; } = null!;

    /// <summary>Points at the bellows while an emergency asks for them.</summary>
    public void ShowBellowsTouchIndicator()
    {
        // Takes away an earlier arrow first, or its reference would be lost and it could no longer
        // be hidden.
        HideBellowsTouchIndicator();
        if (Bellows is null) return;
        pickingArrow = new(Bellows, LvData);
        pickingArrow.Show(ArrowOffset);
    }

    public void HideBellowsTouchIndicator()
    {
        pickingArrow?.Hide();
        pickingArrow = null;
    }

    public void CreateAnvilHitEffect(SceneObject parent) => EffectProcedure.CreateBlacksmithAnvilHit(this, parent);

    public IEnumerator<Wait> WaitForEventTextureLoading()
    {
        yield return Wait.Until(() => AnvilControl.AnvilHotTexturesLoadDone);
    }

    public override void OnEyeCandyClicked(PickingObjectType type, Vector3 hitPosition)
    {
        base.OnEyeCandyClicked(type, hitPosition);
        if (type != BellowsHitBox) return;
        EffectProcedure.CreateBlacksmithRoomFireSmokeEffect(this, hitPosition);
        EmergencyRequestController emergency = MainTopPanel.Instance.EmergencyController;
        // A tap on the bellows gives smoke at any time, but counts just while the running
        // emergency names them as its target.
        if (emergency.CurrentPlayingSpec?.PlayingSpec.TargetName == BellowsName) emergency.CountTap(PubEmergencyRequestMissionType.FixRoom);
    }

    protected override void StartChild()
    {
        base.StartChild();
        AddEffectsAt("BlacksmithRoomFire", EffectProcedure.CreateBlacksmithRoomFire01);
        // Looks for BlacksmithRoomFire1 to BlacksmithRoomFire4.
        for (int number = 1; number <= SmallFires; number++) AddEffectsAt("BlacksmithRoomFire" + number, EffectProcedure.CreateBlacksmithRoomFire02);
        Bellows = Owner.FindObject(BellowsName);
        AnvilControl = new(this);
        Run(AnvilControl.SetAnvilHotTextures());
    }
}
