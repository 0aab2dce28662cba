namespace Quillmoor;

[Awaits("Quests")]
public sealed class MainQuestDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    public void CheckNewMainQuest() { }

    /// <summary>Whether the started main quest is a playing request that still lacks taps on this thing.</summary>
    public bool NeedsTapOn(string targetName) => false;
}
