/*
 * Draws one row of the reward list: the step's number, the points it needs and its rewards. Build
 * makes the row once, and OnSetItemData fills it from an AdventRewardSpec, setting every part anew
 * so that a row can be given another step. The column positions are public because the window
 * above the list sets its headings by them.
 */
namespace Quillmoor;

/// <summary>One step of the advent's points with its one or two rewards. A step that is reached is dimmed and ticked.</summary>
public sealed class AdventRewardListItem : BaseListItem
{
    public const int Width = StageListItem.Width, Height = 96, StepX = -240, PointsX = -126, RewardsX = 120;

    private const int RewardPitch = 150;

    public Label Stage, AdventPoint;
    public SceneObject Fader;
    public AdventRewardIcon First, Second;

    public static SceneObject Build()
    {
        AdventRewardListItem row = new();
        return Kit.Card("Step", Width, Height,
            StageListItem.NumberMedal(out row.Stage).At(StepX, StageListItem.LineY),
            Kit.Text("Points", 27).At(PointsX, StageListItem.LineY).Into(out row.AdventPoint),
            AdventRewardIcon.Build("First", RewardPitch, out row.First),
            AdventRewardIcon.Build("Second", RewardPitch, out row.Second).At(RewardsX + RewardPitch / 2, 0),
            Kit.Picture("Reached", "stage-row-locked", Width, Height).With(Kit.Picture("Tick", "tick", 40).At(StepX + 30, -18))
                .Taken(out row.Fader)).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        // An object of another type is logged, and the row keeps what it showed before.
        if (obj is not AdventRewardSpec rewardSpec)
        {
            DebugPellix.LogError("Failed to convert to AdventRewardListItem.Data");
            return;
        }

        if (rewardSpec.RewardType1 == AdventRewardType.None) throw new InvalidOperationException("Advent First Reward is empty!");
        Stage.Text = rewardSpec.RewardID.ToString(CultureInfo.InvariantCulture);
        AdventPoint.Text = rewardSpec.AchievePoint.ToString("#,##0", CultureInfo.CurrentCulture);
        First.Show(rewardSpec.RewardType1, rewardSpec.Value1, rewardSpec.Value1Icon);
        Second.Show(rewardSpec.RewardType2, rewardSpec.Value2, rewardSpec.Value2Icon);
        // Two rewards stand at 45 and 195, evenly about 120; a single one moves to 120.
        // Second.Show must run first, as it decides whether the second is active.
        First.Owner.At(Second.Owner.Active ? RewardsX - RewardPitch / 2 : RewardsX, 0);
        Fader.Active = Game.PlayerData.AccountData.AdventPoint >= rewardSpec.AchievePoint;
    }
}
