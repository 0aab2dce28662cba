/*
 * Holds a scrolling list of the floors from FloorTexts.ListedFloors. The two public builders
 * differ only in the name, the kind of row and its height. Init loads the floors and returns to
 * the top, while Refresh redraws the rows without setting the data again.
 */
namespace Quillmoor;

/// <summary>A page with a row for each floor that can be reinforced.</summary>
public sealed class UiWinInnManagementFloorTab : TabPage
{
    public AdvenceListContent FloorList;

    public static SceneObject BuildFunctions() => Build("Floors", FloorFunctionListItem.Cell, FloorFunctionListItem.Build(Inside));

    public static SceneObject BuildReinforcements() => Build("Upgrades", FloorReinforceListItem.Cell, FloorReinforceListItem.Build());

    public void Init() => FloorList.SetData(FloorTexts.ListedFloors, resetScroll: true);

    public void Refresh() => FloorList.RefreshRows();

    private static SceneObject Build(string name, int cell, SceneObject row)
    {
        UiWinInnManagementFloorTab page = new();
        return Kit.Page(name, ListToFoot(Height - Gap * 2, cell, row).Into(out page.FloorList)).With(page);
    }
}
