namespace Orvane.Network.API.Definitions.PacketInfo;

public class PartyInfo
{
    public long InstanceID;
    public int FormationSpecIndex;
    /// <summary>Hero ids by position, 1 to 9.</summary>
    public Dictionary<int, long> HeroList = [];

    public PartyInfo() { }

    public PartyInfo(int id, Dictionary<int, long> list) => (FormationSpecIndex, HeroList) = (id, list);
}

public class PartyHeroInfo
{
    public int FormationSpecIndex;
    /// <summary>Hero ids by position, 1 to 9.</summary>
    public Dictionary<int, long> HeroList;
}

public class InfinitePartyInfo : PartyInfo
{
    public InfinitePartyInfo() { }

    public InfinitePartyInfo(int id, Dictionary<int, long> list) : base(id, list) { }
}

public class InfinitePartyHeroInfo
{
    public int FormationSpecIndex;
    /// <summary>Hero ids by position, 1 to 9.</summary>
    public Dictionary<int, long> HeroList;
}
