namespace Quillmoor;

[Awaits("Inn management")]
public sealed class BedManager : SceneComponent
{
    public void LoadFromServer(AccountInfo info) { }
}
