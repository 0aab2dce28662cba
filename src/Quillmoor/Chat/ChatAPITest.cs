using ChatServer.Client;

namespace Quillmoor;

/// <summary>Sends the two echoes to a chat server, again and again until they come back. It takes over the chat's channels.</summary>
public sealed class ChatAPITest : SceneComponent
{
    public string ServerUrl { get; set; } = "http://localhost:8383";

    /// <summary>For whoever runs the test and wants to see what comes back.</summary>
    public Action<string?>? Echoed { get; set; }

    protected override void Started()
    {
        GlobalObjectHolder objects = Game.GlobalObjects;
        objects.ChatDefaultChannel.ServerUrl = objects.ChatLongPollingChannel.ServerUrl = ServerUrl;
        ChatAPI api = new(objects.ChatDefaultChannel, objects.ChatLongPollingChannel, new JsonTextSerializerWrapper(), DefaultFailOver);
        api.Test.NoAuthSessionEcho("Hello!", OnEcho);
        api.Test.NoAuthSessionEcho2("data1", OnEcho);
    }

    private static FailoverActions DefaultFailOver(int statusCode, string responseContent) => FailoverActions.Retry;

    private void OnEcho(string? text, string? haltReason) => Echoed?.Invoke(text);
}
