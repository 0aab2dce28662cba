/*
 * Accepts a call to SetWinnerCharacter, which changes no state.
 */
namespace Quillmoor;

[Awaits("Arena")]
public sealed class HonorArenaBoastingManager
{
    public void SetWinnerCharacter() { }
}
