namespace Orvane.Network.API.Definitions.PacketInfo;

public class StartAlchemyProductionRequestInfo
{
    public List<long> WorkersID;
    public int SpecIndex;
    public int Count;
}

public class AlchemyProductionInfo
{
    public long InstanceID;
    public int SpecIndex;
    public List<long> WorkersID;
    public UTCDateTime StartTime;
    public UTCDateTime FinishTime;
    public int Count;
}

public class BoostAlchemyProductionRequestInfo { public long WorkInstanceID; }
public class CancelAlchemyProductionRequestInfo { public long WorkInstanceID; }

public class CompleteAlchemyProductionRequestInfo
{
    public long WorkInstanceID;
    public int UseGem;
}

public class AlchemyProductInfo
{
    public List<long> WorkersID;
    public ItemInfo ResultProduct;
    public int UseGem;
}
