namespace Quillmoor;

[Awaits("Inn management")]
public sealed class BedManager : SceneComponent
{
    public void LoadFromServer(AccountInfo info) { }

    /// <summary>Makes a bed for each place of a bedroom, the left ones first.</summary>
    public void AddBeds(Bedroom_01_Actor bedroom) { }
}
