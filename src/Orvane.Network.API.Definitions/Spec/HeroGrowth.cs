namespace Orvane.Network.API.Definitions.Spec;

public enum GenderType { None, Male, Female }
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
    public int Material1;
    public int Quantity1;
    public int Material2;
    public int Quantity2;
    public int Material3;
    public int Quantity3;
    public int Material4;
    public int Quantity4;
    public int Material5;
    public int Quantity5;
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
    public int ReinforceLvMin;
    public int ReinforceLvMax;
    public int Material1;
    public int Quantity1;
    public int Material2;
    public int Quantity2;
    public int Material3;
    public int Quantity3;
    public int Material4;
    public int Quantity4;
    public int Material5;
    public int Quantity5;

    // Not columns: filled once the table has been read.
    public List<int> Materials;
    public List<int> Quantitiies;
}

/// <summary>A row of HeroSpec_SkillLevelUp.</summary>
public class SkillLevelUpSpec
{
    public HeroGrade HeroGrade;
    public int SkillLevel;
    public int GoldCost;
}

/// <summary>A row of LevelExpSpec_Data.</summary>
public class LevelUpSpec
{
    public int Level;
    public HeroGrade Grade;
    public long Exp;
}

/// <summary>A row of FormationSpec_Data.</summary>
public class FormationSpec
{
    public int UniqueID;
    public string UIName;
    public int GoldCost;
    public int Lv;
    public int PositionNumber1;
    public int PositionNumber2;
    public int PositionNumber3;
    public int PositionNumber4;
    public int PositionNumber5;
    public int Passive1;
    public int Passive2;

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
