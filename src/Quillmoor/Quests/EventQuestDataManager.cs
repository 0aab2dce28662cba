namespace Quillmoor;

[Awaits("Quests")]
public sealed class EventQuestDataManager
{
    public long CurrentInstanceID { get; set; }

    public int CurrentProgress { get; set; }

    public void LoadFromServer(AccountInfo info) { }

    public void CheckNewEventQuest() { }

    /// <summary>If the started quest has reached its goal, clears its guide marks, plays its scene and answers true.</summary>
    public bool AnnounceIfCompleted() => false;
}
