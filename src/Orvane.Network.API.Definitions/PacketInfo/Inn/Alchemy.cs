/*
 * Takes an alchemy job from the start request, with workers, recipe and count, to the running
 * AlchemyProductionInfo. Boosting, cancelling and completing then name that job by WorkInstanceID.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class StartAlchemyProductionRequestInfo
{
    public List<long> WorkersID;
    public int SpecIndex;
    public int Count;
}

public class AlchemyProductionInfo : ProductionInfo { public int SpecIndex; }

public class BoostAlchemyProductionRequestInfo { public long WorkInstanceID; }
public class CancelAlchemyProductionRequestInfo { public long WorkInstanceID; }

public class CompleteAlchemyProductionRequestInfo
{
    public long WorkInstanceID;
    public int UseGem;
}

public class AlchemyProductInfo : ProductInfo;
