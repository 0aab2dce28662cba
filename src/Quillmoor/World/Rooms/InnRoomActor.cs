namespace Quillmoor;

/// <summary>What all floors of the inn have in common: a tap on the sign swings it and opens what the floor's menu item opens.</summary>
public class InnRoomActor : FloorActor
{
    protected override string AnimationNameForLevelFlagSwing => field ??= ModelName + "_Title_Idle_01";

    protected override void OnFlagClicked()
    {
        SwingLevelFlagImmediately();
        foreach (MenuItemSpec item in Game.MenuItemSpec.SpecList)
            if (LevelTypeProcedure.GetLevelType(item.MenuItemType) == LvData?.Spec.Type) MenuItemActionProcedure.GetMenuItemAction(item.ActionType)();
    }
}
