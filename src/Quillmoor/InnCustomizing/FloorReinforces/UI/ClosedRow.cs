namespace Quillmoor;

/// <summary>What a row of the inn's lists shows for something that can't be used yet: a lock, a name, and why.</summary>
public sealed class ClosedRow : SceneComponent
{
    private const int Margin = 14, LockSize = 56, LockRoom = 92;

    public Label TitleLabel, DescLabel;

    public static SceneObject Build(int width, int height, out ClosedRow row)
    {
        row = new();
        int textWidth = width - LockRoom - Margin * 3;
        return Kit.Picture("Closed", "row-even", width, height).With(Kit.Horizontal("Parts", Margin,
            Kit.Box("Sign", LockRoom, LockRoom, Kit.Picture("Lock", "lock", LockSize)),
            Kit.Vertical("Lines", 6,
                Kit.Title("Title", 27, "", textWidth, Pivot.Left, Hue.Second).Into(out row.TitleLabel),
                Kit.Box("Reason", textWidth, 52,
                    Kit.Text("Label", -textWidth / 2f, 0, 21, "", textWidth, 52, Pivot.Left, Hue.Second).Into(out row.DescLabel))))).With(row);
    }

    public void Show(string title, string reason)
    {
        Owner.Active = true;
        TitleLabel.Text = title;
        DescLabel.Text = reason;
    }

    public void Hide() => Owner.Active = false;
}
