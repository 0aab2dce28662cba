namespace Orvane.Client.Network.Services;

/// <summary>Signing in, which brings the key for all later requests.</summary>
public class Auth(RawClientRequestHelper client, RawClient rawClient)
{
    public void Login(LoginRequestInfo requestInfo, CallbackDelegate<AuthLoginToClient>? callback, FailoverDelegate? failover = null)
    {
        rawClient.PacketIndex = 0;
        client.RequestWithLoading("/auth/login", requestInfo, (AuthLoginToClient reply) =>
        {
            // The caller's first request after this one must already go out signed.
            if (reply?.apikey is { } key) rawClient.ApiKey = key;
            callback?.Invoke(reply!);
        }, failover);
    }
}
