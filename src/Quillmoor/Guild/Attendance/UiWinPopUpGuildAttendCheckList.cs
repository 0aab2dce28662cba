/*
 * Lists the rewards of each guild level, one row a level, from the attendance specs. The popup is
 * pushed with its title and gets its rows in the same step.
 */
namespace Quillmoor;

/// <summary>The attendance rewards of every guild level.</summary>
public sealed class UiWinPopUpGuildAttendCheckList : GuildListPopUp
{
    [Sample]
    public static void Create()
    {
        GuildAttendSpecManager table = Game.GuildAttendSpecManager;
        // A highest level of 3 in the table gives rows 1, 2 and 3. Max throws on an empty table,
        // so the specs must be there first.
        IEnumerable<int> levels = Enumerable.Range(1, table.GetAllSpec().Max(row => row.GuildLevel));
        PushTitled<UiWinPopUpGuildAttendCheckList>(ConstString.UI_GuildAttendCheck).ListContent
            .SetData([.. levels.Select(level => new UiGuildAttendCheckRewardListItem.Data(level, table.FindByLevel(level)))], resetScroll: true);
    }

    [Layout("UI2/Window/Guild/WinPopUpGuildAttendCheckList")]
    private static SceneObject Layout() =>
        new UiWinPopUpGuildAttendCheckList().Form(UiGuildAttendCheckRewardListItem.Cell, UiGuildAttendCheckRewardListItem.Build());
}
