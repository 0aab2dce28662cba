/*
 * Answers a request to pick a catalyst with NotYet.Say and leaves the callback uncalled.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class UiWinPopUpSelectCatalyst : UiWindow
{
    public static void Create(ItemInstance item, Action? callback) => NotYet.Say();
}
