/*
 * Builds the pop-up around a reward list: heading and table on top, a card of facts below, then
 * the answer button. The caller passes makeRow and the facts. The labels and the list come back
 * through out parameters for it to fill.
 */
namespace Quillmoor;

/// <summary>The form of a list of rewards above the player's own standing.</summary>
internal static class InfiniteRewardKit
{
    public const int FactWidth = Kit.PopUpInside - Margin * 2;

    private const int ListHeight = 560, BarRoom = 24, Margin = 16, FactHeight = 44;

    /// <param name="makeRow">Gets the width.</param>
    public static SceneObject Form(UiWindow win, out Label heading, out AdvenceListContent list, int pitch, Func<int, SceneObject> makeRow,
        out Label confirm, params ReadOnlySpan<SceneObject> facts)
    {
        // Rows are 24 narrower than the pop-up and shifted left by 12, which leaves the freed
        // strip at the right for the bar.
        const int width = Kit.PopUpInside, rowWidth = width - BarRoom, headingRoom = 34;
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Rewards", width, ListHeight + headingRoom, Kit.Vertical("Parts", 8,
                HeroKit.Heading(width, out heading),
                Kit.Box("Table", width, ListHeight,
                    Kit.Rows("Rows", -BarRoom / 2f, 0, rowWidth, ListHeight, pitch, makeRow(rowWidth)).Into(out list)))),
            Kit.Card("Own", width, facts.Length * FactHeight + Margin, Kit.Vertical("Facts", 0, facts)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out confirm)));
    }
}
