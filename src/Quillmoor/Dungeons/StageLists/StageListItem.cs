namespace Quillmoor;

/// <summary>One stage of a list. It follows its window's choice by itself.</summary>
public class StageListItem : BaseListItem
{
    public const int Width = 580, Height = 72, Pitch = 76;

    /// <summary>The middle of a card's face, which ends above its lower edge.</summary>
    public const int LineY = 2;

    /// <summary>Where the marks of a mode's rows begin, from the right.</summary>
    protected const int FirstMarkX = Width / 2 - 42, MarkPitch = 52, MarkSize = 44;

    private const int NumberX = 40 - Width / 2, NameX = 78 - Width / 2, NameWidth = 300;

    public Label StageNameLabel, NumberLabel;
    public Sprite ActivatedBackgroundSprite, SelectedBackgroundSprite;

    public record Data(StageSpec StageSpec, IStageChooser Chooser);

    public Data? ConnectedData { get; private set; }

    public bool IsChecked => ConnectedData is { } data && data.Chooser.ChosenStage == data.StageSpec;

    public override void OnSetItemData(int index, object obj)
    {
        ConnectedData = obj as Data;
        if (ConnectedData is null)
        {
            DebugPellix.LogError($"Failed to convert to {GetType().Name}.Data");
            return;
        }

        Owner.Name = ConnectedData.StageSpec.UniqueName;
        NumberLabel.Text = (index + 1).ToString(CultureInfo.InvariantCulture);
        StageNameLabel.Text = StageSpecNameProcedure.FindUiName(ConnectedData.StageSpec);
        Init(ConnectedData);
        Refresh(ConnectedData);
    }

    public virtual void OnClickedItem() => ConnectedData?.Chooser.ListItemClicked(ConnectedData.StageSpec);

    /// <summary>The row with what all modes show; a mode adds its marks.</summary>
    public static SceneObject Build(StageListItem row, params ReadOnlySpan<SceneObject> marks) => Kit.Box("Stage", Width, Height,
        Kit.Picture("Card", "card", Width, Height).Into(out row.ActivatedBackgroundSprite),
        Kit.Picture("Chosen", "stage-row-chosen", Width, Height).Into(out row.SelectedBackgroundSprite),
        NumberMedal(out row.NumberLabel).At(NumberX, LineY),
        Kit.Text("Name", 26, width: NameWidth, pivot: Pivot.Left).At(NameX, LineY).Into(out row.StageNameLabel))
        .With(marks).With(new Button { Clicked = row.OnClickedItem }).With(row);

    internal static SceneObject NumberMedal(out Label number) =>
        Kit.Picture("Number", "medal", 54).With(Kit.Title("Label", 24, width: 38).Into(out number));

    /// <summary>What stays the same while the row shows this stage.</summary>
    protected virtual void Init(Data data) { }

    /// <summary>What may change in any frame.</summary>
    protected virtual void Refresh(Data data)
    {
        SelectedBackgroundSprite.Owner.Active = IsChecked;
        ActivatedBackgroundSprite.Owner.Active = !IsChecked;
    }

    protected override void EachFrame()
    {
        if (ConnectedData is not null) Refresh(ConnectedData);
    }
}

public sealed class UiWinPopUpDailyStageListItem : StageListItem;

public sealed class UiWinPopUpEventStageListItem : StageListItem;
