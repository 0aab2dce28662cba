/*
 * Declares a scene component that adds no members of its own.
 */
namespace Quillmoor;

[Awaits("Inn management")]
public sealed class InnCustomizingPresentationManager : SceneComponent;
