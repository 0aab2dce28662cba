/*
 * Create makes no window here; it only calls NotYet.Say.
 */
namespace Quillmoor;

[Awaits("Settings")]
public sealed class UiWinSettingPopup : UiWindow
{
    public static void Create() => NotYet.Say();
}
