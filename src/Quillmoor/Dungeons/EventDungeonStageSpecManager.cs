/*
 * Offers the rows of StageSpec_Event as a typed spec table.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class EventDungeonStageSpecManager() : SpecTable<EventDungeonStageSpec>("StageSpec_Event");
