/*
 * Sends the two stamina requests, a refresh and a refill, through the helper it is built with;
 * both answer with UpdateStaminaResultInfo, so one handler can serve either.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Stamina as the server counts it, and refills.</summary>
public class Stamina(RawClientRequestHelper client)
{
    public void UpdateAndGetStamina(CallbackDelegate<UpdateStaminaResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request("/stamina/updateandgetstamina", callback, failover);

    public void RefillStamina(StaminaRefillType type, CallbackDelegate<UpdateStaminaResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request("/stamina/refillstamina", type, callback, failover);
}
