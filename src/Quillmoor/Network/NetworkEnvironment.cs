namespace Quillmoor;

/// <summary>The game server that the client talks to: its queue, its operations, and what follows from its answers.</summary>
public sealed partial class NetworkEnvironment
{
    private UTCDateTime? keptMoment;

    public NetworkEnvironment(string serverUrl, WebClient channel, VersionInfo version)
    {
        RawClient = new(serverUrl, version, channel, DefaultFailOver);
        RawClient.SetHeader(ClientConstants.HttpWebRequsetContentTypeHeaderName, ClientConstants.HttpWebRequsetContentTypeValue);
        RawClient.Success += OnSuccessResponse;
        RawClient.RawClientProcessFailed += OnRawClientProcessFailed;
        RawClient.RequestHelper.NeedLoadingIndicator += NetworkAPIHelper.PushLoadingIndicator;
        RawClient.RequestHelper.ReleaseLoadingIndicator += NetworkAPIHelper.PopLoadingIndicator;
        NetworkAPI = new(RawClient);
    }

    public RawClient RawClient { get; }

    public NetworkAPI NetworkAPI { get; }

    /// <summary>The queue drops every request, until the next login.</summary>
    public bool IsGivenUp => RawClient.ApiKey is null;

    /// <summary>
    /// The moment to which a count or a record belongs that comes with a reply: the server's day may have ended since. Otherwise the present.
    /// </summary>
    public UTCDateTime DoneAt => keptMoment ?? RawClient.DoneAt ?? TimeManager.Now;

    /// <summary>For the part of a reply that waits for the player: it goes on belonging to the reply's moment.</summary>
    public Action KeepMoment(Action later)
    {
        UTCDateTime moment = DoneAt;
        return () => At(moment, later);
    }

    /// <summary>For a presentation that gives what the server has given at that moment.</summary>
    public void At(UTCDateTime moment, Action deed)
    {
        UTCDateTime? outer = keptMoment;
        keptMoment = moment;
        try { deed(); }
        finally { keptMoment = outer; }
    }

    /// <summary>For requests that the player knows nothing of: a refusal is none of their business, and they go on playing meanwhile.</summary>
    public void InBackground(Action deed) => RawClient.RequestHelper.InBackground(deed);

    /// <summary>Forgets whatever an earlier attempt has left: a login goes out unsigned.</summary>
    public void BeginLogin()
    {
        RawClient.ApiKey = "";
        currentRetryCount = 0;
    }

    private void OnSuccessResponse(int sendPacketID, int status, string content, Dictionary<string, string> header)
    {
        currentRetryCount = 0;
        TimeManager.SetServerTimeDifference(header[SharedConstants.ServerHeaderName_Time]);
        string packetID = header[SharedConstants.ServerHeaderName_PacketIndex];
        if (int.Parse(packetID, NumberStyles.Integer, CultureInfo.InvariantCulture) == sendPacketID) return;
        UiWinSimpleNotification.CreateA1("Network Error:" + ConstString.ServerResponseUnmatchedPacketID);
    }

    private static void OnRawClientProcessFailed(Exception error)
    {
        Game.TutorialManager.AbandonLesson(error.Message);
        NetworkAPIHelper.ExitSystemByInconsistency(error.ToString());
    }
}
