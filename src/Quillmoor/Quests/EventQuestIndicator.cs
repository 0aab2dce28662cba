/*
 * Adds nothing of its own to ButtonIndicator; all behaviour is inherited.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class EventQuestIndicator : ButtonIndicator;
