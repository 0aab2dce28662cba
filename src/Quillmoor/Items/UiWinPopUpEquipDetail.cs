/*
 * Takes a piece of equipment to show in detail and answers with NotYet.Say.
 */
namespace Quillmoor;

[Awaits("Items")]
public sealed class UiWinPopUpEquipDetail : UiWindow
{
    public static void Create(ItemInstance item) => NotYet.Say();
}
