/*
 * Reads the endless dungeon's stage specs under the table name StageSpec_Mimic.
 */
namespace Quillmoor;

[Awaits("Infinite dungeon")]
public sealed class InfiniteDungeonStageSpecManager() : SpecTable<InfiniteDungeonStageSpec>("StageSpec_Mimic");
