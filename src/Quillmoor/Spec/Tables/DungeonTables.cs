/*
 * Ties each kind of dungeon stage, the formations and the locked contents to a named table. The
 * base class loads the rows during construction, so the source must be ready by then.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class WeeklyDungeonStageSpecManager() : SpecTable<WeeklyDungeonStageSpec>("StageSpec_Weekly");

[Awaits("Dungeons")]
public sealed class ScenarioDungeonStageSpecManager() : SpecTable<ScenarioDungeonStageSpec>("StageSpec_Scenario");

[Awaits("Dungeons")]
public sealed class GuerrillaDungeonStageSpecManager() : SpecTable<GuerrillaDungeonStageSpec>("StageSpec_Guerrilla");

[Awaits("Dungeons")]
public sealed class EventDungeonStageSpecManager() : SpecTable<EventDungeonStageSpec>("StageSpec_Event");

/// <summary>
/// The table's name says Mimic where the class says Infinite, so look for the rows under
/// StageSpec_Mimic.
/// </summary>
[Awaits("Infinite dungeon")]
public sealed class InfiniteDungeonStageSpecManager() : SpecTable<InfiniteDungeonStageSpec>("StageSpec_Mimic");

[Awaits("Quests")]
public sealed class AdventDungeonStageSpecManager() : SpecTable<AdventDungeonStageSpec>("AdventSpec_DungeonStage");

[Awaits("Dungeons")]
public sealed class FormationSpecManager() : SpecTable<FormationSpec>("FormationSpec_Data");

[Awaits("Dungeons")]
public sealed class LockedContentSpecManager() : SpecTable<LockedContentSpec>("LockedContentSpec_Data");
