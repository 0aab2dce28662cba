namespace Quillmoor;

[Awaits("Quests")]
public sealed class QuestInfo : SceneComponent
{
    /// <summary>Rebuilds the inn menu's list of quests.</summary>
    public static void Refresh() { }
}
