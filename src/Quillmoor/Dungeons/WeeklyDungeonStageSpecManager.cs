/*
 * Ties the weekly stage specs to the table StageSpec_Weekly through SpecTable.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class WeeklyDungeonStageSpecManager() : SpecTable<WeeklyDungeonStageSpec>("StageSpec_Weekly");
