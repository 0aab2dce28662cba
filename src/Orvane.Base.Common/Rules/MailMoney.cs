namespace Orvane.Base.Common.Rules;

/// <summary>The results of mails name currencies by an enumeration of their own.</summary>
public static class MailMoney
{
    private static readonly (MoneyTypes Money, CostType Cost)[] Pairs =
    [
        (MoneyTypes.Gem, CostType.Gem),
        (MoneyTypes.Gold, CostType.Gold),
        (MoneyTypes.Mileage, CostType.Mileage),
        (MoneyTypes.Stamina, CostType.Stamina),
        (MoneyTypes.FriendshipPoint, CostType.FriendshipPoint),
        (MoneyTypes.InfiniteCoin, CostType.InfiniteCoin),
        (MoneyTypes.PaidGem, CostType.PaidGem),
    ];

    public static CostType ToCostType(this MoneyTypes type) =>
        Pairs.FirstOrDefault(pair => pair.Money == type, (Money: type, Cost: CostType.None)).Cost;

    /// <summary>Invalid for a currency that no mail can bring.</summary>
    public static MoneyTypes ToMoneyType(this CostType type) => Array.Find(Pairs, pair => pair.Cost == type).Money;
}
