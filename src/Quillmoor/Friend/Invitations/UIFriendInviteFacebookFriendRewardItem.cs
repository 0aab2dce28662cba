/*
 * Shows one step of the invitation rewards: how many friends it takes, a picture, what is earned,
 * and a tick once it is reached. Build makes the empty card, and SetData fills it. SetData
 * overwrites all that it shows, so the page can call it again whenever the invited count may have
 * changed.
 */
namespace Quillmoor;

/// <summary>What so many invited friends earn.</summary>
public sealed class UIFriendInviteFacebookFriendRewardItem : SceneComponent
{
    /// <summary>
    /// Goes only into the hero wording, where the reward's own count isn't used.
    /// </summary>
    private const int HeroStars = 5;

    public Label InviteCountLabel, RewardLabel;
    public UITexture RewardImageTexture;
    public SceneObject AchievedMark;

    public static SceneObject Build(string name, int width, int height)
    {
        const int picture = 80, wordsHeight = 50;
        int inside = width - 16;
        // The texture is created ahead of the layout because the same instance is both placed in
        // the card and filled later by SetData.
        UIFriendInviteFacebookFriendRewardItem item = new() { RewardImageTexture = new() { Width = picture, Height = picture } };
        return Kit.Card(name, width, height,
            Kit.Vertical("Parts", 6,
                Kit.Text("Count", 20, width: inside, color: Hue.Heading).Into(out item.InviteCountLabel),
                new SceneObject("Picture") { item.RewardImageTexture },
                Kit.Box("Words", inside, wordsHeight, Kit.Text("Reward", 19, width: inside, height: wordsHeight).Into(out item.RewardLabel))),
            Kit.Picture("Achieved", "tick", 52).At(picture / 3f, 0).Taken(out item.AchievedMark)).With(item);
    }

    public void SetData(FacebookInviteRewardSpec reward)
    {
        InviteCountLabel.Text = string.Format(ConstString.UI_FacebookInviteFriendCountFormat, reward.InviteCount);
        // Any type other than the three named is worded as a hero, so a new reward type needs its
        // own case here.
        RewardLabel.Text = reward.RewardType switch
        {
            FacebookInviteRewardType.Meat => string.Format(ConstString.UI_FacebookInviteFriendRewardMeatFormat, reward.RewardCount),
            FacebookInviteRewardType.Gold => string.Format(ConstString.UI_FacebookInviteFriendRewardGoldFormat, reward.RewardCount),
            FacebookInviteRewardType.Gem => string.Format(ConstString.UI_FacebookInviteFriendRewardGemFormat, reward.RewardCount),
            _ => string.Format(ConstString.UI_FacebookInviteFriendRewardHeroFormat, HeroStars),
        };
        Game.TextureResourceManager.SetTexture(RewardImageTexture, reward.RewardTextureName);
        // Reaching the number is enough: a step for 10 friends is ticked at 10 and not at 9.
        AchievedMark.Active = Game.PlayerData.FacebookInvitedFriends.InvitedCount >= reward.InviteCount;
    }
}
