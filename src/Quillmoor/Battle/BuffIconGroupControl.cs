/*
 * Adds no members of its own to SceneComponent.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class BuffIconGroupControl : SceneComponent;
