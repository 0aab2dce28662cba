namespace ChatServer.Definitions;

/// <summary>The types of messages that travel, and the names of their parameters.</summary>
public static class ChatMessages
{
    public const string Line = "general_message";
    public const string TakeItem = "take_item_without_location_level";
    public const string TakeHero = "take_hero";
    public const string GuildShopProduct = "guildshop_productpurchased";
    public const string Welcome = "welcome";
    public const string Notice = "notice";

    public const string TextKey = "message";
    public const string LocationKey = "take_location_type";
    public const string HeroNameKey = "hero_unique_name", HeroGradeKey = "hero_grade_number";
    public const string ItemIndexKey = "base_item_index", ItemRarityKey = "item_rarity", ItemGradeKey = "item_grade", ItemOwnerKey = "userName";
    public const string OptionKey = "option", OptionValueKey = "optionvalue";
    public const string ProductKey = "guildshop_product_lang";
    public const string ExpireTimeKey = "ExpireTime";

    /// <summary>Whatever is posted has an id of its own, so that what comes twice is said and shown once.</summary>
    public const string IdKey = "message_id";

    /// <summary>The key of the channel that it was written for. The session may have been moved meanwhile.</summary>
    public const string MeantForKey = "meant_for";

    /// <summary>The names of the game's own staff begin so.</summary>
    public const string GameMaster = "GM";

    public const int LongestLine = 160;

    public static readonly TimeSpan Lifetime = TimeSpan.FromDays(1);
}
