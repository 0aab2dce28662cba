namespace Quillmoor;

[Awaits("Quests")]
public sealed class EventQuestDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}
