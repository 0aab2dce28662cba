/*
 * Builds the result sheet: a chest, the rows of the finished run, the rows of the day and the exit
 * button. Layout binds the labels of the fixed rows to the window's fields through Row. RoundRow
 * makes one row per round of the day and appends its labels to two lists, which SetTitles and
 * ShowDay later read by index. Closing the sheet leads to OnClickedWorldMap, the exit button to
 * OnClickedReturn.
 */
namespace Quillmoor;

public sealed partial class UiWinPopupInfiniteDungeonResult
{
    private const int Inside = PartyKit.Inside, ButtonWidth = 280, ShowcaseHeight = 130, ChestSize = 120, ValueWidth = 260, IconRoom = 66;

    [Layout("UI2/Window/DungeonSelection/InfiniteDungeon/InfiniteDungeonClearResult")]
    private static SceneObject Layout()
    {
        UiWinPopupInfiniteDungeonResult win = new();
        // In each block isOdd alternates from row to row. The total follows the rounds, so it is
        // odd when their count is even: after two rounds the last one is even and the total odd,
        // after three it is the other way round.
        return PartyKit.Sheet(win, win.OnClickedWorldMap,
            Kit.Showcase("Treasure", ShowcaseHeight, Kit.Picture("Chest", "chest_gold", ChestSize)),
            HeroKit.Heading(Inside, out win.RoundTitleLabel),
            Kit.Vertical("Run", 0,
                Row("Wave", "swords", isOdd: true, out win.RoundWaveTitleLabel, out win.RoundWaveLabel),
                Row("Foes", "goblin", isOdd: false, out win.RoundScoreTitleLabel, out win.RoundScoreLabel),
                Row("Small mimics", "chest_copper", isOdd: true, out win.RoundLowMimicScoreTitleLabel, out win.RoundLowMimicScoreLabel),
                Row("Medium mimics", "chest_silver", isOdd: false, out win.RoundNormalMimicScoreTitleLabel, out win.RoundNormalMimicScoreLabel),
                Row("Gold mimics", "chest_gold", isOdd: true, out win.RoundGoldMimicScoreTitleLabel, out win.RoundGoldMimicScoreLabel)),
            HeroKit.Heading(Inside, out win.TodayTitleLabel),
            Kit.Vertical("Day", 0,
            [
                Row("Rank", "trophy", isOdd: true, out win.TodayRankTitleLabel, out win.TodayRankLabel),
                Row("Best wave", "swords", isOdd: false, out win.TodayWaveTitleLabel, out win.TodayWaveLabel),
                .. Enumerable.Range(1, InfiniteRules.Rounds).Select(win.RoundRow),
                Row("Total", "star", isOdd: InfiniteRules.Rounds % 2 == 0, out win.TodayTotalScoreTitleLabel, out win.TodayTotalScoreLabel),
            ]),
            Kit.Button("ExitButton", ButtonWidth, Tone.Leaf, win.OnClickedReturn).Into(out win.ExitButtonLabel)).Into(out win.ResultTitleLabel);
    }

    private static SceneObject Row(string name, string icon, bool isOdd, out Label title, out Label value)
    {
        SceneObject row = Kit.Row(name, Inside, isOdd, icon).Into(out title);
        row.FindObject("Number")!.Into(out value);
        value.Width = ValueWidth;
        // The title takes what the value's 260 and the icon's 66 leave of Inside.
        title.Width = Inside - ValueWidth - IconRoom;
        return row;
    }

    private SceneObject RoundRow(int round)
    {
        SceneObject row = Row($"Round {round}", "", isOdd: round % 2 == 1, out Label title, out Label score);
        // Layout asks for the rounds in ascending order from 1, so index 0 holds round 1.
        TodayRoundTitleLabels.Add(title);
        TodayRoundScoreLabels.Add(score);
        return row;
    }

    [Sample]
    private static void Sample() => Create(new() { StatusInfo = InfiniteSamples.Status() });
}
