namespace Orvane.Network.API.Definitions.Spec;

public enum GenderType { None, Male, Female }
public enum AttributeType { None, Fire, Water, Tree, Dark, Light }

/// <summary>A row of HeroSpec_Personality.</summary>
public class HeroPersonalitySpec
{
    public string UniqueName;
    public string UiDescId;
    public int GamblingGold;
    public int ShopMaxGold;
    public int ShopMaxValue;
}

/// <summary>A row of HeroEvolutionSpec_Data.</summary>
public class HeroEvolutionSpec
{
    public HeroGrade HeroGrade;
    public int EvolutionLevel;
    public ClassType HeroClassType;
    public int Material1, Quantity1, Material2, Quantity2, Material3, Quantity3, Material4, Quantity4, Material5, Quantity5;
    public int GoldCost;

    // Not columns: filled once the table has been read.
    public List<int> Materials;
    public List<int> Quantitiies;
}

/// <summary>A row of HeroReinforceSpec_Data.</summary>
public class HeroReinforceSpec
{
    public HeroGrade HeroGrade;
    public ClassType HeroClassType;
    public int ReinforceLvMin, ReinforceLvMax;
    public int Material1, Quantity1, Material2, Quantity2, Material3, Quantity3, Material4, Quantity4, Material5, Quantity5;

    // Not columns: filled once the table has been read.
    public List<int> Materials;
    public List<int> Quantitiies;
}

/// <summary>A row of HeroSpec_SkillLevelUp.</summary>
public class SkillLevelUpSpec { public HeroGrade HeroGrade; public int SkillLevel; public int GoldCost; }

/// <summary>A row of LevelExpSpec_Data.</summary>
public class LevelUpSpec { public int Level; public HeroGrade Grade; public long Exp; }

/// <summary>A row of FormationSpec_Data.</summary>
public class FormationSpec
{
    public int UniqueID;
    public string UIName;
    public int GoldCost;
    public int Lv;
    public int PositionNumber1, PositionNumber2, PositionNumber3, PositionNumber4, PositionNumber5;
    public int Passive1, Passive2;

    // Not columns: filled once the table has been read.
    public List<int> PositionNumbers;
    public List<int> PassiveSkillIDs;
}

/// <summary>A row of BuildLocalizingSpec_Hero.</summary>
public class BuildLocalizingSpec
{
    public string GLB;
    public string JPN;
    public string NA;
    public string ZEV;
}
