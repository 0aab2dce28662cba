/*
 * A scene component whose Hide does nothing and changes no state.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class ExitButtonControl : SceneComponent
{
    public void Hide() { }
}
