namespace Quillmoor.Server.Operations;

/// <summary>One subject: its operations, and what the rest of the server asks of it. The server finds families by itself.</summary>
internal abstract class Family(Realm realm) : RealmPart(realm)
{
    /// <summary>Gives the start values that an account lacks. Runs again and again, for new and old accounts, so it leaves what is there.</summary>
    public virtual void Prepare(Player player) { }

    /// <summary>Applies what time has done since the last look. Afterwards every "next time" lies ahead.</summary>
    public virtual void CatchUp(Player player) { }

    /// <summary>A client is about to load the account: whatever lived only in the one before is over.</summary>
    public virtual void AtLogin(Player player) { }

    /// <summary>The account is about to be deleted or replaced: take it out of what players share, or refuse.</summary>
    public virtual void BeforeRemoval(Player player) { }

    /// <summary>A run is taken up after a restart. If it is this subject's, adds its kind and whatever else the client needs.</summary>
    public virtual void DescribeRun(Player player, Run run, RetryDungeonInfo info) { }

    /// <summary>The player has done something that this subject's quests may ask for.</summary>
    public virtual void Count(Player player, Deed deed) { }

    /// <summary>The heroes that this subject's saved jobs or runs hold.</summary>
    public virtual IEnumerable<long> BusyHeroes(Player player) => [];
}
