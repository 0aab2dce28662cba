using static Quillmoor.GuildReinforceProcedure;

namespace Quillmoor;

/// <summary>What a floor does at each of its levels.</summary>
public sealed class UiWinPopUpGuildFloorInfo : UiWindow
{
    private const int ListHeight = 640, ListWidth = Kit.PopUpInside - 16;

    public Label Title, LevelNameLabel, ConfirmButtonLabel;
    public AdvenceListContent FloorLevelAndFunctionDescList;

    public static UiWinPopUpGuildFloorInfo Create(GuildFloorType type)
    {
        UiWinPopUpGuildFloorInfo window =
            MainUiConnector.Instance.WindowStack.PushWindow<UiWinPopUpGuildFloorInfo>(UiWindowStack.WinPrefabPath_PopUpGuildFloorInfo);
        int level = GuildProcedure.State.Info?.FloorStatus[type].Level ?? 1;
        window.Title.Text = ConstString.UI_PopUp_NotificationTitle;
        window.LevelNameLabel.Text = string.Format(ConstString.UI_FloorReinforce_FloorNameLevelFormat, NameOf(type), level);
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        List<object> rows = [.. Specs.FindByFloorType(type).Select(row => new GuildFloorLevelAndDescriptionListItem.Data(row, row.Class == level))];
        window.FloorLevelAndFunctionDescList.SetData(rows, resetScroll: true);
        window.Show();
        return window;
    }

    [Sample]
    private static void Sample() => Create(GuildFloorType.Warehouse);

    [Layout(UiWindowStack.WinPrefabPath_PopUpGuildFloorInfo)]
    private static SceneObject Layout()
    {
        UiWinPopUpGuildFloorInfo win = new();
        SceneObject row = GuildFloorLevelAndDescriptionListItem.Build(ListWidth);
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Floor", ListWidth, 36, Kit.Title("Name", 27, "", ListWidth, color: Hue.Heading).Into(out win.LevelNameLabel)),
            Kit.Box("Levels", ListWidth, ListHeight,
                Kit.Rows("Rows", 0, 0, ListWidth, ListHeight, GuildFloorLevelAndDescriptionListItem.Cell, row)
                    .Into(out win.FloorLevelAndFunctionDescList)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel))).Into(out win.Title);
    }
}
