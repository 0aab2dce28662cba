/*
 * Builds the string parameters of a chat announcement for a hero or an item, under the keys of
 * ChatMessages. Each call fills a new dictionary. Numbers are written in the invariant culture, so
 * the device's language cannot alter them.
 */
using System.Globalization;
using static ChatServer.Definitions.ChatMessages;

namespace Orvane.Base.Common.Rules;

/// <summary>The parameters of the chat's announcements. The server makes them anew from the account, the client for its own echo.</summary>
public static class ChatAnnouncements
{
    public static Dictionary<string, string> OfHero(HeroSpec hero, string location) => new()
    {
        [LocationKey] = location,
        [HeroGradeKey] = Text((int)hero.Grade + 1),
        [HeroNameKey] = hero.UniqueName,
    };

    public static Dictionary<string, string> OfItem(
        int baseItemIndex, int[] options, float[] optionValues, Rarity rarity, ItemInnerGrade innerGrade, string location, string? userName)
    {
        // Rarity goes out one above its enum value, so 0 becomes "1"; the inner grade goes out
        // unshifted.
        Dictionary<string, string> parameters = new()
        {
            [ItemIndexKey] = Text(baseItemIndex),
            [ItemRarityKey] = Text((int)rarity + 1),
            [ItemGradeKey] = Text((int)innerGrade),
            [LocationKey] = location,
            [ItemOwnerKey] = userName ?? "",
        };
        // Keys count from 1: options[0] lands under OptionKey + "1". A shorter optionValues throws
        // here.
        for (int i = 0; i < options.Length; i++)
        {
            parameters[OptionKey + Text(i + 1)] = Text(options[i]);
            parameters[OptionValueKey + Text(i + 1)] = optionValues[i].ToString(CultureInfo.InvariantCulture);
        }

        return parameters;
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
