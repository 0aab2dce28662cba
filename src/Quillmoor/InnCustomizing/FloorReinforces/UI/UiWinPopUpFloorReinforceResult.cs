/*
 * Tells the player which level a floor has reached. Layout builds the window and stores its
 * controls, and Create pushes it, fills in the icon, the functions and the mastery row, and
 * presents it last with title and text. The caller passes the spec of the level already reached,
 * not of the one before.
 */
namespace Quillmoor;

/// <summary>The level that a floor has reached, what it does now, and what its workers have learnt.</summary>
public sealed class UiWinPopUpFloorReinforceResult : JobResultPopUp
{
    public Sprite ResultLevelIcon;
    public FloorFunctionLines Functions;

    public static UiWinPopUpFloorReinforceResult Create(InnManagementSpec reached, int learnt)
    {
        var window = Push<UiWinPopUpFloorReinforceResult>();
        string result = string.Format(ConstString.UI_FloorReinforceResultLabel, reached.Class, FloorTexts.GetLevelName(reached.FloorLevelType));
        // Icon and level name both follow from the floor's type; only the class in the text tells
        // one level from another.
        window.ResultLevelIcon.SpriteName = LevelTypeProcedure.GetIconName(reached.FloorLevelType);
        window.Functions.SetDescAndValues(reached);
        window.ShowMastery(ConstString.UI_BuildMasteryIncreased, learnt);
        window.Present(ConstString.UI_PopUp_NotificationTitle, result, ConstString.Confirm);
        return window;
    }

    [Sample]
    private static void Sample() => Create(Game.InnManagementSpecManager.TryGet(12, LevelType.TrainingRoom)!, learnt: 0);

    [Layout("UI2/Window/InnManagement/WinPopUpFloorReinforceResult")]
    private static SceneObject Layout()
    {
        // The margin is taken off twice, so the function lines end 12 short of each side.
        const int showcaseHeight = 200, iconSize = 140, margin = 12;
        UiWinPopUpFloorReinforceResult win = new();
        return win.Form(
            Kit.Showcase("Floor", showcaseHeight, Kit.Picture("Icon", width: iconSize).Into(out win.ResultLevelIcon)),
            [FloorFunctionLines.Build(Inside - margin * 2, out win.Functions), win.MasteryRow("hammer")]);
    }
}
