using Kestrom.Engine.Log;
using Kestrom.Engine.Serialize;
using Kestrom.Engine.TwoPartToken;
using Orvane.Network.API.Definitions.Network;
using Orvane.Network.API.Definitions.Network.RawClients;

namespace Orvane.Client.Network.RawClients;

/// <summary>The one request queue of the client: a single request is under way at a time, the others wait for its reply.</summary>
public class RawClient
{
    private static readonly TimeSpan RetryWait = TimeSpan.FromSeconds(1);

    private readonly string serverUrl;
    private readonly VersionInfo version;
    private readonly IWebClient client;
    private readonly FailoverDelegate defaultFailover;
    private readonly Dictionary<string, string> headerDictionary = [];
    private readonly Queue<RawClientRequestContext> requestQueue = new();
    private RawClientRequestContext? currentRequest;

    public RawClient(string serverUrl, VersionInfo version, IWebClient client, FailoverDelegate defaultFailover)
    {
        this.serverUrl = serverUrl;
        this.version = version;
        this.client = client;
        this.defaultFailover = defaultFailover;
        RequestHelper = new RawClientRequestHelper(this, defaultFailover);
    }

    /// <summary>Raised for every accepted reply, before its callback.</summary>
    public event HttpResponseDelegate? Success;

    /// <summary>
    /// Raised when a request cannot be sent or an accepted reply cannot be read, and for any exception in what a window does with its answer.
    /// The queue then stands still, unless the answer had already let the next request go.
    /// </summary>
    public event RawClientFailDelegate? RawClientProcessFailed;

    public RawClientRequestHelper RequestHelper { get; }

    /// <summary>Counts accepted replies, so a request sent again keeps its number and the server knows it.</summary>
    public int PacketIndex { get; set; }

    /// <summary>The key that signs both ways: empty before the login, null once the session has been given up.</summary>
    public string? ApiKey { get; set; } = "";

    /// <summary>While a reply is taken in: when the server did what it tells of. Otherwise null.</summary>
    public UTCDateTime? DoneAt { get; private set; }

    /// <summary>No request is under way or waiting.</summary>
    public bool IsIdle => currentRequest is null;

    public void InitPacketIndex() => PacketIndex = 0;

    /// <summary>Sent with every later request, also with one that is sent again.</summary>
    public void SetHeader(string key, string value) => headerDictionary[key] = value;

    /// <summary>
    /// Queues a request; false when the session is over and nobody will hear of it. The content is read when the request is sent.
    /// <paramref name="onDropped"/> runs when the session is over before that.
    /// </summary>
    public bool Request<inT, outT>(
        string path, inT requestContent, CallbackDelegate<outT>? callback, FailoverDelegate? failOver, Action? onRetry = null,
        Action? onDropped = null)
    {
        if (ApiKey is null)
        {
            onDropped?.Invoke();
            return false;
        }

        RequestPacket<inT> packet = new() { Content = requestContent, Version = version };
        requestQueue.Enqueue(new RawClientRequestContext(packet, Send, onDropped));
        TryNextRequest();
        return true;

        void Send() => this.Send(path, packet, (index, status, content, header) =>
        {
            if (status == 200) Receive(index, content, header, callback);
            else Fail(failOver, status, header, onRetry);
        });
    }

    public void TryNextRequest()
    {
        while (ApiKey is null && requestQueue.TryDequeue(out RawClientRequestContext? dropped)) dropped.OnDropped?.Invoke();
        if (currentRequest is not null || !requestQueue.TryDequeue(out currentRequest)) return;
        currentRequest.Action();
    }

    public void OnClientProcessFailed(Exception e) => RawClientProcessFailed?.Invoke(e);

    private void Send(string path, object packet, HttpResponseDelegate receive)
    {
        try
        {
            int index = PacketIndex;
            Dictionary<string, string> header = new(headerDictionary)
            {
                [SharedConstant.ServerHeaderName_PacketIndex] = index.ToString(CultureInfo.InvariantCulture),
            };
            string key = ApiKey ?? throw new InvalidOperationException("The session is over; there is no key to sign with.");
            string json = JsonSerializer.Serialize(packet);
            client.Request(serverUrl + path, key == "" ? json : JsonWebToken.Encode(json, key), header,
                (status, content, responseHeader) => receive(index, status, content, responseHeader));
        }
        catch (Exception e)
        {
            OnClientProcessFailed(e);
        }
    }

    private void Receive<outT>(int index, string content, Dictionary<string, string> header, CallbackDelegate<outT>? callback)
    {
        try
        {
            bool signed = ApiKey != "";
            if (signed) content = JsonWebToken.Decode(content, ApiKey!, verify: true);
            ResponsePacket<outT> packet = JsonSerializer.Deserialize<ResponsePacket<outT>>(content)
                ?? throw new InvalidDataException("The reply has no envelope.");
            PacketIndex++;
            if (signed) Advance();
            try
            {
                DoneAt = packet.DoneAt;
                Success?.Invoke(index, 200, content, header);
                callback?.Invoke(packet.ReturnValue);
            }
            finally
            {
                DoneAt = null;
                // The callback of a login brings the key and the headers that the next request needs.
                if (!signed) Advance();
            }
        }
        catch (Exception e)
        {
            OnClientProcessFailed(e);
        }
    }

    private void Fail(FailoverDelegate? failOver, int status, Dictionary<string, string> header, Action? onRetry)
    {
        try
        {
            OnFailOver(failOver, status, header, runDefaultFailover: false, onRetry);
        }
        catch (Exception e)
        {
            // A policy that throws gets one more try before the queue is given up.
            LoggerQM.Exception(e.ToString());
            try
            {
                OnFailOver(failOver, status, header, runDefaultFailover: false, onRetry);
            }
            catch (Exception again)
            {
                OnClientProcessFailed(again);
            }
        }
    }

    private void OnFailOver(FailoverDelegate? failOver, int status, Dictionary<string, string> header, bool runDefaultFailover, Action? onRetry)
    {
        ServerFailureType failureType = FailureTypeOf(status, header);
        LoggerQM.Warning($"[ErrorFailureType] {failureType} [LogID] {header.GetValueOrDefault("failureid", "")}");
        FailoverDelegate policy = runDefaultFailover ? defaultFailover : failOver ?? defaultFailover;
        switch (policy(failureType))
        {
            case FailoverActions.NONE:
                Advance();
                break;
            case FailoverActions.Retry:
                onRetry?.Invoke();
                client.Wait(RetryWait, () => currentRequest?.Action());
                break;
            case FailoverActions.RunDefaultFailover:
                OnFailOver(failOver, status, header, runDefaultFailover: true, onRetry);
                break;
        }
    }

    private void Advance()
    {
        currentRequest = null;
        TryNextRequest();
    }

    private static ServerFailureType FailureTypeOf(int status, Dictionary<string, string> header)
    {
        if (!header.TryGetValue(SharedConstant.ServerFailureTypeHeaderName, out string? name))
            return status == 408 ? ServerFailureType.TimeOut : ServerFailureType.Unknown;
        return Enum.TryParse(name, out ServerFailureType type) ? type : ServerFailureType.Unknown;
    }
}
