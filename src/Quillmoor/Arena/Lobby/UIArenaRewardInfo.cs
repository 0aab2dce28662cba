/*
 * Shows one reward of the ranking as a title over an icon. Build makes the box and its icon
 * holder, and Init fills them and can be called again whenever the status changes.
 */
namespace Quillmoor;

/// <summary>What a tier of the ranking pays.</summary>
public sealed class UIArenaRewardInfo : SceneComponent
{
    private const int Width = 180, Font = 21, Gap = 8;

    public Label TitleLabel;
    public StandardIconDefaultHolder RewardHolder;

    public static SceneObject Build(string name, out UIArenaRewardInfo box)
    {
        box = new() { RewardHolder = new() };
        return Kit.Vertical(name, Gap,
            Kit.Text("Title", Font, width: Width, color: Hue.Heading).Into(out box.TitleLabel),
            Kit.Box("Icon", StandardIconHandler.Size, StandardIconHandler.Size).With(box.RewardHolder)).With(box);
    }

    /// <param name="reward">None for a player without a rank.</param>
    public void Init(int? reward, bool isNext, bool isHonorPoint)
    {
        // Only null means no reward; an amount of 0 would still be drawn as one.
        if (reward is not { } amount)
        {
            TitleLabel.Text = ConstString.UI_Pvp_NotApplied;
            RewardHolder.Icon.ClearAndShowBaseBackgroundImage();
            return;
        }

        TitleLabel.Text = isNext ? ConstString.UI_PvP_NextRewardFormat : ConstString.UI_PvP_CurrentRewardFormat;
        // The same number is mileage in the honor arena and gems in the other, so a wrong flag
        // shows the wrong currency.
        if (isHonorPoint) RewardHolder.Icon.OtherItemIconControl.UpdateFromMileage(amount);
        else RewardHolder.Icon.OtherItemIconControl.UpdateFromGem(amount);
    }
}
