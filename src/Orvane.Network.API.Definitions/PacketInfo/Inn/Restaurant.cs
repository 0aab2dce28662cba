/*
 * Takes a restaurant job from the start request to its running state, and then to a boost, a
 * cancellation or a completion by WorkInstanceID.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class StartRestaurantProductionRequestInfo
{
    public List<long> WorkersID;
    public int RestaurantSpecIndex;
    public int Count;
}

/// <summary>
/// The recipe that the start request calls RestaurantSpecIndex.
/// </summary>
public class RestaurantProductionInfo : ProductionInfo { public int WorkSpecIndex; }

public class BoostRestaurantProductionRequestInfo { public long WorkInstanceID; }
public class CancelRestaurantProductionRequestInfo { public long WorkInstanceID; }

public class CompleteRestaurantProductionRequestInfo
{
    public long WorkInstanceID;
    public int UseGem;
}

public class RestaurantProductInfo : ProductInfo;
