namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BlacksmithLaborManager
{
    public void LoadFromServer(AccountInfo info) { }
}
