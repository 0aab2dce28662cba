using System.Globalization;

namespace Quillmoor.Server.Services;

/// <summary>Brings players what they don't get in a reply.</summary>
internal sealed class Mail(Realm realm) : RealmPart(realm)
{
    private const int DaysKept = 30;

    /// <param name="type">Names the mail's template, whose text is filled from the goods.</param>
    public Letter Send(Player player, string type, Goods goods, string sender = SharedConstants.MailSender_System)
    {
        MailInfoViewOnly view = new()
        {
            ID = Realm.NewId(),
            SenderName = sender,
            MailType = type,
            SendTime = Clock.Now,
            ExpireTime = Clock.Now.AddDays(DaysKept),
            Parameters = ParametersOf(goods),
        };
        Letter letter = new() { View = view, Goods = goods };
        player.Letters.Add(view.ID, letter);
        return letter;
    }

    /// <summary>Oldest first. Those that have expired are thrown away.</summary>
    public List<Letter> Waiting(Player player)
    {
        List<Letter> letters = [.. player.Letters];
        foreach (Letter expired in letters.Where(IsExpired)) player.Letters.Remove(expired.View.ID);
        letters.RemoveAll(IsExpired);
        return letters;
    }

    private bool IsExpired(Letter letter) => letter.View.ExpireTime <= Clock.Now;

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
            parameters[SharedConstants.MailType_IssueMoneyParam_Count] = Text(amount);
        }
        return parameters;

        static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
    }
}
