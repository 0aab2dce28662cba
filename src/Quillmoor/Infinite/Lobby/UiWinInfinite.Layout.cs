/*
 * Builds the endless dungeon's home window from top to bottom: ranking, the player's day beside
 * the rounds, three doors, and the foot with help and entry. The builders put the labels and parts
 * into the window's fields, and the buttons are tied to its handlers. The texts are not set here:
 * Created writes the fixed ones and Init those that depend on the status.
 */
namespace Quillmoor;

public sealed partial class UiWinInfinite
{
    private const int Inside = PartyKit.Inside, Gap = PartyKit.Gap, Margin = PartyKit.Margin;
    private const int ListHeight = 430, HeadingRoom = 30;
    /// <summary>
    /// Help and entry stand against opposite edges of the foot, so what EnterWidth leaves out,
    /// Margin * 2, becomes the gap between them.
    /// </summary>
    private const int DayHeight = 206, TimeWidth = 190, FootHeight = 88, HelpSize = 62, EnterWidth = Inside - HelpSize - Margin * 2;

    [Layout("UI2/Window/Infinite/WinInfinite")]
    private static SceneObject Layout()
    {
        UiWinInfinite win = new();
        // The day card loses a margin on both sides before it is shared between two columns. The
        // gap of Margin * 2 is given again to the row named Columns, and the two must stay equal
        // or the columns no longer fit the card.
        int button = Kit.Share(Inside, 3, Gap), column = Kit.Share(Inside - Margin * 2, 2, Margin * 2);
        // The number of round rows made here also limits play, since GetAvailableRound searches
        // these rows for the next round.
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            RankerListItem.BuildRanking(
                ListHeight, InfiniteLeaderboardItem.Build, out win.RankingTitleLabel, out win.RankingList, out win.EmptyLabel),
            Kit.Vertical("Season", Gap,
                Kit.Box("Head", Inside, HeadingRoom,
                    HeroKit.Heading(Inside - TimeWidth * 2, out win.MyInfoTitleLabel),
                    UiInfiniteInfoUpdater.Build(TimeWidth, out win.InfiniteInfoUpdator).At(Inside / 2f, 0)),
                Kit.Card("Day", Inside, DayHeight, Kit.Horizontal("Columns", Margin * 2, Pivot.Top,
                    Kit.Vertical("Today", 0,
                        HeroKit.Heading(column, out win.TodayTitleLabel),
                        InfiniteTexts.Fact("Rank", column, out win.MyRankingTitleLabel, out win.MyRankingLabel),
                        InfiniteTexts.Fact("Score", column, out win.MyScoreTitleLabel, out win.MyScoreLabel),
                        InfiniteTexts.Fact("Wave", column, out win.MyWaveTitleLabel, out win.MyWaveLabel)),
                    Kit.Vertical("Rounds", 0,
                    [
                        HeroKit.Heading(column, out win.RoundTitleLabel),
                        .. UiWinInfiniteRoundInfo.Build(win, InfiniteRules.Rounds, column, out win.RoundInfo),
                    ])))),
            Kit.Horizontal("Doors", Gap,
                Kit.Button("RankRewards", button, Tone.Honey, win.OnRankRewardListButtonClicked).Into(out win.RankRewardListButtonLabel),
                Kit.Button("WaveRewards", button, Tone.Honey, win.OnFirstClearRewardListButtonClicked).Into(out win.FirstClearRewardListButtonLabel),
                Kit.Button("Shop", button, Tone.Violet, win.OnShopButtonClicked).Into(out win.ShopButtonLabel)),
            Kit.Box("Foot", Inside, FootHeight,
                Kit.RoundButton("Help", Tone.Sky, "question", win.OnMoreInfoButtonClicked, size: HelpSize).Against(Pivot.Left, Inside, FootHeight),
                Kit.Button("EnterButton", EnterWidth, Tone.Leaf, win.OnEnterButtonClicked, icon: "swords", height: FootHeight)
                    .Into(out win.RoundEnterLabel).Into(out win.EnterButton)
                    .Against(Pivot.Right, Inside, FootHeight))).Into(out win.MainTitleLabel);
    }

    /// <summary>
    /// Needs no server, as both arguments are made up. Round 1 is shown as played and can be reset.
    /// </summary>
    [Sample]
    private static void Sample() => Open(InfiniteSamples.Status(), InfiniteSamples.Leaderboard());
}
