/*
 * Builds and fills a row that shows a reward, its condition and a tick once the condition is met.
 * Build creates the row and its parts together, and OnSetItemData passes valid Data on to
 * InitEventRewards, which overwrites all four parts, so a row can be used again for another
 * reward.
 */
namespace Quillmoor;

/// <summary>A reward of an event with its condition. So far those of invitations, which are paid in money.</summary>
[Awaits("Notices")]
public sealed class UiWinNoticeEventItem : BaseListItem
{
    public const int Height = 104, Cell = Height + 6;

    public Label ConditionLabel, RewardAmountLabel;
    public Sprite RewardSprite;
    public SceneObject CompleteArea;

    public static SceneObject Build(int width)
    {
        const int gap = 12, picture = 68, amount = 130, tick = 48;
        UiWinNoticeEventItem row = new();
        // The condition gets the width that the fixed parts and six gaps leave over: of 600 that
        // is 600 - 68 - 130 - 48 - 72 = 282.
        return Kit.Card("Reward", width, Height, Kit.Horizontal("Parts", gap,
            Kit.Picture("Done", "tick", tick).Taken(out row.CompleteArea),
            Kit.Text("Condition", 25, "", width - picture - amount - tick - gap * 6, pivot: Pivot.Left).Into(out row.ConditionLabel),
            Kit.Picture("Picture", "", picture).Into(out row.RewardSprite),
            Kit.Title("Amount", 28, "", amount, Pivot.Left).Into(out row.RewardAmountLabel))).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        base.OnSetItemData(index, obj);
        if (obj is Data data) InitEventRewards(data);
        else LoggerQM.Error("Failed to convert to UiWinNoticeEventItem.Data");
    }

    public void InitEventRewards(Data data)
    {
        GameInstance game = GameInstance.Instance;
        EventRewardSpec reward = data.RewardSpec;
        ConditionLabel.Text = string.Format(game.EventRewardLang.FindByName(reward.UiConditionID), reward.ConditionCount);
        RewardAmountLabel.Text = $"x {reward.RewardAmount:n0}";
        RewardSprite.SpriteName = reward.RewardSpriteName;
        // Only invitations can be ticked. While the friend data is missing the comparison is with
        // null and gives false, so the reward shows as not reached.
        CompleteArea.Active = reward.EventType == LimitedEventType.Invite
            && FriendProcedure.Friends?.FriendSystemData?.InvitationCodeEnteredCount >= reward.ConditionCount;
    }

    public sealed record Data(EventRewardSpec RewardSpec);
}
