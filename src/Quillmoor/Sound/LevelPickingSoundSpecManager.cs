/*
 * Hands the table's name to the base and adds no lookup.
 */
namespace Quillmoor;

[Awaits("Heroes")]
public sealed class LevelPickingSoundSpecManager() : SpecTable<LevelPickingSoundSpec>("SoundSpec_LevelPickingSound");
