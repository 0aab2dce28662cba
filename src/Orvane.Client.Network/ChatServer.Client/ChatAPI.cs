using ChatServer.Definitions;
using Kestrom.Engine.Serialize;
using Orvane.Network.API.Definitions.Network;

namespace ChatServer.Client;

/// <summary>The services of the chat server, for one login. The long poll has a channel of its own, so that it holds nothing up.</summary>
public sealed class ChatAPI
{
    private readonly UserDataHolder userDataHolder = new();
    private readonly RawClient calls, polls;

    public ChatAPI(IWebClient defaultChannel, IWebClient longPollingChannel, ISerializerWrapper serializerWrapper, FailoverDelegate defaultFailover)
    {
        calls = new(defaultChannel, idempotentChannel: 0, userDataHolder, serializerWrapper, defaultFailover);
        polls = new(longPollingChannel, idempotentChannel: 1, userDataHolder, serializerWrapper, defaultFailover);
        Auth = new(calls);
        GeneralChannel = new(calls);
        LongPollingChannel = new(calls, polls);
        Test = new(calls);
    }

    public AuthService Auth { get; }

    public GeneralChannelService GeneralChannel { get; }

    public LongPollingChannelService LongPollingChannel { get; }

    public TestService Test { get; }

    /// <summary>Null until the first reply.</summary>
    public IUserDataReadOnly? UserData => userDataHolder.UserData;

    /// <summary>The session has ended, and with it all that waits.</summary>
    public void Close()
    {
        calls.Close();
        polls.Close();
    }
}
