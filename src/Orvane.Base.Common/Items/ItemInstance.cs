namespace Orvane.Base.Common.Items;

/// <summary>One item that a player owns or is shown: a piece of equipment, a rune, or a stack of anything else.</summary>
public sealed class ItemInstance(ItemGenSpecManager tables)
{
    public long InstanceID { get; set; }

    public int BaseItemIndex { get; set; }

    /// <summary>Option rows by slot; 0 is an empty slot.</summary>
    public int[] Options { get; set; } = new int[SharedConstants.ItemOptionMaxCount];

    public float[] OptionValues { get; set; } = new float[SharedConstants.ItemOptionMaxCount];

    /// <summary>Slots that option modification leaves alone.</summary>
    public bool[] OptionFixed { get; set; } = new bool[SharedConstants.ItemOptionMaxCount];

    public int ReinforceLevel { get; set; }

    public int StackCount { get; private set; }

    public float MainValue { get; private set; }

    /// <summary>Null when the tables have no such item.</summary>
    public ItemGenBaseSpec? BaseSpec { get; private set; }

    /// <summary>The hero who wears the item; 0 while it lies in the inventory.</summary>
    public long OwnerHeroInstanceId { get; set; }

    public int EquippedSlotIndex { get; set; }

    public ItemInnerGrade InnerGrade { get; set; }

    public float MainValueFactor { get; set; }

    /// <summary>The player whose name the item carries, for items made by players.</summary>
    public string SuperGrandSlammerName { get; set; } = "";

    public UTCDateTime AcquiredTime { get; set; }

    /// <summary>A running option modification holds the item.</summary>
    public bool IsModifying { get; private set; }

    public Rarity ItemRarity => BaseSpec!.Rarity;

    public int OptionCount => Options.Count(option => option != ItemGenOptionSpec.InvalidOptionIndex);

    public bool HasOption => OptionCount > 0;

    /// <summary>Gold for one unit.</summary>
    public int SellPrice => BaseSpec!.Price + BaseSpec.PriceBonus * ReinforceLevel;

    public bool IsEquipment => BaseSpec!.IsEquipment;

    public bool IsQuestItem => BaseSpec!.IsQuestItem;

    public bool IsWorn => OwnerHeroInstanceId != 0;

    public static ItemInstance Unpack(ItemInfo info, ItemGenSpecManager tables)
    {
        ItemInstance item = new(tables)
        {
            InstanceID = info.Id,
            BaseItemIndex = info.BaseItemIndex,
            Options = [.. info.Options],
            OptionValues = [.. info.OptionValues],
            OptionFixed = [.. info.OptionFixed],
            ReinforceLevel = info.ReinforceLevel,
            IsModifying = info.IsModifying,
            InnerGrade = info.InnerGrade,
            MainValueFactor = info.MainValueFactor,
            SuperGrandSlammerName = info.SuperGrandSlammerName,
            AcquiredTime = info.AcquiredTime,
        };
        item.SetStackCount(info.StackCount);
        item.Initialize();
        return item;
    }

    public ItemInfo Pack()
    {
        ItemInfo info = new();
        CopyTo(info);
        return info;
    }

    public void CopyTo(ItemInfo info)
    {
        info.Id = InstanceID;
        info.BaseItemIndex = BaseItemIndex;
        info.Options = [.. Options];
        info.OptionValues = [.. OptionValues];
        info.OptionFixed = [.. OptionFixed];
        info.ReinforceLevel = ReinforceLevel;
        info.StackCount = StackCount;
        info.InnerGrade = InnerGrade;
        info.MainValueFactor = MainValueFactor;
        info.SuperGrandSlammerName = SuperGrandSlammerName;
        info.AcquiredTime = AcquiredTime;
    }

    /// <summary>Derives what the tables say of the item. Call it after changing the item, its level, grade or factor.</summary>
    public void Initialize()
    {
        BaseSpec = tables.FindBaseSpec(BaseItemIndex);
        if (BaseSpec != null) MainValue = CommonCalculator.CalculateItemMainValue(tables, BaseSpec, ReinforceLevel, InnerGrade, MainValueFactor);
    }

    public void ResetReinforceLevel(int level)
    {
        ReinforceLevel = level;
        Initialize();
    }

    /// <summary>The same piece of equipment, or the same kind of anything else.</summary>
    public bool IsSameWith(ItemInstance other) => IsEquipment ? InstanceID == other.InstanceID : BaseItemIndex == other.BaseItemIndex;

    public void SetStackCount(int value)
    {
        if (value >= 0) StackCount = value;
    }

    public int IncreaseStackCount(int delta) => StackCount += Math.Max(delta, 0);

    public int DecreaseStackCount(int delta) => StackCount -= Math.Max(delta, 0);

    public void ModifyBegin() => IsModifying = true;

    public void ModifyDone() => IsModifying = false;
}
