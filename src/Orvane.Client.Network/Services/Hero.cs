/*
 * Wraps a hero ID in a small request object and sends it through plain Request.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Marks on a single hero.</summary>
public class Hero(RawClientRequestHelper client)
{
    public void HireNotifyCheck(long heroID, CallbackDelegate? callback) =>
        client.Request("/hero/hirenoticheck", new HireNotiCheckInfo { HeroID = heroID }, callback);

    /// <summary>
    /// isLock travels as the wanted state, not as a toggle, so the caller must know which state it
    /// wants.
    /// </summary>
    public void SetHeroLock(long heroID, bool isLock, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.Request("/hero/lock", new HeroLockInfo { HeroID = heroID, IsLock = isLock }, callback, failover);
}
