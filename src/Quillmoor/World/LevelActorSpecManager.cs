/*
 * Loads the kinds of levels from LevelActorSpec_Data; lookups come from SpecTable.
 */
namespace Quillmoor;

public sealed class LevelActorSpecManager() : SpecTable<LevelActorSpec>("LevelActorSpec_Data");
