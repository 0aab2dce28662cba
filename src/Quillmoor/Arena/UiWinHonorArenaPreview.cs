/*
 * Create pushes no window; it only calls NotYet.Say.
 */
namespace Quillmoor;

[Awaits("Arena")]
public sealed class UiWinHonorArenaPreview : UiWindow
{
    public static void Create() => NotYet.Say();
}
