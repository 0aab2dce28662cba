/*
 * Draws the row that stands in for a closed entry: a lock picture beside a title and a reason.
 * Build lays the parts out once and hands the component to the list row that owns it; that row
 * then calls Show or Hide whenever it gets new data.
 */
namespace Quillmoor;

/// <summary>What a row of the inn's lists shows for something that can't be used yet: a lock, a name, and why.</summary>
public sealed class ClosedRow : SceneComponent
{
    private const int Margin = 14, LockSize = 56, LockRoom = 92, ReasonHeight = 52;

    public Label TitleLabel, DescLabel;

    public static SceneObject Build(int width, int height, out ClosedRow row)
    {
        row = new();
        // The lock's room and three margins come off the width, so a row 600 wide leaves 600 - 92
        // - 42 = 466 for the text.
        int textWidth = width - LockRoom - Margin * 3;
        return Kit.Picture("Closed", "row-even", width, height).With(Kit.Horizontal("Parts", Margin,
            Kit.Box("Sign", LockRoom, LockRoom, Kit.Picture("Lock", "lock", LockSize)),
            Kit.Vertical("Lines", 6,
                Kit.Title("Title", 27, width: textWidth, pivot: Pivot.Left, color: Hue.Second).Into(out row.TitleLabel),
                Kit.Box("Reason", textWidth, ReasonHeight,
                    Kit.Text("Label", 21, width: textWidth, height: ReasonHeight, pivot: Pivot.Left, color: Hue.Second).At(-textWidth / 2f, 0)
                        .Into(out row.DescLabel))))).With(row);
    }

    public void Show(string title, string reason)
    {
        Owner.Active = true;
        TitleLabel.Text = title;
        DescLabel.Text = reason;
    }

    public void Hide() => Owner.Active = false;
}
