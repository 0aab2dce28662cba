/*
 * Decides whether a player's message may be posted and builds the parameters that others will see.
 * ChatRooms.Send calls Check, which picks a case by message type and looks the claim up in the
 * player's heroes or equipment, or in the guild shop's table. The result is a new dictionary, so
 * extra parameters from the client go no further.
 */
using System.Globalization;
using ChatServer.Definitions;
using static ChatServer.Definitions.ChatMessages;

namespace Quillmoor.Server.Chat;

/// <summary>What a client may post. An announcement must be about something that the player has, and says only what the server knows of it.</summary>
internal static class ChatPosts
{
    private const int LongestLocation = 40;

    /// <summary>The parameters that the other players get; null when the message is refused.</summary>
    public static Dictionary<string, string>? Check(Realm realm, Player player, SendMessagePacket message)
    {
        // A missing dictionary or key becomes an empty text, which no location passes.
        string Sent(string key) => message.MessageParameters?.GetValueOrDefault(key) ?? "";

        // A known type whose condition fails falls through to the last case, and so is refused
        // like an unknown one.
        return message.MessageType switch
        {
            Line when TextRule.ChatLine.Allows(Sent(TextKey)) => new() { [TextKey] = Sent(TextKey) },
            TakeHero when IsLocation(Sent(LocationKey)) && player.Heroes.Any(hero => hero.UniqueName == Sent(HeroNameKey)) =>
                ChatAnnouncements.OfHero(realm.Tables.Heroes.FindByName(Sent(HeroNameKey)), Sent(LocationKey)),
            TakeItem when IsLocation(Sent(LocationKey)) && FindItem(realm, player, Sent(ItemIndexKey), Sent(ItemGradeKey)) is { } item =>
                ChatAnnouncements.OfItem(
                    item.BaseItemIndex, item.Options, item.OptionValues, item.ItemRarity, item.InnerGrade, Sent(LocationKey),
                    item.SuperGrandSlammerName),
            GuildShopProduct when ChatRooms.GuildOf(player) is not null
                && realm.Tables.GuildShop.SpecList.Exists(product => product.TitleNameID == Sent(ProductKey)) =>
                new() { [ProductKey] = Sent(ProductKey) },
            _ => null,
        };
    }

    /// <summary>
    /// Stage_3 passes; Stage 3 fails because of its space.
    /// </summary>
    private static bool IsLocation(string name) =>
        name.Length is > 0 and <= LongestLocation && name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter == '_');

    /// <summary>
    /// Compares as text, so 07 doesn't match item 7. Of several equal items the last in the list is
    /// announced; without a match the result is null.
    /// </summary>
    private static ItemInstance? FindItem(Realm realm, Player player, string baseIndex, string grade) => player.Equipment
        .Select(info => ItemInstance.Unpack(info, realm.Tables.Items))
        .LastOrDefault(item => Text(item.BaseItemIndex) == baseIndex && Text((int)item.InnerGrade) == grade);

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
