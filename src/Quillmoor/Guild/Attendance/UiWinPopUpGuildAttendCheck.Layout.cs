/*
 * Lays out the attendance popup and ties its parts to the fields that Init fills. The reward tiers
 * stand side by side above the progress bar, between the lines for yesterday and today, with the
 * buttons below.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpGuildAttendCheck
{
    private const int Gap = 12;

    [Sample]
    private static void Sample() => Create(Game.GuildAttendSpecManager.FindByLevel(GuildSamples.Guild.Level), GuildSamples.Guild);

    [Layout("UI2/Window/Guild/WinPopUpGuildAttendCheck")]
    private static SceneObject Layout()
    {
        UiWinPopUpGuildAttendCheck win = new();
        // The tiers share the inner width with gaps between them. The bar is one tier narrower
        // than that width, so it spans from the middle of the first tier to the middle of the
        // last, which fits the 0 and 1 of ProgressOf.
        int tierWidth = Kit.Share(Kit.PopUpInside, UiGuildAttendReward.Tiers, Gap);
        SceneObject[] tiers = [.. Enumerable.Range(0, UiGuildAttendReward.Tiers).Select(_ => UiGuildAttendReward.Build(tierWidth))];
        // Left to right, the same order in which Init hands out the specs.
        win.RewardItems = [.. tiers.Select(tier => tier.Get<UiGuildAttendReward>()!)];
        return Kit.PopUp(win, null,
            Kit.Message("Yesterday", color: Hue.Heading).Into(out win.YesterdayAttendCheckStatusLabel),
            Kit.Vertical("Rewards", Gap,
                Kit.Horizontal("Tiers", Gap, tiers),
                Kit.Gauge("Progress", Kit.PopUpInside - tierWidth, 18, Hue.Leaf).Into(out win.ProgressBar)),
            Kit.Message("Today", 23, Hue.Second).Into(out win.TodayAttendCheckStatusLabel),
            Kit.Button("All rewards", 320, Tone.Sky, win.OnClicked_AttendRewardListButton, height: 54).Into(out win.AttendRewardListButtonLabel),
            Kit.Answers(
                Kit.Answer("OK", Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel),
                Kit.Answer("Collect", Tone.Leaf, win.OnClicked_GetRewardButton).Into(out win.GetRewardButtonLabel)))
            .Into(out win.TitleLabel);
    }
}
