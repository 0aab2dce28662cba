/*
 * Holds the frequencies and main value factors of generated items. Several frequency columns stand
 * side by side, one for each way an item can come about, while MainValueFactor is shared by them,
 * so changing it affects them all.
 */
namespace Orvane.Network.API.Definitions.Spec.ItemGen;

/// <summary>A row of ItemGenSpec_ItemInnerGradeData.</summary>
public class ItemGenInnerGradeSpec
{
    public ItemInnerGrade InnerGrade;
    public int Frequency;
    public int CraftFrequency;
    public int GachaFrequency;
    public int LuckyShopFrequency;
    public float MainValueFactor;
    public int FrequencyByCatalystGrade1;
    public int FrequencyByCatalystGrade2;
    public int FrequencyByCatalystGrade3;
    public int FrequencyByCatalystGrade4;
    public int FrequencyByCatalystGrade5;
}

/// <summary>A row of ItemGenSpec_ItemMainValueFactorData.</summary>
public class ItemMainValueFactorSpec
{
    public int Index;
    public int CraftFrequency;
    public int GachaFrequency;
    public float MainValueFactor;
}
