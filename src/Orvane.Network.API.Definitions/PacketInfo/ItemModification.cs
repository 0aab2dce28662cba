/*
 * Carries the modification of an item at a workbench, from the request through the running
 * ModifyWorkInfo to the modified item. Boosting, cancelling and completing name the job by WorkID.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class ModifyWorkBeginRequestInfo
{
    public bool IsEquipped;
    public long OwnerHeroId;
    public int EquippedSlotIndex;
    public long ItemInstanceID;
    /// <summary>
    /// One flag an option: with {true, false, false} the first option is kept and the other two may
    /// change.
    /// </summary>
    public bool[] OptionFixedStatus;
    public int WorkbenchIndex;
    public List<long> WorkersID;
}

public class ModifyWorkInfo
{
    public long InstanceID;
    public int UsedGold;
    public bool IsEquipped;
    public long OwnerHeroId;
    public int EquippedSlotIndex;
    public long ItemInstanceID;
    public bool[] OptionFixedStatus;
    public List<long> WorkersID;
    public Rarity Rarity;
    public bool IsHonor;
    public int WorkDurationInSecond;
    public UTCDateTime StartTime;
    public UTCDateTime FinishTime;
    public int WorkDurationInSecondInSpec;
    public int WorkbenchIndex;
}

public class ModifyWorkBoostRequestInfo { public long WorkID; }
public class ModifyWorkCancelRequestInfo { public long WorkID; }

public class ModifyWorkCompleteRequestInfo
{
    public long WorkID;
    public int UseGem;
}

public class ModifyWorkCompletePermitInfo
{
    public ItemInfo Modified;
    /// <summary>
    /// The flags are sent beside the modified item, so old and new ones can be compared.
    /// </summary>
    public bool[] OldOptionFixedInfo;
    public int BlacksmithPointIncrement;
    public int UsedGem;
}
