/*
 * An empty type, which holds no state and does nothing.
 */
namespace Quillmoor;

[Awaits("Behaviour AI")]
public sealed class TacticsSpecManager;
