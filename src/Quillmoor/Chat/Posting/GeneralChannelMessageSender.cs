/*
 * Builds chat packets for typed lines and for finds, and gives them to the chat client to send.
 * Typed lines go there directly, while the announcements pass through Announce, which can hold
 * them back. The rarity check for items lives here, but heroes are expected to have been checked
 * by the caller.
 */
using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>Posts what the player types, and announces rare finds, in the channel that the session is in.</summary>
public sealed class GeneralChannelMessageSender(Chat chatClient)
{
    private static string UserName => Game.PlayerData.AccountData.UserName;

    public static bool CheckOverGrade5EquipmentItem(int baseItemIndex)
    {
        // An index without a base item throws instead of counting as a common item.
        ItemGenBaseSpec item = Game.ItemGenSpec.FindBaseSpec(baseItemIndex) ?? throw new KeyNotFoundException($"There is no item {baseItemIndex}.");
        return item.IsEquipment && item.Rarity > Rarity.Grade4;
    }

    public void SendGeneralMessage(string message)
    {
        // A line with nothing visible in it is dropped without a word to the player.
        if (InvisibleSigns.IsBlank(message)) return;
        chatClient.SendGeneralChannelMessageRaw(
            new() { MessageType = ChatMessages.Line, SenderName = UserName, MessageParameters = { [ChatMessages.TextKey] = message } });
    }

    /// <summary>Only for equipment and runes of the fifth rarity and above.</summary>
    public void NoticeTakedItem(
        int baseItemIndex, int[] options, float[] optionValues, Rarity rarity, ItemInnerGrade innerGrade, string takeLocationType, string? userName)
    {
        // Judged by the base item's rarity in the table; the rarity argument is only passed on to
        // the text.
        if (CheckOverGrade5EquipmentItem(baseItemIndex))
            NoticeTakedItem_For_SR(baseItemIndex, options, optionValues, rarity, innerGrade, takeLocationType, userName);
    }

    /// <summary>Whatever its rarity.</summary>
    public void NoticeTakedItem_For_SR(int baseItemIndex, int[] options, float[] optionValues, Rarity rarity, ItemInnerGrade innerGrade,
        string takeLocationType, string? userName) =>
        Announce(GenerateTakeItemMessageHelper.GenerateTakeItemWithoutLocationLevelMessage(
            baseItemIndex, options, optionValues, rarity, innerGrade, takeLocationType, userName));

    public void NoticeTakedHero(HeroSpec heroSpec, string takeLocationType) => Announce(new()
    {
        MessageType = ChatMessages.TakeHero,
        SenderName = UserName,
        MessageParameters = ChatAnnouncements.OfHero(heroSpec, takeLocationType),
    });

    /// <param name="productNameLang">The id of the product's title.</param>
    public void NoticeTakeGuildShopProduct(string productNameLang) =>
        Announce(new() { MessageType = ChatMessages.GuildShopProduct, MessageParameters = { [ChatMessages.ProductKey] = productNameLang } });

    private void Announce(SendMessagePacket message)
    {
        // An account with the game master mark in its name, in exactly that case, announces
        // nothing. Its typed lines do not come through here and are still sent.
        if (!UserName.Contains(ChatMessages.GameMaster, StringComparison.Ordinal)) chatClient.SendGeneralChannelMessageRaw(message);
    }
}
