/*
 * Puts the window for players without a guild together from four tabs, framed in the order of
 * TabList, whose values serve as tab indexes. The ranking is built without the own row, which
 * leaves its list the full height.
 */
namespace Quillmoor;

public sealed partial class UiWinNoGuild
{
    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Search")]
    private static void SearchSample() => Create().TapTab((int)TabList.Search);

    [Sample(Variant = "Create")]
    private static void CreateSample() => Create().TapTab((int)TabList.Create);

    [Sample(Variant = "Requests")]
    private static void RequestsSample() => Create().TapTab((int)TabList.Manage);

    [Layout("UI2/Window/Guild/WinNoGuild")]
    private static SceneObject Layout()
    {
        UiWinNoGuild win = new();
        return win.Frame(
            UiWinGuildRanking.Build(withOwnGuild: false).Into(out win.GuildRankingTab),
            UiWinSearchGuild.Build().Into(out win.SearchGuildTab),
            UiWinCreateGuild.Build().Into(out win.CreateGuildTab),
            UiWinGuildJoinManage.Build().Into(out win.JoinManageTab));
    }
}
