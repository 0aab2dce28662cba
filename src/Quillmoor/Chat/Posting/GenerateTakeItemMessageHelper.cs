/*
 * Builds the packet that announces an item, without sending it: the sender is the current
 * account's name, while the userName argument goes only into the parameters made by
 * ChatAnnouncements.OfItem.
 */
using ChatServer.Definitions;

namespace Quillmoor;

public static class GenerateTakeItemMessageHelper
{
    public static SendMessagePacket GenerateTakeItemWithoutLocationLevelMessage(
        int baseItemIndex, int[] options, float[] optionValues, Rarity rarity, ItemInnerGrade innerGrade, string takeLocationType, string? userName)
    {
        return new()
        {
            MessageType = ChatMessages.TakeItem,
            SenderName = Game.PlayerData.AccountData.UserName,
            MessageParameters = ChatAnnouncements.OfItem(baseItemIndex, options, optionValues, rarity, innerGrade, takeLocationType, userName),
        };
    }
}
