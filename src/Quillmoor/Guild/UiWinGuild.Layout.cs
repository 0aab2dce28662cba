/*
 * Puts the member's window together from its four tabs and offers samples that open it on each of
 * them. The tabs are framed in the order of TabList, because the samples and the click handler
 * turn that enum into a tab index and back.
 */
namespace Quillmoor;

public sealed partial class UiWinGuild
{
    [Sample]
    private static void Sample() => Create(GuildSamples.Guild);

    /// <summary>
    /// Opens the notice editor on the info tab, which Create has already filled.
    /// </summary>
    [Sample(Variant = "Notice")]
    private static void NoticeSample() => Create(GuildSamples.Guild).GuildInfoTab.OnClicked_NoticeModifyButton();

    [Sample(Variant = "Hall")]
    private static void HallSample() => Create(GuildSamples.Guild).TapTab((int)TabList.Reinforce);

    [Sample(Variant = "Manage")]
    private static void ManageSample() => Create(GuildSamples.Guild).TapTab((int)TabList.Manage);

    [Sample(Variant = "Ranking")]
    private static void RankingSample() => Create(GuildSamples.Guild).TapTab((int)TabList.Ranking);

    [Layout("UI2/Window/Guild/WinGuild")]
    private static SceneObject Layout()
    {
        UiWinGuild win = new();
        return win.Frame(
            UiWinGuildInfo.Build().Into(out win.GuildInfoTab),
            UiWinGuildReinforce.Build().Into(out win.GuildReinforceTab),
            UiWinGuildManage.Build().Into(out win.GuildManageTab),
            UiWinGuildRanking.Build(withOwnGuild: true).Into(out win.GuildRankingTab));
    }
}
