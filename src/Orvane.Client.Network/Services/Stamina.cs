namespace Orvane.Client.Network.Services;

public class Stamina(RawClientRequestHelper client)
{
    public void UpdateAndGetStamina(CallbackDelegate<UpdateStaminaResultInfo>? callback) =>
        client.Request("/stamina/updateandgetstamina", callback);

    public void RefillStamina(StaminaRefillType type, CallbackDelegate<UpdateStaminaResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request("/stamina/refillstamina", type, callback, failover);
}
