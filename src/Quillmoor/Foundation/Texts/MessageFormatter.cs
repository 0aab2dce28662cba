using System.Text.RegularExpressions;
using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>Fills the templates of mails, chat messages and story lines. From what the server sends it works out what a player can read.</summary>
public static partial class MessageFormatter
{
    /// <summary>Puts each parameter in the place of its name in braces. A name without a parameter stays.</summary>
    public static string Format(string? format, IEnumerable<KeyValuePair<string, string?>> parameters)
    {
        // In one pass, so that braces in a value stay what they are.
        Dictionary<string, string?> values = new(parameters.DistinctBy(entry => entry.Key));
        return Placeholder().Replace(format ?? "",
            name => values.TryGetValue(name.Groups[1].Value, out string? value) ? ReadingOrder.Isolate(value ?? "") : name.Value);
    }

    /// <param name="parameters">Gets what is worked out, under names that begin with a plus.</param>
    public static string FormatWithPreDefinedKeyWords(string? format, Dictionary<string, string?> parameters)
    {
        string? itemIndex = parameters.GetValueOrDefault(SharedConstants.MailParameter_BaseItemIndex)
            ?? parameters.GetValueOrDefault(ChatMessages.ItemIndexKey);
        if (itemIndex is not null) AddItem(parameters, itemIndex);
        if (Enum.TryParse(parameters.GetValueOrDefault(SharedConstants.MailParameter_ItemSubCategory), out ItemSubCategory kind)
            && Enum.IsDefined(kind) && kind != ItemSubCategory.Invalid)
            parameters["+item_sub_category_name"] = Game.ItemKindLang.FindByName(kind.ToString());
        if (Number(parameters, ChatMessages.ItemGradeKey) is { } grade and >= 1 and <= 6)
            parameters["+item_grade"] = ItemTexts.Quality((ItemInnerGrade)grade);
        AddText(parameters, ChatMessages.LocationKey, "+take_location_name", Game.LocationNameLangSpec);
        if (Number(parameters, SharedConstants.MailParameter_CashShopProductIndex) is { } number
            && Game.CashShopSpecManager.GetCashShopSpecByIndex(number) is { } product)
            parameters["+product_ui_name"] = Game.CashShopLang.FindByName(product.UiNameID);
        if (parameters.GetValueOrDefault(ChatMessages.HeroNameKey) is { } hero) parameters["+hero_name"] = HeroName(hero);
        AddText(parameters, ChatMessages.ProductKey, "+guildshop_product_name", Game.GuildShopLang);
        return Format(format, parameters);
    }

    public static string FormatWithPreDefinedKeyWords(string? format, AccountData accountData) =>
        Format(format, [new("player_name", accountData.UserName)]);

    public static string MailMessageFormat(string messageTemplateName, MailInfoViewOnly mailData)
    {
        Dictionary<string, string?> parameters =
            With(mailData.Parameters, ("sender_name", mailData.SenderName), ("+mail_type", mailData.MailType));

        // The server writes amounts as in English.
        string? count = parameters.GetValueOrDefault(SharedConstants.MailParameter_Count);
        if (int.TryParse(count, NumberStyles.Number, CultureInfo.InvariantCulture, out int amount))
            parameters[SharedConstants.MailParameter_Count] = amount.ToString("n0", CultureInfo.CurrentCulture);

        // Mails from before they named a rank have none.
        parameters["+rank"] = Number(parameters, SharedConstants.MailParameter_Rank) is { } rank ? $" ({ArenaTexts.Rank(rank - 1)})" : "";
        return FormatWithPreDefinedKeyWords(Game.MessageTemplateNameLangSpec.FindByName(messageTemplateName), parameters);
    }

    /// <summary>Null for a message about something that this game has no name for.</summary>
    public static string? ChatMessageFormat(string messageTemplateName, ReceiveMessagePacket message)
    {
        string template = Game.MessageTemplateNameLangSpec.FindByName(messageTemplateName);
        Dictionary<string, string?> parameters =
            With(message.MessageParameters, ("sender_name", message.SenderName), ("message_type", message.MessageType))
                .ToDictionary(entry => entry.Key, string? (entry) => Markup.Literal(entry.Value ?? ""));
        string text = FormatWithPreDefinedKeyWords(template, parameters);
        return Placeholder().Matches(template).All(name => IsKnown(name.Groups[1].Value)) ? text : null;

        // What is worked out is empty for a name that no table has.
        bool IsKnown(string name) => parameters.TryGetValue(name, out string? value) && (value?.Length > 0 || !name.StartsWith('+'));
    }

    [GeneratedRegex(@"\{([^{}]+)\}")]
    private static partial Regex Placeholder();

    private static Dictionary<string, string?> With(Dictionary<string, string>? sent, params ReadOnlySpan<(string Key, string? Value)> more)
    {
        Dictionary<string, string?> all = [];
        foreach ((string key, string value) in sent ?? []) all[key] = value;
        foreach ((string key, string? value) in more) all[key] = value;
        return all;
    }

    private static void AddItem(Dictionary<string, string?> parameters, string index)
    {
        parameters["+base_item_index"] = index;
        if (!int.TryParse(index, CultureInfo.InvariantCulture, out int number) || Game.ItemGenSpec.FindBaseSpec(number) is not { } item) return;
        string name = Game.ItemNameLangSpec.FindByName(item.UiNameId);
        parameters["+base_item_ui_name"] = parameters.TryGetValue(ChatMessages.ItemOwnerKey, out string? user) ? name.Replace("{0}", user) : name;
        parameters["+base_item_icon_name"] = item.IconName;
        parameters[SharedConstants.MailParameter_ItemSubCategory] = item.ItemSubCategory.ToString();
    }

    /// <summary>All evolutions of a hero share one text.</summary>
    private static string HeroName(string uniqueName) =>
        Game.HeroNameLangSpec.FindByName(Game.HeroSpec.HeroList.FirstOrDefault(hero => hero.UniqueName == uniqueName)?.UiNameId ?? uniqueName);

    private static void AddText(Dictionary<string, string?> parameters, string key, string derivedKey, LangSpecManager texts)
    {
        if (parameters.TryGetValue(key, out string? name)) parameters[derivedKey] = texts.FindByName(name);
    }

    private static int? Number(Dictionary<string, string?> parameters, string key) =>
        int.TryParse(parameters.GetValueOrDefault(key), CultureInfo.InvariantCulture, out int number) ? number : null;
}
