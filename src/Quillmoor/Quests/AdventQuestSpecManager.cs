/*
 * Binds SpecTable to AdventQuestSpec under the table name AdventSpec_DungeonQuest.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class AdventQuestSpecManager() : SpecTable<AdventQuestSpec>("AdventSpec_DungeonQuest");
