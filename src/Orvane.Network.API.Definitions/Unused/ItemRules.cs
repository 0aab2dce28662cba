namespace Orvane.Network.API.Definitions.ItemGen;

/// <summary>Options that a complete set of equipment adds.</summary>
public class ItemGenEquipmentSetSpec
{
    public const int InvalidSetIndex = 0;
    public const int SetOptionCount = 3;

    public int UniqueIndex;
    public string UiName;
    public int Option1;
    public int Option2;
    public int Option3;

    // Not a column: filled once the table has been read.
    public List<int> SetOptionIdList;
}
