/*
 * Binds SpecTable to AdventDungeonStageSpec under the table name AdventSpec_DungeonStage.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class AdventDungeonStageSpecManager() : SpecTable<AdventDungeonStageSpec>("AdventSpec_DungeonStage");
