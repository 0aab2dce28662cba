/*
 * Posts one message for each rare hero the player owns, up to twelve, and then the greeting, all
 * to the same channel. The heroes must have been hired before this runs, or just the greeting
 * appears.
 */
using ChatServer.Definitions;

namespace Quillmoor.Server.Presets;

/// <summary>A greeting of the player's and the announcements of their rare heroes, in the first English channel.</summary>
internal sealed class ChatShare(Realm realm) : PresetShare(realm)
{
    private const int MostAnnouncements = 12;

    public override void Fill(Player player, AccountPreset preset)
    {
        const LanguageType language = LanguageType.English;
        ChatChannel channel = ChatChannel.General(ChatChannels.IndexOf(language, 0));
        // Copies and other grades of one set count once, before the limit is applied.
        IEnumerable<HeroSpec> rare = player.Heroes.Select(hero => Tables.Heroes.FindByName(hero.UniqueName))
            .Where(hero => hero.Grade >= HeroGrade.Grade5).DistinctBy(hero => hero.SetID).Take(MostAnnouncements);
        foreach (HeroSpec hero in rare) Realm.Chat.Post(channel, player, ChatMessages.TakeHero, ChatAnnouncements.OfHero(hero, "cash_shop"));
        Realm.Chat.Post(channel, player, ChatMessages.Line, new() { [ChatMessages.TextKey] = Tables.ChatNotice(language) });
    }
}
