using System.Globalization;
using ChatServer.Definitions;

namespace Quillmoor.Server.Services;

/// <summary>Brings players what they don't get in a reply.</summary>
internal sealed class Mail(Realm realm) : RealmPart(realm)
{
    public const int DaysKept = 30;

    private const int MostExpiredOfAKind = 200;

    /// <param name="type">Names the mail's template, whose text is filled from the goods.</param>
    /// <param name="foundAt">Where equipment comes from, by the name of a location's text: the chat hears of rare pieces.</param>
    public Letter Send(Player player, string type, Goods goods, string sender = SharedConstants.MailSender_System, string? foundAt = null)
    {
        Require.That(goods.Money.Keys.All(currency => currency.ToMoneyType() != MoneyTypes.Invalid), ServerFailureType.InvalidCostType);
        MailInfoViewOnly view = new()
        {
            ID = Realm.NewId(),
            SenderName = sender,
            MailType = type,
            SendTime = Clock.Now,
            ExpireTime = Clock.Now + TimeSpan.FromDays(DaysKept),
            Parameters = ParametersOf(goods),
        };
        if (foundAt is not null) view.Parameters[ChatMessages.LocationKey] = foundAt;
        Letter letter = new() { View = view, Goods = goods, Lead = Clock.Lead };
        player.Letters.Add(view.ID, letter);
        return letter;
    }

    /// <summary>The reward for a place in a ranking, which the mail names.</summary>
    public void SendForRank(Player player, string type, Goods goods, Standing standing) =>
        Send(player, type, goods).View.Parameters[SharedConstants.MailParameter_Rank] = Text(standing.Rank + 1);

    /// <summary>A letter between players, which never expires. Neighbours keep none. It counts once, however many get it.</summary>
    public void SendText(Player sender, List<Player> receivers, TextMailSendRequestInfo text)
    {
        Require.That(sender.Account.name.Length > 0, ServerFailureType.UserNameNotVerified);
        Require.That(
            TextRule.LetterTitle.Allows(text.Title) && TextRule.LetterMessage.Allows(text.Message), ServerFailureType.InvalidMailAction);
        Require.That(
            sender.Record<WrittenLetters>("written-letters").Count(Clock.LastMidnight) <= SharedConstants.MostTextMailsADay,
            ServerFailureType.Packet_LimitExceeded);
        foreach (Player receiver in receivers)
            if (!Realm.Neighbours.Contains(receiver.UserId)) Deliver(receiver, sender.Account.name, text.Title, text.Message);
    }

    /// <summary>
    /// A letter for the ready-made accounts, in the reader's language. Its first line is its title. No two neighbours write the same, until
    /// the reader has all letters there are.
    /// </summary>
    public Letter SendSmallTalk(Player neighbour, Player receiver)
    {
        List<string[]> letters = Tables.NeighbourLetters.ConvertAll(row => receiver.Translate(row).Split('\n', 2));
        List<string[]> news = letters.FindAll(parts => !receiver.Letters.Any(
            letter => letter.View.Parameters?.GetValueOrDefault(SharedConstants.MailParameter_Message) == parts[^1]));
        string[] parts = Rewards.Draw(news.Count > 0 ? news : letters, _ => 1);
        return Deliver(receiver, neighbour.Account.name, parts[0], parts[^1]);
    }

    /// <summary>
    /// Oldest first. The latest that have expired are only hidden: a clock that was ahead must not cost anybody their letters. As all expire at
    /// once then, many of one kind, like the friends' points, make none of another kind go.
    /// </summary>
    public List<Letter> Waiting(Player player)
    {
        while (player.Letters.Find(letter => string.IsNullOrEmpty(letter.View.MailType)) is { } unreadable) player.Letters.Remove(unreadable.View.ID);
        foreach (Letter letter in player.Letters) letter.DateRight(Clock);
        ILookup<bool, Letter> letters = player.Letters.ToLookup(letter => letter.EndBy(Clock) <= Clock.Now);
        foreach (Letter expired in letters[true].GroupBy(letter => letter.View.MailType).SelectMany(kind => kind.SkipLast(MostExpiredOfAKind)))
            player.Letters.Remove(expired.View.ID);
        return [.. letters[false]];
    }

    /// <summary>What its reader sees of a letter.</summary>
    public MailInfoViewOnly Describe(Letter letter) => letter.View with { ExpireTime = letter.EndBy(Clock) };

    private Letter Deliver(Player receiver, string sender, string title, string message)
    {
        Letter letter = Send(receiver, SharedConstants.MailType_TextMail, new(), sender);
        letter.View.ExpireTime = UTCDateTime.MaxValue;
        letter.View.Parameters = new() { [SharedConstants.MailParameter_Title] = title, [SharedConstants.MailParameter_Message] = message };
        return letter;
    }

    private static Dictionary<string, string> ParametersOf(Goods goods)
    {
        Dictionary<string, string> parameters = [];
        if (goods.Heroes is [string hero, ..]) parameters[SharedConstants.MailType_IssueHero_HeroUniqueName] = hero;
        if (goods.Items is [ItemInfo item, ..])
        {
            parameters[SharedConstants.MailParameter_BaseItemIndex] = Text(item.BaseItemIndex);
            parameters[SharedConstants.MailParameter_Count] = Text(item.StackCount);
        }
        foreach ((CostType currency, int amount) in goods.Money.Take(1))
        {
            parameters[SharedConstants.MailType_IssueMoneyParam_MoneyType] = currency.ToString();
            parameters[SharedConstants.MailType_IssueMoneyParam_Count] = amount.ToString("n0", CultureInfo.InvariantCulture);
        }
        return parameters;
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
