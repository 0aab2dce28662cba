/*
 * Lists what each level of one floor type gives, as a popup titled with the floor's name and
 * current level, in which the row of the current level is marked.
 */
using static Quillmoor.GuildReinforceProcedure;

namespace Quillmoor;

public sealed class UiWinPopUpGuildFloorInfo : FloorInfoPopUp
{
    public static UiWinPopUpGuildFloorInfo Create(GuildFloorType type)
    {
        // Without guild info the level counts as 1, so the title says 1 and the row of class 1 is
        // marked.
        int level = GuildProcedure.State.Info?.FloorStatus[type].Level ?? 1;
        return Open<UiWinPopUpGuildFloorInfo>(string.Format(ConstString.UI_FloorReinforce_FloorNameLevelFormat, NameOf(type), level),
            Specs.FindByFloorType(type).Select(row => new FloorLevelAndDescriptionListItem.Data(
                row.Class, EffectText(row.ReinforceDescriptionID, row.ReinforceValue), row.Class == level)));
    }

    [Sample]
    private static void Sample() => Create(GuildFloorType.Warehouse);

    [Layout("UI2/Window/Guild/WinPopUpGuildFloorInfo")]
    private static SceneObject Layout() => Form(new UiWinPopUpGuildFloorInfo());
}
