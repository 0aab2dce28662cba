namespace Orvane.Base.Common.Spec;

/// <summary>One row for each level of each formation. The levels of a formation have consecutive ids.</summary>
public sealed class FormationSpecManager : SpecTable<FormationSpec>
{
    public FormationSpecManager(ITableSource tables) : base(tables, SharedConstants.SpecName_FormationSpec)
    {
        foreach (FormationSpec row in SpecList)
        {
            row.PositionNumbers = [row.PositionNumber1, row.PositionNumber2, row.PositionNumber3, row.PositionNumber4, row.PositionNumber5];
            row.PassiveSkillIDs = [row.Passive1, row.Passive2];
        }
    }

    public FormationSpec? FindByIndex(int id) => SpecList.Find(row => row.UniqueID == id);

    /// <summary>None at the highest level.</summary>
    public FormationSpec? FindNextLevel(FormationSpec row) => row.Lv < SharedConstants.MaxFormationLevel ? FindByIndex(row.UniqueID + 1) : null;

    /// <summary>The id of the formation's first level, which tells formations apart.</summary>
    public static int FirstLevelOf(FormationSpec row) => row.UniqueID - row.Lv + 1;
}
