namespace Quillmoor;

/// <summary>The banner of a request that can't wait. While one runs, the rest of the main screen makes way.</summary>
[Awaits("Quests")]
public sealed class EmergencyRequestController : SceneComponent
{
    public enum QuestType
    {
        MainQuest,
        PubRequest,
        Event,
        Invalid,
    }

    public QuestType CurrentQuestType { get; set; } = QuestType.Invalid;

    public bool IsRunning => CurrentQuestType != QuestType.Invalid;

    public void Init(PubRequestSpec spec, QuestType type) { }

    /// <summary>Counts one step of the request.</summary>
    public void IncreaseProgress() { }

    /// <summary>Whether the running request is a playing one whose mission is to clear trash away.</summary>
    public bool NeedsTapOnTrash() => false;
}
