namespace Quillmoor;

[Awaits("Quests")]
public sealed class EventQuestManager
{
    public void SetEventCharacter() { }
}
