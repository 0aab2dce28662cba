namespace Quillmoor;

/// <summary>An old door in a dungeon, below an eye that glows.</summary>
public sealed class DungeonDoor_01_Actor : LevelActor
{
    private const int HeadEyeModel = 3;

    /// <summary>Each is the name of its clip.</summary>
    public enum DungeonDoorAniState
    {
        Closed,
        Wating,
        Opening,
        Closing,
    }

    public Color HeadEyeColor = Color.White;

    /// <summary>Keeps the door in sight when it is told to hide.</summary>
    public bool TestMode;

    private MeshBody? doorHeadEye;

    public override void OnAssetLoaded()
    {
        base.OnAssetLoaded();
        doorHeadEye = BaseModelObjects.ElementAtOrDefault(HeadEyeModel)?.Get<MeshBody>();
        CloseDoorImmediately();
    }

    public void CloseDoorImmediately() => PlayDoorAnimation(DungeonDoorAniState.Closed);

    public void WaitDoor() => PlayDoorAnimation(DungeonDoorAniState.Wating);

    public void OpenDoor() => PlayDoorAnimation(DungeonDoorAniState.Opening);

    public void CloseDoor() => PlayDoorAnimation(DungeonDoorAniState.Closing);

    public void PlayDoorAnimation(DungeonDoorAniState state)
    {
        string clip = state.ToString();
        Clips.SetLoops(clip, state == DungeonDoorAniState.Wating);
        PlayAnimation(clip);
    }

    public void Hide()
    {
        if (!TestMode) Owner.Active = false;
    }

    protected override void FixedStep() => doorHeadEye?.Material.Tint = HeadEyeColor;
}
