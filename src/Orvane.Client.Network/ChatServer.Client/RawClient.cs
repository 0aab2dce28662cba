using ChatServer.Definitions;
using Kestrom.Engine.Serialize;
using Orvane.Network.API.Definitions.Network;

namespace ChatServer.Client;

/// <summary>One channel to the chat server: sends its requests strictly one after another and numbers them.</summary>
public sealed class RawClient(
    IWebClient client, int idempotentChannel, UserDataHolder userDataHolder, ISerializerWrapper jsonSerializerWrapper,
    FailoverDelegate defaultFailover)
{
    private const int StatusOk = 200;

    private static readonly TimeSpan RetryPause = TimeSpan.FromSeconds(1);

    private readonly Lock gate = new();
    private readonly Queue<RawClientRequestContext> requestQueue = new();
    private RawClientRequestContext? currentRequest;
    private long packetIndex;

    public void RawRequest(string path, object?[] parameters, CallbackDelegate? callback, FailoverDelegate? failOver = null) =>
        RawRequest<object>(path, parameters, (_, haltReason) => callback?.Invoke(haltReason), failOver);

    public void RawRequest<T>(string path, object?[] parameters, CallbackDelegate<T>? callback, FailoverDelegate? failOver = null)
    {
        lock (gate)
        {
            RequestPacket packet = new() { IdempotentChannel = idempotentChannel, Token = userDataHolder.UserData?.Token, Parameters = parameters };
            requestQueue.Enqueue(new(packet, request => Send(request, path, callback, failOver ?? defaultFailover)));
            TryNextRequest();
        }
    }

    public void TryNextRequest()
    {
        lock (gate)
        {
            if (currentRequest is null && requestQueue.TryDequeue(out currentRequest)) currentRequest.Action(currentRequest);
        }
    }

    /// <summary>
    /// Sends nothing more: the server would take the next request for the one that has failed, since both have the same number.
    /// What is under way still tells its handler of a success.
    /// </summary>
    public void Close()
    {
        lock (gate)
        {
            requestQueue.Clear();
            currentRequest = null;
        }
    }

    private void Send<T>(RawClientRequestContext request, string path, CallbackDelegate<T>? callback, FailoverDelegate failOver)
    {
        try
        {
            request.Packet.PacketIndex = packetIndex;
            string body = jsonSerializerWrapper.Serialize(request.Packet);
            client.Request(path, body, [], (status, content, _) => OnReply(request, status, content, callback, failOver));
        }
        catch (Exception error)
        {
            // It could not be sent a second time either, so the handler is only told.
            failOver(0, "Uncaughted Exception:" + error);
            Finish();
        }
    }

    private void OnReply<T>(RawClientRequestContext request, int status, string content, CallbackDelegate<T>? callback, FailoverDelegate failOver)
    {
        lock (gate)
        {
            try
            {
                if (status != StatusOk)
                {
                    OnFailOver(request, failOver, status, content);
                    return;
                }

                ResponsePacket<T> reply = JsonSerializer.Deserialize<ResponsePacket<T>>(content) ?? throw new InvalidDataException("Empty reply.");
                OnSuccess(request.Packet.Token, reply.UserData);
                Finish();
                callback?.Invoke(reply.ReturnValue, reply.HaltReason);
            }
            catch (Exception error)
            {
                OnFailOver(request, failOver, status, error.ToString());
            }
        }
    }

    private void OnSuccess(string? token, UserData? data)
    {
        if (userDataHolder.UserData is null) userDataHolder.UserData = data;
        else userDataHolder.PartialUpdateUserData(data ?? throw new InvalidDataException("The reply has no user data."));
        if (token is not null) packetIndex++;
    }

    private void OnFailOver(RawClientRequestContext request, FailoverDelegate failOver, int status, string content)
    {
        FailoverActions answer = failOver(status, content);
        while (answer == FailoverActions.RunDefaultFailover) answer = defaultFailover(status, content);

        // The client was closed; or a success handler has thrown, and the next request is under way, which the answer is not about.
        if (!ReferenceEquals(request, currentRequest)) return;
        if (answer == FailoverActions.Retry) client.Wait(RetryPause, () => SendAgain(request));
        else Finish();
    }

    private void SendAgain(RawClientRequestContext request)
    {
        lock (gate)
        {
            if (ReferenceEquals(request, currentRequest)) request.Action(request);
        }
    }

    private void Finish()
    {
        currentRequest = null;
        TryNextRequest();
    }
}
