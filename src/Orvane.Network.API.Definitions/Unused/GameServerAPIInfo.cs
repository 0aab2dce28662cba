/*
 * Holds an API call's name, data and headers beside two independent state flags.
 */
namespace Orvane.Network.API.Definitions.Types;

public class GameServerAPIInfo
{
    public string APIName { get; set; }
    public string Data { get; set; }
    public Dictionary<string, string> Headers { get; set; }
    public bool Loading { get; set; }
    public bool Response { get; set; }
}
