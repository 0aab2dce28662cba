/*
 * Ties the campaign's stage specs to the table named StageSpec_Scenario.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class ScenarioDungeonStageSpecManager() : SpecTable<ScenarioDungeonStageSpec>("StageSpec_Scenario");
