namespace Quillmoor;

/// <summary>One card, which turns to show a material and how many pieces of it were won.</summary>
public sealed class UiWinPopupGameRoomClearingHouseMaterialGachaPopupResult : UiWinPopUpGachaResult
{
    public static void Create(ItemInstance[] newItems, int itemCount)
    {
        // A copy: the item itself may be the stack in the inventory.
        ItemInstance shown = newItems[0].Pack().Unpack(Game.ItemGenSpec);
        shown.SetStackCount(itemCount);
        Push<UiWinPopupGameRoomClearingHouseMaterialGachaPopupResult>()
            .Reveal(ConstString.UI_Gacha_NewItem, [GachaPrize.Of(shown)], lastIsBonus: false, shareType: null);
    }

    [Sample]
    private static void Sample()
    {
        ItemGenSpecManager items = Game.ItemGenSpec;
        Create([items.CreateMiscItem(items.GetAllIItemSpecs().First(item => item.MaterialGachaID > 0), 1)], itemCount: 7);
    }

    [Layout("UI2/Window/GameRoom/GameRoomClearingHouse/WinPopUpGameRoomClearingHouseMaterialGachaResult")]
    private static SceneObject Layout() => Form(new UiWinPopupGameRoomClearingHouseMaterialGachaPopupResult());
}
