namespace Orvane.Client.Network.Services;

/// <summary>Takes up or gives up a run that was left unfinished.</summary>
public class RetryDungeon(RawClientRequestHelper client)
{
    public void Retry(CallbackDelegate<RetryDungeonInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/retrydungeon/retry", callback, failover);

    public void Remove(CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/retrydungeon/remove", new object(), callback, failover);
}

/// <summary>Tells the server who has fallen in a run.</summary>
public class DungeonHeroDeath(RawClientRequestHelper client)
{
    public void HeroDeath(DungeonHeroDeathInfo requestInfo, CallbackDelegate? callback, FailoverDelegate? failOver) =>
        client.Request("/dungeonherodeath/singlehero", requestInfo, callback, failOver);

    /// <summary>The player gives up. The indicator keeps further taps away from a run that is about to end.</summary>
    public void AllHeroDeath(DungeonHeroDeathAllInfo requestInfo, CallbackDelegate? callback, FailoverDelegate? failOver) =>
        client.RequestWithLoading("/dungeonherodeath/allhero", requestInfo, callback, failOver);
}

/// <summary>Whether heroes use their skills by themselves.</summary>
public class AutoSkill(RawClientRequestHelper client)
{
    public void TurnOn(AutoSkillInfo info, CallbackDelegate? callback, FailoverDelegate? failOver) =>
        client.Request("/autoskill/turnon", info, callback, failOver);

    public void TurnOff(AutoSkillInfo info, CallbackDelegate? callback, FailoverDelegate? failOver) =>
        client.Request("/autoskill/turnoff", info, callback, failOver);
}
