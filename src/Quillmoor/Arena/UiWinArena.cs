/*
 * Create only calls NotYet.Say and pushes no window.
 */
namespace Quillmoor;

[Awaits("Arena")]
public sealed class UiWinArena : UiWindow
{
    public static void Create() => NotYet.Say();
}
