namespace Orvane.Network.API.Definitions;

/// <summary>Nothing reads these, and what holds may differ: a change here changes nothing in the game.</summary>
public partial class SharedConstant
{
    /// <summary>The id of no hero, item or other instance.</summary>
    public const long InvalidInstanceID = 0;

    public const string ServerHeaderName_AccessToken = "accesstoken";
}
