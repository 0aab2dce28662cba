/*
 * Shows how full the guild is and lists its floors, one UiGuildReinforceListItem each. Build
 * creates the page, and Initialize fills it from a GuildInfo.
 */
namespace Quillmoor;

/// <summary>The guild's floors. It also brings the news of those that were finished meanwhile.</summary>
public sealed class UiWinGuildReinforce : TabPage
{
    public Label GuildMemberLabel;
    public AdvenceListContent FloorList;

    public static SceneObject Build()
    {
        UiWinGuildReinforce page = new();
        return Kit.Page("Hall",
            Head(Heading("Members", out page.GuildMemberLabel)),
            ListToFoot(FullList, UiGuildReinforceListItem.Cell, UiGuildReinforceListItem.Build(Inside)).Into(out page.FloorList)).With(page);
    }

    public void Initialize(GuildInfo info)
    {
        GuildMemberLabel.Text = FactText.Of(ConstString.UI_GuildMember, info.MemberInfos.Count, info.MaxMemberCount);
        // The order of AllFloorTypes is the order of the rows. The scroll position is kept, so a
        // refresh doesn't throw the player back to the top.
        FloorList.SetData([.. GuildReinforceProcedure.Specs.AllFloorTypes.Select(floor => info.FloorStatus[floor])], resetScroll: false);
        if (info.CompletedReinforceExists) GuildReinforceProcedure.CollectFinished();
    }
}
