/*
 * Takes a consumable to show in detail and answers with NotYet.Say, whatever the item.
 */
namespace Quillmoor;

[Awaits("Items")]
public sealed class UiWinPopUpConsumableDetail : UiWindow
{
    public static void Create(ItemInstance item) => NotYet.Say();
}
