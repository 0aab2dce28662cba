/*
 * Builds and fills the card with the title, the progress bar and the gems of an advent's chain of
 * quests. Build makes the scene objects and hands the labels and the bar to the control; Init then
 * reads the player's data and writes the values. Nothing here watches for changes, so Init has to
 * be called again to show new progress.
 */
using static Quillmoor.AdventKit;

namespace Quillmoor;

/// <summary>How much of the chain of quests is done, and the gems at its end.</summary>
public sealed class AdventQuestAchievementControl : SceneComponent
{
    private const int Height = 64, TitleWidth = 130, BarWidth = 290, BarHeight = 22, PurseWidth = 110;

    public ProgressBar ProgressBar;
    public Label ProgressTitleLabel, ProgressPercentLabel, RewardValueLabel;

    public static SceneObject Build(out AdventQuestAchievementControl control)
    {
        control = new();
        return Kit.Card("Chain", Inside, Height, Kit.Horizontal("Parts", Margin,
            Kit.Box("Title", TitleWidth, Height, Kit.Text("Label", 23, width: TitleWidth, color: Hue.Heading).Into(out control.ProgressTitleLabel)),
            Kit.Gauge("Bar", BarWidth, BarHeight, Hue.Leaf, text: " ").Into(out control.ProgressBar).Into(out control.ProgressPercentLabel),
            Kit.Purse("Gems", PurseWidth, Kit.IconOf(CostType.Gem)).Into(out control.RewardValueLabel))).With(control);
    }

    public void Init()
    {
        int group = Game.AdventSpecManager.AdventGroupID, last = Game.AdventQuestSpecManager.LastQuestID(group);
        // A group without quests gives 0, which avoids a division by zero, and the upper bound
        // keeps the bar within 0 to 1.
        float done = last == 0 ? 0 : Math.Min(1, Game.PlayerData.AdventQuestDataManager.ClearedQuestList.Count / (float)last);
        int gems = Game.AdventQuestSpecManager.FindQuestByIndex(group, last)?.FirstFinishRewardGem ?? 0;
        ProgressTitleLabel.Text = ConstString.UI_ScenarioDungeonAchieve;
        ProgressBar.Value = done;
        // Convert rounds halves to the even number: 3 of 8 quests is 37.5 and shows 38%, while 1
        // of 8 is 12.5 and shows 12%.
        ProgressPercentLabel.Text = $"{Convert.ToInt32(done * 100)}%";
        RewardValueLabel.Text = gems.ToString("#,##0", CultureInfo.CurrentCulture);
    }
}
