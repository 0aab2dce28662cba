/*
 * Fills one list row with a floor's icon, levelled name and present effects, or with a closed row
 * while the floor has no current spec. Build puts both faces into the same box, and OnSetItemData
 * leaves just one of them on. The floor type stored there is also what the info button opens.
 */
namespace Quillmoor;

/// <summary>What a floor does at its present level.</summary>
public sealed class FloorFunctionListItem : BaseListItem
{
    public const int Height = 116, Cell = Height + 6;

    private const int Margin = 14, IconSize = 84, ButtonSize = 48;

    public SceneObject EnabledGroup;
    public Label EnabledTitleLabel;
    public Sprite Icon;
    public FloorFunctionLines Functions;
    public ClosedRow DisabledGroup;

    private LevelType type;

    public static SceneObject Build(int width)
    {
        FloorFunctionListItem row = new();
        // The text gets what the icon, the button and four margins leave: at a width of 700 that
        // is 700 - 84 - 48 - 56 = 512.
        int textWidth = width - IconSize - ButtonSize - Margin * 4;
        return Kit.Box("Function", width, Height,
            Kit.Card("Open", width, Height, Kit.Horizontal("Parts", Margin,
                Kit.Picture("Icon", width: IconSize).Into(out row.Icon),
                Kit.Vertical("Lines", 4,
                    Kit.Title("Title", 27, width: textWidth, pivot: Pivot.Left).Into(out row.EnabledTitleLabel),
                    FloorFunctionLines.Build(textWidth, out row.Functions)),
                Kit.RoundButton("About", Tone.Sky, "info", row.OnMoreInfoButtonClicked, size: ButtonSize))).Taken(out row.EnabledGroup),
            ClosedRow.Build(width, Height, out row.DisabledGroup)).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        // The list passes its items as object; they are the boxed LevelType values of
        // FloorTexts.ListedFloors, and the cast throws on another type.
        type = (LevelType)obj;
        InnManagementSpec? current = FloorReinforce.GetCurrentReinforceSpec(type);
        EnabledGroup.Active = current is not null;
        if (current is null)
        {
            DisabledGroup.Show(FloorTexts.GetLevelName(type), FloorTexts.GetOpeningHint(type));
            return;
        }

        DisabledGroup.Hide();
        Icon.SpriteName = LevelTypeProcedure.GetIconName(type);
        EnabledTitleLabel.Text = FloorTexts.GetNameWithLevel(type);
        Functions.SetDescAndValues(current);
    }

    public void OnMoreInfoButtonClicked() => UiWinPopUpFloorInfo.Create(type);
}
