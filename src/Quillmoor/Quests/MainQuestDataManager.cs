namespace Quillmoor;

[Awaits("Quests")]
public sealed class MainQuestDataManager
{
    /// <summary>The id of the current quest.</summary>
    public int CurrQuestIndex { get; private set; }

    public void LoadFromServer(AccountInfo info) { }

    public void CheckNewMainQuest() { }

    /// <summary>Whether the started main quest is a playing request that still lacks taps on this thing.</summary>
    public bool NeedsTapOn(string targetName) => false;

    /// <summary>Whether the started main quest is a playing request that still lacks taps on heroes.</summary>
    public bool NeedsTapOnHero() => false;
}
