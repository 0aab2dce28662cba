/*
 * Keeps no state, and calling Init changes nothing.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BlacksmithWorkbenchManager
{
    public void Init() { }
}
