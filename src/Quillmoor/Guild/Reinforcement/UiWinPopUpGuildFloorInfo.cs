using static Quillmoor.GuildReinforceProcedure;

namespace Quillmoor;

public sealed class UiWinPopUpGuildFloorInfo : FloorInfoPopUp
{
    public static UiWinPopUpGuildFloorInfo Create(GuildFloorType type)
    {
        int level = GuildProcedure.State.Info?.FloorStatus[type].Level ?? 1;
        return Open<UiWinPopUpGuildFloorInfo>(
            UiWindowStack.WinPrefabPath_PopUpGuildFloorInfo,
            string.Format(ConstString.UI_FloorReinforce_FloorNameLevelFormat, NameOf(type), level),
            Specs.FindByFloorType(type).Select(row => new FloorLevelAndDescriptionListItem.Data(
                row.Class, EffectText(row.ReinforceDescriptionID, row.ReinforceValue), row.Class == level)));
    }

    [Sample]
    private static void Sample() => Create(GuildFloorType.Warehouse);

    [Layout(UiWindowStack.WinPrefabPath_PopUpGuildFloorInfo)]
    private static SceneObject Layout() => Form(new UiWinPopUpGuildFloorInfo());
}
