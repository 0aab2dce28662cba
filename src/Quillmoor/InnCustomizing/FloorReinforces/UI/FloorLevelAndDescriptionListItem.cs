/*
 * Shows one level of a floor: a tick if it is the current one, its number and its effect. Build
 * makes the parts and OnSetItemData fills them from a Data record.
 */
namespace Quillmoor;

public sealed class FloorLevelAndDescriptionListItem : BaseListItem
{
    public const int Height = 60, Cell = Height + 4;

    public Label LevelLabel, DescLabel;
    public SceneObject CurrentLevelIndicator;

    public static SceneObject Build(int width)
    {
        // The effect gets what the tick, the number and four gaps leave: at a width of 600 that is
        // 600 - 34 - 80 - 32 = 454.
        const int gap = 8, mark = 34, level = 80;
        FloorLevelAndDescriptionListItem row = new();
        return Kit.Picture("Level", "row-even", width, Height).With(Kit.Horizontal("Parts", gap,
            Kit.Picture("Current", "tick", mark).Taken(out row.CurrentLevelIndicator),
            Kit.Text("Number", 22, width: level, pivot: Pivot.Left, color: Hue.Heading).Into(out row.LevelLabel),
            Kit.Text("Effect", 20, width: width - mark - level - gap * 4, height: Height - 6, pivot: Pivot.Left).Into(out row.DescLabel))).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        (int level, string description, bool isCurrent) = (Data)obj;
        CurrentLevelIndicator.Active = isCurrent;
        // The text holds the literal mark {level}, which string.Format would reject, so it is
        // replaced by name.
        LevelLabel.Text = ConstString.UI_FloorLevelFormat.Replace("{level}", $"{level}");
        DescLabel.Text = description;
    }

    public sealed record Data(int Level, string Description, bool IsCurrent);
}
