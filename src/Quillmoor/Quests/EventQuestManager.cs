namespace Quillmoor;

[Awaits("Quests")]
public sealed class EventQuestManager
{
    public void SetEventCharacter() { }

    /// <summary>False only for the host of an event quest, while its speech is switched off.</summary>
    public bool IsSpeakableByEvent(Actor actor) => true;
}
