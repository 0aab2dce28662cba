namespace Orvane.Client.Network.Services;

public class RetryDungeon(RawClientRequestHelper client)
{
    public void Retry(CallbackDelegate<RetryDungeonInfo>? callback) =>
        client.RequestWithLoading("/retrydungeon/retry", callback);

    public void Remove(CallbackDelegate? callback) =>
        client.RequestWithLoading("/retrydungeon/remove", callback);
}

public class DungeonHeroDeath(RawClientRequestHelper client)
{
    public void HeroDeath(DungeonHeroDeathInfo requestInfo) =>
        client.Request("/dungeonherodeath/singlehero", requestInfo);

    public void AllHeroDeath(DungeonHeroDeathAllInfo requestInfo, CallbackDelegate? callback) =>
        client.Request("/dungeonherodeath/allhero", requestInfo, callback);
}

public class AutoSkill(RawClientRequestHelper client)
{
    public void TurnOn(AutoSkillInfo info, CallbackDelegate? callback) =>
        client.Request("/autoskill/turnon", info, callback);

    public void TurnOff(AutoSkillInfo info, CallbackDelegate? callback) =>
        client.Request("/autoskill/turnoff", info, callback);
}
