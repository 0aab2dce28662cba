namespace Orvane.Base.Common.Tests.Content;

/// <summary>What one way of doing a quest takes.</summary>
internal sealed record QuestCost(List<(int Item, int Count)> Items)
{
    public long Gold { get; init; }

    public long HeroExp { get; init; }

    public int WaitSeconds { get; init; }
}
