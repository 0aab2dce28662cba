namespace Quillmoor;

[Awaits("Quests")]
public sealed class PubRequestDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    public void SetNewIcon() { }
}
