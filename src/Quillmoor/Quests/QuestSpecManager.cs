/*
 * Gives QuestSpec rows the lookups of SpecTable, under the name QuestSpec_Quest.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class QuestSpecManager() : SpecTable<QuestSpec>("QuestSpec_Quest");
