/*
 * Can be attached to the scene, but adds nothing to SceneComponent.
 */
namespace Quillmoor;

public sealed class FacebookOpenUrlModule : SceneComponent;
