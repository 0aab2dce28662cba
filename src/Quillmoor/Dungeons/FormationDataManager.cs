namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class FormationDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
