/*
 * Draws one stage of the list and leads from it to the choice of a party. Build creates the row
 * with empty labels and ties the button to it; OnSetItemData later fills the labels and remembers
 * the stage, which the button then hands to the party window.
 */
namespace Quillmoor;

/// <summary>One stage of the advent: its name, its points and the way to its party.</summary>
public sealed class UiWinPopUpAdventStageListItem : BaseListItem
{
    public const int Width = StageListItem.Width, Height = 88;

    /// <summary>
    /// The x positions count from the middle of the card, so Left lies 18 inside its left edge.
    /// </summary>
    private const int Left = 18 - Width / 2, NameWidth = 246, PointsX = 46, PointsWidth = 124, ButtonWidth = 164;
    private const int Upper = 20, Lower = -12, LowerFont = 26;

    public Label EpisodeLabel, EpisodeNameLabel, AcquirableRewardPointLabel, RewardPointLabel, BattleButtonLabel;
    /// <summary>
    /// The stage from the latest OnSetItemData; a click on the button uses whatever is here at that
    /// moment.
    /// </summary>
    private AdventDungeonStageSpec? stageSpec;

    public static SceneObject Build()
    {
        UiWinPopUpAdventStageListItem row = new();
        return Kit.Card("Stage", Width, Height,
            Kit.Text("Episode", 20, width: NameWidth, pivot: Pivot.Left, color: Hue.Second).At(Left, Upper).Into(out row.EpisodeLabel),
            Kit.Text("Name", LowerFont, width: NameWidth, pivot: Pivot.Left).At(Left, Lower).Into(out row.EpisodeNameLabel),
            Kit.Text("Caption", 18, width: PointsWidth, color: Hue.Second).At(PointsX, Upper).Into(out row.AcquirableRewardPointLabel),
            Kit.Picture("Icon", AdventKit.PointIcon, 38).At(PointsX - 32, Lower),
            Kit.Text("Points", LowerFont, pivot: Pivot.Left, color: Hue.Heading).At(PointsX - 8, Lower).Into(out row.RewardPointLabel),
            Kit.Button("Battle", ButtonWidth, Tone.Leaf, row.OnBattleButtonClicked, height: PartyKit.ButtonHeight).Into(out row.BattleButtonLabel)
                .Against(Pivot.Right, Width, Height, AdventKit.Gap)).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        // The cast gives null for a missing object as well as for one of another type; both are
        // logged, and the labels keep their texts.
        stageSpec = obj as AdventDungeonStageSpec;
        if (stageSpec is null)
        {
            DebugPellix.LogError("Failed to convert to UiWinPopUpAdventStageListItem.Data");
            return;
        }

        Owner.Name = stageSpec.UniqueName;
        EpisodeLabel.Text = string.Format(ConstString.UI_AdventDungeonListEpisodeFormat, stageSpec.StageIndex);
        EpisodeNameLabel.Text = StageSpecNameProcedure.FindUiName(stageSpec);
        AcquirableRewardPointLabel.Text = ConstString.UI_AcquirableAdventPoint;
        // Groups the digits by the player's culture: 12500 becomes 12,500 in English, and 0 still
        // shows as 0.
        RewardPointLabel.Text = stageSpec.RewardPoint.ToString("#,##0", CultureInfo.CurrentCulture);
        BattleButtonLabel.Text = ConstString.UI_AdventDungeonReadyButton;
    }

    /// <summary>
    /// Relies on OnSetItemData having stored a stage first.
    /// </summary>
    public void OnBattleButtonClicked() => UiWinPopUpAdventDungeonPartySelection.Create(stageSpec!);
}
