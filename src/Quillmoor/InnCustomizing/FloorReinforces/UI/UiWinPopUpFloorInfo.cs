/*
 * Lists the levels of one floor type in order of class, each with its effects, and marks the row
 * that is the current one. Create gathers the rows and lets Describe turn each of them into text.
 */
namespace Quillmoor;

public sealed class UiWinPopUpFloorInfo : FloorInfoPopUp
{
    public static UiWinPopUpFloorInfo Create(LevelType type)
    {
        InnManagementSpec? current = FloorReinforce.GetCurrentReinforceSpec(type);
        return Open<UiWinPopUpFloorInfo>(FloorTexts.GetNameWithLevel(type),
            Game.InnManagementSpecManager.GetSortedAll().Where(row => row.FloorLevelType == type).OrderBy(row => row.Class)
                .Select(row => new FloorLevelAndDescriptionListItem.Data(row.Class, Describe(row), row == current)));
    }

    private static string Describe(InnManagementSpec row)
    {
        // The number of pairs picks the format. Places are counted from 1, so the first pair fills
        // {desc1} and {value1}, the second {desc2} and {value2}.
        List<(string Desc, string Value)> lines = FloorTexts.GetUiDescAndValue(row);
        string text = lines.Count switch
        {
            0 => "",
            1 => ConstString.UI_FloorDescFormat1,
            _ => ConstString.UI_FloorDescFormat2,
        };
        foreach ((int index, (string desc, string value)) in lines.Index())
            text = text.Replace($"{{desc{index + 1}}}", desc).Replace($"{{value{index + 1}}}", value);
        return text;
    }

    [Sample]
    private static void Sample() => Create(LevelType.Pub);

    [Layout("UI2/Window/InnManagement/WinPopUpFloorInfo")]
    private static SceneObject Layout() => Form(new UiWinPopUpFloorInfo());
}
