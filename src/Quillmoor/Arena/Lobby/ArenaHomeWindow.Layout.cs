/*
 * Builds the tree of the home window for both arenas: the ranking, then the season with its
 * rewards and tickets, then the buttons. Form takes a window that already exists, binds its
 * handlers to the buttons and fills its fields through out parameters, so it must have run before
 * Open writes to them.
 */
namespace Quillmoor;

public abstract partial class ArenaHomeWindow
{
    private const int Inside = PartyKit.Inside, Gap = PartyKit.Gap;
    /// <summary>
    /// The step of 190 around the centre ends at 95, and the next reward, 180 wide and centred on
    /// 200, begins at 110. ShowStatus moves the current reward to -RewardX to mirror it.
    /// </summary>
    private const int ListHeight = 480, RewardsHeight = 168, RewardX = 200, StepWidth = 190, StepHeight = 56, ArrowSize = 44;
    private const int FootHeight = 88, HelpSize = 62, RewardButtonWidth = 200, EnterWidth = 306;

    /// <summary>
    /// IsHonorArena is read while the tree is built, before any status is there. Arrow, places and
    /// next reward hang under one object, so that ShowStatus can hide them together.
    /// </summary>
    protected static SceneObject Form(ArenaHomeWindow win) => PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
        RankerListItem.BuildRanking(ListHeight, ArenaLeaderboardItem.Build, out win.RankingTitleLabel, out win.RankingList, out win.EmptyLabel),
        Kit.Vertical("Season", Gap,
            HeroKit.Heading(Inside, out win.ArenaRecordTitleLabel),
            UIArenaInfoUpdater.Build(Inside, out win.ArenaInfoUpdator),
            Kit.Card("Rewards", Inside, RewardsHeight,
                UIArenaRewardInfo.Build("Now", out win.CurrentReward),
                Kit.Group("Ahead",
                    Kit.Vertical("Step", Gap,
                        Kit.Picture("Arrow", "arrow-right", ArrowSize, color: Hue.Lamp),
                        Kit.Text("Places", 21, width: StepWidth, height: StepHeight, color: Hue.Plum).Into(out win.PointToNextRewardLabel)),
                    UIArenaRewardInfo.Build("Next", out win.NextReward).At(RewardX, 0)).Taken(out win.DisableObjectForFirstRanker)),
            UIArenaKeyInfoUpdater.Build(win.IsHonorArena, win.OnArenaTicketRefillButtonClicked, out win.ArenaKeyInfoUpdator)),
        Kit.Box("Foot", Inside, FootHeight,
            Kit.Horizontal("Information", Gap,
                Kit.RoundButton("Help", Tone.Sky, "question", win.OnMoreInfoButtonClicked, size: HelpSize),
                Kit.Button("RewardsButton", RewardButtonWidth, Tone.Honey, win.OnClickShowRewardInfo).Into(out win.RewardListButtonLabel))
                .Against(Pivot.Left, Inside, FootHeight),
            Kit.Button("FightButton", EnterWidth, Tone.Leaf, win.OnClickConfirm, icon: "swords", height: FootHeight)
                .Into(out win.EnterButtonLabel).Against(Pivot.Right, Inside, FootHeight))).Into(out win.MainTitleLabel);
}
