namespace Orvane.Network.API.Definitions;

public class SharedConstant
{
    /// <summary>The id of no hero, item or other instance.</summary>
    public const long InvalidInstanceID = 0;
}
