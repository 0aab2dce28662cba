/*
 * Builds the window's tree and fills its label and picture fields on the way. Each day is a card
 * with number, icon, present and mark, and its index is the slot in the arrays that Init later
 * writes to.
 */
namespace Quillmoor;

public sealed partial class UIWinD5Retention
{
    private const int Days = 5, RowHeight = 88, Margin = 18, Gap = 10, NumberWidth = 36, IconSize = 66, MarkSize = 54;
    /// <summary>
    /// What the row leaves for the text after two margins, the number, the icon, the mark and the
    /// three gaps between the four parts: 36 + 36 + 66 + 54 + 30, so PopUpInside less 222.
    /// </summary>
    private const int TextWidth = Kit.PopUpInside - Margin * 2 - NumberWidth - IconSize - MarkSize - Gap * 3;

    [Layout("UI2/Window/D5Retention/WinD5Retention")]
    private static SceneObject Layout()
    {
        UIWinD5Retention win = new();
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Message("Description", 23, Hue.Plum).Into(out win.DescriptionLabel),
            Kit.Vertical("Days", 8, [.. Enumerable.Range(0, Days).Select(Day)]),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel))).Into(out win.TitleLabel);

        SceneObject Day(int index) => Kit.Card($"Day {index + 1}", Kit.PopUpInside, RowHeight, Kit.Horizontal("Parts", Gap,
            Kit.Title("Number", 33, $"{index + 1}", width: NumberWidth, color: Hue.Heading),
            Kit.Picture("Icon", width: IconSize).Into(out win.RewardIcons[index]),
            Kit.Text("Present", 23, width: TextWidth, height: RowHeight - 16, pivot: Pivot.Left).Into(out win.RewardLabels[index]),
            Kit.Picture("Mark", "round-leaf", MarkSize).Into(out win.ReceivedSprites[index])
                .With(Kit.Picture("Tick", "tick", MarkSize * 2 / 3).At(0, 2))));
    }

    /// <summary>
    /// With 3 as the next index, days 1 and 2 carry the mark.
    /// </summary>
    [Sample]
    private static void Sample() => Create(new() { EndTime = TimeManager.Now.AddDays(9), NextReceivedIndex = 3 });
}
