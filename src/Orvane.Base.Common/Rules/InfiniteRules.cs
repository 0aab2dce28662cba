namespace Orvane.Base.Common.Rules;

/// <summary>What client and server agree on about the endless dungeon.</summary>
public static class InfiniteRules
{
    public const int PartySize = PartyRules.Size + PartyRules.Reserves, MostSkippers = 10;

    /// <summary>In a day.</summary>
    public const int Rounds = SharedConstants.InfiniteRoundPerDay;
}
