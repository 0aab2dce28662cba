namespace Orvane.Client.Network.RawClients;

/// <summary>Who wants the answer to a request.</summary>
public enum RequestOrigin
{
    Player,

    /// <summary>An open window, or the inn at a start, brings itself up to date. The player waits for it, but has asked for nothing.</summary>
    Window,

    /// <summary>Nobody waits for it: the loading indicator would only take the player's taps away.</summary>
    Background,
}
