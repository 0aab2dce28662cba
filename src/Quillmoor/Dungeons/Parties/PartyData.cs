namespace Quillmoor;

/// <summary>A party in a run.</summary>
public sealed class PartyData(long instanceID, ItemGenBaseSpec? item)
{
    /// <summary>0 until the server has let the party in.</summary>
    public long InstanceID { get; private set; } = instanceID;

    public int DungeonTrackIndex { get; set; }

    public PartyType TargetDungeonType { get; set; }

    public required StageSpec TargetStageSpec { get; set; }

    /// <summary>The saved party that it was formed from.</summary>
    public Party? Form { get; set; }

    /// <summary>The help item.</summary>
    public ItemGenBaseSpec? Item { get; set; } = item;

    /// <summary>The player runs away: whoever falls on the way out is not counted.</summary>
    public bool HasGivenUp { get; set; }

    /// <summary>The server has refused to let it run away. The next time, it goes all the same.</summary>
    public bool WasHeldBack { get; set; }

    /// <summary>0 stands for an empty place.</summary>
    public List<long> HeroInstanceIdList { get; } = [];

    public int HeroCount => HeroInstanceIdList.Count(id => id != 0);

    /// <summary>A new list on every call.</summary>
    public List<HeroData> Members => [.. HeroInstanceIdList.Where(id => id != 0).Select(Player.HeroManager.FindById)];

    private static PlayerData Player => Game.PlayerData;

    public void AddToParty(HeroData hero)
    {
        HeroInstanceIdList.Add(hero.InstanceID);
        hero.OwnerPartyID = InstanceID;
    }

    public void RemoveFromParty(HeroData hero)
    {
        hero.OwnerPartyID = 0;
        HeroInstanceIdList.Remove(hero.InstanceID);
    }

    /// <summary>Registers the party under the server's id, and binds its members to it.</summary>
    public void SetInstanceID(long id)
    {
        InstanceID = id;
        Player.PartyManager.RegisterParty(id, this);
        foreach (HeroData hero in Members) hero.OwnerPartyID = id;
    }

    public void UpdateDungeonTime()
    {
        foreach (HeroData hero in Members) hero.LastDungeonTime = TimeManager.Now;
    }
}
