namespace Quillmoor;

[Awaits("Quests")]
public sealed class MainQuestDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    public void CheckNewMainQuest() { }
}
