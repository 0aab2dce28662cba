/*
 * Binds the shared SpecTable to locked content rows under the name LockedContentSpec_Data; its
 * behaviour is inherited.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class LockedContentSpecManager() : SpecTable<LockedContentSpec>("LockedContentSpec_Data");
