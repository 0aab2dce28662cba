namespace Orvane.Network.API.Definitions.ItemGen;

/// <summary>A row of ItemGenSpec_Option.</summary>
public class ItemGenOptionSpec
{
    public const int InvalidOptionIndex = 0;

    public int UniqueIndex;
    public ItemOptionType OptionType;
    public ItemSourceType CreatePlace;
    public Rarity Rarity;
    public int Frequency;
    public ParamType ParamType;
    public float ValueMin, ValueMax;
    public string UiDescriptionId;
    public bool IsHonor;
}

/// <summary>A row of ItemGenSpec_RarityConfig.</summary>
public class ItemGenRarityConfigSpec { public Rarity ConfigRarity; public int Frequency; public int OptionCount; }

/// <summary>A row of ItemGenSpec_ItemModifyData.</summary>
public class ItemGenModifySpec
{
    public Rarity Rarity;
    public int Cost;
    public int RunningTime;
    public int Material1, Quantity1, Material2, Quantity2, Material3, Quantity3, Material4, Quantity4, Material5, Quantity5;
    public int FixCost1, FixCost2, FixCost3;
    public int BlacksmithPoint;
    public int RewardBlacksmithPoint;
    public bool IsHonor;

    // Not columns: filled once the table has been read.
    public List<(int ItemIndex, int Quantity)> Materials;
    public List<int> FixCosts;
}

/// <summary>A row of ItemGenSpec_ItemReinforceData.</summary>
public class ItemGenReinforceSpec
{
    public ItemReinforceCategory Type;
    public bool IsHonor;
    public Rarity Rarity;
    public int ReinforceLvMin, ReinforceLvMax;
    public int GoldCost;
    public int Material1, Quantity1, Material2, Quantity2, Material3, Quantity3, Material4, Quantity4, Material5, Quantity5;

    // Not columns: filled once the table has been read.
    public List<int> Materials;
    public List<int> Quantitiies;
}

/// <summary>A row of ItemGenSpec_ItemCraftData.</summary>
public class ItemCraftSpec
{
    public int RecipeIndex;
    public int DropSetID;
    public int GoldCost;
    public int Material1, Quantity1, Material2, Quantity2, Material3, Quantity3, Material4, Quantity4, Material5, Quantity5;
    public string TargetSilhouetteIconName;
}

/// <summary>Options that a complete set of equipment adds.</summary>
public class ItemGenEquipmentSetSpec
{
    public const int InvalidSetIndex = 0;
    public const int SetOptionCount = 3;

    public int UniqueIndex;
    public string UiName;
    public int Option1, Option2, Option3;

    // Not a column: filled once the table has been read.
    public List<int> SetOptionIdList;
}
