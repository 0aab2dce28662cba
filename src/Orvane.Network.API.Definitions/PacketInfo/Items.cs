namespace Orvane.Network.API.Definitions.PacketInfo;

public class ItemInfo
{
    public long Id;
    public int BaseItemIndex;
    /// <summary>Rows of the random options, 0 in an empty slot.</summary>
    public int[] Options;
    public float[] OptionValues;
    /// <summary>Fixed options survive a modification.</summary>
    public bool[] OptionFixed;
    public int ReinforceLevel;
    /// <summary>A negative count was not sent.</summary>
    public int StackCount;
    public bool IsModifying;
    public int ReinforcePoint;
    public ItemInnerGrade InnerGrade;
    public float MainValueFactor;
    public string SuperGrandSlammerName;
    public UTCDateTime AcquiredTime;
}

public class ItemEquipInfo
{
    public long HeroID;
    /// <summary>One entry a slot; 0 leaves the slot as it is.</summary>
    public List<long> ItemIDs;
}

public class ItemUnequipInfo
{
    public long HeroID;
    public int EquippedItemIndex;
}

public class DisassembleEquipmentsRequestInfo { public List<long> DisassembleEquipmentIdList; }
public class DisassembledEquipmentsInfo { public Dictionary<int, int> ResultMaterials; }

public class ReinforceEquipmentRequestInfo
{
    public long EquipmentId;
    public int NewReinforceLeveL;
    public Dictionary<int, int> UsedMaterials;
}

public class ReinforceEquipmentPermitInfo
{
    public int UseGold;
    public ItemInfo ReulstItem;
}

public class ReclassifyRequestInfo
{
    public long ItemInstanceID;
    public int CatalystSpecIndex;
}
