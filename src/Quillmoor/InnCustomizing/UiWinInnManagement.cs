/*
 * Calls NotYet.Say when asked to open, and pushes no window itself.
 */
namespace Quillmoor;

[Awaits("Inn management")]
public sealed class UiWinInnManagement : UiWindow
{
    public static void Create() => NotYet.Say();
}
