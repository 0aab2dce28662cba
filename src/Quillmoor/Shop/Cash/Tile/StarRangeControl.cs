/*
 * Builds and fills one line with a description, the lowest and the highest star number. Build sets
 * the labels of the control it is given and attaches the control to the line, so Show and Clear
 * can be called only after it; they switch the whole line through its owner.
 */
namespace Quillmoor;

/// <summary>A line like "Heroes ★1 - ★6".</summary>
public class StarRangeControl : SceneComponent
{
    private const int Font = CashShopTile.LineFont, StarSize = 24, LeastWidth = 27, MostWidth = 16, Gap = 3;

    public Label MinStarLabel, MaxStarLabel, StarDescLabel;

    public static SceneObject Build(string name, int width, StarRangeControl control, Color color)
    {
        const int rangeWidth = StarSize * 2 + LeastWidth + MostWidth + Gap * 4;
        return Kit.Horizontal(name, Gap,
            Kit.Text("Label", Font, width: width - rangeWidth, pivot: Pivot.Left, color: color).Into(out control.StarDescLabel),
            Kit.Picture("Star", ClientConstants.UI_SpriteName_NormalStar, StarSize),
            Kit.Text("Least", Font, width: LeastWidth, pivot: Pivot.Left).Into(out control.MinStarLabel),
            Kit.Picture("Star", ClientConstants.UI_SpriteName_NormalStar, StarSize),
            Kit.Text("Most", Font, width: MostWidth, pivot: Pivot.Left).Into(out control.MaxStarLabel)).With(control);
    }

    public void Clear() => Owner.Active = false;

    /// <summary>Without a range it stays hidden.</summary>
    public void Show(string description, GachaStarRange? range)
    {
        Owner.Active = range is not null;
        StarDescLabel.Text = description;
        // A missing range gives null here, which formats as empty text, so there is no need for a
        // case of its own.
        MinStarLabel.Text = string.Format(ConstString.UI_RangeStartFormat, range?.Least);
        MaxStarLabel.Text = $"{range?.Most}";
    }
}
