/*
 * Names the table from which SpecTable takes the event rewards.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class EventRewardSpecManager() : SpecTable<EventRewardSpec>("EventRewardSpec_Data");
