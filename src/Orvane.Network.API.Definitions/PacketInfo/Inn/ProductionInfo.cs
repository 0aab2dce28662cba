namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>A job of the restaurant or the alchemy room. Each has its own name for the recipe.</summary>
public abstract class ProductionInfo
{
    public long InstanceID;
    public List<long> WorkersID;
    public UTCDateTime StartTime;
    public UTCDateTime FinishTime;
    public int Count;
}

/// <summary>What has become of such a job. Only a collected one has a product.</summary>
public abstract class ProductInfo
{
    public List<long> WorkersID;
    public ItemInfo ResultProduct;
    public int UseGem;
}
