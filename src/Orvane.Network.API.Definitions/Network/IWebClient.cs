namespace Orvane.Network.API.Definitions.Network;

public delegate void WebCallback(int statusCode, string responseContent, Dictionary<string, string> responseHeader);

/// <summary>An HTTP channel. Whatever it calls back runs on the thread that turns it.</summary>
public interface IWebClient
{
    /// <summary>Posts the content and calls back exactly once.</summary>
    void Request(string path, string content, Dictionary<string, string> header, WebCallback callback);

    /// <summary>Runs the action after that much real time, unless the channel has ended by then.</summary>
    void Wait(TimeSpan time, Action action);
}
