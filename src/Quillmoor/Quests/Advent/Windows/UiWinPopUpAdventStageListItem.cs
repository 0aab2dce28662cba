using System.Globalization;

namespace Quillmoor;

/// <summary>One stage of the advent: its name, its points and the way to its party.</summary>
public sealed class UiWinPopUpAdventStageListItem : BaseListItem
{
    public const int Width = StageListItem.Width, Height = 88;

    private const int Left = 18 - Width / 2, NameWidth = 246, PointsX = 46, PointsWidth = 124, ButtonWidth = 164, Upper = 20, Lower = -12;

    public Label EpisodeLabel, EpisodeNameLabel, AcquirableRewardPointLabel, RewardPointLabel, BattleButtonLabel;
    private AdventDungeonStageSpec? stageSpec;

    public static SceneObject Build()
    {
        UiWinPopUpAdventStageListItem row = new();
        return Kit.Card("Stage", Width, Height,
            Kit.Text("Episode", Left, Upper, 20, width: NameWidth, pivot: Pivot.Left, color: Hue.Second).Into(out row.EpisodeLabel),
            Kit.Text("Name", Left, Lower, 26, width: NameWidth, pivot: Pivot.Left).Into(out row.EpisodeNameLabel),
            Kit.Text("Caption", PointsX, Upper, 18, width: PointsWidth, color: Hue.Second).Into(out row.AcquirableRewardPointLabel),
            Kit.Picture("Icon", PointsX - 32, Lower, AdventKit.PointIcon, 38),
            Kit.Text("Points", PointsX - 8, Lower, 26, pivot: Pivot.Left, color: Hue.Heading).Into(out row.RewardPointLabel),
            Kit.Button("Battle", ButtonWidth, Tone.Leaf, row.OnBattleButtonClicked, height: PartyKit.ButtonHeight).Into(out row.BattleButtonLabel)
                .Against(Pivot.Right, Width, Height, AdventKit.Gap)).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        base.OnSetItemData(index, obj);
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
        RewardPointLabel.Text = stageSpec.RewardPoint.ToString(CultureInfo.InvariantCulture);
        BattleButtonLabel.Text = ConstString.UI_AdventDungeonReadyButton;
    }

    public void OnBattleButtonClicked() => UiWinPopUpAdventDungeonPartySelection.Create(stageSpec!);
}
