/*
 * Shows how far the player's advent points have come towards the next reward, and what that reward
 * is. `Build` lays out the card and fills the control's fields, so it has to run before `Init`.
 * `Init` reads the two neighbouring steps from `AdventRewardSpecManager` and sets the labels, the
 * bar and the icon. It takes a snapshot, so it must be called again when the points change.
 */
using static Quillmoor.AdventKit;

namespace Quillmoor;

/// <summary>The way from the last step of the points to the next, and what waits there.</summary>
public sealed class AdventDungeonAchievementControl : SceneComponent
{
    /// <summary>
    /// The bar gets the width that the icon and five margins leave of `Inside`, so a larger icon
    /// shortens it.
    /// </summary>
    private const int BarWidth = Inside - StandardIconHandler.Size - Margin * 5, BarHeight = 22, LineHeight = 40, Font = 25;

    public ProgressBar ProgressBar;
    public Label StageLabel, RemainPointLabel;
    public StandardIconDefaultHolder NextRewardIcon = new();

    public static SceneObject Build(out AdventDungeonAchievementControl control)
    {
        // The control must exist first, because the `Into` calls below write the finished parts
        // into its fields.
        control = new();
        return Kit.Card("NextStep", Inside, StandardIconHandler.Size + Margin, Kit.Horizontal("Parts", Margin * 3 / 2,
            Kit.Vertical("Way", Gap,
                Kit.Box("Words", BarWidth, LineHeight,
                    Kit.Text("Step", Font, pivot: Pivot.Left, color: Hue.Heading).At(-BarWidth / 2, 0).Into(out control.StageLabel),
                    Kit.Text("Left", Font, pivot: Pivot.Right).At(BarWidth / 2, 0).Into(out control.RemainPointLabel)),
                Kit.Gauge("Bar", BarWidth, BarHeight, Hue.Coral).Into(out control.ProgressBar)),
            Kit.Box("Reward", StandardIconHandler.Size, StandardIconHandler.Size).With(control.NextRewardIcon))).With(control);
    }

    /// <summary>When all steps are reached, the last one stays with a full bar.</summary>
    public void Init()
    {
        // Both steps are found by searching in table order, which works while the steps of a group
        // rise by `AchievePoint`. A group without steps gives an empty step for both, and so a
        // full bar.
        AdventRewardSpec current = Game.AdventRewardSpecManager.CurrRewardSpec, next = Game.AdventRewardSpecManager.NextRewardSpec ?? current;
        long points = Game.PlayerData.AccountData.AdventPoint;
        StageLabel.Text = string.Format(ConstString.UI_AdventStageFormat, next.RewardID);
        // At the last step the points may exceed the goal, and `Math.Max` then shows 0 instead of
        // a negative rest.
        RemainPointLabel.Text = string.Format(ConstString.UI_AdventRemainPointFormat, Math.Max(0, next.AchievePoint - points));
        // The bar measures the stretch between two steps, not the whole way. With steps at 100 and
        // 300 and 150 points it stands at 50 / 200 = 0.25. The cast to float matters, as whole
        // numbers would give 0. Equal steps are caught first, which avoids dividing by zero.
        ProgressBar.Value = next == current ? 1 : (points - current.AchievePoint) / (float)(next.AchievePoint - current.AchievePoint);
        ShowReward(NextRewardIcon.Icon, next.RewardType1, next.Value1);
    }

    /// <summary>
    /// What `value` holds depends on the kind: a name for a hero, a number written as text for an
    /// item. Gold, gem and mileage ignore it, and a kind without a case sets no picture.
    /// </summary>
    private static void ShowReward(StandardIconHandler icon, AdventRewardType kind, string value)
    {
        icon.SetItemCountLocationType(ItemCountShowLocationType.Hide);
        switch (kind)
        {
            case AdventRewardType.Gold: icon.OtherItemIconControl.UpdateFromGoldAsReward(); break;
            case AdventRewardType.Gem: icon.OtherItemIconControl.UpdateFromGemAsReward(); break;
            case AdventRewardType.Mileage: icon.OtherItemIconControl.UpdateFromMileageAsReward(); break;
            case AdventRewardType.Hero: icon.UpdateFrom(Game.HeroSpec.FindByName(value), forDisplay: true); break;
            case AdventRewardType.Item:
                // The number is parsed independently of the player's language settings; text that
                // is not a whole number throws.
                icon.UpdateFrom(Game.ItemGenSpec.FindBaseSpec(int.Parse(value, CultureInfo.InvariantCulture)), setAsReward: true);
                break;
        }

        icon.SetClickHandlerType(StandardIconClickHandler.NoClick);
    }
}
