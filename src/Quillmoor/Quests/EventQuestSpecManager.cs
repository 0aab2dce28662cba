/*
 * Names the table from which SpecTable takes the event quests.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class EventQuestSpecManager() : SpecTable<EventQuestSpec>("PubRequestSpec_Event");
